import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import { isSecondTap } from "./secondTap";
import type { TapGuardComponent } from "./TapGuard.types";

/** Without a native view of its own: one that has taken a touch would keep the lists in it from scrolling, too. */
export const TapGuard: TapGuardComponent = ({ children }) => (
  <View style={tailwind`contents`} onStartShouldSetResponderCapture={isSecondTap}>
    {children}
  </View>
);
