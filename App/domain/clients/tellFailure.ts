import i18n from "@locales/i18n";
import { onlineManager } from "@tanstack/react-query";
import { isAxiosError } from "axios";
import { AddItemsToBasketErrors } from "../bag/basketErrors";
import { tellAsker } from "./forAsker";

/** The screen shows again what it was: without a word the shopper would think that the tap had missed. */
export const tellFailure = (failure?: unknown) =>
  tellAsker(
    failure,
    missingStock(failure) ??
      i18n.t(onlineManager.isOnline() ? "something_went_wrong" : "Network request failed"),
  );

/** The shop's word on too few pieces: to try again would not help. */
function missingStock(failure: unknown) {
  const refusal = isAxiosError<{ type?: string; statusMessage?: string }>(failure)
    ? failure.response?.data
    : undefined;
  const isMissing = refusal?.type?.endsWith(AddItemsToBasketErrors.ProductItemNotAvailable);
  return isMissing ? refusal?.statusMessage : undefined;
}
