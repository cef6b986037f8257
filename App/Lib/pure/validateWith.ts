import { type FormikValues, yupToFormErrors } from "formik";
import { type Schema, ValidationError } from "yup";

/**
 * A form's `validate`. Formik's own takes an empty text for none, and then a later rule speaks first.
 * Rules judge what was changed: a field that still holds what was `stored` keeps nobody from saving the others.
 */
export const validateWith =
  (schema: Schema, stored: FormikValues = {}) =>
  (values: object) => {
    try {
      schema.validateSync(values, { abortEarly: false, strict: true });
      return {};
    } catch (error) {
      if (!ValidationError.isError(error)) throw error;
      const now: FormikValues = values;
      const errors = Object.entries(yupToFormErrors<FormikValues>(error));
      return Object.fromEntries(errors.filter(([field]) => !stored[field] || now[field] !== stored[field]));
    }
  };
