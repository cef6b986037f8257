import { type Basket, bagKeys, useBag } from "@domain/bag";
import { currentBasket } from "@domain/bag/basketQuery";
import { requestBasket } from "@domain/bag/basketRequests";
import { endOf, enterCheckout } from "@domain/bag/checkoutBasket";
import { currentCustomer, hasLeft } from "@domain/clients/asker";
import { isNotFound } from "@domain/clients/shopFailures";
import { queryClient } from "@domain/queryClient";
import { noop } from "@lib/pure/noop";
import { useEffect, useRef } from "react";

/** What has become of the basket that is to be paid. */
export type Outcome = "unpaid" | Awaited<ReturnType<typeof endOf>>;

type ToPay = { basket: Basket; customer?: string };

/** Asks the shop how a checkout ended. */
export function useOutcome() {
  const { bag } = useBag();
  const basketId = bag?.basketId;
  const toPay = useRef<ToPay>(undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the bag on the device may be older than the shop's
  useEffect(() => {
    currentBasket().then((basket) => {
      // The next basket is empty, and must not take the place of the one that was paid.
      if (!basket.productItems?.length) return;
      toPay.current = { basket, customer: currentCustomer() };
      enterCheckout(basket.basketId);
    }, noop);
  }, [basketId]);

  return async (): Promise<Outcome> => {
    if (!toPay.current) return "unpaid";
    const { basket, customer } = toPay.current;
    try {
      const now = await requestBasket("GET", [basket.basketId]);
      // What was chosen in the checkout may change the total.
      if (now) queryClient.setQueryData(bagKeys.createGetBasketKey(now.basketId), now);
      return "unpaid";
    } catch (failure) {
      if (!isNotFound(failure)) throw failure;
      if (hasLeft(customer)) return "unpaid"; // whoever follows after a session's end doesn't find it either
      return endOf(basket);
    }
  };
}
