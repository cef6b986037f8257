/*
 * Lays a dimmed backdrop over its parent with a scrolling list of cards in the middle. A press on
 * a card hands its value to onDone; a press beside the list or on the back button calls onClose.
 * It doesn't hide itself: the owner has to unmount it.
 */
import { tailwind } from "@lib/pure/tailwind";
import { onBackPress } from "@platform/backPress";
import { useEffect, useEffectEvent } from "react";
import { Pressable, ScrollView, TouchableOpacity } from "react-native";
import type { SelectItem } from "../DesignSystem/SelectField/SelectField.types";
import { Text } from "../DesignSystem/Text/Text";

type PointsAndroidSelectionSheetProps = {
  items: readonly SelectItem[];
  onDone: (value: string) => void;
  onClose: () => void;
};

/** Covers its parent; a card counts as soon as it is pressed. */
export function PointsAndroidSelectionSheet({ items, onDone, onClose }: PointsAndroidSelectionSheetProps) {
  // The back listener is set up once, on mount; through this event it still calls the onClose of
  // the latest render.
  const close = useEffectEvent(onClose);
  useEffect(
    () =>
      onBackPress(() => {
        close();
        // True marks the back press as dealt with.
        return true;
      }),
    [],
  );
  // A Pressable is one single element to screen readers by default, which would swallow the cards
  // inside.
  return (
    <Pressable
      accessible={false}
      onPress={onClose}
      style={tailwind`absolute inset-0 z-50 justify-center bg-[rgba(34,34,34,0.6)] p-5`}
    >
      <ScrollView style={tailwind`grow-0 bg-white`}>
        {items.map(({ label, value }) => (
          <TouchableOpacity
            key={value}
            accessibilityRole="button"
            onPress={() => onDone(value)}
            style={tailwind`min-h-12 justify-center px-4 py-3`}
          >
            <Text>{label}</Text>
          </TouchableOpacity>
        ))}
      </ScrollView>
    </Pressable>
  );
}
