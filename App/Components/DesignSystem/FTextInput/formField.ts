import type { FormikProps, FormikValues } from "formik";

export type FormField<Values extends FormikValues> = {
  inputKey: keyof Values & string;
  formProps: FormikProps<Values>;
};

/** What is wrong with a field, once the customer has been there. */
export function fieldMessage<Values extends FormikValues>({ inputKey, formProps }: FormField<Values>) {
  return formProps.touched[inputKey] ? (formProps.errors[inputKey] as string | undefined) : undefined;
}
