import { takingTurns } from "@lib/pure/promises";
import { inOnePage } from "@platform/inOnePage";
import { hasLeft } from "../clients/asker";
import { forAsker } from "../clients/forAsker";
import { sendChange } from "../clients/sendChange";
import { isNotFound } from "../clients/shopFailures";
import { queryClient } from "../queryClient";
import type { Basket } from "./Basket";
import { bagKeys } from "./bagKeys";
import { basketAfterChange } from "./basketQuery";
import { requestBasket } from "./basketRequests";
import { storedBasketId } from "./fetchOrCreateBasket";
import { whenMerged } from "./merging";

/** Sends a request to the shopper's basket; the path goes on with these steps. */
export type SendToBasket = (
  method: "POST" | "PATCH" | "DELETE",
  steps: string[],
  body?: unknown,
) => Promise<Basket | undefined>;

type Change = (send: SendToBasket) => Promise<Basket | undefined>;

const inTurn = takingTurns(1);
let last: Promise<unknown> | undefined;

/** The newest change, running or done. */
export const lastChange = () => last;

/**
 * Changes take turns, another page's too, each on the basket that the one before has left: two quick taps on "add" are
 * two pieces.
 */
export function changeBasket(change: Change) {
  const turn = forAsker((asker) => inTurn(() => inOnePage("bag", () => run(change, asker))));
  last = turn;
  return turn;
}

async function run(change: Change, asker: string | null) {
  let isSent = false;
  const send: SendToBasket = async (method, steps, body) => {
    const basketId = storedBasketId();
    // Without its id a line would be all of them.
    if (!basketId || hasLeft(asker) || steps.includes("")) throw new Error("There is nothing to change");
    isSent = true;
    const answer = requestBasket(method, [basketId, ...steps], body);
    // Two quick taps remove once: what has gone already is no failure.
    return method === "DELETE" ? answer.catch(unlessMissing) : answer;
  };

  await whenMerged();
  try {
    const basket = await change(send);
    if (basket) queryClient.setQueryData(bagKeys.createGetBasketKey(basket.basketId), basket);
    return basket;
  } finally {
    // Also after a failure: it may have come when half of the work was done.
    if (isSent) void queryClient.invalidateQueries({ queryKey: bagKeys.getBasket });
  }
}

/** Sends a request to the basket. `isDone` tells whether a basket shows its work, for when the answer gets lost. */
export const makeSure = (send: () => Promise<Basket | undefined>, isDone: (basket: Basket) => unknown) =>
  sendChange(send, async () => {
    const basket = storedBasketId() ? await basketAfterChange() : undefined;
    return basket && isDone(basket) ? basket : undefined;
  });

function unlessMissing(failure: unknown) {
  if (!isNotFound(failure)) throw failure;
  return undefined;
}
