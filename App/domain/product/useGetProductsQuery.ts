import { keepPreviousData, type QueryKey, type QueryMeta, useQuery } from "@tanstack/react-query";
import { loadClient } from "../graphql/laterClient";
import type { AllProductFieldsFragment } from "../graphql/operations.generated";
import { useLastGood } from "../useLastGood";
import { productsKeys } from "./productsKeys";

type Options = {
  /** To keep the products under a key of the caller's own. */
  customKey?: QueryKey;
  enabled?: boolean;
  staleTime?: number;
  gcTime?: number;
  meta?: QueryMeta;
};

const noProducts: AllProductFieldsFragment[] = [];

/** More would fill a browser's store, and take their time at each start. */
const MOST_ON_DEVICE = 30;

/** The products of a list of ids. Until another list is there, and when it can't be had, the former stays. */
export function useGetProductsQuery(
  input?: { ids?: string[] } | null,
  { customKey, ...options }: Options = {},
) {
  const ids = input?.ids;
  const query = useQuery({
    queryKey: customKey ?? productsKeys.getProducts(ids),
    async queryFn() {
      if (!ids) return null;
      const { apolloClient, GetProductsDocument } = await loadClient();
      const { data } = await apolloClient.query({
        query: GetProductsDocument,
        variables: { input: { ids } },
        fetchPolicy: "no-cache",
      });
      if (!data?.getProducts) throw new Error("The products are missing");
      return data;
    },
    placeholderData: keepPreviousData,
    retry: 1,
    meta: { keepOnDevice: !ids || ids.length <= MOST_ON_DEVICE },
    ...options,
  });
  const products = useLastGood(query.data?.getProducts?.data, query.data !== undefined) ?? noProducts;
  return { ...query, products };
}
