/*
 * Asks for the current password and twice for a new one, and hands the three to its owner. Formik
 * holds the values and checks them with the translated rules at `validateWith`; the same values
 * feed the list of password rules under the second field. A submit passes through `useOneAtATime`
 * before it reaches the owner.
 */
import { useFieldOrder } from "@hooks/useFieldOrder";
import { useOneAtATime } from "@hooks/useOneAtATime";
import { tailwind } from "@lib/pure/tailwind";
import { validateWith } from "@lib/pure/validateWith";
import { testProperties } from "@lib/testProperties";
import { Formik } from "formik";
import { useTranslation } from "react-i18next";
import { Keyboard, View } from "react-native";
import { Button } from "../../DesignSystem/Button/Button";
import KeyboardAwareScrollView from "../../DesignSystem/KeyboardAwareScrollView/KeyboardAwareScrollView";
import { PasswordRulesPlaceholder } from "../../DesignSystem/PasswordRulesPlaceholder/PasswordRulesPlaceholder";
import { PasswordField } from "../SignIn/PasswordField";
import { changePasswordRules } from "./passwordRules";

/**
 * One list gives both the value type and the focus order, so it has to follow the order in which
 * the fields are drawn.
 */
const fields = ["currentPassword", "newPassword", "confirmPassword"] as const;

export type ChangePasswordValues = Record<(typeof fields)[number], string>;

const empty: ChangePasswordValues = { currentPassword: "", newPassword: "", confirmPassword: "" };

type ChangePasswordFormProps = { onSubmit: (values: ChangePasswordValues) => unknown; loading?: boolean };

export function ChangePasswordForm({ onSubmit, loading = false }: ChangePasswordFormProps) {
  const { t } = useTranslation();
  const order = useFieldOrder(fields);

  // The owner's result is returned and not dropped: without that, the hook would get `undefined`
  // at once, even when the owner gave back a promise.
  const submit = useOneAtATime((values: ChangePasswordValues) => {
    Keyboard.dismiss();
    return onSubmit(values);
  });

  // The rules are built with the current `t` on each render, so new messages follow a change of
  // language.
  return (
    <Formik initialValues={empty} validate={validateWith(changePasswordRules(t))} onSubmit={submit}>
      {(formProps) => {
        // What `order` returns is spread last and so wins over the keys before it. The test name
        // comes from the key: `currentPassword` gives "currentPassword-input".
        const field = (
          inputKey: keyof ChangePasswordValues,
          autoComplete: "current-password" | "new-password",
        ) => ({
          inputKey,
          formProps,
          required: true,
          ...order(inputKey, { autoComplete, ...testProperties(`${inputKey}-input`) }),
        });
        // `dirty` is needed beside `isValid`: before the first validation there are no errors yet,
        // and the empty form would count as valid.
        return (
          <KeyboardAwareScrollView contentContainerStyle={tailwind`grow`}>
            <View role="form" aria-label={t("_changePassword")} style={tailwind`column grow gap-4 px-4 pt-4`}>
              <PasswordField
                label={t("form.label.currentPassword")}
                {...field("currentPassword", "current-password")}
              />
              <PasswordField label={t("form.label.newPassword")} {...field("newPassword", "new-password")} />
              <PasswordRulesPlaceholder
                passwordMetaProps={{
                  value: formProps.values.newPassword,
                  touched: !!formProps.touched.newPassword,
                }}
              />
              <PasswordField
                label={t("form.label.confirmNewPassword")}
                {...field("confirmPassword", "new-password")}
              />
              <View style={tailwind`grow justify-end bg-white py-4`}>
                <Button
                  title={t("changePasswordForm.button")}
                  onPress={formProps.submitForm}
                  disabled={!formProps.isValid || !formProps.dirty}
                  loading={loading}
                />
              </View>
            </View>
          </KeyboardAwareScrollView>
        );
      }}
    </Formik>
  );
}
