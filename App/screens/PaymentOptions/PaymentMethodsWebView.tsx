import { CustomWebView } from "@components/CustomWebView/CustomWebView";
import type { ScreenProps } from "@navigation/routeParams";
import { useSignInFirst } from "@navigation/session/useSignInFirst";

/** The storefront's own page of saved payments. */
export function PaymentMethodsWebView({ navigation }: ScreenProps<"PaymentMethodsWebView">) {
  const isGuest = useSignInFirst(navigation);
  return !isGuest && <CustomWebView urlKey="paymentMethodsWeb" needsSession />;
}
