/*
 * Draws a colour as a fixed label, a small framed swatch and the colour's name.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Picture } from "@platform/Picture";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Text } from "../DesignSystem/Text/Text";

type ColorProps = {
  /** The picture of its swatch. */
  img?: string;
  /**
   * Shown as given, after the swatch.
   */
  name?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

const look = "text-xs text-[#2A3540]";

/**
 * The frame is 18 wide with a border of 1, so the 14 wide picture keeps a gap of 1 on each side.
 * Without a picture the frame stays, empty.
 */
export const Color = ({ img, name, containerStyle }: ColorProps) => (
  <View style={[tailwind`flex-row items-center`, containerStyle]}>
    <Text className={look}>Color</Text>
    <View
      style={tailwind`mx-[10px] h-[18px] w-[18px] items-center justify-center rounded-[2px] border border-[#3A4A59]`}
    >
      <View style={tailwind`h-[14px] w-[14px]`}>{!!img && <Picture source={img} fit="cover" />}</View>
    </View>
    <Text className={look}>{name}</Text>
  </View>
);
