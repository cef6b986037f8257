/*
 * Draws a centred, upper-case header title in a box of fixed width, cut off with dots after two
 * lines.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { type StyleProp, View, type ViewStyle } from "react-native";
import type { ClassInput } from "twrnc";
import { Text } from "../../DesignSystem/Text/Text";
import { shortTitleWidth } from "./titleWidths";

type TextTitleProps = {
  title?: string;
  containerClassName?: ClassInput;
  /**
   * Applied last, so it overrides both the fixed width and the classes from containerClassName.
   */
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * The width is chosen when titleWidths loads: 492 on a tablet, otherwise 146. It doesn't follow
 * the window.
 */
export const TextTitle = ({ title, containerClassName, containerStyle, testID }: TextTitleProps) => (
  <View
    style={[
      { width: shortTitleWidth },
      tailwind.style("h-[60px] items-center justify-center", containerClassName),
      containerStyle,
    ]}
  >
    <Text
      role="heading"
      {...testProperties(testID, true)}
      numberOfLines={2}
      ellipsizeMode="tail"
      maxFontSizeMultiplier={1.5} // Two lines of larger type don't fit a header.
      className="w-full text-center text-sm leading-4 font-normal uppercase"
    >
      {title}
    </Text>
  </View>
);
