/*
 * Sets up the form's text input for card numbers. The caller's inputProps come last and can
 * replace the mask or keyboard, while required and inputComponent follow the props and can't be
 * overridden.
 */
import { AppConstants } from "@lib/AppConstants";
import type { FormikValues } from "formik";
import type { ComponentProps } from "react";
import MaskInput from "react-native-mask-input";
import { FTextInput } from "../DesignSystem/FTextInput/FTextInput";

export const CardNumberField = <Values extends FormikValues>(
  props: ComponentProps<typeof FTextInput<Values>>,
) => (
  <FTextInput<Values>
    {...props}
    required
    inputComponent={MaskInput}
    inputProps={{
      mask: [...AppConstants.CREDIT_CARD_INPUT_MASK],
      placeholderFillCharacter: "",
      keyboardType: "number-pad",
      autoComplete: "cc-number",
      ...props.inputProps,
    }}
  />
);
