import type { FormikValues } from "formik";
import { TextInput, type TextInputProps } from "../TextInput/TextInput";
import { type FormField, fieldMessage } from "./formField";

type Props<Values extends FormikValues> = FormField<Values> &
  Omit<TextInputProps, "ref"> & { inputRef?: TextInputProps["ref"] };

/** A text input bound to one field of a form. What the caller gives wins over what the form says. */
export function FTextInput<Values extends FormikValues>(props: Props<Values>) {
  const { inputKey, formProps, inputRef, onBlur, ...inputProps } = props;
  return (
    <TextInput
      ref={inputRef}
      value={formProps.values[inputKey]}
      error={fieldMessage(props)}
      onChange={formProps.handleChange(inputKey)}
      onBlur={() => {
        formProps.setFieldTouched(inputKey);
        onBlur?.();
      }}
      {...inputProps}
    />
  );
}
