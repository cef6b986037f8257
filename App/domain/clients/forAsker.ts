import { ToastHelper } from "@lib/ToastHelper";
import { hasLeft, signedInCustomer } from "./asker";

export class AskerLeft extends Error {}

/**
 * Only who asked hears what became of it: once that customer's session has ended, it fails, and nobody is told. A
 * guest who signs in, or gets another session, is still the same person.
 */
export async function forAsker<Answer>(work: (asker: string | null) => Promise<Answer>) {
  const asker = signedInCustomer();
  try {
    const answer = await work(asker);
    if (!hasLeft(asker)) return answer;
  } catch (failure) {
    if (!hasLeft(asker)) throw failure;
  }
  throw new AskerLeft("Whoever asked for it has left");
}

/** Says why something failed. */
export function tellAsker(failure: unknown, text: unknown) {
  if (!(failure instanceof AskerLeft)) ToastHelper.error(text);
}
