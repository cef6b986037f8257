/*
 * Shows the present choice as a pressable row with an arrow down. The text comes ready from the
 * caller, and what opens on a press is the caller's business too.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Icons } from "@themes/Icons";
import { Pressable } from "react-native";
import { Text } from "../DesignSystem/Text/Text";

type OrdersSortPickerProps = { selectedValue: string; onPress: () => void };

/** Tells which orders are shown, and offers others. */
export const OrdersSortPicker = ({ selectedValue, onPress }: OrdersSortPickerProps) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={tailwind`mb-4 min-h-12 flex-row items-center justify-between gap-4 bg-white px-4 py-2`}
  >
    <Text className="shrink">{selectedValue}</Text>
    <Icons.ChevronDown />
  </Pressable>
);
