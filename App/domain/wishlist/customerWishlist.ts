import { AsyncStorageKeys, getAsyncStorageItem, removeAsyncStorageItem, setAsyncStorageItem } from "@storage";
import { queryOptions } from "@tanstack/react-query";
import { signedInCustomer } from "../clients/asker";
import { isNotFound } from "../clients/shopFailures";
import { loadClient } from "../graphql/laterClient";
import type { GetCustomerWishlistQuery } from "../graphql/operations.generated";
import { queryClient } from "../queryClient";
import { wishlistKeys } from "./wishlistKeys";

export type WishlistItem = { id: string; productId: string };
type WishlistIds = { customerId?: string; wishlistId?: string };
type Wishlist = GetCustomerWishlistQuery | null;

const noItems: WishlistItem[] = [];

export const storedIds = (): WishlistIds => ({
  customerId: getAsyncStorageItem(AsyncStorageKeys.customerId) ?? undefined,
  wishlistId: getAsyncStorageItem(AsyncStorageKeys.wishlistId) ?? undefined,
});

/** The list as the server knows it. Changes on their way there are laid over it, never written into it. */
export const customerWishlist = (ids: WishlistIds) =>
  queryOptions({
    queryKey: wishlistKeys.createGetCustomerWishlistKey(ids),
    queryFn: () => getCustomerWishlist(ids),
    meta: { keepOnDevice: true },
  });

export const itemsOf = (wishlist?: Wishlist) =>
  wishlist?.getCustomerWishlist?.customerProductListItems ?? noItems;

export const heldItems = () => itemsOf(queryClient.getQueryData(customerWishlist(storedIds()).queryKey));

/** What the server has told, asked for when nothing is known yet. */
export const loadItems = async () =>
  itemsOf(await queryClient.ensureQueryData(customerWishlist(storedIds())));

/** After a change whose answer got lost when the work may be done: a list on its way could be from before it. */
export async function itemsAfterChange() {
  const query = customerWishlist(storedIds());
  await queryClient.cancelQueries({ queryKey: query.queryKey });
  return itemsOf(await queryClient.fetchQuery({ ...query, staleTime: 0 }));
}

/** Takes over what the server has done. A list that is no longer held, as after a sign-out, stays away. */
export function updateItems(ids: WishlistIds, update: (items: WishlistItem[]) => WishlistItem[]) {
  // Each change makes another list of all the products: those that no screen shows are from before it.
  queryClient.removeQueries({ queryKey: wishlistKeys.getProducts(), type: "inactive" });
  queryClient.setQueryData(customerWishlist(ids).queryKey, (wishlist: Wishlist | undefined) => {
    const list = wishlist?.getCustomerWishlist;
    if (!list) return undefined;
    const items = update(itemsOf(wishlist)).map((item) => ({ ...item, __typename: "WishlistItem" as const }));
    return { ...wishlist, getCustomerWishlist: { ...list, customerProductListItems: items } };
  });
}

async function getCustomerWishlist(ids: WishlistIds): Promise<Wishlist> {
  const { customerId, wishlistId } = ids;
  if (!customerId || !signedInCustomer()) return null;
  const isStillAsked = () => storedIds().customerId === customerId && storedIds().wishlistId === wishlistId;
  try {
    const { apolloClient, GetCustomerWishlistDocument } = await loadClient();
    const { data = null } = await apolloClient.query({
      query: GetCustomerWishlistDocument,
      variables: { input: { customerId, wishlistId } },
      fetchPolicy: "no-cache",
      // Whoever asks again wants the list as it is after a change, not the answer to an earlier question.
      context: { queryDeduplication: false },
    });
    const id = data?.getCustomerWishlist?.id;
    if (id && id !== wishlistId && isStillAsked()) {
      // The id is part of the key: the hearts stay on while the list is asked for under the new one.
      const { queryKey } = customerWishlist({ customerId, wishlistId: id });
      queryClient.setQueryData(queryKey, data, { updatedAt: 0 });
      setAsyncStorageItem(AsyncStorageKeys.wishlistId, id);
    }
    return data;
  } catch (error) {
    if (isNotFound(error) && isStillAsked()) removeAsyncStorageItem(AsyncStorageKeys.wishlistId);
    throw error;
  }
}
