import { Asset } from "expo-asset";
import { fontFiles } from "../Themes/fontFiles";
import type { UseFonts } from "./fonts.types";

const plain = ["Helvetica", "Arial", "Roboto", "Liberation Sans"].map((name) => `local("${name}")`);

// The browser fetches a face when the first text needs it. Meanwhile it takes the one named before, which the
// device has; without that the text would begin with serifs.
const faces = Object.entries(fontFiles).map(([family, file]) => {
  const face = `@font-face{font-family:"${family}";`;
  return `${face}src:${plain}}${face}src:url("${Asset.fromModule(file).uri}");font-display:swap}`;
});
const style = document.createElement("style");
style.textContent = faces.join("");
document.head.append(style);

export const useFonts: UseFonts = () => true;
