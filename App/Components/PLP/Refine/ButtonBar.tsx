import { tailwind } from "@lib/tailwind";
import type { PropsWithChildren } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

/** The buttons under a list of the sheet, side by side. */
export function ButtonBar({ children }: PropsWithChildren) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[tailwind`flex-row gap-3 border-t border-gray16 px-4 pt-3`, { paddingBottom: bottom + 12 }]}>
      {children}
    </View>
  );
}
