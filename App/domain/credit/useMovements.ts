import { refreshOrTell } from "@domain/clients/refreshOrTell";
import { apolloClient } from "@domain/graphql/client";
import { GetMarvosaCardTransactionsDocument } from "@domain/graphql/documents.generated";
import type { GetMarvosaCardTransactionsQuery } from "@domain/graphql/operations.generated";
import { type InfiniteData, useInfiniteQuery } from "@tanstack/react-query";
import { format, parse, subMonths } from "date-fns";
import { useRefreshOnFocus } from "../useRefreshOnFocus";
import { creditKeys } from "./creditKeys";
import {
  groupMovementsByMonth,
  type Movement,
  type MovementsOfMonth,
  marvosaCardTransactionToMovement,
} from "./movements";

type Page = GetMarvosaCardTransactionsQuery | null;
type DateWindow = { startDate: string; endDate: string };
type Movements = { movements: Movement[]; movementsGroupedByMonth: MovementsOfMonth[] };

type UseMovementsOptions = {
  cardToken: string;
  /** How many months each page spans. */
  monthsOffset?: number;
  /** The most movements of a page. */
  limit?: number;
};

const SERVER_TIME = "yyyy-MM-dd HH:mm:s";
/** After so many months without a movement no older ones are looked for. */
const LONGEST_PAUSE = 24;
/** Then the holder is offered to try again, in place of a wait without end. */
const LONGEST_WAIT_MS = 30_000;
const none: Movements = { movements: [], movementsGroupedByMonth: [] };

export const createGetMarvosaCardTransactions = (cardToken: string, monthsOffset: number, limit?: number) => [
  ...creditKeys.movements,
  cardToken,
  monthsOffset,
  limit,
];

/** What was bought with a card and paid to it, newest first. Each page is a span of time before the last. */
export function useMovements({ cardToken, monthsOffset = 24, limit }: UseMovementsOptions) {
  const query = useInfiniteQuery({
    queryKey: createGetMarvosaCardTransactions(cardToken, monthsOffset, limit),
    async queryFn({ pageParam = newestWindow(monthsOffset) }): Promise<Page> {
      const { data } = await apolloClient.query({
        query: GetMarvosaCardTransactionsDocument,
        variables: { input: { cardToken, ...pageParam, ...(limit && { limit }) } },
        fetchPolicy: "no-cache",
        context: { useTimeout: true, customTimeout: LONGEST_WAIT_MS },
      });
      return data ?? null;
    },
    // Not a window: a refresh begins with the time at which it runs.
    initialPageParam: undefined as DateWindow | undefined,
    getNextPageParam(page, pages, asked) {
      const emptyMonths = pages.filter(isEmpty).length * monthsOffset;
      if (isEmpty(page) && emptyMonths >= LONGEST_PAUSE) return undefined;
      return windowBefore(page, asked ?? newestWindow(monthsOffset), monthsOffset);
    },
    select: join,
  });
  const { isRefetching, refetch } = query;
  useRefreshOnFocus(refetch);

  const refresh = () => refreshOrTell(refetch);
  const fetchNextPage = async () => {
    if (!query.hasNextPage) return;
    if (isRefetching) await refetch({ cancelRefetch: false }); // else the next page would break it off
    await query.fetchNextPage({ cancelRefetch: false });
  };

  const { movements, movementsGroupedByMonth } = query.data ?? none;
  return {
    isLoading: query.isLoading,
    isLoadingError: query.isLoadingError,
    isFetching: query.isFetching,
    isRefetching,
    isFetchingNextPage: query.isFetchingNextPage,
    isFetchNextPageError: query.isFetchNextPageError,
    refetch,
    refresh,
    fetchNextPage,
    movements,
    movementsGroupedByMonth,
    count: movements.length,
  };
}

const transactionsOf = (page: Page) => page?.getMarvosaCardTransactions?.transactions ?? [];
const isEmpty = (page: Page) => transactionsOf(page).length === 0;

function join({ pages }: InfiniteData<Page>): Movements {
  const movements = pages.flatMap(transactionsOf).map(marvosaCardTransactionToMovement);
  return { movements, movementsGroupedByMonth: groupMovementsByMonth(movements) };
}

function newestWindow(months: number): DateWindow {
  const now = new Date();
  return { startDate: format(subMonths(now, months), SERVER_TIME), endDate: format(now, SERVER_TIME) };
}

/** The server tells which time a page spans; where it doesn't, it is the one that was asked for. */
function windowBefore(page: Page, asked: DateWindow, months: number): DateWindow {
  const { startDate, endDate } = page?.getMarvosaCardTransactions ?? {};
  const earlier = (time: string) => format(subMonths(parse(time, SERVER_TIME, 0), months), SERVER_TIME);
  return { startDate: earlier(startDate || asked.startDate), endDate: earlier(endDate || asked.endDate) };
}
