/*
 * Puts two pickers side by side under one required label, for the month and the year in which a
 * card ends. It keeps no state: each picker reads and writes its own key in the Formik form it is
 * given. Whether month and year together are still good is for the form's own validation to say.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { Icons } from "@themes/Icons";
import type { FormikProps, FormikValues } from "formik";
import { View } from "react-native";
import { FPickerInput } from "../DesignSystem/FPickerInput/FPickerInput";
import { Text } from "../DesignSystem/Text/Text";
import { dateVariables } from "./dateVariables";

/**
 * Generic over the form's values, so forms whose fields have other names can use it too.
 */
type ExpiryFieldsProps<Values extends FormikValues> = {
  formProps: FormikProps<Values>;
  /**
   * The intersection leaves out number and symbol keys, as the picker takes its key as a string.
   */
  monthKey: keyof Values & string;
  yearKey: keyof Values & string;
  /** How many years after this one can be chosen. */
  followingYears: number;
  /**
   * The caller adds its own translation prefix, and only these three keys are asked for.
   */
  text: (key: "expiryDate" | "month" | "year") => string;
  /** What the pickers' test ids begin with. */
  testID: string;
};

/** The month and the year in which a card ends. */
export function ExpiryFields<Values extends FormikValues>(props: ExpiryFieldsProps<Values>) {
  const { formProps, monthKey, yearKey, followingYears, text, testID } = props;
  return (
    <View style={tailwind`gap-2`}>
      <View style={tailwind`flex-row`}>
        <Text className="mr-0.5 text-xs">{text("expiryDate")}</Text>
        <Icons.RequiredDot color={Colors.accent} />
      </View>
      <View style={tailwind`flex-row gap-6`}>
        <View style={tailwind`flex-1`}>
          <FPickerInput
            inputKey={monthKey}
            formProps={formProps}
            title={text("month")}
            data={dateVariables.cardMonths()}
            testId={`${testID}-month-picker`}
          />
        </View>
        <View style={tailwind`flex-1`}>
          <FPickerInput
            inputKey={yearKey}
            formProps={formProps}
            title={text("year")}
            data={dateVariables.cardYears(followingYears)}
            testId={`${testID}-year-picker`}
          />
        </View>
      </View>
    </View>
  );
}
