/*
 * Searches the query cache for a product that a search or a product list has already loaded,
 * without sending a request. Searches are tried first, and the first match is returned.
 */
import type { GetProductsQuery, ProductSearchQuery } from "@domain/graphql/operations.generated";
import type { InfiniteData } from "@tanstack/react-query";
import { queryClient } from "../queryClient";
import { productsKeys } from "./productsKeys";

type Search = InfiniteData<ProductSearchQuery | null>;

/**
 * Query keys match by their beginning, so without its last part the key finds the cached searches
 * whatever that part holds.
 */
const searchKey = productsKeys.getProductSearch({}).slice(0, -1);
const productsKey = productsKeys.getProducts().slice(0, -1);

/** A product as a list has shown it: its screen begins with that. */
export function findSeenProduct(id: string) {
  const hit = queryClient
    .getQueriesData<Search>({ queryKey: searchKey })
    .flatMap(([, search]) => search?.pages ?? [])
    .flatMap((page) => page?.productSearch?.hits ?? [])
    .find(({ productId }) => productId === id);
  // A hit names these fields differently; here they get the names that a listed product has.
  if (hit) return { ...hit, id, name: hit.productName };

  return queryClient
    .getQueriesData<GetProductsQuery | null>({ queryKey: productsKey })
    .flatMap(([, answer]) => answer?.getProducts?.data ?? [])
    .find((product) => product.id === id);
}

export type SeenProduct = NonNullable<ReturnType<typeof findSeenProduct>>;
