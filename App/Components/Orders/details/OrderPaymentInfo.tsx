import type { ShopAddress, ShopPaymentInstrument } from "@domain/clients/ocapi.types";
import { getOrdersAddressFormat } from "@domain/orders/getOrdersAddressFormat";
import { tailwind } from "@lib/tailwind";
import { Icons } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { TitledText } from "./TitledText";

type OrderPaymentInfoProps = {
  email: string;
  billingAddress?: ShopAddress;
  paymentInstruments?: ShopPaymentInstrument;
};

export function OrderPaymentInfo({ email, billingAddress, paymentInstruments }: OrderPaymentInfoProps) {
  const { t } = useTranslation();
  const isPayPal = paymentInstruments?.payment_method_id === "PayPal";
  const digits = paymentInstruments?.payment_card?.number_last_digits;
  const type = paymentInstruments?.c_paymentType || t("account.orderDetails.payment.marvosaCard");
  const card = digits ? `${type} **** ${digits}` : type;
  return (
    <View style={tailwind`gap-6 bg-white p-4`}>
      <TitledText title={t("account.orderDetails.email")} lines={[email]} />
      <TitledText
        title={t("account.orderDetails.billTo")}
        lines={[billingAddress?.full_name, getOrdersAddressFormat(billingAddress)]}
      />
      <TitledText
        title={t("account.orderDetails.paymentMethod")}
        lines={paymentInstruments && !isPayPal ? [card] : []}
      >
        {isPayPal && (
          <View accessible role="img" aria-label="PayPal" style={tailwind`self-start`}>
            <Icons.PayPal />
          </View>
        )}
      </TitledText>
    </View>
  );
}
