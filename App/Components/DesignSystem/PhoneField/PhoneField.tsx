import { AppConstants } from "@lib/AppConstants";
import { phoneNumber } from "@lib/text/phoneNumber";
import type { FormikValues } from "formik";
import type { ComponentProps } from "react";
import { TextInput } from "react-native";
import { type MaskInputProps, useMaskedInputProps } from "react-native-mask-input";
import { FTextInput } from "../FTextInput/FTextInput";

const mask = [...AppConstants.PHONE_NUMBER_INPUT_MASK];

/** A form's phone number, of ten digits. */
export const PhoneField = <Values extends FormikValues>(props: ComponentProps<typeof FTextInput<Values>>) => (
  <FTextInput<Values>
    {...props}
    required
    inputComponent={PhoneInput}
    inputProps={{ keyboardType: "number-pad", autoComplete: "tel-national", ...props.inputProps }}
  />
);

function PhoneInput({ value, onChangeText, placeholderFillCharacter = "", ...props }: MaskInputProps) {
  const masked = useMaskedInputProps({ value, onChangeText, mask, placeholderFillCharacter });
  return (
    <TextInput
      {...masked}
      {...props}
      // The mask would take a country's code for the first digits, and cut a stored number from abroad.
      value={value}
      onChangeText={(text) => masked.onChangeText(phoneNumber(text))}
    />
  );
}
