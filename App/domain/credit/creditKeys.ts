/*
 * Names the query keys of the card data and builds the list's key from its owner, so that two
 * customers don't share a cached list.
 */
import { AsyncStorageKeys, useAsyncStorageString } from "@storage";
import { useSignedInCustomer } from "../clients/asker";

type CardsOwner = { userId?: string; isGuest?: boolean };

export const creditKeys = {
  credit: ["credit"],
  movements: ["getMarvosaCardTransactions"],
  // Begins with "credit" like the key above, so a reset by that prefix reaches it.
  createGetMarvosaCardsKey: ({ userId, isGuest }: CardsOwner) => ["credit", { userId, isGuest }],
};

/** Who is signed in, and the key of their card list. */
export function useCardsOwner() {
  const [userId] = useAsyncStorageString(AsyncStorageKeys.userId);
  const isGuest = !useSignedInCustomer();
  return { isGuest, cardsKey: creditKeys.createGetMarvosaCardsKey({ userId, isGuest }) };
}
