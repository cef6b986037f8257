/*
 * Renders a form's consent box next to a sentence with two links in it. The box and the sentence
 * change the same Formik value: the checkbox through the field props, the sentence through toggle.
 * The error is worked out once and shown under the sentence.
 */
import { tailwind } from "@lib/pure/tailwind";
import type { FormikValues } from "formik";
import { useTranslation } from "react-i18next";
import { Pressable, View } from "react-native";
import { FCheckbox } from "../../DesignSystem/FCheckbox/FCheckbox";
import { type FormField, fieldMessage } from "../../DesignSystem/FTextInput/formField";
import { Icon } from "../../DesignSystem/Icon/Icon";
import { Text } from "../../DesignSystem/Text/Text";

type ConsentFieldProps<Values extends FormikValues> = FormField<Values> & {
  onPrivacyPolicy?: () => void;
  onTermsAndConditions?: () => void;
  testID?: string;
};

/** The box and its words stand side by side: a screen reader finds no link within a checkbox. */
export function ConsentField<Values extends FormikValues>({
  onPrivacyPolicy,
  onTermsAndConditions,
  testID,
  ...field
}: ConsentFieldProps<Values>) {
  const { t } = useTranslation();
  const { inputKey, formProps } = field;
  // Kept here and withheld from the checkbox below, which gets message undefined, so the error has
  // one place, beside the narrow box.
  const message = fieldMessage(field);
  // Shown piece by piece, and joined with spaces as the box's accessible name, so the order of the
  // keys is the order in which it's read.
  const words = {
    agree: t("createAccount.agreeText"),
    privacy: t("createAccount.privacyPolicy", { symbol: "," }),
    terms: t("createAccount.termsAndConditions"),
  };
  const toggle = () => {
    // A press on the words doesn't pass through the checkbox, so the field has to be marked as
    // touched here.
    formProps.setFieldTouched(inputKey);
    formProps.setFieldValue(inputKey, !formProps.values[inputKey]);
  };

  return (
    <View style={tailwind`flex-row`}>
      <FCheckbox
        {...field}
        message={undefined}
        aria-label={Object.values(words).join(" ")}
        containerClassName="w-8"
        testID={testID}
      />
      <View style={tailwind`flex-1`}>
        <Pressable accessible={false} tabIndex={-1} onPress={toggle}>
          <Text className="text-sm">
            {words.agree}{" "}
            <Text className="text-sm underline" onPress={() => onPrivacyPolicy?.()}>
              {words.privacy}
            </Text>{" "}
            <Text className="text-sm underline" onPress={() => onTermsAndConditions?.()}>
              {words.terms}
            </Text>
            <View style={tailwind`ml-0.5 -translate-y-1.5`}>
              <Icon iconName="RequiredDot" className="text-accent" />
            </View>
          </Text>
        </Pressable>
        {message && (
          <Text role="alert" className="py-1 text-xs text-error">
            {message}
          </Text>
        )}
      </View>
    </View>
  );
}
