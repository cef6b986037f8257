import type { TypedDocumentNode } from "@apollo/client";
import { queryOptions } from "@tanstack/react-query";
import { apolloClient } from "../graphql/client";
import {
  GetProductsEssentialsDocument,
  type GetProductsInput,
  GetProductsInventoryDocument,
  type GetProductsInventoryQuery,
} from "../graphql/operations.generated";
import type { Basket } from "./Basket";

export const productIdsOf = (basket?: Basket) =>
  basket?.productItems?.flatMap(({ productId }) => productId || []) ?? [];

export const essentialsQuery = (ids: string[]) =>
  productsQuery("essentials", () => GetProductsEssentialsDocument, ids);
export const inventoryQuery = (ids: string[]) =>
  productsQuery("inventory", () => GetProductsInventoryDocument, ids);

export type InventoryRecord = NonNullable<GetProductsInventoryQuery["getProducts"]>["data"][number];

type Answer<Product> = { getProducts: { data: Product[] } | null };

/** Asked for anew for each list of products, and with each refresh of the bag. An empty bag loads no documents. */
const productsQuery = <Product>(
  name: string,
  getQuery: () => TypedDocumentNode<Answer<Product>, { input: GetProductsInput }>,
  ids: string[],
) =>
  queryOptions({
    queryKey: ["bagProducts", name, ids],
    async queryFn() {
      const { data } = await apolloClient.query({
        query: getQuery(),
        variables: { input: { ids } },
        fetchPolicy: "no-cache",
      });
      if (!data?.getProducts) throw new Error("The bag's products are missing");
      return data.getProducts.data;
    },
    enabled: ids.length > 0,
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 0,
    retry: 1,
  });
