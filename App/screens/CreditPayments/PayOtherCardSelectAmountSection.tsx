/*
 * Asks for another's card number twice and for an amount, and hands both on once they are valid.
 * Formik holds the typed text, the yup rules judge it on each change, and Continue stays disabled
 * until they pass. The amount lives in the form as formatted text with its sign and becomes a
 * number only on submitting.
 */
import { AmountStepFrame } from "@components/CreditPayments/AmountStepFrame";
import { CardNumberField } from "@components/CreditPayments/CardNumberField";
import { FTextInput } from "@components/DesignSystem/FTextInput/FTextInput";
import { Text } from "@components/DesignSystem/Text/Text";
import { FormattedInput } from "@components/DesignSystem/TextInput/FormattedInput";
import type { PaymentAmountSelection } from "@domain/credit/payment.types";
import { useFieldOrder } from "@hooks/useFieldOrder";
import { AppConstants } from "@lib/AppConstants";
import { formatNumber, typedAmount } from "@lib/pure/amounts/formatNumber";
import { tailwind } from "@lib/pure/tailwind";
import { validateWith } from "@lib/pure/validateWith";
import { Formik } from "formik";
import type { TFunction } from "i18next";
import { useTranslation } from "react-i18next";
import { type TextInputProps, View } from "react-native";
import { object, ref, string } from "yup";

type PayOtherCardSelectAmountSectionProps = {
  /**
   * Called only with values that passed the rules; the repeated number is dropped, being equal to
   * the first.
   */
  onContinue: (payment: { cardNumber: string; amount: number }) => void;
  /** What was typed before, when the holder comes back. */
  selectedAmountData?: PaymentAmountSelection;
  /**
   * Fills both number fields on return, so the holder needn't repeat it; empty on the first visit.
   */
  payForOtherCardNumber: string;
};

/**
 * The order of the fields on screen, which useFieldOrder is given; a new field belongs here in its
 * place.
 */
const fields = ["cardNumber", "cardNumberConfirm", "amount"] as const;

/** Which card to pay that isn't the holder's own, and how much. */
export function PayOtherCardSelectAmountSection(props: PayOtherCardSelectAmountSectionProps) {
  const { onContinue, selectedAmountData, payForOtherCardNumber } = props;
  const { t } = useTranslation();
  const order = useFieldOrder(fields);
  const validate = validateWith(rules(t));
  // These also go through validate for initialErrors. Without that, Formik would take an untouched
  // form for valid and enable Continue with nothing typed. Values brought back from a later step
  // pass at once.
  const initialValues = {
    cardNumber: payForOtherCardNumber,
    cardNumberConfirm: payForOtherCardNumber,
    amount: `$${selectedAmountData?.value ?? ""}`,
  };

  return (
    <Formik
      initialValues={initialValues}
      initialErrors={validate(initialValues)}
      validate={validate}
      onSubmit={({ cardNumber, amount }) => onContinue({ cardNumber, amount: typedAmount(amount) })}
    >
      {(formProps) => (
        <AmountStepFrame disabled={!formProps.isValid} onContinue={formProps.submitForm}>
          <Text role="heading" className="pb-3 text-xs uppercase">
            {t("credit.paymentsDetail.cardToPay")}
          </Text>
          <View style={tailwind`gap-4 bg-white p-4`}>
            <CardNumberField
              inputKey="cardNumber"
              formProps={formProps}
              label={t("credit.paymentsDetail.enterCardNumber")}
              helperText={t("credit.paymentsDetail.enterCardNumber.helper")}
              {...order("cardNumber")}
            />
            <CardNumberField
              inputKey="cardNumberConfirm"
              formProps={formProps}
              label={t("credit.paymentsDetail.confirmCardNumber")}
              helperText={t("credit.paymentsDetail.confirmCardNumber.helper")}
              {...order("cardNumberConfirm")}
            />
            <FTextInput
              required
              inputKey="amount"
              formProps={formProps}
              label={t("credit.paymentsDetail.amount")}
              inputComponent={AmountInput}
              {...order("amount", { keyboardType: "numeric" })}
            />
          </View>
        </AmountStepFrame>
      )}
    </Formik>
  );
}

/**
 * The former text loses its sign before formatNumber compares with it, and the result gets it
 * back: "1099.505" becomes "$1,099.50". Defined outside the component, since a new function on
 * each render would remount the input and lose the focus.
 */
const AmountInput = (props: TextInputProps) => (
  <FormattedInput format={(text, former) => `$${formatNumber(text, former.slice(1))}`} {...props} />
);

function rules(t: TFunction) {
  const text = (key: string) => t(`credit.paymentsDetail.${key}`);
  // The least length is that of the input mask, so both number fields follow when the mask
  // changes.
  const number = (key: string) =>
    string()
      .required(text(`${key}.pleaseComplete`))
      .min(AppConstants.CREDIT_CARD_INPUT_MASK.length, text(`${key}.countOfDigits`));
  // The reference compares with the current first number, so editing that one later invalidates
  // the repetition too. The amount is judged by its parsed value: "$" and "$0.00" both fail.
  return object({
    cardNumber: number("cardNumber"),
    cardNumberConfirm: number("confirmCardNumber").oneOf(
      [ref("cardNumber")],
      text("confirmCardNumber.mustMatch"),
    ),
    amount: string().test("positive", text("amount.required"), (amount = "") => typedAmount(amount) > 0),
  });
}
