/*
 * Reports to analytics from two effects: one tells of a search and its total, the other of the
 * products listed.
 */
import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import type { useProductSearchQuery } from "@domain/product";
import { useEffect } from "react";

type Search = Pick<
  ReturnType<typeof useProductSearchQuery>,
  "products" | "total" | "isSuccess" | "isLoading"
>;

/** Tells what was searched for and which products were listed. */
export function useProductListAnalytics(search: Search, title: string, query?: string) {
  const { products, total, isSuccess, isLoading } = search;

  // It depends on the total and not on the products, so a further page doesn't report the search
  // again.
  useEffect(() => {
    if (!isSuccess || !query) return;
    const { SearchResults, SearchEmptyResults } = AnalyticsScreenNames;
    analyticsEvents.logViewSearchResults(query, total, total > 0 ? SearchResults : SearchEmptyResults);
  }, [isSuccess, query, total]);

  // A changed `products` array reports the whole list again. A category without a title reports
  // nothing.
  useEffect(() => {
    if (isLoading || products.length === 0) return;
    if (query) {
      analyticsEvents.logViewItemList(title || query, AnalyticsScreenNames.SearchResults, products);
    } else if (title) {
      analyticsEvents.logScreenView({ screenName: title });
      analyticsEvents.logViewItemList(title, title, products);
    }
  }, [isLoading, products, query, title]);
}
