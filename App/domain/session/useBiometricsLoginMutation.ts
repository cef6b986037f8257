import { AsyncStorageKeys, setAsyncStorageItem } from "@storage";
import { UNREADABLE } from "@storage/secure";
import { useMutation } from "@tanstack/react-query";
import { promptForBiometrics } from "./biometrics";
import { rememberedCredentials } from "./rememberedCredentials";
import { type SignInOptions, signIn } from "./signIn";

/** The message of its refusal: the owner was not recognised, or nothing is remembered. */
export const LOGIN_WITH_BIOMETRICS_FAILED = "Login with biometrics failed";

/** Signs in with the remembered credentials when the phone recognises its owner. */
export const useBiometricsLoginMutation = (options?: SignInOptions) =>
  useMutation({
    async mutationFn() {
      const { success } = await promptForBiometrics();
      const credentials = success ? await rememberedCredentials() : undefined;
      if (credentials === UNREADABLE) throw new Error("The key store can't be read now");
      setAsyncStorageItem(AsyncStorageKeys.loggedWithBiometrics, Boolean(credentials));
      if (!credentials) throw new Error(LOGIN_WITH_BIOMETRICS_FAILED);
      return signIn(credentials, options);
    },
  });
