import { useFonts as useLoadedFonts } from "expo-font";
import { fontFiles } from "../Themes/fontFiles";
import type { UseFonts } from "./fonts.types";

/** An iPhone registers each under its family's name. */
export const useFonts: UseFonts = () => {
  const [loaded, error] = useLoadedFonts(fontFiles);
  return loaded || error !== null;
};
