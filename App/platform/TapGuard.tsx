import { tailwind } from "@lib/tailwind";
import { View } from "react-native";
import { isSecondTap } from "./secondTap";
import type { TapGuardComponent } from "./TapGuard.types";

export const TapGuard: TapGuardComponent = ({ children }) => (
  <View style={tailwind`flex-1`} onStartShouldSetResponderCapture={isSecondTap}>
    {children}
  </View>
);
