import { apolloClient } from "@domain/graphql/client";
import { type AllProductFieldsFragment, GetProductsDocument } from "@domain/graphql/operations.generated";
import { keepPreviousData, type QueryKey, useQuery } from "@tanstack/react-query";
import { productsKeys } from "./productsKeys";

type Options = {
  /** To keep the products under a key of the caller's own. */
  customKey?: QueryKey;
};

const noProducts: AllProductFieldsFragment[] = [];

/** The products of a list of ids. While another list loads, the former stays. */
export function useGetProductsQuery(input?: { ids?: string[] } | null, { customKey }: Options = {}) {
  const ids = input?.ids;
  const query = useQuery({
    queryKey: customKey ?? productsKeys.getProducts(ids),
    async queryFn() {
      if (!ids) return null;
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
    meta: { keepOnDevice: true },
  });
  return { ...query, products: query.data?.getProducts?.data ?? noProducts };
}
