/*
 * Loads the customer's history once and lets the screen filter and page it without asking again.
 * The query holds the orders and their filters, while the state holds the chosen filter and the
 * number of pages. Each render cuts the visible part from both, and a new history or page size
 * sends the view back to its first page.
 */
import { AsyncStorageKeys, useAsyncStorageString } from "@storage";
import { useQuery } from "@tanstack/react-query";
import { useState } from "react";
import type { ShopOrder } from "../clients/ocapi.types";
import { useConfigScreenRemote } from "../content";
import { loadOrders } from "./loadOrders";
import { ALL_ORDERS, filterOrdersData, generateOrdersFilter, type OrdersFilter } from "./ordersFilter";

type History = { orders: ShopOrder[]; filtersData: OrdersFilter[] };

/** What is shown of which history. */
type View = { history?: History; pageSize?: number; filterId: string; pages: number };

/** The customer's orders, page by page. The whole history comes at once: the device filters and pages it. */
export function useOrders() {
  const [customerId] = useAsyncStorageString(AsyncStorageKeys.customerId);
  const pageSize = useConfigScreenRemote().ordersParams?.itemsLoadedPerInteraction;
  const query = useQuery({
    queryKey: ["orders"],
    queryFn: () => loadHistory(customerId),
    gcTime: 0,
    staleTime: 0,
  });
  const history = query.data;

  const [view, setView] = useState<View>({ filterId: ALL_ORDERS, pages: 1 });
  // State is set while rendering, so React renders again before anything stale is shown. The new
  // view must store both compared values, or this would repeat without end.
  if (view.history !== history || view.pageSize !== pageSize) {
    // The query keeps the old array when a refetch brings equal filters, so the choice survives.
    // When the filters differ, the chosen year may be gone, and all orders show again.
    const hasSameFilters = view.history?.filtersData === history?.filtersData;
    setView({ history, pageSize, filterId: hasSameFilters ? view.filterId : ALL_ORDERS, pages: 1 });
  }

  const filterOptions = history?.filtersData ?? [];
  const orders = filterOrdersData(view.filterId, history?.orders ?? []);
  // Three pages of 4 show the first 12 orders. A page size that is missing, zero or negative
  // counts as 4.
  const data = orders.slice(0, view.pages * (pageSize && pageSize > 0 ? pageSize : 4));

  return {
    isLoading: query.isLoading,
    isRefetching: query.isRefetching,
    isLoadingError: query.isLoadingError,
    refetch: query.refetch,
    data,
    totalQuantity: orders.length,
    filterOptions,
    selectedFilterId: view.filterId,
    selectedFilterLabel: filterOptions.find(({ id }) => id === view.filterId)?.label ?? "",
    // Counting from the last state lets two quick calls add two pages. Pages beyond the end do no
    // harm to the slice.
    loadMore: () => setView((last) => ({ ...last, pages: last.pages + 1 })),
    // Choosing the same filter again keeps the pages already opened.
    onFilterChange: (filterId: string) =>
      setView((last) => (last.filterId === filterId ? last : { ...last, filterId, pages: 1 })),
  };
}

async function loadHistory(customerId?: string): Promise<History> {
  // Without a customer the history is empty, not a failure.
  if (!customerId) return { orders: [], filtersData: [] };
  const orders = await loadOrders(customerId);
  return { orders, filtersData: generateOrdersFilter(orders) };
}
