import {
  AuthenticationType,
  authenticateAsync,
  hasHardwareAsync,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
} from "expo-local-authentication";
import { Platform } from "react-native";

export type BiometryType = "TouchID" | "FaceID" | "Biometrics";
export type BiometricSensor = { available: boolean; biometryType?: BiometryType };

/** Fingerprint or face of the phone's owner. A browser has no sensor that we could ask. */
export const biometrics = {
  async sensor(): Promise<BiometricSensor> {
    if (!(await hasHardwareAsync()) || !(await isEnrolledAsync())) return { available: false };
    if (Platform.OS !== "ios") return { available: true, biometryType: "Biometrics" };
    const types = await supportedAuthenticationTypesAsync();
    const hasFace = types.includes(AuthenticationType.FACIAL_RECOGNITION);
    return { available: true, biometryType: hasFace ? "FaceID" : "TouchID" };
  },

  /** A refused, cancelled or impossible prompt is no success; none of them is an error. */
  async prompt(texts: { promptMessage: string; cancelLabel: string }): Promise<{ success: boolean }> {
    try {
      const { success } = await authenticateAsync({
        ...texts,
        fallbackLabel: "",
        disableDeviceFallback: true,
      });
      return { success };
    } catch {
      return { success: false };
    }
  },
};
