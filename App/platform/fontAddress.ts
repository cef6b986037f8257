/*
 * Builds a font's address from its family and extension: within the package's assets on Android,
 * elsewhere the bare file name.
 */
import { Platform } from "react-native";
import type { FontAddress } from "./fontAddress.types";

export const fontAddress: FontAddress = (family, extension) =>
  `${Platform.OS === "android" ? "file:///android_asset/fonts/" : ""}${family}.${extension}`;
