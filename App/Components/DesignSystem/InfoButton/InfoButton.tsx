import { testProperties } from "@lib/testProperties";
import { Icons } from "@themes/Icons";
import { Metrics } from "@themes/Metrics";
import { type ColorValue, Pressable } from "react-native";
import { PressMargin } from "../PressMargin/PressMargin";

type InfoButtonProps = {
  /** What it explains. */
  title: string;
  color?: ColorValue;
  onPress: () => void;
  testID: string;
};

export const InfoButton = ({ title, color, onPress, testID }: InfoButtonProps) => (
  <Pressable
    role="button"
    aria-label={title}
    hitSlop={Metrics.hitSlop}
    onPress={onPress}
    {...testProperties(testID)}
  >
    <PressMargin />
    <Icons.Info color={color} width={20} height={20} />
  </Pressable>
);
