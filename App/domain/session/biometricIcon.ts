/*
 * Picks the icon for a biometric type; a missing or unknown one gets the fingerprint.
 */
import { FaceId, Fingerprint } from "@themes/Icons";

export const BiometricIcons = { TouchID: Fingerprint, FaceID: FaceId, Biometrics: Fingerprint };

export const getBiometricIcon = (type = "Biometrics") =>
  BiometricIcons[type as keyof typeof BiometricIcons] ?? Fingerprint;
