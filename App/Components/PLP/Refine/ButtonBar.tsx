import { useLargeText } from "@hooks/useLargeText";
import { tailwind } from "@lib/pure/tailwind";
import type { PropsWithChildren } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

/** The buttons under a list of the sheet, side by side; at large type one above the other. */
export function ButtonBar({ children }: PropsWithChildren) {
  const { bottom } = useSafeAreaInsets();
  const isLarge = useLargeText();
  return (
    <View
      style={[
        tailwind.style("gap-3 border-t border-gray16 px-4 pt-3", isLarge ? "flex-col-reverse" : "flex-row"),
        { paddingBottom: bottom + 12 },
      ]}
    >
      {children}
    </View>
  );
}
