import { Asset } from "expo-asset";
import { fontFiles } from "../Themes/fontFiles";
import type { UseFonts } from "./fonts.types";

// The browser fetches a face when the first text needs it, and shows the text meanwhile.
const faces = Object.entries(fontFiles).map(
  ([family, file]) =>
    `@font-face{font-family:"${family}";src:url("${Asset.fromModule(file).uri}");font-display:swap}`,
);
const style = document.createElement("style");
style.textContent = faces.join("");
document.head.append(style);

export const useFonts: UseFonts = () => true;
