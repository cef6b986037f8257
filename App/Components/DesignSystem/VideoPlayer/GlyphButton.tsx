/*
 * Makes a spoken button of one player glyph. The touch area stays 44 by 48 whatever `size` is,
 * since that sets the width of the drawing alone.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { Pressable } from "react-native";
import { glyphs } from "./glyphs";

type GlyphButtonProps = { glyph: keyof typeof glyphs; label: string; size: number; onPress: () => void };

export function GlyphButton({ glyph, label, size, onPress }: GlyphButtonProps) {
  const Glyph = glyphs[glyph];
  return (
    <Pressable
      role="button"
      aria-label={label}
      onPress={onPress}
      style={tailwind`h-12 w-11 items-center justify-center`}
    >
      <Glyph color={Colors.white} width={size} />
    </Pressable>
  );
}
