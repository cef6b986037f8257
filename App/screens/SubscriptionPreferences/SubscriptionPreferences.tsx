import { CustomWebView } from "@components/CustomWebView/CustomWebView";
import { leaveScreen } from "@routes/leaveScreen";
import type { ScreenProps } from "@routes/routeParams";

/** The storefront's page about what the shop may send. It leads to the account page when it is done. */
export function SubscriptionPreferences({ navigation }: ScreenProps<"SubscriptionPreferences">) {
  const follow = ({ url }: { url: string }) => {
    if (url.includes("cuenta")) leaveScreen(navigation);
  };
  return <CustomWebView urlKey="subscriptionPreferencesWeb" needsSession onNavigationStateChange={follow} />;
}
