import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { platformOS } from "@lib/utils/platformOS";
import { useIsFocused } from "@react-navigation/native";
import { TailwindColors } from "@themes/tailwind";
import { NavigationBar } from "expo-navigation-bar";
import { type PropsWithChildren, useEffect } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { type Edge, SafeAreaView } from "react-native-safe-area-context";
import type { ClassInput } from "twrnc";
import { barStyleOn, isLightColor } from "./barColors";
import { FocusAwareStatusBar } from "./FocusAwareStatusBar";
import { useScreenTrace } from "./useScreenTrace";
import { useTabBarClearance } from "./useTabBarClearance";

export type ScreenViewProps = PropsWithChildren<{
  style?: StyleProp<ViewStyle>;
  containerClassName?: ClassInput;
  testID?: string;
  /** By default what can be read on `statusBarBackgroundColor`. */
  barStyle?: "dark-content" | "light-content";
  statusBarBackgroundColor?: string;
  navigationBarBackgroundColor?: string;
  safeEdges?: Edge[];
  usePerformanceMonitoring?: boolean;
  /** The screen takes input now; only measured. */
  interactive?: boolean;
}>;

const sides: Edge[] = ["left", "right"];

/** The frame of every screen: the system's bars fit it, and its content keeps clear of them and of the tabs. */
export default function ScreenView({
  children,
  style,
  containerClassName,
  testID,
  barStyle,
  statusBarBackgroundColor = TailwindColors.white,
  navigationBarBackgroundColor = TailwindColors.white,
  safeEdges = sides,
  usePerformanceMonitoring = false,
  interactive,
}: ScreenViewProps) {
  const isFocused = useIsFocused();
  const clearance = useTabBarClearance();
  useScreenTrace(usePerformanceMonitoring, interactive);

  // The app is drawn behind Android's bars: their own colour is gone, that of their buttons is not.
  const buttons = isLightColor(navigationBarBackgroundColor) ? "dark" : "light";
  useEffect(() => {
    if (isFocused && platformOS.isAndroid) NavigationBar.setStyle(buttons);
  }, [isFocused, buttons]);

  // The tab bar's height holds the unsafe area below it.
  const edges = clearance ? safeEdges.filter((edge) => edge !== "bottom") : safeEdges;

  return (
    <View
      {...testProperties(testID, false)}
      style={[tailwind.style("flex-1 h-full w-full", containerClassName), style]}
    >
      <FocusAwareStatusBar barStyle={barStyle ?? barStyleOn(statusBarBackgroundColor)} />
      <SafeAreaView edges={edges} style={[tailwind`flex-1`, { marginBottom: clearance }]}>
        {children}
      </SafeAreaView>
    </View>
  );
}
