let merge: (() => void) | undefined;

/** The bag stands above the session, so it hands in how a guest's basket joins the customer's. */
export function registerBasketMerge(mergeBasket: () => void) {
  merge = mergeBasket;
  return () => {
    if (merge === mergeBasket) merge = undefined;
  };
}

export const mergeBasket = () => merge?.();
