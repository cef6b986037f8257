/*
 * Handles signing in by face or finger apart from the sign-in itself: the offer, the prompt,
 * switching it on and off, and the look at the sensor. An offer goes from the sensor's answer,
 * through an alert or straight on, to the prompt, whose result is stored. The settings live in
 * async storage, where biometryType also picks the texts.
 */
import { ToastHelper } from "@lib/ToastHelper";
import i18n from "@locales/i18n";
import { alert } from "@platform/alert";
import { type BiometricSensor, type BiometryType, biometrics } from "@platform/biometrics";
import {
  AsyncStorageKeys,
  getAsyncStorageItem,
  getRememberUserCredentials,
  removeAsyncStorageItem,
  setAsyncStorageItem,
} from "@storage";
import { useEffect, useState } from "react";
import { forgetCredentials, lockCredentials } from "./rememberedCredentials";

export { biometrics };

type Outcome = { onSuccess?: () => unknown; onError?: () => unknown };

const prompt = (messageKey: string) =>
  biometrics.prompt({
    promptMessage: i18n.t(messageKey),
    cancelLabel: i18n.t("biometrics.cancelButton"),
  });
const textOf = (type: string, name: string) => i18n.t(`biometrics.${type}.${name}`);

export const promptForBiometrics = () => prompt("biometrics.promptMessage");
export const promptForDisablingBiometrics = (type: string) => prompt(`biometrics.${type}.disableLogin`);

export async function activateBiometrics({
  onSuccess,
  onError,
  biometryType,
}: Outcome & { biometryType: BiometryType }) {
  const { success } = await promptForBiometrics();
  // The handler is awaited before the flag is written, so one that throws leaves useBiometrics as
  // it was. A refused prompt stores false, which also switches off what was on before.
  await (success ? onSuccess : onError)?.();
  setAsyncStorageItem(AsyncStorageKeys.useBiometrics, success);
  if (!success) return ToastHelper.error(textOf(biometryType, "errorMessage"));
  setAsyncStorageItem(AsyncStorageKeys.biometryType, biometryType);
  ToastHelper.success(textOf(biometryType, "activationSuccessMessage"));
}

/** The offer after a sign-in with a password. With a question it doesn't wait for the answer. */
export async function askToUseBiometricsToLogin({ showAlert, ...outcome }: Outcome & { showAlert: boolean }) {
  const { available, biometryType } = await biometrics.sensor();
  if (!available || !biometryType) return;
  const activate = () => activateBiometrics({ ...outcome, biometryType });
  if (!showAlert) return activate();

  alert(textOf(biometryType, "alertTitle"), textOf(biometryType, "alertMessage"), [
    {
      text: i18n.t("biometrics.cancelButton"),
      // Declining stores false without running onError.
      onPress: () => setAsyncStorageItem(AsyncStorageKeys.useBiometrics, false),
    },
    { text: i18n.t("biometrics.confirmationButton"), onPress: () => void activate() },
  ]);
}

export async function disableBiometrics() {
  const type = getAsyncStorageItem(AsyncStorageKeys.biometryType) ?? "Biometrics";
  const { success } = await promptForDisablingBiometrics(type);
  if (!success) return ToastHelper.error(textOf(type, "promptErrorMessage"));
  // The flags go first, so they are off even if removing the credentials fails.
  lockCredentials();
  // Credentials the user wanted remembered stay for the next sign-in with a password.
  if (!getRememberUserCredentials()) await forgetCredentials();
  ToastHelper.success(textOf(type, "disableSuccessMessage"));
}

/** Asks once; the answer is missing until it has come. */
export function useIsBiometricSensorAvailable() {
  const [sensor, setSensor] = useState<BiometricSensor>();
  useEffect(() => {
    biometrics
      .sensor()
      .catch((): BiometricSensor => ({ available: false }))
      .then((found) => {
        // A sensor that fails counts as unavailable, so it clears the stored type too.
        if (found.biometryType) setAsyncStorageItem(AsyncStorageKeys.biometryType, found.biometryType);
        else removeAsyncStorageItem(AsyncStorageKeys.biometryType);
        setSensor(found);
      });
  }, []);
  return sensor;
}
