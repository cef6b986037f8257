import type { ReactNode } from "react";
import type { ColorValue } from "react-native";

/** Draws an icon of a component, in the look of the text beside it: `(style) => <Icons.Card {...style} />`. */
export type RenderIcon = (style: IconStyle) => ReactNode;

export type IconStyle = {
  color?: ColorValue;
  width?: number;
  height?: number;
  fontSize?: number;
  lineHeight?: number;
};
