/*
 * Wraps the platform's text with the app's typeface, size and colour. Classes from the caller come
 * after the defaults, and `style` comes after both, so the more specific setting wins.
 */
import { tailwind } from "@lib/pure/tailwind";
import { limitText } from "@platform/textScale";
import { Text as PlatformText, type TextProps as PlatformTextProps } from "react-native";
import type { ClassInput } from "twrnc";

const faces = {
  thin: "font-gotham-thin",
  regular: "font-gotham-book",
  medium: "font-gotham-medium",
  semibold: "font-semibold",
  bold: "font-gotham-bold",
} as const;

export type TextProps = PlatformTextProps & {
  fontWeight?: keyof typeof faces;
  className?: ClassInput | ClassInput[];
};

/**
 * Spread before the caller's props, so a role or tabIndex of their own replaces these. A heading
 * with `onPress` gets neither.
 */
const pressable = { accessibilityRole: "link", tabIndex: 0 } as const;

/** Every label, title and paragraph of the app. */
export function Text({ fontWeight = "regular", className, style, ...props }: TextProps) {
  // `flat` lets `className` be one entry or a list of them.
  const look = tailwind.style(
    "text-black text-default tracking-normal",
    faces[fontWeight],
    ...[className].flat(),
  );
  return (
    <PlatformText
      {...(props.onPress && props.role !== "heading" && pressable)}
      {...props}
      style={[look, limitText(props.maxFontSizeMultiplier), style]}
    />
  );
}
