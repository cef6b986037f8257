import { Text, type TextProps } from "../DesignSystem/Text/Text";

type HeaderTitleProps = Pick<TextProps, "allowFontScaling" | "children" | "onLayout" | "onPress">;

export const HeaderTitle = (props: HeaderTitleProps) => (
  <Text
    role="heading"
    {...props}
    numberOfLines={2}
    maxFontSizeMultiplier={1.5} // Two lines of larger type don't fit a header.
    className="text-center text-sm leading-4 uppercase"
  />
);
