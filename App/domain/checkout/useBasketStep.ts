/*
 * Turns one basket request into the callbacks of a mutation. `sendStep` looks up the stored basket
 * id, sends the step and converts the answer with `toBag`; `onSuccess` then dispatches the result,
 * and `onError` dispatches the failure and tells the shopper.
 */
import BagCreators, { type Basket } from "@legacyState/bag";
import { useAppDispatch } from "@legacyState/hooks";
import type { Action } from "redux";
import { storedBasketId } from "../bag/fetchOrCreateBasket";
import { forAsker, tellAsker } from "../clients/forAsker";
import type { ShopBasket } from "../clients/ocapi.types";
import { toBag } from "./toBag";

type BasketStep<Input> = {
  /** Without an answer nothing more happens. */
  send: (basketId: string, input: Input) => Promise<ShopBasket | undefined>;
  success: (bag: Basket) => Action;
  failure: () => Action;
  problem: string;
};

export function ownBasketId() {
  const basketId = storedBasketId();
  if (!basketId) throw new Error("There is no bag");
  return basketId;
}

/** A mutation that changes the basket: the older state gets the one that the shop answers with. */
export function useBasketStep<Input>({ send, success, failure, problem }: BasketStep<Input>) {
  const dispatch = useAppDispatch();

  const sendStep = async (input: Input) => {
    // A missing basket throws inside this async function, so it ends in `onError` like a failed
    // request.
    const answer = await send(ownBasketId(), input);
    return answer && toBag(answer);
  };

  return {
    mutationFn: (input: Input) => forAsker(() => sendStep(input)),
    onSuccess(bag: Basket | undefined) {
      if (!bag) return;
      // The new basket goes in first, so that the step's own action finds it in the state.
      dispatch(BagCreators.getBagSuccess(bag));
      dispatch(success(bag));
    },
    onError(error: unknown) {
      dispatch(failure());
      tellAsker(error, problem);
    },
  };
}
