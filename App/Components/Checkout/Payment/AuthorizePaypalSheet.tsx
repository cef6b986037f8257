import { settings } from "@config/settings";
import { tailwind } from "@lib/pure/tailwind";
import { WebView } from "@platform/WebView";
import type { WebViewHandle } from "@platform/WebView.types";
import { type Ref, useRef } from "react";
import { View } from "react-native";
import PageSheet, { type PageSheetHandle } from "../../DesignSystem/PageSheet/PageSheet";
import OverlayLoader from "../../Loader/Loader";

/** Where PayPal leads the payer at the end, whatever was decided. */
export const PAYPAL_RETURN_URL = settings.paypalReturnUrl;

type AuthorizePaypalSheetProps = {
  ref?: Ref<PageSheetHandle>;
  /** PayPal's page for this payment. */
  authorizePaypalUrl: string;
  /** The payer is back: nothing tells whether the payment was approved. */
  onCloseSheet: () => void;
  /** Saves the payer from typing it. */
  email?: string;
};

const fillIn = (email: string) => `{
  const field = document.getElementById("email");
  if (field && !field.value) field.value = ${JSON.stringify(email)};
}
true;`;

/** Where the payer approves a payment. It stays open until its owner closes it. */
export function AuthorizePaypalSheet(props: AuthorizePaypalSheetProps) {
  const { ref, authorizePaypalUrl, onCloseSheet, email } = props;
  const page = useRef<WebViewHandle>(null);
  return (
    <PageSheet
      ref={ref}
      modalTopOffset={95}
      closeOnOverlayTap={false}
      aria-label="PayPal"
      // The page scrolls, not the sheet around it.
      disableScrollIfPossible={false}
      scrollViewProps={{ scrollEnabled: false, contentContainerStyle: tailwind`flex-1` }}
    >
      <View style={tailwind`flex-1 px-4 pb-5`}>
        <WebView
          ref={page}
          source={{ uri: authorizePaypalUrl }}
          startInLoadingState
          renderLoading={() => <OverlayLoader />}
          showsVerticalScrollIndicator={false}
          sharedCookiesEnabled
          saveFormDataDisabled
          onLoad={() => {
            if (email) page.current?.injectJavaScript(fillIn(email));
          }}
          onNavigationStateChange={({ url }) => {
            if (url.includes(PAYPAL_RETURN_URL)) onCloseSheet();
          }}
        />
      </View>
    </PageSheet>
  );
}
