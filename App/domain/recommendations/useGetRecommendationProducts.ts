/*
 * Gathers recommendations and marks those in the configured promotion. Recent searches and the
 * user id are read from storage in an effect and become the input of the recommendations query; a
 * second query brings the promotion's callout, which is joined to the products on render.
 */
import { settings } from "@config/settings";
import { notifyCrashMonitor } from "@platform/notifyCrashMonitor";
import { AsyncStorageKeys, getAsyncStorageItem } from "@storage";
import { useEffect, useState } from "react";
import type { Recommendations } from "../clients/SyteConnector";
import { usePromotionsProductsQuery } from "./usePromotionsProductsQuery";
import { useRecommendedProductsQuery } from "./useRecommendedProductsQuery";

type Recommended = NonNullable<Recommendations["results"]>[number];
export type RecommendedProduct = Omit<Recommended, "original_data"> & {
  original_data: Recommended["original_data"] & { promotion?: string };
};

/** What was searched for last, then the given product: what the recommendations start from. */
function readSeeds(productId?: string) {
  // Nothing stored reads as an empty list; text that isn't JSON throws, which the effect catches.
  const searches: string[] = JSON.parse(getAsyncStorageItem(AsyncStorageKeys.recentSearches) ?? "[]");
  return {
    sessionSkus: [...searches, productId ?? ""].filter(Boolean),
    userId: getAsyncStorageItem(AsyncStorageKeys.userUUID) ?? "",
  };
}

/** Recommendations for this device, each with what the configured promotion has to say about it. */
export function useGetRecommendationProducts(productId?: string) {
  const [{ sessionSkus, userId }, setSeeds] = useState({ sessionSkus: [] as string[], userId: "" });
  useEffect(() => {
    try {
      // If reading fails, the former seeds stay.
      setSeeds(readSeeds(productId));
    } catch (error) {
      notifyCrashMonitor(error);
    }
  }, [productId]);

  const { data, isLoading, isError } = useRecommendedProductsQuery(sessionSkus, userId);
  const { promotionProductId } = settings;
  // An empty list keeps the query disabled.
  const promotions = usePromotionsProductsQuery(promotionProductId ? [promotionProductId] : []).data;
  const callout = promotions?.find(({ id }) => id === promotionProductId)?.calloutMsg;

  const recommendationProducts = (data ?? []).map(({ original_data, sale_badge }): RecommendedProduct => {
    // promotion_id holds ids parted by commas. Splitting compares whole ids, so "sale" isn't found
    // in "sale2,x".
    const isPromoted = original_data.promotion_id?.split(",").includes(promotionProductId);
    // Until the callout is loaded, promotion is undefined for promoted products too.
    return { original_data: { ...original_data, promotion: isPromoted ? callout : undefined }, sale_badge };
  });
  return { recommendationProducts, isLoading, isError };
}
