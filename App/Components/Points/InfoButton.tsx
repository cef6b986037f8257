/*
 * Draws an info icon to press, with `title` as its spoken name, since the icon brings no text, and
 * with a hitSlop that takes presses beyond its 20 by 20.
 */
import { testProperties } from "@lib/testProperties";
import { Icons } from "@themes/Icons";
import { Metrics } from "@themes/Metrics";
import { Pressable } from "react-native";
import { PressMargin } from "../DesignSystem/PressMargin/PressMargin";

/** `title` is that of the sheet which it opens. */
type InfoButtonProps = { title: string; onPress?: () => void; testID: string };

/**
 * The press event isn't passed on, and without onPress a press does nothing.
 */
export const InfoButton = ({ title, onPress, testID }: InfoButtonProps) => (
  <Pressable
    role="button"
    aria-label={title}
    hitSlop={Metrics.hitSlop}
    onPress={() => onPress?.()}
    {...testProperties(testID)}
  >
    <PressMargin />
    <Icons.Info width={20} height={20} />
  </Pressable>
);
