import { startTrace, TraceName } from "@analytics/traces";
import { apolloClient } from "@domain/graphql/client";
import { ProductSearchDocument } from "@domain/graphql/documents.generated";
import type { ProductSearchQuery } from "@domain/graphql/operations.generated";
import { isEmptyObject } from "@lib/pure/isRecord";
import { UnreadableAnswer } from "@lib/pure/shapes";
import { type InfiniteData, useInfiniteQuery } from "@tanstack/react-query";
import { useEffect } from "react";
import { type ProductSearchParams, productsKeys } from "./productsKeys";

type Page = ProductSearchQuery | null;
type Result = NonNullable<ProductSearchQuery["productSearch"]>;

export type ProductSearchHit = NonNullable<Result["hits"]>[number];
export type ProductRefinement = NonNullable<Result["refinements"]>[number];
export type SortOption = NonNullable<Result["sortingOptions"]>[number];

type Found = {
  products: ProductSearchHit[];
  total: number;
  refinements: ProductRefinement[];
  sortOptions: SortOption[];
};

const PAGE_SIZE = 26;
/** Then the shopper is offered to try again, in place of a wait without end. */
const LONGEST_WAIT_MS = 30_000;
const nothing: Found = { products: [], total: 0, refinements: [], sortOptions: [] };

/** From the opening of a list to its first answer. Lists over one another share it. */
let trace: ReturnType<typeof startTrace> | undefined;

/** The products of a category or of a text search, page after page. */
export function useProductSearchQuery(params: ProductSearchParams) {
  useEffect(() => {
    trace = startTrace(TraceName.PLP);
  }, []);

  const { limit = PAGE_SIZE } = params;
  const query = useInfiniteQuery({
    queryKey: productsKeys.getProductSearch(params),
    queryFn: ({ pageParam }) => fetchPage(params, pageParam),
    initialPageParam: 0,
    getNextPageParam(page, _pages, offset) {
      const next = offset + (page?.productSearch?.limit || limit);
      return next < (page?.productSearch?.total ?? 0) ? next : undefined;
    },
    select: join,
    meta: { keepOnDevice: true },
  });

  return {
    ...(query.data ?? nothing),
    error: query.error,
    isLoading: query.isLoading,
    isFetching: query.isFetching,
    isInitialLoading: query.isLoading,
    isFetchingNextPage: query.isFetchingNextPage,
    isError: query.isError,
    isSuccess: query.isSuccess,
    isPreviousData: query.isPlaceholderData,
    isRefetching: query.isRefetching,
    hasNextPage: query.hasNextPage,
    fetchNextPage: query.fetchNextPage,
    refetch: query.refetch,
    status: query.status,
    fetchStatus: query.fetchStatus,
  };
}

async function fetchPage(params: ProductSearchParams, offset: number): Promise<Page> {
  if (isEmptyObject(params)) return null;
  const { query, categoryId, limit = PAGE_SIZE, refinements, sort } = params;
  const { data } = await apolloClient.query({
    query: ProductSearchDocument,
    variables: {
      input: {
        offset,
        ...(query && { query }),
        ...(categoryId && { categoryId }),
        limit,
        refinements: refinements?.map((it) => ({ ...it, value: encodeURIComponent(it.value) })),
        sort,
      },
    },
    fetchPolicy: "no-cache",
    context: { useTimeout: true, customTimeout: LONGEST_WAIT_MS },
  });
  trace?.then((running) => running.stop());
  trace = undefined;
  const { hits, total } = data?.productSearch ?? {};
  // That there is nothing has to be said: an answer without its products must not look like it.
  const isAnswered = total === 0 || (hits && (hits.length > 0 || offset > 0));
  if (!data || !isAnswered) throw new UnreadableAnswer();
  return data;
}

/** What the whole search has comes from its last page, which is the newest. */
function join({ pages }: InfiniteData<Page>): Found {
  const last = pages.at(-1)?.productSearch;
  const hits = pages.flatMap((page) => page?.productSearch?.hits ?? []);
  // A product that moves down while the shopper scrolls comes again with the next page.
  const products = [...new Map(hits.map((hit) => [hit.productId, hit])).values()];
  return {
    products,
    total: last?.total ?? products.length,
    refinements: last?.refinements ?? [],
    sortOptions: last?.sortingOptions ?? [],
  };
}
