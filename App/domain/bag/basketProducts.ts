/*
 * Builds the queries for the products in the bag: ids taken from its lines go in, and essentials
 * or inventory come out, each cached under its name and list of ids. Both share `productsQuery`,
 * which loads the GraphQL client only when a query runs.
 */
import type { TypedDocumentNode } from "@apollo/client";
import { queryOptions } from "@tanstack/react-query";
import { loadClient } from "../graphql/laterClient";
import type { GetProductsInput, GetProductsInventoryQuery } from "../graphql/operations.generated";
import type { Basket } from "./Basket";

/**
 * Skips lines without a product id; a product on two lines is listed twice.
 */
export const productIdsOf = (basket?: Basket) =>
  basket?.productItems?.flatMap(({ productId }) => productId || []) ?? [];

export const essentialsQuery = (ids: string[]) =>
  productsQuery("essentials", (script) => script.GetProductsEssentialsDocument, ids);
export const inventoryQuery = (ids: string[]) =>
  productsQuery("inventory", (script) => script.GetProductsInventoryDocument, ids);

export type InventoryRecord = NonNullable<GetProductsInventoryQuery["getProducts"]>["data"][number];

type ClientScript = Awaited<ReturnType<typeof loadClient>>;
type Answer<Product> = { getProducts: { data: Product[] } | null };

/** Asked for anew for each list of products, and with each refresh of the bag. */
const productsQuery = <Product>(
  name: string,
  queryIn: (script: ClientScript) => TypedDocumentNode<Answer<Product>, { input: GetProductsInput }>,
  ids: string[],
) =>
  queryOptions({
    queryKey: ["bagProducts", name, ids],
    async queryFn() {
      const script = await loadClient();
      const { data } = await script.apolloClient.query({
        query: queryIn(script),
        variables: { input: { ids } },
        fetchPolicy: "no-cache",
      });
      // Throwing makes the query retry once and then fail, so a missing answer doesn't pass for an
      // empty list.
      if (!data?.getProducts) throw new Error("The bag's products are missing");
      return data.getProducts.data;
    },
    enabled: ids.length > 0,
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 0,
    retry: 1,
  });
