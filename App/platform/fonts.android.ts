import type { UseFonts } from "./fonts.types";

/** They lie in the package, named after their families (`withPageFonts`): texts and pages find them there. */
export const useFonts: UseFonts = () => true;
