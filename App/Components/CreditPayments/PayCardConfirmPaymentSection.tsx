/*
 * Sums up a payment before it is made: the card to pay, the amount, the debit card that is charged
 * and the total, with the pay button below. All of it comes in through props and nothing can be
 * edited here. The details scroll, while the total and the button stay below the scroll view;
 * pressing the button calls onContinue, and the payment itself is the owner's work.
 */
import type { DebitCardSelection, PayableCard, PaymentAmountSelection } from "@domain/credit/payment.types";
import { shortCardNumber } from "@domain/credit/shortCardNumber";
import { formatCurrency } from "@lib/pure/amounts/formatCurrency";
import { tailwind } from "@lib/pure/tailwind";
import { Icons } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { ScrollView, View } from "react-native";
import { Button } from "../DesignSystem/Button/Button";
import { Text } from "../DesignSystem/Text/Text";
import { DebitCardIcon } from "./DebitCardIcon";
import { PaidCardNumber } from "./PaidCardNumber";

type PayCardConfirmPaymentSectionProps = {
  /** Absent when another's card is paid. */
  card?: PayableCard;
  /**
   * The value is a plain number as text, such as "1234567.80", and is formatted for display here.
   */
  amountData: PaymentAmountSelection;
  /**
   * Holds a saved card or a new one. The saved card's masked number is preferred, and the typed
   * number is used without it, the same order in which DebitCardIcon looks for the brand.
   */
  debitCard: DebitCardSelection;
  onContinue: () => void;
  /**
   * Stands in for the card's number when there is no card. The description then falls back to a
   * fixed name.
   */
  payForOtherCardNumber: string;
};

/**
 * Shared by the rows so that they line up; each adds its own classes.
 */
const ROW = "flex-row items-center gap-4";

/** What will be paid, and with what, before it is. */
export function PayCardConfirmPaymentSection(props: PayCardConfirmPaymentSectionProps) {
  const { card, amountData, debitCard, onContinue, payForOtherCardNumber } = props;
  const { t } = useTranslation();
  // Only the texts of this step have this prefix. The button's title comes from another part of
  // the translations and calls t directly.
  const text = (key: string) => t(`credit.paymentDetails.stepThree.${key}`);
  const { savedDebitCard, newDebitCard } = debitCard;
  // Formatted once and shown twice, as the amount and as the total, so the two can't differ.
  // Nothing is added to it on the way.
  const amount = formatCurrency(amountData.value);

  return (
    <View style={tailwind`flex-1`}>
      <ScrollView>
        <View style={tailwind`column px-4 py-8`}>
          <Text role="heading" className="pb-3 text-xs uppercase">
            {text("cardToPay")}
          </Text>
          <View style={tailwind.style(ROW, "bg-white p-4")}>
            <Text className="flex-1">{card?.cardDescription || "Marvosa"}</Text>
            <PaidCardNumber card={card} payForOtherCardNumber={payForOtherCardNumber} />
          </View>
          <Text role="heading" className="pb-3 pt-8 text-xs uppercase">
            {text("amountToPay")}
          </Text>
          <View style={tailwind`gap-4 bg-white p-4`}>
            <View style={tailwind.style(ROW, "justify-between")}>
              <Text className="max-w-[75%] shrink">{amountData.label}</Text>
              <Text>{amount}</Text>
            </View>
            <View style={tailwind.style(ROW)}>
              <Text className="flex-1">{text("debitCardCharged")}</Text>
              <View style={tailwind`flex-row items-center gap-2`}>
                <DebitCardIcon debitCard={debitCard} />
                <Text>{shortCardNumber(savedDebitCard?.maskedCardNumber || newDebitCard?.cardNumber)}</Text>
              </View>
            </View>
          </View>
        </View>
      </ScrollView>
      {/* The total stays in sight, however small the phone and large the type. */}
      <View style={tailwind`border-t border-border bg-white`}>
        <View style={tailwind`column gap-3 px-4 pb-4 pt-3`}>
          <View style={tailwind.style(ROW)}>
            <Text className="flex-1">{text("totalAmount")}</Text>
            <Text fontWeight="medium">{amount}</Text>
          </View>
          <Button
            title={t("credit.paymentsDetail.payMarvosaCard")}
            leftIcon={() => <Icons.Card color="white" />}
            onPress={onContinue}
            testID="payment-pay-button"
          />
        </View>
      </View>
    </View>
  );
}
