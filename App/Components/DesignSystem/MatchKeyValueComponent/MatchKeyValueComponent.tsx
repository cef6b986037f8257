/*
 * Puts a label beside its value, or above it when the system text is large. The value is either
 * plain text or an underlined button.
 */
import { useLargeText } from "@hooks/useLargeText";
import { tailwind } from "@lib/pure/tailwind";
import type { ReactNode } from "react";
import { View } from "react-native";
import { Text } from "../Text/Text";
import { TouchableOpacityUnderline } from "../TouchableOpacityUnderline/TouchableOpacityUnderline";

type MatchKeyValueComponentProps = {
  label?: string;
  value?: string | number | null;
  variant?: "default" | "between";
  /**
   * Also sets the space below and, in "between", leaves out the alignment to the end.
   */
  boldValue?: boolean;
  disableValueUnderline?: boolean;
  /**
   * Used only when `disableValueUnderline` is false; without it the underlined value is disabled.
   */
  onPressValue?: () => void;
  /**
   * Drawn just ahead of the value, in the same row.
   */
  renderExtraRight?: () => ReactNode;
  disableBottomSpase?: boolean;
};

/** One line of an order: what it is, and its value. Without a value there is no line. */
export function MatchKeyValueComponent({
  label,
  value,
  variant = "default",
  boldValue = false,
  disableValueUnderline = true,
  onPressValue,
  renderExtraRight,
  disableBottomSpase = false,
}: MatchKeyValueComponentProps) {
  const isLarge = useLargeText();
  // Null, an empty string and the number 0 all end here, while the string "0" is shown. The hook
  // above has to run first, as hooks must be called on every render.
  if (!value) return null;
  const between = variant === "between";
  // Large text would be cramped beside a 120 px label, so the default variant stacks; "between"
  // stays in a row.
  const isStacked = isLarge && !between;
  const space = boldValue ? "mb-4" : "mb-2";

  return (
    <View
      style={tailwind.style(
        !isStacked && "flex-row items-start",
        between && "justify-between",
        !disableBottomSpase && space,
      )}
    >
      <Text className={["text-sm text-gray15", !isStacked && "mr-3 w-[120px]"]}>{label}</Text>
      <View
        style={tailwind.style(
          "flex-row items-center",
          !isStacked && "flex-1",
          !between && "flex-wrap",
          between && !boldValue && "justify-end",
        )}
      >
        {renderExtraRight?.()}
        {disableValueUnderline ? (
          <Text fontWeight={boldValue ? "medium" : "regular"} className="shrink text-sm">
            {value}
          </Text>
        ) : (
          <TouchableOpacityUnderline
            title={String(value)}
            onPress={onPressValue}
            disabled={!onPressValue}
            isBoldText
            className="shrink"
            textClassName="text-sm"
          />
        )}
      </View>
    </View>
  );
}
