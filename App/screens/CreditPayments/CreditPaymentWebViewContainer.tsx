import { DebitCardIcon } from "@components/CreditPayments/DebitCardIcon";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { Text } from "@components/DesignSystem/Text/Text";
import Loader from "@components/Loader/Loader";
import { tailwind } from "@lib/tailwind";
import type { ScreenProps } from "@navigation/routeParams";
import { WebView } from "@platform/WebView";
import { View } from "react-native";
import { buildHtml } from "./paymentRequests";
import { useCardPayment } from "./useCardPayment";

/** The debit card's bank asks its holder, and the payment is made. */
export function CreditPaymentWebViewContainer(props: ScreenProps<"CreditPaymentWebView">) {
  const { html, hear } = useCardPayment(props);
  return (
    <ScreenView containerClassName="bg-white" safeEdges={["left", "right", "bottom"]}>
      <View style={tailwind`flex-row items-center justify-between p-5`}>
        <Text className="text-xs">3rd Party Bank</Text>
        <DebitCardIcon debitCard={props.route.params.debitCard} />
      </View>
      {html ? (
        <WebView
          source={{ html: buildHtml(html) }}
          javaScriptEnabled
          onMessage={({ nativeEvent }) => hear(nativeEvent.data)}
          style={tailwind`flex-1`}
        />
      ) : (
        <Loader />
      )}
    </ScreenView>
  );
}
