import { CombinedGraphQLErrors } from "@apollo/client/errors";
import { retryPromise, takingTurns } from "@lib/pure/promises";
import {
  AsyncStorageKeys,
  getAsyncStorageItemBoolean,
  setAsyncStorageItem,
  useAsyncStorageString,
} from "@storage";
import { useEffect } from "react";
import { useSignedInCustomer } from "../clients/asker";
import { loadClient } from "../graphql/laterClient";
import { queryClient } from "../queryClient";
import { customerWishlist, itemsOf, storedIds } from "./customerWishlist";
import { oldWishlistState, readOldWishlist, removeItemFromOldWishList } from "./oldWishlist";
import { wishlistKeys } from "./wishlistKeys";

type List = { customerId: string; wishlistId: string };

/** Moves the list that earlier versions kept on the device to the customer's list on the server, once. */
export function useMigrateWishList() {
  const customerId = useSignedInCustomer();
  const [wishlistId] = useAsyncStorageString(AsyncStorageKeys.wishlistId);
  useEffect(() => {
    if (!customerId || !wishlistId) return;
    // What can't be moved now is tried again at the next start.
    inTurn(() => migrate({ customerId, wishlistId })).catch(() => {});
  }, [customerId, wishlistId]);
}

/** One after the other: a second run doesn't add what the first is still adding. */
const inTurn = takingTurns(1);

async function migrate(list: List) {
  if (getAsyncStorageItemBoolean(AsyncStorageKeys.wishlistMigrationDone)) return;
  const old = [...oldWishlistState.wishlist];
  if (old.length > 0) {
    const present = new Set(
      itemsOf(await queryClient.fetchQuery(customerWishlist(list))).map((item) => item.productId),
    );
    await Promise.all(
      old.map(async (productId) => {
        if (present.has(productId) || (await isDealtWith(productId, list)))
          removeItemFromOldWishList(productId);
      }),
    );
    void queryClient.invalidateQueries({ queryKey: wishlistKeys.getCustomerWishlist });
  }
  if (oldWishlistState.wishlist.length === 0 && readOldWishlist())
    setAsyncStorageItem(AsyncStorageKeys.wishlistMigrationDone, true);
}

/** Whether the server has taken the product, or never will. Any other failure may be over another time. */
async function isDealtWith(productId: string, list: List) {
  try {
    await retryPromise(() => add(productId, list), 5, 5000);
    return true;
  } catch {
    return false;
  }
}

async function add(productId: string, list: List) {
  const { apolloClient, AddProductToWishlistDocument } = await loadClient();
  if (storedIds().wishlistId !== list.wishlistId) throw new Error("The session has changed");
  try {
    await apolloClient.mutate({
      mutation: AddProductToWishlistDocument,
      variables: { input: { productId, ...list } },
      fetchPolicy: "no-cache",
    });
  } catch (error) {
    if (!isRefused(error)) throw error;
  }
}

const refusals = new Set<unknown>(["NOT_FOUND", "BAD_REQUEST"]);
const isRefused = (error: unknown) =>
  CombinedGraphQLErrors.is(error) && refusals.has(error.errors[0]?.extensions?.code);
