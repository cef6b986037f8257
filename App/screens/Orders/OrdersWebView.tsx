import { AnalyticsScreenNames } from "@analytics";
import { CustomWebView } from "@components/CustomWebView/CustomWebView";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import type { ScreenProps } from "@navigation/routeParams";
import { useSignInFirst } from "@navigation/session/useSignInFirst";

/** The storefront's own list of orders. */
export function OrdersWebView({ navigation }: ScreenProps<"OrdersWebView">) {
  const isGuest = useSignInFirst(navigation);
  useLogScreenAnalytics(AnalyticsScreenNames.Orders);
  return !isGuest && <CustomWebView urlKey="ordersWeb" needsSession />;
}
