/*
 * Holds the starting values, the rules and the fields of the form for a new card. It keeps none of
 * the typed values itself: the fields work on the Formik props they are given, and the button
 * calls Formik's submitForm. AddNewCreditCardContainer sets up that Formik with emptyCard and
 * addCardRules and does the sending. After a card is linked it resets the values and raises
 * timesCleared.
 */
import { CardNumberField } from "@components/CreditPayments/CardNumberField";
import { CVVInfoSheet } from "@components/CreditPayments/CVVInfoSheet";
import { cardRules } from "@components/CreditPayments/cardRules";
import { ExpiryFields } from "@components/CreditPayments/ExpiryFields";
import { SecurityCodeField } from "@components/CreditPayments/SecurityCodeField";
import { Button } from "@components/DesignSystem/Button/Button";
import { FTextInput } from "@components/DesignSystem/FTextInput/FTextInput";
import KeyboardAwareScrollView from "@components/DesignSystem/KeyboardAwareScrollView/KeyboardAwareScrollView";
import type { PageSheetHandle } from "@components/DesignSystem/PageSheet/PageSheet";
import { useKeyboardTop } from "@hooks/useKeyboardTop";
import { regexp } from "@lib/pure/regexp";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import type { FormikProps } from "formik";
import type { TFunction } from "i18next";
import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { object, string } from "yup";

/**
 * The form starts with these values and returns to them on a reset. The type below is derived from
 * them, so a new field begins here and then needs a rule and an input. Month and year are strings,
 * too, with "" for not chosen.
 */
export const emptyCard = { cardNumber: "", userFullName: "", month: "", year: "", cardCvv: "" };
export type AddCardFormValues = typeof emptyCard;

/**
 * Takes the translator as an argument, so the messages follow the current language and a test can
 * pass one that returns the keys. The shared securityCode rule is filed under cardCvv, the name of
 * its field, where its error has to appear.
 */
export function addCardRules(t: TFunction) {
  const { cardNumber, month, year, securityCode } = cardRules(t);
  return object({
    cardNumber,
    userFullName: string()
      .required(t("credit.form.pleaseComplete"))
      .matches(regexp.fullNameRegExp, t("credit.addCard.error.fullNameInvalid")),
    month,
    year,
    cardCvv: securityCode,
  });
}

/**
 * ExpiryFields gets the bare prefix and completes it itself, as in
 * "resume-add-card-modal-month-picker". The other fields and the button get full names.
 */
const TEST_ID = "resume-add-card-modal";

type AddCardFormProps = {
  formProps: FormikProps<AddCardFormValues>;
  /** The pickers go on showing what was chosen: each time they are made anew. */
  timesCleared: number;
};

/**
 * Resetting Formik empties the values but not what the pickers display. When timesCleared goes
 * from 0 to 1, the key of ExpiryFields changes and React builds them afresh.
 */
export function AddCardForm({ formProps, timesCleared }: AddCardFormProps) {
  const { t } = useTranslation();
  // Prefixes the key, so "save" is looked up as "credit.addCard.save". The label of the security
  // code lies outside that group and goes through t.
  const text = (key: string) => t(`credit.addCard.${key}`);
  const info = useRef<PageSheetHandle>(null);
  // No keyboard is undefined, so a top edge of 0 would still count as typing. Meanwhile the spacer
  // is left out, and the button follows the fields instead of being pushed to the bottom.
  const isTyping = useKeyboardTop() !== undefined;

  // The limits of 90 and 3 characters just bound what can be typed; the rules decide whether it is
  // valid.
  return (
    <KeyboardAwareScrollView contentContainerStyle={tailwind`grow p-4`}>
      <View role="form" aria-label={text("title")} style={tailwind`column grow gap-6`}>
        <CardNumberField
          inputKey="cardNumber"
          formProps={formProps}
          label={text("cardNumber")}
          helperText={text("attention.cardMustBe")}
          inputProps={{ autoFocus: true, ...testProperties(`${TEST_ID}-card-number-input`) }}
        />
        <FTextInput
          required
          inputKey="userFullName"
          formProps={formProps}
          label={text("nameOnCard")}
          inputProps={{
            autoCapitalize: "words",
            autoComplete: "cc-name",
            maxLength: 90,
            ...testProperties(`${TEST_ID}-user-full-name-input`),
          }}
        />
        <ExpiryFields
          key={timesCleared}
          formProps={formProps}
          monthKey="month"
          yearKey="year"
          followingYears={12}
          text={text}
          testID={TEST_ID}
        />
        <SecurityCodeField
          inputKey="cardCvv"
          formProps={formProps}
          label={t("credit.paymentsDetail.debitCard.form.cvv")}
          containerClassName="w-40"
          inputProps={{ maxLength: 3, contextMenuHidden: true }}
          onInfoPress={() => info.current?.open()}
          testID={`${TEST_ID}-cvv-input`}
          infoTestID={`${TEST_ID}-cvv-info-action`}
        />
        {!isTyping && <View style={tailwind`grow`} />}
        <Button
          title={text("save")}
          disabled={!formProps.isValid}
          onPress={formProps.submitForm}
          testID={`${TEST_ID}-save-button`}
        />
      </View>
      <CVVInfoSheet ref={info} onClose={() => info.current?.close()} />
    </KeyboardAwareScrollView>
  );
}
