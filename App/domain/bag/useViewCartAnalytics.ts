import { type analyticsEvents, useAnalytics } from "@analytics";
import { useEffect } from "react";

type ViewCart = Parameters<typeof analyticsEvents.logViewCart>;
type Cart = { total?: number | null; products?: ViewCart[0] | null; productDetailsById: ViewCart[1] };

export function useViewCartAnalytics({ total, products, productDetailsById }: Cart) {
  const analytics = useAnalytics();

  useEffect(() => {
    if (products?.length) analytics?.logViewCart(products, productDetailsById, total ?? 0);
  }, [analytics, total, products, productDetailsById]);
}
