/*
 * Draws text in a regular or bold Arial face, with a default size, spacing and colour.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Text, type TextProps } from "react-native";
import type { ClassInput } from "twrnc";

const faces = { regular: "font-arial-regular", bold: "font-arial-bold" } as const;

type ChanelTextProps = TextProps & { fontWeight?: keyof typeof faces; className?: ClassInput };

export function ChanelText({ fontWeight = "regular", className, style, ...props }: ChanelTextProps) {
  // The caller's classes come last, and style comes after them, so both can override the defaults.
  const look = tailwind.style("text-default tracking-normal text-chanel-text", faces[fontWeight], className);
  return <Text {...props} style={[look, style]} />;
}
