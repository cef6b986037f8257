/*
 * Registers a customer from the form's values and tells the parent how it ended. A plain success
 * empties the form, logs the sign-up and calls onSuccess. An account that was made but not signed
 * in goes to onSignInNeeded with its address, and other failures leave the form filled for another
 * try.
 */
import { analyticsEvents } from "@analytics";
import { getEnvironmentValues } from "@config/appConfig";
import { ACCOUNT_WITHOUT_SIGN_IN, useRegisterMutation } from "@domain/session";
import { ToastHelper } from "@lib/ToastHelper";
import { useNavigation } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import type { FormikHelpers } from "formik";
import { useTranslation } from "react-i18next";
import { RegisterForm, type RegistrationValues } from "./RegisterForm";
import { isTooLate, tellRegistrationFailure } from "./signInFailures";

type CreateAccountProps = {
  onSuccess: () => void;
  /** The account is there, but its owner has yet to sign in. */
  onSignInNeeded: (email: string) => void;
  /** Another screen is about to open. */
  onLeave: () => void;
};

export function CreateAccount({ onSuccess, onSignInNeeded, onLeave }: CreateAccountProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { mutateAsync, isPending, reset } = useRegisterMutation();

  const register = async (values: RegistrationValues, form: FormikHelpers<RegistrationValues>) => {
    const { firstName, lastName, email, phoneNumber, password } = values;
    // The address serves as the login too.
    const customer = {
      first_name: firstName,
      last_name: lastName,
      email,
      login: email,
      phone_home: phoneNumber,
    };
    try {
      await mutateAsync({ password, customer }).finally(reset); // and with it the password
    } catch (error) {
      // Asked before the general failures, because here the account exists: the form is emptied,
      // as sending it again would try to register the same address twice.
      if (error instanceof Error && error.message === ACCOUNT_WITHOUT_SIGN_IN) {
        form.resetForm();
        // Ends without a toast or a change of tab.
        if (isTooLate(error.cause)) return;
        ToastHelper.info(t("createAccount.signInNeeded"));
        return onSignInNeeded(email);
      }
      // True means the address is taken, which the form shows at that field, where the customer
      // can correct it.
      if (tellRegistrationFailure(error)) {
        form.setFieldError("email", t("createAccount.error.alreadyExistsMessage"));
      }
      return;
    }
    form.resetForm();
    analyticsEvents.logSignUp();
    onSuccess();
  };

  const openPage = (uri: string, title: string) => {
    // The parent closes its sheet first, then the page opens.
    onLeave();
    navigation.navigate(Routes.CommonWebViewModal, { uri, title });
  };
  const { privacyPolicyWeb, termsOfServiceWeb } = getEnvironmentValues().urls;

  return (
    <RegisterForm
      loading={isPending}
      onSubmit={register}
      onPrivacyPolicy={() => openPage(privacyPolicyWeb, t("createAccount.privacyPolicy", { symbol: "" }))}
      onTermsAndConditions={() => openPage(termsOfServiceWeb, t("createAccount.termsAndConditions"))}
    />
  );
}
