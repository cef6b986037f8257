let merging: Promise<unknown> = Promise.resolve();

/** While a guest's basket joins the customer's, nobody may ask for a basket: the guest's is about to go. */
export const whenMerged = () => merging;

export function holdBasketUntil(merge: Promise<unknown>) {
  merging = merge.catch(() => {});
}
