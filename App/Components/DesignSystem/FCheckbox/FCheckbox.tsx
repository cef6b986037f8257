import type { FormikValues } from "formik";
import type { ComponentProps } from "react";
import { Checkbox } from "../Checkbox/Checkbox";
import { type FormField, fieldMessage } from "../FTextInput/formField";

type Props<Values extends FormikValues> = FormField<Values> & ComponentProps<typeof Checkbox>;

/** A checkbox bound to one field of a form. What the caller gives wins over what the form says. */
export function FCheckbox<Values extends FormikValues>(props: Props<Values>) {
  const { inputKey, formProps, ...checkboxProps } = props;
  const message = fieldMessage(props) || undefined;
  return (
    <Checkbox
      checked={formProps.values[inputKey]}
      error={!!message}
      message={message}
      onValueChange={(isChecked: boolean) => {
        formProps.setFieldTouched(inputKey);
        formProps.setFieldValue(inputKey, isChecked);
      }}
      {...checkboxProps}
    />
  );
}
