/*
 * Connects the sign-in form to the login mutation and to the credentials kept on the device. The
 * hook below supplies the address and the checkbox for a guest, and signIn sends what was typed. A
 * refusal is told and the form stays filled; a success resets it before the parent hears of it.
 */
import { useSignedInCustomer } from "@domain/clients/asker";
import { useLoginMutation } from "@domain/session";
import { useNavigation } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import {
  getRememberUserCredentials,
  getSecureItem,
  SecureStorageKeys,
  setRememberUserCredentials,
} from "@storage";
import { useEffect, useState } from "react";
import { emptySignIn, LoginForm, type SignInActions, type SignInValues } from "./LoginForm";
import { tellSignInFailure } from "./signInFailures";

type SignInProps = {
  autoEnableLoginWithBiometrics: boolean;
  /** Of an account that was just made; else the remembered one is filled in. */
  email?: string;
  onSuccess: () => void;
  /** Another screen is about to open. */
  onLeave: () => void;
};

export function SignIn({ autoEnableLoginWithBiometrics, email, onSuccess, onLeave }: SignInProps) {
  const navigation = useNavigation();
  const { mutateAsync, isPending, reset } = useLoginMutation({ autoEnableLoginWithBiometrics });
  const remembered = useRememberedSignIn();

  const signIn = async (values: SignInValues, { resetForm, askAgain }: SignInActions) => {
    // Stored before the request, so the choice stands even when the sign-in is refused.
    setRememberUserCredentials(values.isRemember);
    try {
      // What is reset holds the password.
      await mutateAsync({ userName: values.email, password: values.password }).finally(reset);
    } catch (error) {
      tellSignInFailure(error);
      return askAgain();
    }
    // The form may stay mounted in a closed sheet, so the password has to go here.
    resetForm();
    onSuccess();
  };

  // A given address replaces the remembered one, while the remembered checkbox is kept.
  return (
    <LoginForm
      initialValues={email ? { ...remembered, email } : remembered}
      loading={isPending}
      autoEnableLoginWithBiometrics={autoEnableLoginWithBiometrics}
      onSubmit={signIn}
      onForgotPassword={() => {
        onLeave();
        navigation.navigate(Routes.ForgotPassword);
      }}
    />
  );
}

/** What a guest asked to be remembered at the last sign-in; never the password. */
function useRememberedSignIn() {
  const isGuest = !useSignedInCustomer();
  const [remembered, setRemembered] = useState(emptySignIn);

  // Runs again when the customer signs out, so the form then shows what was stored at that
  // sign-in. While someone is signed in the old state stays.
  useEffect(() => {
    if (!isGuest) return;
    const isRemember = getRememberUserCredentials();
    const email = isRemember ? getSecureItem(SecureStorageKeys.username) : Promise.resolve("");
    // Should there be no address, the form gets empty text and not undefined.
    void email.then((text = "") => setRemembered({ ...emptySignIn, isRemember, email: text }));
  }, [isGuest]);

  return remembered;
}
