import { tailwind } from "@lib/tailwind";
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
  const isText = typeof rightContent === "string";
  const textLook = disabled && "text-gray74";
  return (
    <View style={tailwind`min-h-14 flex-row bg-white`}>
      <View style={tailwind.style("w-0.5", selected ? "bg-accent" : "bg-white")} />
      <TouchableOpacity
        accessibilityRole="radio"
        aria-checked={selected}
        disabled={disabled}
        onPress={onPress}
        {...testProperties("payment-selection-item")}
        style={tailwind`flex-1 flex-row items-center gap-3 px-3 py-4`}
      >
        <RadioRing selected={selected} disabled={disabled} />
        <Text className={["flex-1", textLook]}>{label}</Text>
        {isText && <Text className={textLook}>{rightContent}</Text>}
      </TouchableOpacity>
      {!isText && rightContent}
    </View>
  );
}
