/*
 * Wraps a form's fields in Formik and adds the button that submits them. The caller supplies the
 * values, rules and fields, the latter as a function of the form's props. Pressing the button
 * validates first, and then `submit` hands over the values.
 */
import { useOneAtATime } from "@hooks/useOneAtATime";
import { tailwind } from "@lib/pure/tailwind";
import { validateWith } from "@lib/pure/validateWith";
import { Formik, type FormikProps, type FormikValues } from "formik";
import type { ReactNode } from "react";
import { Keyboard, useWindowDimensions, View } from "react-native";
import type { Schema } from "yup";
import { Button } from "../DesignSystem/Legacy/Button";

type PaymentFormProps<Values> = {
  initialValues: Values;
  rules: Schema;
  buttonTitle: string;
  onSubmit: (values: Values) => unknown;
  loading?: boolean;
  /** At both sides. */
  padding: number;
  children: (formProps: FormikProps<Values>) => ReactNode;
};

/** Fields at the top of a sheet, their button at its foot. */
export function PaymentForm<Values extends FormikValues>({
  initialValues,
  rules,
  buttonTitle,
  onSubmit,
  loading = false,
  padding,
  children,
}: PaymentFormProps<Values>) {
  const { height } = useWindowDimensions();
  // The caller gets a copy, so changing it leaves the form's values alone. What `onSubmit` returns
  // is passed on, so that the guard can tell when a promise has settled. The keyboard goes down
  // without waiting for it.
  const submit = useOneAtATime((values: Values) => {
    const sending = onSubmit({ ...values });
    Keyboard.dismiss();
    return sending;
  });

  // Before its first validation a form has no errors and counts as valid, hence the check of
  // `dirty` too. At a window height of 800 the form is at least 680 high, which leaves the button
  // near the foot.
  return (
    <Formik initialValues={initialValues} validate={validateWith(rules)} onSubmit={submit}>
      {(formProps) => (
        <View
          style={[
            tailwind`column justify-between pb-4`,
            { minHeight: height * 0.85, paddingHorizontal: padding },
          ]}
        >
          <View style={tailwind`gap-5`}>{children(formProps)}</View>
          <Button
            title={buttonTitle}
            onPress={() => formProps.submitForm()}
            disabled={!formProps.isValid || !formProps.dirty}
            loading={loading}
          />
        </View>
      )}
    </Formik>
  );
}
