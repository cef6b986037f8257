import { tailwind } from "@lib/pure/tailwind";
import { outOfReach } from "@platform/focus";
import type { PropsWithChildren } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";

type SectionProps = PropsWithChildren<{ disabled?: boolean; style?: StyleProp<ViewStyle> }>;

/** The card around each part of the checkout. Its sheet stands beside it, not inside: the veil would cover that too. */
export function Section({ disabled = false, style, children }: SectionProps) {
  return (
    <View
      {...outOfReach(disabled)}
      style={[tailwind`rounded bg-white`, { boxShadow: "0 1px 4px rgba(0, 0, 0, 0.15)" }, style]}
    >
      {children}
      {disabled && (
        <View
          onStartShouldSetResponder={() => true}
          style={tailwind`absolute inset-0 z-10 bg-white opacity-60`}
        />
      )}
    </View>
  );
}
