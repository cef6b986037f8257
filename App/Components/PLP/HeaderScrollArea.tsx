import { tailwind } from "@lib/pure/tailwind";
import type { ReactNode } from "react";
import { Platform, View } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import type { useHeaderScroll } from "./useHeaderScroll";

type HeaderScrollAreaProps = ReturnType<typeof useHeaderScroll>["headerArea"] & { children: ReactNode };

/** The place of a header over a grid. Fingers and wheels on it move the grid. */
export const HeaderScrollArea = ({ area, pan, onWheel, children }: HeaderScrollAreaProps) => (
  <GestureDetector gesture={pan}>
    <View
      ref={area}
      pointerEvents="box-none"
      style={tailwind`absolute inset-x-0 top-0 z-10`}
      {...(Platform.OS === "web" && { onWheel })}
    >
      {children}
    </View>
  </GestureDetector>
);
