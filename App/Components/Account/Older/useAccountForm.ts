import { type FormikValues, useFormik } from "formik";
import { Keyboard } from "react-native";
import type { Schema } from "yup";

type AccountFormOptions<Values> = {
  /** Read once, when the form first shows. */
  initialValues: Values;
  /** A field tells of the first one broken. An empty one lacks: of its rules only `required` speaks. */
  rules: Schema;
  onSubmit?: (values: Values) => void;
};

/** The state of an older account form, for its fields, and what its button needs of it. */
export function useAccountForm<Values extends FormikValues>(options: AccountFormOptions<Values>) {
  const { initialValues, rules, onSubmit } = options;
  const formProps = useFormik<Values>({
    initialValues,
    validationSchema: rules,
    onSubmit(values) {
      onSubmit?.(values);
      Keyboard.dismiss();
    },
  });
  const submitProps = {
    onPress: () => void formProps.submitForm(),
    disabled: !formProps.isValid || !formProps.dirty,
  };
  return { formProps, submitProps };
}
