import { CVVInfoSheet } from "@components/CreditPayments/CVVInfoSheet";
import { cardRules } from "@components/CreditPayments/cardRules";
import { dateVariables } from "@components/CreditPayments/dateVariables";
import { SecurityCodeField } from "@components/CreditPayments/SecurityCodeField";
import { Button } from "@components/DesignSystem/Button/Button";
import { FPickerInput } from "@components/DesignSystem/FPickerInput/FPickerInput";
import { FTextInput } from "@components/DesignSystem/FTextInput/FTextInput";
import KeyboardAwareScrollView from "@components/DesignSystem/KeyboardAwareScrollView/KeyboardAwareScrollView";
import type { PageSheetHandle } from "@components/DesignSystem/PageSheet/PageSheet";
import { Text } from "@components/DesignSystem/Text/Text";
import { useKeyboardTop } from "@hooks/useKeyboardTop";
import { AppConstants } from "@lib/AppConstants";
import { regexp } from "@lib/regexp";
import { tailwind } from "@lib/tailwind";
import { testProperties } from "@lib/testProperties";
import { Colors } from "@themes/Colors";
import { Icons } from "@themes/Icons";
import type { FormikProps } from "formik";
import type { TFunction } from "i18next";
import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import MaskInput from "react-native-mask-input";
import { object, string } from "yup";

export const emptyCard = { cardNumber: "", userFullName: "", month: "", year: "", cardCvv: "" };
export type AddCardFormValues = typeof emptyCard;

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

const testId = (part: string) => `resume-add-card-modal-${part}`;

type AddCardFormProps = {
  formProps: FormikProps<AddCardFormValues>;
  /** The pickers go on showing what was chosen: each time they are made anew. */
  timesCleared: number;
};

export function AddCardForm({ formProps, timesCleared }: AddCardFormProps) {
  const { t } = useTranslation();
  const info = useRef<PageSheetHandle>(null);
  const isTyping = useKeyboardTop() !== undefined;

  return (
    <KeyboardAwareScrollView contentContainerStyle={tailwind`grow p-4`}>
      <View
        role="form"
        aria-label={t("credit.addCard.title")}
        style={tailwind`w-full max-w-[480px] grow gap-6 self-center`}
      >
        <FTextInput
          required
          inputKey="cardNumber"
          formProps={formProps}
          inputComponent={MaskInput}
          label={t("credit.addCard.cardNumber")}
          helperText={t("credit.addCard.attention.cardMustBe")}
          inputProps={{
            autoFocus: true,
            mask: [...AppConstants.CREDIT_CARD_INPUT_MASK],
            placeholderFillCharacter: "",
            keyboardType: "number-pad",
            autoComplete: "cc-number",
            ...testProperties(testId("card-number-input")),
          }}
        />
        <FTextInput
          required
          inputKey="userFullName"
          formProps={formProps}
          label={t("credit.addCard.nameOnCard")}
          inputProps={{
            autoCapitalize: "words",
            autoComplete: "cc-name",
            maxLength: 90,
            ...testProperties(testId("user-full-name-input")),
          }}
        />
        <View style={tailwind`gap-2`}>
          <View style={tailwind`flex-row`}>
            <Text className="mr-0.5 text-xs">{t("credit.addCard.expiryDate")}</Text>
            <Icons.RequiredDot color={Colors.accent} />
          </View>
          <View key={timesCleared} style={tailwind`flex-row gap-6`}>
            <View style={tailwind`flex-1`}>
              <FPickerInput
                inputKey="month"
                formProps={formProps}
                title={t("credit.addCard.month")}
                data={dateVariables.cardMonths()}
                testId={testId("month-picker")}
              />
            </View>
            <View style={tailwind`flex-1`}>
              <FPickerInput
                inputKey="year"
                formProps={formProps}
                title={t("credit.addCard.year")}
                data={dateVariables.cardYears(12)}
                testId={testId("year-picker")}
              />
            </View>
          </View>
        </View>
        <SecurityCodeField
          inputKey="cardCvv"
          formProps={formProps}
          label={t("credit.paymentsDetail.debitCard.form.cvv")}
          containerClassName="w-40"
          inputProps={{ maxLength: 3, contextMenuHidden: true }}
          onInfoPress={() => info.current?.open()}
          testID={testId("cvv-input")}
          infoTestID={testId("cvv-info-action")}
        />
        {!isTyping && <View style={tailwind`grow`} />}
        <Button
          title={t("credit.addCard.save")}
          disabled={!formProps.isValid}
          onPress={formProps.submitForm}
          testID={testId("save-button")}
        />
      </View>
      <CVVInfoSheet ref={info} onClose={() => info.current?.close()} />
    </KeyboardAwareScrollView>
  );
}
