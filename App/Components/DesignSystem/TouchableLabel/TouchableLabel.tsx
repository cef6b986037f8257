/*
 * Draws a round icon with a caption, in a row or a column, the two pressed as one. The props first
 * settle the colours, the order and the spacing; the caption is then built once and placed before
 * or after the circle. Nothing is kept between renders.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Colors } from "@themes/Colors";
import type { ReactNode } from "react";
import {
  type ColorValue,
  Image,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  type TouchableOpacityProps,
  View,
} from "react-native";
import { Pressable } from "../Pressable/Pressable";
import { Text } from "../Text/Text";

type TouchableLabelProps = {
  title?: string;
  onPress?: TouchableOpacityProps["onPress"];
  testId?: string;
  iconAsElement?: ReactNode;
  iconAsImage?: ImageSourcePropType;
  /** Gold by default. */
  iconStyle?: string;
  textColor?: ColorValue;
  textUnderLine?: boolean;
  textStyle?: StyleProp<TextStyle>;
  textPosition?: string;
  position?: "row" | "column";
  size?: "normal" | "small";
  isSmallDevice?: boolean;
};

/**
 * An unknown or missing style falls through to accent with a black tint. The tint reaches images
 * alone; an icon given as an element keeps its own colours.
 */
function circleColours(iconStyle?: string) {
  if (iconStyle === "dark") return { circle: Colors.black, tint: Colors.white };
  return { circle: iconStyle === "transparent" ? Colors.transparent : Colors.accent, tint: Colors.black };
}

export default function TouchableLabel({
  title,
  onPress,
  testId,
  iconAsElement,
  iconAsImage,
  iconStyle,
  textColor = Colors.white,
  textUnderLine = false,
  textStyle,
  textPosition,
  position = "row",
  size = "normal",
  isSmallDevice = false,
}: TouchableLabelProps) {
  const { circle, tint } = circleColours(iconStyle);
  const captionFirst = textPosition === "left";
  // A caption on the left cancels the small size: its text stays regular.
  const small = size === "small" && !captionFirst;
  // Small gets 16, but 8 on a small device; the rest get 8.
  const gap = small && !isSmallDevice ? 16 : 8;

  // A color in textStyle wins over textColor, as it comes later.
  const caption = (
    <View style={tailwind.style("shrink ios:top-0.5", textUnderLine && "border-b border-black")}>
      <Text
        fontWeight={small ? "medium" : "regular"}
        className={[small && "text-xs", "leading-[22px]"]}
        style={[{ color: textColor }, textStyle]}
      >
        {title}
      </Text>
    </View>
  );

  // With both icons given, the image is drawn and the element left out.
  return (
    <Pressable
      accessibilityLabel={title}
      {...testProperties(testId, true)}
      hitSlop={{ top: 10, bottom: 10 }}
      onPress={onPress}
      style={tailwind.style(position === "row" && "flex-row items-center", { gap })}
    >
      {captionFirst && caption}
      <View
        style={[tailwind`h-6 w-6 items-center justify-center rounded-[19px]`, { backgroundColor: circle }]}
      >
        {iconAsImage ? (
          <Image source={iconAsImage} style={{ width: 12, height: 11 }} tintColor={tint} />
        ) : (
          iconAsElement
        )}
      </View>
      {!captionFirst && caption}
    </Pressable>
  );
}
