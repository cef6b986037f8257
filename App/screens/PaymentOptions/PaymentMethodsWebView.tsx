import { CustomWebView } from "@components/CustomWebView/CustomWebView";

/** The storefront's own page of saved payments. */
export const PaymentMethodsWebView = () => <CustomWebView urlKey="paymentMethodsWeb" needsSession />;
