import { AnalyticsScreenNames } from "@analytics";
import { CustomWebView } from "@components/CustomWebView/CustomWebView";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import type { ScreenProps } from "@routes/routeParams";
import { useSignInFirst } from "@routes/session/useSignInFirst";

/** The storefront's own list of orders. */
export function OrdersWebView({ navigation }: ScreenProps<"OrdersWebView">) {
  const isGuest = useSignInFirst(navigation);
  useLogScreenAnalytics(AnalyticsScreenNames.Orders);
  return !isGuest && <CustomWebView urlKey="ordersWeb" needsSession />;
}
