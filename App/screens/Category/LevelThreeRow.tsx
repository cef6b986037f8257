/*
 * Draws a row with a name and an arrow, which fades while it is pressed.
 */
import { Text } from "@components/DesignSystem/Text/Text";
import { tailwind } from "@lib/pure/tailwind";
import { Colors, Icons } from "@themes";
import { Pressable } from "react-native";
import { getConfigValue } from "./layoutValues";

/**
 * A minimum height, not a fixed one, so a name on two lines can make the row taller.
 */
const rowSize = {
  minHeight: getConfigValue("levelThreeRowHeight"),
  marginHorizontal: getConfigValue("horizontalPadding"),
};

/**
 * `flex-1` gives the name the spare width and so keeps the arrow at the far edge.
 */
export const LevelThreeRow = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [
      tailwind`flex-row items-center border-b border-border`,
      rowSize,
      pressed && tailwind`opacity-60`,
    ]}
  >
    <Text numberOfLines={2} className="flex-1 text-sm uppercase">
      {name}
    </Text>
    <Icons.ChevronRight color={Colors.black} />
  </Pressable>
);
