/*
 * Collects a card's holder, number and expiry, and leaves validation, the button and sending to
 * `PaymentForm`. Two fields are typed and two are picked from menus, but all four write to the
 * same form values by name. Those names must match the keys of the values, the initial values and
 * the rules.
 */
import { Fonts } from "@themes/Fonts";
import { type ComponentRef, useRef } from "react";
import { Text, type TextInput, View } from "react-native";
import { object, string } from "yup";
import { inputStyles } from "../DesignSystem/Legacy/inputStyles";
import { LegacyInput } from "../DesignSystem/Legacy/LegacyInput";
import { getOptionsMonth, getOptionsYear } from "./expiry";
import { PaymentForm } from "./PaymentForm";
import { PickerMenu } from "./PickerMenu";

/** `expMonth` is the month's English name. */
export type CardFormValues = {
  cardHolderName: string;
  /**
   * Kept as text, so that a leading zero and all of its digits survive.
   */
  cardNumber: string;
  expMonth: string;
  expYear: string;
};

type CardFormProps = { onSubmit: (values: CardFormValues) => unknown; loading?: boolean };

/**
 * Also what the form is compared with: until a field differs from these, the button stays
 * disabled.
 */
const initialValues: CardFormValues = { cardHolderName: "", cardNumber: "", expMonth: "", expYear: "" };

/**
 * The pattern takes digits alone, so "4111 1111 1111 1111" fails for its spaces. The length is
 * counted in characters: 13 digits are too few, 14 to 16 pass and 17 are too many.
 */
const rules = object({
  cardHolderName: string().required("Name of card is required"),
  cardNumber: string()
    .matches(/^\d+$/, "Card number requires digits to be entered")
    .min(14, "Card number requires at least 14 digits to be entered")
    .max(16, "Card number requires at most 16 digits to be entered")
    .required("Card number is required"),
  expMonth: string().required("Expiration Month is required"),
  expYear: string().required("Expiration Year is required"),
});

/** Asks for a card to keep. Its security code is asked for with each payment. */
export function CardForm(props: CardFormProps) {
  // Lets the keyboard's next key on the holder's name move on to the number. The name field
  // submits without blurring, so the keyboard needn't close in between.
  const cardNumber = useRef<ComponentRef<typeof TextInput>>(null);
  return (
    <PaymentForm {...props} initialValues={initialValues} rules={rules} buttonTitle="SAVE CARD" padding={15}>
      {(formProps) => (
        <>
          <Text style={Fonts.style.h5_gotham_book}>
            Adding credit card is to speed up the payment process. Please fill all the fields below.
          </Text>
          <LegacyInput
            formProps={formProps}
            name="cardHolderName"
            label="Card Holder Name"
            autoCapitalize="words"
            autoComplete="cc-name"
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => cardNumber.current?.focus()}
          />
          <LegacyInput
            ref={cardNumber}
            formProps={formProps}
            name="cardNumber"
            label="Card Number"
            keyboardType="number-pad"
            autoCapitalize="words"
            autoComplete="cc-number"
            returnKeyType="next"
          />
          <View>
            <Text style={inputStyles.label}>Card Expiration</Text>
            <PickerMenu
              options={getOptionsMonth()}
              textFieldProps={{ formProps, name: "expMonth", placeholder: "Select Month" }}
            />
            <PickerMenu
              options={getOptionsYear()}
              textFieldProps={{ formProps, name: "expYear", placeholder: "Select Year" }}
            />
          </View>
        </>
      )}
    </PaymentForm>
  );
}
