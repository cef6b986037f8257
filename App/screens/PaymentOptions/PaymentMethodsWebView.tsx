import { CustomWebView } from "@components/CustomWebView/CustomWebView";
import type { ScreenProps } from "@routes/routeParams";
import { useSignInFirst } from "@routes/session/useSignInFirst";

/** The storefront's own page of saved payments. */
export function PaymentMethodsWebView({ navigation }: ScreenProps<"PaymentMethodsWebView">) {
  const isGuest = useSignInFirst(navigation);
  return !isGuest && <CustomWebView urlKey="paymentMethodsWeb" needsSession />;
}
