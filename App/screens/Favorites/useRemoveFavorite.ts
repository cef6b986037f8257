import { tellFailure } from "@domain/clients/tellFailure";
import { useRemoveProductFromWishlistMutation } from "@domain/wishlist";
import { useRef } from "react";

/** The next row moves up under the finger: the second of two quick taps must not take it off too. */
const DOUBLE_TAP_MS = 400;

export function useRemoveFavorite() {
  const { mutateAsync, isPending } = useRemoveProductFromWishlistMutation();
  const lastRemoval = useRef(0);

  function removeFavorite(itemId: string, done: () => void) {
    if (Date.now() - lastRemoval.current < DOUBLE_TAP_MS) return done();
    lastRemoval.current = Date.now();
    mutateAsync(itemId).catch(tellFailure).finally(done);
  }
  return { removeFavorite, isRemoving: isPending };
}
