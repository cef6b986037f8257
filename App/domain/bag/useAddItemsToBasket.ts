/*
 * Adds items to the bag as a mutation and turns its failures into messages for the shopper. The
 * mutation key ties the two hooks together: a component can see that something is being added
 * without holding the mutation that does it.
 */
import { noop } from "@lib/pure/noop";
import { ToastHelper } from "@lib/ToastHelper";
import i18n from "@locales/i18n";
import { useIsMutating, useMutation } from "@tanstack/react-query";
import { isAxiosError } from "axios";
import { tellAsker } from "../clients/forAsker";
import { addToBasket, type RequestedItem } from "./addToBasket";
import { useBag } from "./BagContext";
import { AddItemsToBasketError, AddItemsToBasketErrors } from "./basketErrors";

/**
 * Both hooks must use this same key, or the count of running mutations would miss the additions.
 */
const mutationKey = ["bag", "addItems"];

/** Something is on its way into the bag. */
export const useIsAddingToBasket = () => useIsMutating({ mutationKey }) > 0;

/** Messages for the shopper are shown here; callers hear of success and failure. */
export function useAddItemsToBasket() {
  const { refreshBag } = useBag();
  return useMutation({
    mutationKey,
    mutationFn: addToBasket,
    async onError(failure, items) {
      const reason = failure instanceof AddItemsToBasketError ? failure.type : undefined;
      if (reason === AddItemsToBasketErrors.quantityLimitExceed) {
        return ToastHelper.error(i18n.t("bag.errors.quantityLimitExceed"));
      }
      tellRefusal(failure, items);
      // The mutation stays pending until this refresh has ended. Its own failure is swallowed, as
      // the shopper has been told of the first one.
      if (reason === AddItemsToBasketErrors.BasketUndefined) await refreshBag().catch(noop);
    },
  });
}

type Refusal = { type?: string; productId?: string; statusMessage?: string };

function tellRefusal(failure: unknown, items: RequestedItem[]) {
  // Only a failure with an answer from the server has a body to read. A lost connection leaves
  // this undefined, and the generic text is used.
  const refusal = isAxiosError<Refusal>(failure) ? failure.response?.data : undefined;
  if (refusal?.type?.endsWith(AddItemsToBasketErrors.ProductItemNotAvailable)) {
    const item = items.find(({ productId }) => productId === refusal.productId);
    const count = item?.product?.inventory?.ats ?? 0;
    ToastHelper.error(i18n.t("pdp.error.stockLimitExceeded", { count }));
  }
  tellAsker(failure, refusal?.statusMessage ?? i18n.t("generic_error"));
}
