import { testProperties } from "@lib/testProperties";
import { Icons } from "@themes/Icons";
import { Metrics } from "@themes/Metrics";
import type { FormikValues } from "formik";
import type { ComponentProps } from "react";
import { useTranslation } from "react-i18next";
import { Keyboard, Pressable } from "react-native";
import { FTextInput } from "../DesignSystem/FTextInput/FTextInput";
import { PressMargin } from "../DesignSystem/PressMargin/PressMargin";

type SecurityCodeFieldProps<Values extends FormikValues> = ComponentProps<typeof FTextInput<Values>> & {
  /** Tells where a card has its code. */
  onInfoPress: () => void;
  testID: string;
  infoTestID: string;
};

export function SecurityCodeField<Values extends FormikValues>(props: SecurityCodeFieldProps<Values>) {
  const { onInfoPress, testID, infoTestID, inputProps, ...field } = props;
  const { t } = useTranslation();
  const showInfo = () => {
    Keyboard.dismiss();
    onInfoPress();
  };
  return (
    <FTextInput<Values>
      {...(field as ComponentProps<typeof FTextInput<Values>>)}
      required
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
        <Pressable
          role="button"
          aria-label={t("card.securityCodeHelp")}
          hitSlop={Metrics.hitSlop}
          onPress={showInfo}
          {...testProperties(infoTestID)}
        >
          <PressMargin />
          <Icons.Info color={color} width={20} />
        </Pressable>
      )}
    />
  );
}
