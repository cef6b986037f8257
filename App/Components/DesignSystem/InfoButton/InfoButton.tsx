/*
 * Shows an info icon of a fixed 20 by 20 that can be pressed.
 */
import { testProperties } from "@lib/testProperties";
import { Icons } from "@themes/Icons";
import type { ColorValue } from "react-native";
import { Pressable } from "../Pressable/Pressable";

type InfoButtonProps = {
  /** What it explains. */
  title: string;
  color?: ColorValue;
  onPress: () => void;
  testID: string;
};

/**
 * No text is drawn, so the title is heard only, as the label of the button.
 */
export const InfoButton = ({ title, color, onPress, testID }: InfoButtonProps) => (
  <Pressable activeOpacity={1} aria-label={title} onPress={onPress} {...testProperties(testID)}>
    <Icons.Info color={color} width={20} height={20} />
  </Pressable>
);
