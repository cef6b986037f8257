import { CustomWebView } from "@components/CustomWebView/CustomWebView";
import { leaveScreen } from "@routes/leaveScreen";
import type { ScreenProps } from "@routes/routeParams";
import { useSignInFirst } from "@routes/session/useSignInFirst";

/** The storefront's page about what the shop may send. It leads to the account page when it is done. */
export function SubscriptionPreferences({ navigation }: ScreenProps<"SubscriptionPreferences">) {
  const isGuest = useSignInFirst(navigation);
  const follow = ({ url }: { url: string }) => {
    if (url.includes("cuenta")) leaveScreen(navigation);
  };
  return (
    !isGuest && (
      <CustomWebView urlKey="subscriptionPreferencesWeb" needsSession onNavigationStateChange={follow} />
    )
  );
}
