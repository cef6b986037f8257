import { useBag } from "@domain/bag";
import { currentBasket } from "@domain/bag/basketQuery";
import { requestBasket } from "@domain/bag/basketRequests";
import { isNotFound } from "@domain/clients/shopFailures";
import { noop } from "@lib/noop";
import { AsyncStorageKeys, getAsyncStorageItem } from "@storage";
import { useEffect, useRef } from "react";

const customer = () => getAsyncStorageItem(AsyncStorageKeys.customerId);

/** Asks the shop whether the basket that is to be paid has become an order. */
export function useIsOrdered() {
  const { bag } = useBag();
  const basketId = bag?.basketId;
  const toPay = useRef<{ basketId: string; owner: string | null }>(undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the bag on the device may be older than the shop's
  useEffect(() => {
    currentBasket().then((basket) => {
      // The next basket is empty, and must not take the place of the one that was paid.
      if (basket.productItems?.length) toPay.current = { basketId: basket.basketId, owner: customer() };
    }, noop);
  }, [basketId]);

  return async () => {
    if (!toPay.current) return false;
    try {
      await requestBasket("GET", [toPay.current.basketId]);
      return false;
    } catch (failure) {
      if (!isNotFound(failure)) throw failure;
      return toPay.current.owner === customer(); // whoever follows after a session's end doesn't find it either
    }
  };
}
