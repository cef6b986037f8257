import { Text, type TextProps } from "@components/DesignSystem/Text/Text";

/** A card keeps its size: beyond this, larger type wouldn't fit it. */
export const FaceText = (props: TextProps) => <Text maxFontSizeMultiplier={1.3} {...props} />;
