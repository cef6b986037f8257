/*
 * Reads the platform once, as the module loads, into two flags; in a browser both are false.
 */
import { Platform } from "react-native";

export const platformOS = {
  isAndroid: Platform.OS === "android",
  isIOS: Platform.OS === "ios",
} as const;
