/*
 * Shows the bank's question in a web view and a waiting message at all other times. The hook
 * useCardPayment runs the payment from mounting on and decides which of the two is seen through
 * html; what the page posts goes back to it through hear. The screen itself keeps no state.
 */
import { DebitCardIcon } from "@components/CreditPayments/DebitCardIcon";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { Text } from "@components/DesignSystem/Text/Text";
import OverlayLoader from "@components/Loader/Loader";
import { usePaying } from "@hooks/usePaying";
import { tailwind } from "@lib/pure/tailwind";
import { WebView } from "@platform/WebView";
import type { ScreenProps } from "@routes/routeParams";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { buildHtml } from "./bankPage";
import { useCardPayment } from "./useCardPayment";

const BANK = "3rd Party Bank";

/** The debit card's bank asks its holder, and the payment is made. */
export function CreditPaymentWebViewContainer(props: ScreenProps<"CreditPaymentWebView">) {
  const { t } = useTranslation();
  // html is undefined while the bank is being asked, again once the charge begins, and throughout
  // when the bank needs no question. So the web view is unmounted before charging, and the page
  // can't be answered twice.
  const { html, hear } = useCardPayment(props);
  usePaying();
  return (
    <ScreenView containerClassName="bg-white" safeEdges={["left", "right", "bottom"]}>
      <View style={tailwind`flex-row items-center justify-between p-5`}>
        <Text className="text-xs">{BANK}</Text>
        <DebitCardIcon debitCard={props.route.params.debitCard} />
      </View>
      {html ? (
        <WebView
          source={{ html: buildHtml(html) }}
          accessibilityLabel={BANK}
          javaScriptEnabled
          onMessage={({ nativeEvent }) => hear(nativeEvent.data)}
          style={tailwind`flex-1`}
        />
      ) : (
        <View style={tailwind`flex-1 items-center justify-center gap-5 px-8 pb-16`}>
          <View style={tailwind`h-16 w-16`}>
            <OverlayLoader />
          </View>
          <Text aria-live="polite" className="text-center">
            {t("credit.payments.processing")}
          </Text>
        </View>
      )}
    </ScreenView>
  );
}
