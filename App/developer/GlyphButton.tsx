/*
 * Draws a 16 by 16 icon as a button; the label is its only name for screen readers, as no text is
 * shown.
 */
import { Pressable } from "@components/DesignSystem/Pressable/Pressable";
import type { IconComponent } from "@themes/Icons";

type GlyphButtonProps = { Glyph: IconComponent; label: string; onPress: () => void };

export const GlyphButton = ({ Glyph, label, onPress }: GlyphButtonProps) => (
  <Pressable aria-label={label} onPress={onPress}>
    <Glyph width={16} height={16} />
  </Pressable>
);
