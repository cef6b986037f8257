/*
 * Shows the customer's email, the billing name and address, and how the order was paid, each under
 * its own heading. The payment is reduced to one line of text, or to a logo for PayPal, and
 * TitledText drops the lines that are empty.
 */
import type { ShopAddress, ShopPaymentInstrument } from "@domain/clients/ocapi.types";
import { getOrdersAddressFormat } from "@domain/orders/getOrdersAddressFormat";
import { tailwind } from "@lib/pure/tailwind";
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
  const { payment_method_id: method, payment_card, c_paymentType } = paymentInstruments ?? {};
  // PayPal is known by this exact id. It gets a logo in place of the line, so the text worked out
  // below isn't shown for it.
  const isPayPal = method === "PayPal";
  const digits = payment_card?.number_last_digits;
  // The first name found wins: the custom payment type, then the card's type, then a translation
  // for the method. If the method has no translation either, its bare id is shown when there is no
  // card, and the store card's name when there is one.
  const type =
    c_paymentType ||
    payment_card?.card_type ||
    t(`account.orderDetails.payment.${method}`, {
      // The store's own card is the one that names no type.
      defaultValue: (!payment_card && method) || t("account.orderDetails.payment.marvosaCard"),
    });
  // Type "Visa" with digits "1234" reads "Visa **** 1234"; without digits the type stands alone.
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
