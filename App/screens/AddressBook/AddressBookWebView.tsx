import { AnalyticsScreenNames } from "@analytics";
import { CustomWebView } from "@components/CustomWebView/CustomWebView";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import type { ScreenProps } from "@routes/routeParams";
import { useSignInFirst } from "@routes/session/useSignInFirst";

/** The storefront's own address book. */
export function AddressBookWebView({ navigation }: ScreenProps<"AddressBookWebView">) {
  const isGuest = useSignInFirst(navigation);
  useLogScreenAnalytics(AnalyticsScreenNames.AddresssBook);
  return !isGuest && <CustomWebView urlKey="addressBookWeb" needsSession />;
}
