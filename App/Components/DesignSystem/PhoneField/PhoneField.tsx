/*
 * Sets up the form's text input for phone numbers. `required` and the formatting input come after
 * the caller's props and can't be overridden, while the caller's `inputProps` win over the
 * keyboard and autofill defaults.
 */
import { phoneNumber } from "@lib/pure/text/phoneNumber";
import type { FormikValues } from "formik";
import type { ComponentProps } from "react";
import type { TextInputProps } from "react-native";
import { FTextInput } from "../FTextInput/FTextInput";
import { FormattedInput } from "../TextInput/FormattedInput";

/** A form's phone number, of ten digits. */
export const PhoneField = <Values extends FormikValues>(props: ComponentProps<typeof FTextInput<Values>>) => (
  <FTextInput<Values>
    {...props}
    required
    inputComponent={PhoneInput}
    inputProps={{ keyboardType: "number-pad", autoComplete: "tel-national", ...props.inputProps }}
  />
);

/**
 * Stands outside `PhoneField` to stay the same component between renders; one made inline would be
 * mounted anew and lose the focus.
 */
const PhoneInput = (props: TextInputProps) => <FormattedInput format={phoneNumber} {...props} />;
