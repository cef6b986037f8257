/*
 * Wraps the general form input for a card's security code: hidden digits, a number pad, and an
 * icon that opens help. The form's state stays with the caller's Formik, reached through
 * `formProps`, and the keyboard's submit key submits that form.
 */
import { useLargeText } from "@hooks/useLargeText";
import { testProperties } from "@lib/testProperties";
import type { FormikValues } from "formik";
import type { ComponentProps } from "react";
import { useTranslation } from "react-i18next";
import { Keyboard } from "react-native";
import { FTextInput } from "../DesignSystem/FTextInput/FTextInput";
import { InfoButton } from "../DesignSystem/InfoButton/InfoButton";

type SecurityCodeFieldProps<Values extends FormikValues> = ComponentProps<typeof FTextInput<Values>> & {
  containerClassName: string;
  /** Tells where a card has its code. */
  onInfoPress: () => void;
  testID: string;
  infoTestID: string;
};

export function SecurityCodeField<Values extends FormikValues>(props: SecurityCodeFieldProps<Values>) {
  const { onInfoPress, testID, infoTestID, inputProps, containerClassName, ...field } = props;
  // Large text adds `w-auto`, so that a narrow width from the caller doesn't cut off the label.
  const isLarge = useLargeText();
  const { t } = useTranslation();
  const showInfo = () => {
    // Puts the keyboard away before the help opens, as both need the lower part of the screen.
    Keyboard.dismiss();
    onInfoPress();
  };
  // `inputProps` comes last and can replace a default such as the limit of 4 characters.
  // `required` comes after the caller's props and can't be replaced by them.
  return (
    <FTextInput<Values>
      {...(field as ComponentProps<typeof FTextInput<Values>>)}
      required
      containerClassName={isLarge ? `${containerClassName} w-auto` : containerClassName}
      onSubmitEditing={() => void field.formProps.submitForm()}
      inputProps={{
        secureTextEntry: true,
        keyboardType: "number-pad",
        autoComplete: "cc-csc",
        maxLength: 4,
        ...testProperties(testID),
        ...inputProps,
      }}
      rightIcon={({ color }) => (
        <InfoButton title={t("card.securityCodeHelp")} color={color} onPress={showInfo} testID={infoTestID} />
      )}
    />
  );
}
