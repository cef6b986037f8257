/*
 * Joins the list held by the query with the changes that are still pending, so a heart shows the
 * shopper's wish before the server confirms it. useItems does the joining, and both hooks build on
 * it. One stops at the ids, the other goes on to ask for the products behind them.
 */
import { AsyncStorageKeys, useAsyncStorageString } from "@storage";
import { useMutationState, useQuery } from "@tanstack/react-query";
import { useEffect, useMemo } from "react";
import { useSignedInCustomer } from "../clients/asker";
import { useGetProductsQuery } from "../product/useGetProductsQuery";
import { queryClient } from "../queryClient";
import { customerWishlist, itemsOf } from "./customerWishlist";
import { changeOf, pendingChanges, withChanges } from "./wishlistChanges";
import { wishlistKeys } from "./wishlistKeys";

function useItems() {
  const customerId = useSignedInCustomer();
  const [wishlistId] = useAsyncStorageString(AsyncStorageKeys.wishlistId);
  const query = useQuery({ ...customerWishlist({ customerId, wishlistId }), enabled: Boolean(customerId) });
  const changes = useMutationState({ filters: pendingChanges, select: changeOf });
  const { data } = query;
  // With A and B held and a removal of A pending, this gives B alone. If the removal fails it is
  // no longer pending, and A is back.
  const items = useMemo(() => withChanges(itemsOf(data), changes), [data, changes]);

  const wishlist: ReadonlySet<string> = useMemo(
    () => new Set(items.map(({ productId }) => productId)),
    [items],
  );
  useEffect(() => {
    // Written in an effect, since a render must not change the cache.
    queryClient.setQueryData(wishlistKeys.wishlist, wishlist);
  }, [wishlist]);

  return { query, items, wishlist };
}

/** The ids of the products with a full heart: all that a heart needs, without asking for the products. */
export const useWishlistIds = () => useItems().wishlist;

/** The customer's wishlist with its products. */
export function useWishlist() {
  const { query, items, wishlist } = useItems();
  const ids = [...wishlist];
  // The ids are part of the key, so another list is another cache entry and products of the former
  // list can still come with it.
  const details = useGetProductsQuery({ ids }, { customKey: wishlistKeys.getProducts(ids) });
  const products = details.products.filter(({ id }) => wishlist.has(id));
  const isUnknown = wishlist.size > 0 && products.length === 0;
  return {
    wishlist,
    products,
    isLoading: query.isLoading || details.isLoading || (isUnknown && details.isFetching),
    /** What is on the list can't be told. */
    isError: query.isLoadingError || (isUnknown && details.isError),
    isFetching: query.isFetching || details.isFetching,
    // Both are asked again side by side, the products for the ids of this render.
    refetch: () => Promise.all([query.refetch(), details.refetch()]),
    productIdToListIdMap: new Map(items.map(({ id, productId }) => [productId, id])),
    listIdToProductIdMap: new Map(items.map(({ id, productId }) => [id, productId])),
  };
}
