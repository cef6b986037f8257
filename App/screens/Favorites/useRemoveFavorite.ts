import { useRemoveProductFromWishlistMutation } from "@domain/wishlist";
import { ToastHelper } from "@lib/ToastHelper";
import { useRef } from "react";
import { useTranslation } from "react-i18next";

/** The next row moves up under the finger: the second of two quick taps must not take it off too. */
const DOUBLE_TAP_MS = 400;

export function useRemoveFavorite() {
  const { t } = useTranslation();
  const { mutateAsync, isPending } = useRemoveProductFromWishlistMutation();
  const lastRemoval = useRef(0);

  function removeFavorite(itemId: string, done: () => void) {
    if (Date.now() - lastRemoval.current < DOUBLE_TAP_MS) return done();
    lastRemoval.current = Date.now();
    mutateAsync(itemId)
      .catch(() => ToastHelper.error(t("something_went_wrong")))
      .finally(done);
  }
  return { removeFavorite, isRemoving: isPending };
}
