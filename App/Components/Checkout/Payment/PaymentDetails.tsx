import { AppConstants } from "@lib/AppConstants";
import { tailwind } from "@lib/pure/tailwind";
import { format } from "date-fns";
import { View } from "react-native";
import { GetPictureFromPaymentMethod } from "../../CreditPayments/cardIcons";
import { Text } from "../../DesignSystem/Text/Text";

/** How the basket is paid, as the shop tells it: any of it may be missing. */
export type SelectedPayment = {
  paymentMethodId?: string;
  paymentCard?: {
    cardType?: string;
    numberLastDigits?: string;
    /** January is 1. */
    expirationMonth?: number;
    expirationYear?: number;
  };
  /** What a gift card pays. */
  amount?: number;
  maskedGiftCertificateCode?: string;
};

const icon = { width: 60, height: 60 };

/** The mark of a payment and what is known of it, in a row. */
export function PaymentDetails({ payment }: { payment?: SelectedPayment | null }) {
  const [text, expiry] = describe(payment ?? {});
  return (
    <View style={tailwind`flex-1 flex-row items-center gap-[10px]`}>
      {GetPictureFromPaymentMethod(payment?.paymentMethodId, payment?.paymentCard?.cardType, icon)}
      <View style={tailwind`flex-1`}>
        {!!text && <Text className="text-[15px]">{text}</Text>}
        {!!expiry && <Text className="text-[13px] text-[#3A4A59]">{expiry}</Text>}
      </View>
    </View>
  );
}

function describe(payment: SelectedPayment): [text?: string, expiry?: string] {
  const { paymentMethodId, paymentCard: card, amount, maskedGiftCertificateCode: code = "" } = payment;
  if (paymentMethodId === "PayPal") return ["Paypal"];
  if (paymentMethodId === "GIFT_CERTIFICATE" && typeof amount === "number") {
    return [`$${amount} has been redeemed from gift certificate ${code}`];
  }
  if (paymentMethodId !== "CREDIT_CARD" || !card) return [];
  return [
    [card.cardType, card.numberLastDigits].filter(Boolean).join(" - "),
    card.expirationMonth ? `Exp. ${monthName(card.expirationMonth)} ${card.expirationYear ?? ""}` : "",
  ];
}

/** Of the first day: today's date may be one that the month doesn't have. */
const monthName = (month: number) =>
  format(new Date(2000, month - 1, 1), AppConstants.DATE_FORMATS.SHORT_MONTH);
