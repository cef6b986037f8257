/*
 * Collects a card's holder, number, code and expiry, and hands them to `onSubmit`.
 * `useCheckoutForm` holds the values and gets the rules, while a separate state holds the expiry
 * as shown, with its slash put in during typing. On submit the expiry text is split into a numeric
 * month and year.
 */
import { tailwind } from "@lib/pure/tailwind";
import { useState } from "react";
import { View } from "react-native";
import { object, string } from "yup";
import { LegacyInput } from "../../DesignSystem/Legacy/LegacyInput";
import { type ButtonSubmitProps, SubmitButton } from "../form/SubmitButton";
import { useCheckoutForm } from "../form/useCheckoutForm";

type CardValues = {
  cardHolderName: string;
  cardNumber: string;
  cvv: string;
  /** "MM/YYYY" */
  expiration: string;
  /**
   * Text or number on the way in, so that a caller can pass either; they serve to build the first
   * `expiration`.
   */
  expMonth: string | number;
  expYear: string | number;
};

/**
 * What `onSubmit` gets: the intersection narrows month and year to numbers.
 */
export type DebitCreditCard = CardValues & { expMonth: number; expYear: number };

export type DebitCreditCardFormProps = {
  /** What the form starts with. Members that it doesn't know come back with the card. */
  values?: Partial<CardValues>;
  onSubmit?: (card: DebitCreditCard) => void;
  buttonSubmitProps?: ButtonSubmitProps;
};

/**
 * Gives each field a starting text, so a caller may pass just some of the values.
 */
const empty: CardValues = {
  cardHolderName: "",
  cardNumber: "",
  cvv: "",
  expiration: "",
  expMonth: "",
  expYear: "",
};

/**
 * Checks the length in characters and then that they are all digits, both limits included. "1234
 * 5678 9012" has 14 characters but fails for its spaces.
 */
const digits = (name: string, least: number, most: number) =>
  string()
    .min(least, `${name} requires a minimum of ${least} digits`)
    .max(most, `${name} requires a maximum of ${most} digits`)
    .matches(/^\d+$/, `${name} requires digits to be entered`)
    .required(`${name} is required`);

/**
 * The pattern asks for a two-digit month from 01 to 12 and a four-digit year: "05/2027" passes,
 * "13/2027" doesn't. The code below that splits the text relies on this form.
 */
const rules = object({
  cardHolderName: string().required("Card Holder Name is required"),
  cardNumber: digits("Card Number", 14, 16),
  cvv: digits("CVV", 3, 4),
  expiration: string()
    .label("Expiration")
    .required("Expiration is required")
    .min(7)
    .matches(/^(0[1-9]|1[0-2])\/\d{4}$/, "Expiration should be of format MM/YYYY")
    .max(7),
});

/** Asks for a card to pay with. It keeps nothing of it. */
export function DebitCreditCardForm({ values, onSubmit, buttonSubmitProps }: DebitCreditCardFormProps) {
  // The order of the spreads matters. Month "12" and year "2027" start the field as "12/2027", but
  // an `expiration` among the `values` comes later and replaces it.
  const form = useCheckoutForm<CardValues>({
    initialValues: {
      ...empty,
      expiration: values?.expMonth ? `${values.expMonth}/${values.expYear ?? ""}` : "",
      ...values,
    },
    rules,
    // Month and year are set after the spread, so what was typed replaces the ones the form
    // started with.
    onSubmit: (card) => {
      // "05/2027" becomes 5 and 2027. The cast to a pair holds for text that matches the rule,
      // which has exactly one slash.
      const [expMonth, expYear] = card.expiration.split("/").map(Number) as [number, number];
      onSubmit?.({ ...card, expMonth, expYear });
    },
  });

  /** As shown: the slash after the month is the form's only once a year follows. */
  const [expiration, setExpiration] = useState(form.values.expiration);
  // Typing "1" and then "2" shows "12/". Erasing that slash leaves "12", which is shorter than
  // before, so the slash isn't put back and the payer can go on erasing.
  const showExpiration = (text: string) => {
    const isErasing = text.length < expiration.length;
    setExpiration(text.length === 2 && !isErasing ? `${text}/` : text);
  };

  return (
    <View style={tailwind`gap-3`}>
      <LegacyInput
        formProps={form}
        name="cardHolderName"
        label="Card Holder Name"
        autoCapitalize="words"
        autoComplete="cc-name"
      />
      <LegacyInput
        formProps={form}
        name="cardNumber"
        label="Card Number"
        keyboardType="number-pad"
        autoComplete="cc-number"
      />
      <LegacyInput
        formProps={form}
        name="cvv"
        label="CVV"
        keyboardType="number-pad"
        autoComplete="cc-csc"
        secureTextEntry
        maxLength={4}
      />
      <LegacyInput
        formProps={form}
        name="expiration"
        label="Expiration"
        placeholder="MM / YYYY"
        keyboardType="numbers-and-punctuation"
        autoComplete="cc-exp"
        maxLength={7}
        value={expiration}
        onChangeText={showExpiration}
      />
      <SubmitButton form={form} title="SAVE CREDIT CARD" buttonSubmitProps={buttonSubmitProps} />
    </View>
  );
}
