/*
 * Draws one radio row with a ring, a label and optional content on the right. The owner holds the
 * choice: the row only shows `selected` and reports presses. With large text the parts go below
 * each other, so that the label keeps its width.
 */
import { useLargeText } from "@hooks/useLargeText";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import type { ReactNode } from "react";
import { TouchableOpacity, View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";
import { RadioRing } from "./RadioRing";

type PaymentSelectionItemProps = {
  label: string;
  /** A text belongs to what is pressed; an element stands beside it and takes its own presses. */
  rightContent?: ReactNode;
  selected?: boolean;
  disabled?: boolean;
  onPress: () => void;
};

/** One amount to choose. */
export function PaymentSelectionItem(props: PaymentSelectionItemProps) {
  const { label, rightContent, selected = false, disabled = false, onPress } = props;
  // Decides where `rightContent` goes: a string is drawn inside the pressable part, anything else
  // after it. Left out, it draws nothing.
  const isText = typeof rightContent === "string";
  // The pressable part then takes at least 75% of the width, and an element that no longer fits
  // beside it wraps below.
  const isLarge = useLargeText();
  // False while the row is enabled, which adds no class.
  const textLook = disabled && "text-gray74";
  return (
    <View style={tailwind.style("min-h-14 flex-row bg-white pl-0.5", isLarge && "flex-wrap")}>
      {selected && <View style={tailwind`absolute inset-y-0 left-0 w-0.5 bg-accent`} />}
      <TouchableOpacity
        accessibilityRole="radio"
        aria-checked={selected}
        disabled={disabled}
        onPress={onPress}
        {...testProperties("payment-selection-item")}
        style={tailwind.style("flex-1 flex-row items-center gap-3 px-3 py-4", isLarge && "min-w-[75%]")}
      >
        <RadioRing selected={selected} disabled={disabled} />
        <View style={tailwind.style("flex-1", !isLarge && "flex-row items-center gap-3")}>
          <Text className={[!isLarge && "flex-1", textLook]}>{label}</Text>
          {isText && <Text className={textLook}>{rightContent}</Text>}
        </View>
      </TouchableOpacity>
      {!isText && rightContent}
    </View>
  );
}
