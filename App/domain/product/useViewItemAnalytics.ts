/*
 * Logs a view once there is a product, and again when the product object, its promotion, a price
 * or the analytics object changes.
 */
import { useAnalytics } from "@analytics";
import { useEffect } from "react";
import { type ProductRecord, useProductDetails } from "./useProductDetails";

export function useViewItemAnalytics(product?: ProductRecord | null) {
  const analytics = useAnalytics();
  const { promotion, discount, price } = useProductDetails(product);

  useEffect(() => {
    if (product) analytics?.logViewItem(product, promotion, discount, price);
  }, [analytics, product, promotion, discount, price]);
}
