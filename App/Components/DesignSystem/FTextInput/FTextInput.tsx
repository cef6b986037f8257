import type { FormikValues } from "formik";
import { useState } from "react";
import { TextInput, type TextInputProps } from "../TextInput/TextInput";
import { type FormField, fieldMessage } from "./formField";

type Props<Values extends FormikValues> = FormField<Values> &
  Omit<TextInputProps, "ref"> & { inputRef?: TextInputProps["ref"] };

/**
 * A text input bound to one field of a form. What the caller gives wins over what the form says.
 *
 * Blanks around a text come along when it is copied or filled in: the form's value is without them. The field shows
 * them until it is left, as another word may follow.
 */
export function FTextInput<Values extends FormikValues>(props: Props<Values>) {
  const { inputKey, formProps, inputRef, onBlur, ...inputProps } = props;
  const value = inputProps.value ?? formProps.values[inputKey] ?? "";
  const [typed, setTyped] = useState("");
  const isPassword = inputProps.inputProps?.secureTextEntry !== undefined; // also while it is shown
  const inForm = (text: string) => (isPassword ? text : text.trim());
  return (
    <TextInput
      ref={inputRef}
      error={fieldMessage(props)}
      onChange={(text) => {
        setTyped(text);
        formProps.handleChange(inputKey)(inForm(text));
      }}
      onBlur={() => {
        setTyped("");
        formProps.setFieldTouched(inputKey);
        onBlur?.();
      }}
      {...inputProps}
      value={inForm(typed) === value ? typed : value}
    />
  );
}
