/*
 * Draws a title as a single line in capitals, announced as a heading; callers can pass on just
 * four of the text's props, none for its look.
 */
import { Text, type TextProps } from "@components/DesignSystem/Text/Text";

type HeaderTitleProps = Pick<TextProps, "allowFontScaling" | "children" | "onLayout" | "onPress">;

export const HeaderTitle = ({ allowFontScaling, children, onLayout, onPress }: HeaderTitleProps) => (
  <Text
    role="heading"
    allowFontScaling={allowFontScaling}
    numberOfLines={1}
    onLayout={onLayout}
    onPress={onPress}
    className="text-sm uppercase"
  >
    {children}
  </Text>
);
