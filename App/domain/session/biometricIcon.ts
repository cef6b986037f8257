import { FaceIcon } from "@images/icons/FaceIcon";
import { FingerprintIcon } from "@images/icons/FingerprintIcon";

export const BiometricIcons = {
  TouchID: FingerprintIcon,
  FaceID: FaceIcon,
  Biometrics: FingerprintIcon,
};

export const getBiometricIcon = (type = "Biometrics") => BiometricIcons[type as keyof typeof BiometricIcons];
