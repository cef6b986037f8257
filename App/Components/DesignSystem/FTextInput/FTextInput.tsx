import type { FormikValues } from "formik";
import { TextInput, type TextInputProps } from "../TextInput/TextInput";
import { type FormField, fieldMessage } from "./formField";

type Props<Values extends FormikValues> = FormField<Values> &
  Omit<TextInputProps, "ref"> & { inputRef?: TextInputProps["ref"] };

/** A text input bound to one field of a form. What the caller gives wins over what the form says. */
export function FTextInput<Values extends FormikValues>(props: Props<Values>) {
  const { inputKey, formProps, inputRef, onBlur, ...inputProps } = props;
  const text = formProps.values[inputKey];
  /** Blanks around a text come along when it is copied. A password may have them, and what is stored stays. */
  const isTrimmed = inputProps.inputProps?.autoCapitalize && text !== formProps.initialValues[inputKey];
  return (
    <TextInput
      ref={inputRef}
      value={text}
      error={fieldMessage(props)}
      onChange={formProps.handleChange(inputKey)}
      onBlur={() => {
        formProps.setFieldTouched(inputKey);
        if (isTrimmed && text !== text.trim()) formProps.setFieldValue(inputKey, text.trim());
        onBlur?.();
      }}
      {...inputProps}
    />
  );
}
