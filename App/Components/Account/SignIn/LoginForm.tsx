/*
 * Draws the sign-in form and checks it, but leaves the signing in to onSubmit. Values come in
 * through initialValues, which may change later, and go out with two actions: resetForm to go back
 * to the initial values and askAgain to return to the password after a refusal. The same validate
 * function serves the first errors and the later ones, so the button's state is right before
 * anything is typed.
 */
import { useFieldOrder } from "@hooks/useFieldOrder";
import { useOneAtATime } from "@hooks/useOneAtATime";
import { regexp } from "@lib/pure/regexp";
import { tailwind } from "@lib/pure/tailwind";
import { validateWith } from "@lib/pure/validateWith";
import { LoginFormIds } from "@lib/testIds";
import { testProperties } from "@lib/testProperties";
import { AsyncStorageKeys, useAsyncStorageString } from "@storage";
import { Formik, type FormikHelpers } from "formik";
import type { TFunction } from "i18next";
import { useTranslation } from "react-i18next";
import { Keyboard, View } from "react-native";
import { boolean, object, string } from "yup";
import { Button } from "../../DesignSystem/Button/Button";
import { FCheckbox } from "../../DesignSystem/FCheckbox/FCheckbox";
import { FTextInput } from "../../DesignSystem/FTextInput/FTextInput";
import KeyboardAwareScrollView from "../../DesignSystem/KeyboardAwareScrollView/KeyboardAwareScrollView";
import { Link } from "../../DesignSystem/Link/Link";
import { PasswordField } from "./PasswordField";

export type SignInValues = { email: string; password: string; isRemember: boolean };

/**
 * The caller gets just these two, and nothing else of Formik's helpers.
 */
export type SignInActions = Pick<FormikHelpers<SignInValues>, "resetForm"> & {
  /** After a refusal: keyboard and screen reader go on at the password. */
  askAgain: () => void;
};

export const emptySignIn: SignInValues = { email: "", password: "", isRemember: false };

const rules = (t: TFunction) =>
  object({
    email: string()
      .matches(regexp.emailRegExp, t("form.validation.error.email"))
      .required(t("credit.form.pleaseComplete")),
    password: string().required(t("credit.form.pleaseComplete")),
    isRemember: boolean(),
  });

type LoginFormProps = {
  initialValues?: SignInValues;
  /**
   * May return a promise; submit passes it on, so that whoever waits for the submit waits for the
   * sign-in.
   */
  onSubmit?: (values: SignInValues, actions: SignInActions) => unknown;
  onForgotPassword?: () => void;
  loading?: boolean;
  /**
   * Here it changes just the button's title; the caller hands the same flag to its mutation.
   */
  autoEnableLoginWithBiometrics?: boolean;
};

export function LoginForm({
  initialValues = emptySignIn,
  onSubmit,
  onForgotPassword,
  loading = false,
  autoEnableLoginWithBiometrics = false,
}: LoginFormProps) {
  const { t } = useTranslation();
  // Completes the key of the button's title, as in biometrics.FaceID.activateLogin; "Biometrics"
  // is used while nothing is stored.
  const [biometryType = "Biometrics"] = useAsyncStorageString(AsyncStorageKeys.biometryType);
  // The names stand in the order of the inputs on screen. The result is called for an input's
  // props and also has pointAt, which askAgain uses.
  const field = useFieldOrder(["email", "password"]);
  const validate = validateWith(rules(t));

  // Enter and the button both end here, and Enter pressed three times in a row still makes one
  // sign-in.
  const submit = useOneAtATime((values: SignInValues, { resetForm }: FormikHelpers<SignInValues>) => {
    Keyboard.dismiss();
    return onSubmit?.(values, { resetForm, askAgain: () => field.pointAt("password") });
  });

  // The remembered address arrives after the first render, and enableReinitialize takes it over.
  // Formik compares by content, so an equal object from a new render doesn't wipe what was typed.
  // Without initialErrors an empty form would count as valid and its button would be enabled. In
  // the password field onSubmitEditing follows the spread, so it wins over one that field() might
  // bring.
  return (
    <Formik
      enableReinitialize
      initialValues={initialValues}
      initialErrors={validate(initialValues)}
      validate={validate}
      onSubmit={submit}
    >
      {(formProps) => (
        <KeyboardAwareScrollView contentContainerStyle={tailwind`px-4 pb-8 pt-4`}>
          <View
            role="form"
            aria-label={t("_signIn")}
            {...testProperties(LoginFormIds.root)}
            style={tailwind`column`}
          >
            <FTextInput
              inputKey="email"
              formProps={formProps}
              required
              label={t("_email")}
              {...field("email", {
                keyboardType: "email-address",
                autoComplete: "email",
                textContentType: "username",
                ...testProperties(LoginFormIds.emailField, true),
              })}
            />
            <PasswordField
              inputKey="password"
              formProps={formProps}
              required
              label={t("_password")}
              containerClassName="mt-4"
              {...field("password", {
                autoComplete: "current-password",
                ...testProperties(LoginFormIds.passwordField, true),
              })}
              onSubmitEditing={formProps.submitForm}
            />
            <Link
              title={t("forgot_password")}
              onPress={onForgotPassword}
              containerClassName="mt-6"
              testID={LoginFormIds.forgot}
            />
            <FCheckbox
              inputKey="isRemember"
              formProps={formProps}
              label={t("_rememberMe")}
              containerClassName="mt-6"
              testID="remember-login"
            />
            <Button
              title={t(
                autoEnableLoginWithBiometrics ? `biometrics.${biometryType}.activateLogin` : "_signIn",
              )}
              onPress={formProps.submitForm}
              disabled={!formProps.isValid}
              loading={loading}
              containerClassName="mt-8"
              testID={LoginFormIds.loginSubmit}
            />
          </View>
        </KeyboardAwareScrollView>
      )}
    </Formik>
  );
}
