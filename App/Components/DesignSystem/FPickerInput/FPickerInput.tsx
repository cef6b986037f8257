import type { FormikValues } from "formik";
import { type FormField, fieldMessage } from "../FTextInput/formField";
import { PickerInput, type PickerInputProps } from "../PickerInput/PickerInput";

type Props<Values extends FormikValues> = FormField<Values> & PickerInputProps;

/** A select field bound to one field of a form. What the caller gives wins over what the form says. */
export function FPickerInput<Values extends FormikValues>(props: Props<Values>) {
  const { inputKey, formProps, ...pickerProps } = props;
  return (
    <PickerInput
      value={formProps.values[inputKey]}
      error={fieldMessage(props)}
      onValueChange={formProps.handleChange(inputKey)}
      onClose={() => formProps.setFieldTouched(inputKey)}
      {...pickerProps}
    />
  );
}
