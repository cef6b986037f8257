import { useFonts as useLoadedFonts } from "expo-font";
import { fontFiles } from "../Themes/fontFiles";
import type { UseFonts } from "./fonts.types";

export const useFonts: UseFonts = () => {
  const [loaded, error] = useLoadedFonts(fontFiles);
  return loaded || error !== null;
};
