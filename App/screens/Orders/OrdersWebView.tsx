/*
 * Renders the web view for the `ordersWeb` key with a session required, and logs the orders screen
 * for analytics.
 */
import { AnalyticsScreenNames } from "@analytics";
import { CustomWebView } from "@components/CustomWebView/CustomWebView";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";

/** The storefront's own list of orders. */
export function OrdersWebView() {
  useLogScreenAnalytics(AnalyticsScreenNames.Orders);
  return <CustomWebView urlKey="ordersWeb" needsSession />;
}
