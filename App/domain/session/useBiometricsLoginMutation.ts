import { AsyncStorageKeys, setAsyncStorageItem } from "@storage";
import { useMutation } from "@tanstack/react-query";
import { promptForBiometrics } from "./biometrics";
import { rememberedCredentials } from "./rememberedCredentials";
import { type SignInOptions, signIn } from "./signIn";

/** Signs in with the remembered credentials when the phone recognises its owner. */
export const useBiometricsLoginMutation = (options?: SignInOptions) =>
  useMutation({
    async mutationFn() {
      const { success } = await promptForBiometrics();
      const credentials = success ? await rememberedCredentials() : undefined;
      setAsyncStorageItem(AsyncStorageKeys.loggedWithBiometrics, Boolean(credentials));
      if (!credentials) throw new Error("Login with biometrics failed");
      return signIn(credentials, options);
    },
  });
