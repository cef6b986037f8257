/*
 * Spreads the palette and adds names by role behind it; a role named like a palette colour would
 * win over it.
 */
import { Palette } from "./Palette";

export const Colors = {
  ...Palette,
  screenBackground: "#ffffff",
  onBackground: "#000000",
  transparent: "rgba(0,0,0,0)",
  accent: Palette.gold,
  disabledText: Palette.gray74,
  tabLabelText: Palette.gray74,
  tabLabelSelectedText: "#181818",
  divider: "#D3D3D3",
  dividerAlternative: "#DFDDE3",
} as const;
