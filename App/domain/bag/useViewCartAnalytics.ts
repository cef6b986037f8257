import { type analyticsEvents, useAnalytics } from "@analytics";
import { useEffect, useRef } from "react";

type ViewCart = Parameters<typeof analyticsEvents.logViewCart>;
type Cart = {
  total?: number | null;
  /** None while the bag is being read; an empty list when nobody sees a line of it. */
  products?: ViewCart[0] | null;
  productDetailsById: ViewCart[1];
};

/** A bag counts when it comes into sight and when something else is in it, not when the same is read again. */
export function useViewCartAnalytics({ total, products, productDetailsById }: Cart) {
  const analytics = useAnalytics();
  const seen = useRef("");

  useEffect(() => {
    if (!products) return;
    const lines = products.map(({ productId, quantity }) => [productId, quantity]);
    const view = lines.length ? JSON.stringify([total, lines]) : "";
    if (view && view !== seen.current) analytics?.logViewCart(products, productDetailsById, total ?? 0);
    seen.current = view;
  }, [analytics, total, products, productDetailsById]);
}
