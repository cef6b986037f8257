import { AnalyticsScreenNames } from "@analytics";
import { CustomWebView } from "@components/CustomWebView/CustomWebView";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import type { ScreenProps } from "@navigation/routeParams";
import { useSignInFirst } from "@navigation/session/useSignInFirst";

/** The storefront's own address book. */
export function AddressBookWebView({ navigation }: ScreenProps<"AddressBookWebView">) {
  const isGuest = useSignInFirst(navigation);
  useLogScreenAnalytics(AnalyticsScreenNames.AddresssBook);
  return !isGuest && <CustomWebView urlKey="addressBookWeb" needsSession />;
}
