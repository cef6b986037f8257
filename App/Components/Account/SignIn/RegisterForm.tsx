/*
 * Draws the registration form, validates it with the registration rules and passes one submit at a
 * time to onSubmit. A single helper makes the props of the text fields, taking their order and
 * focus from useFieldOrder. The caller's setFieldError is wrapped, so that an error reported after
 * the request also moves the focus to its field. The two checkboxes stand outside that order and
 * get their props directly.
 */
import { useFieldOrder } from "@hooks/useFieldOrder";
import { useOneAtATime } from "@hooks/useOneAtATime";
import { tailwind } from "@lib/pure/tailwind";
import { validateWith } from "@lib/pure/validateWith";
import { RegisterFormIds } from "@lib/testIds";
import { testProperties } from "@lib/testProperties";
import { Formik, type FormikHelpers } from "formik";
import { useTranslation } from "react-i18next";
import { Keyboard, View } from "react-native";
import { Button } from "../../DesignSystem/Button/Button";
import { FCheckbox } from "../../DesignSystem/FCheckbox/FCheckbox";
import { FTextInput } from "../../DesignSystem/FTextInput/FTextInput";
import KeyboardAwareScrollView from "../../DesignSystem/KeyboardAwareScrollView/KeyboardAwareScrollView";
import { PasswordRulesPlaceholder } from "../../DesignSystem/PasswordRulesPlaceholder/PasswordRulesPlaceholder";
import { PhoneField } from "../../DesignSystem/PhoneField/PhoneField";
import { ConsentField } from "./ConsentField";
import { PasswordField } from "./PasswordField";
import { emptyRegistration, LONGEST_NAME, type RegistrationValues, registrationRules } from "./registration";

/**
 * Lets callers take the form and the type of its values from one place.
 */
export type { RegistrationValues };

type RegisterFormProps = {
  loading?: boolean;
  /**
   * The actions are Formik's, except that setFieldError also moves the focus.
   */
  onSubmit?: (values: RegistrationValues, actions: FormikHelpers<RegistrationValues>) => unknown;
  onPrivacyPolicy?: () => void;
  onTermsAndConditions?: () => void;
};

/**
 * In the order of the screen, which useFieldOrder is given. The list also limits what field()
 * below accepts, so a text field added to the form has to be added here, and its label has to
 * exist as form.label followed by the name.
 */
const textFields = ["firstName", "lastName", "phoneNumber", "email", "confirmEmail", "password"] as const;

export function RegisterForm({
  loading = false,
  onSubmit,
  onPrivacyPolicy,
  onTermsAndConditions,
}: RegisterFormProps) {
  const { t } = useTranslation();
  const order = useFieldOrder(textFields);

  // The button and the end of the password field both submit, so a second submit can come while
  // the first still runs.
  const submit = useOneAtATime((values: RegistrationValues, actions: FormikHelpers<RegistrationValues>) => {
    Keyboard.dismiss();
    // A caller that learns of a taken address sets the error on email as usual, and the focus
    // lands there without the caller knowing about the order.
    const setFieldError: typeof actions.setFieldError = (name, message) => {
      actions.setFieldError(name, message);
      order.focus(name); // It may have scrolled away, or under the message about it.
    };
    // The wrapper must follow the spread, or Formik's own setFieldError would replace it.
    return onSubmit?.(values, { ...actions, setFieldError });
  });

  // No initialErrors are given, so an untouched form has no errors yet and isValid alone would
  // enable the button; that's why the button also asks for dirty. After resetForm it is disabled
  // again.
  return (
    <Formik initialValues={emptyRegistration} validate={validateWith(registrationRules(t))} onSubmit={submit}>
      {(formProps) => {
        // For "email" this gives the label form.label.email and whatever order() adds for that
        // input. order() comes last, so its props win over those above it.
        const field = (inputKey: (typeof textFields)[number], inputProps: Parameters<typeof order>[1]) => ({
          inputKey,
          formProps,
          required: true,
          label: t(`form.label.${inputKey}`),
          ...order(inputKey, inputProps),
        });
        // The password is the last text input, which is why ending it submits the form. Its rules
        // are shown from the value and the touched flag passed in, not from the error.
        return (
          <KeyboardAwareScrollView contentContainerStyle={tailwind`px-4 pb-8 pt-4`}>
            <View role="form" aria-label={t("_createAccount")} style={tailwind`column gap-4`}>
              <FTextInput
                {...field("firstName", {
                  maxLength: LONGEST_NAME,
                  autoCapitalize: "words",
                  autoComplete: "given-name",
                  ...testProperties(RegisterFormIds.firstNameField),
                })}
              />
              <FTextInput
                {...field("lastName", {
                  maxLength: LONGEST_NAME,
                  autoCapitalize: "words",
                  autoComplete: "family-name",
                  ...testProperties(RegisterFormIds.lastNameField),
                })}
              />
              <PhoneField
                {...field("phoneNumber", testProperties(RegisterFormIds.phoneField))}
                helperText={t("createAccount.phoneHelperText")}
              />
              <FTextInput
                {...field("email", {
                  keyboardType: "email-address",
                  autoComplete: "email",
                  ...testProperties(RegisterFormIds.emailField),
                })}
              />
              <FTextInput
                {...field("confirmEmail", {
                  keyboardType: "email-address",
                  autoComplete: "email",
                  ...testProperties(RegisterFormIds.confirmEmailField),
                })}
              />
              <PasswordField
                {...field("password", {
                  maxLength: 64,
                  autoComplete: "new-password",
                  ...testProperties(RegisterFormIds.passwordField),
                })}
                onSubmitEditing={formProps.submitForm}
                helperText={t("createAccount.passwordHelperText")}
              />
              <PasswordRulesPlaceholder
                passwordMetaProps={{
                  value: formProps.values.password,
                  touched: !!formProps.touched.password,
                }}
              />
              <ConsentField
                inputKey="privacy"
                formProps={formProps}
                onPrivacyPolicy={onPrivacyPolicy}
                onTermsAndConditions={onTermsAndConditions}
                testID={RegisterFormIds.privacyField}
              />
              <FCheckbox
                inputKey="newsletter"
                formProps={formProps}
                label={t("createAccount.newsletter")}
                testID={RegisterFormIds.newsletterField}
              />
              <Button
                title={t("createAccount.button")}
                onPress={formProps.submitForm}
                disabled={!formProps.isValid || !formProps.dirty}
                loading={loading}
                containerClassName="mt-4"
                testID={RegisterFormIds.registerSubmit}
              />
            </View>
          </KeyboardAwareScrollView>
        );
      }}
    </Formik>
  );
}
