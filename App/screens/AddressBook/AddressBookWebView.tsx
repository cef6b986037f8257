/*
 * Logs the screen view, then leaves the page itself to the web view named by addressBookWeb, which
 * needs a session.
 */
import { AnalyticsScreenNames } from "@analytics";
import { CustomWebView } from "@components/CustomWebView/CustomWebView";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";

/** The storefront's own address book. */
export function AddressBookWebView() {
  useLogScreenAnalytics(AnalyticsScreenNames.AddresssBook);
  return <CustomWebView urlKey="addressBookWeb" needsSession />;
}
