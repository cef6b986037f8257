import { yupToFormErrors } from "formik";
import { type Schema, ValidationError } from "yup";

/** A form's `validate`. Formik's own takes an empty text for none, and then a later rule speaks first. */
export const validateWith = (schema: Schema) => (values: unknown) => {
  try {
    schema.validateSync(values, { abortEarly: false, strict: true });
    return {};
  } catch (error) {
    if (!ValidationError.isError(error)) throw error;
    return yupToFormErrors(error);
  }
};
