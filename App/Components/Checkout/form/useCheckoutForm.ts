import { validateWith } from "@lib/pure/validateWith";
import { type FormikValues, useFormik } from "formik";
import type { Schema } from "yup";

type CheckoutFormOptions<Values> = {
  /** Read once, when the form first shows. */
  initialValues: Values;
  /** A field tells of the first one broken, in their order. An empty text is a value: ask for it with `required`. */
  rules: Schema;
  onSubmit?: (values: Values) => void;
};

/**
 * The state of a checkout form: give it to the fields as `formProps`, and to the `SubmitButton` as `form`.
 *
 * The form library checks each change against the values last drawn, so several fields filled at once would
 * leave stale errors. These here always belong to the values beside them.
 */
export function useCheckoutForm<Values extends FormikValues>({
  initialValues,
  rules,
  onSubmit,
}: CheckoutFormOptions<Values>) {
  const validate = validateWith(rules, initialValues);
  const form = useFormik<Values>({
    initialValues,
    validate,
    validateOnChange: false,
    validateOnBlur: false,
    onSubmit: (values) => onSubmit?.(values),
  });
  const errors = validate(form.values);
  return { ...form, errors, isValid: Object.keys(errors).length === 0 };
}
