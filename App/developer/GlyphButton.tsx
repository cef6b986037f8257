import { PressMargin } from "@components/DesignSystem/PressMargin/PressMargin";
import type { IconComponent } from "@themes/Icons";
import { Metrics } from "@themes/Metrics";
import { TouchableOpacity } from "react-native";

type GlyphButtonProps = { Glyph: IconComponent; label: string; onPress: () => void };

export const GlyphButton = ({ Glyph, label, onPress }: GlyphButtonProps) => (
  <TouchableOpacity role="button" aria-label={label} hitSlop={Metrics.hitSlop} onPress={onPress}>
    <PressMargin />
    <Glyph width={16} height={16} />
  </TouchableOpacity>
);
