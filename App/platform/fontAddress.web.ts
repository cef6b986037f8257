/*
 * Looks the family up among the app's own fonts and gives its asset's address; an unlisted one
 * becomes a bare file name.
 */
import { Asset } from "expo-asset";
import { fontFiles } from "../Themes/fontFiles";
import type { FontAddress } from "./fontAddress.types";

export const fontAddress: FontAddress = (family, extension) =>
  Object.hasOwn(fontFiles, family)
    ? Asset.fromModule(fontFiles[family as keyof typeof fontFiles]).uri
    : `${family}.${extension}`;
