/*
 * Gathers the fixed margins and sizes of the theme with a few measures of the device, namely its
 * window and its safe-area insets, which count as 0 when none are known at the start.
 */
import { Dimensions } from "react-native";
import { initialWindowMetrics } from "react-native-safe-area-context";

/**
 * The shorter side becomes screenWidth and the longer screenHeight, so a start in landscape at 800
 * by 400 still gives 400 and 800.
 */
const { width, height } = Dimensions.get("window");

/** Read once, when the app starts: these don't follow a turn of the device. */
export const Metrics = {
  tinyMargin: 2,
  smallMargin: 5,
  baseMargin: 10,
  doubleBaseMargin: 20,
  smallPadding: 5,
  basePadding: 10,
  doubleBasePadding: 20,
  screenWidth: Math.min(width, height),
  screenHeight: Math.max(width, height),
  bottomSpace: initialWindowMetrics?.insets.bottom ?? 0,
  statusBarHeight: initialWindowMetrics?.insets.top ?? 0,
  icons: { tiny: 15, small: 20, regular: 25, medium: 30, large: 45, xl: 50 },
  images: { small: 20, medium: 40, large: 60, thumbnail: 80, logo: 200 },
  hitSlop: { left: 16, right: 16, top: 16, bottom: 16 },
  headerLeftWidth: 114,
  headerRightWidth: { twoButtons: 81, threeButtons: 118 },
} as const;
