import type { Basket } from "@legacyState/bag";
import { noop } from "@lib/noop";
import { camelize } from "@lib/text/camelize";
import { appendProductDetailsToBag } from "../bag/appendProductDetailsToBag";

/**
 * The basket that the shop answers with, as the older state keeps it. What was asked is done, whether or not its
 * products can be shown: a second try would do it twice.
 */
export async function toBag(answer: object) {
  const bag = camelize<Basket>(answer);
  await appendProductDetailsToBag(bag).catch(noop);
  return bag;
}
