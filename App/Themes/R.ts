import { Dimensions } from "react-native";
import { AppStyles } from "./AppStyles";
import { Colors } from "./Colors";
import { moderateScale, verticalScale } from "./scale";

const { width, height } = Dimensions.get("window");

/** A gathering of the theme for components that the content server delivers. */
export const R = {
  colors: Colors,
  appStyles: AppStyles,
  verticalScale,
  moderateScale,
  sizes: { DEVICE_HEIGHT: height, DEVICE_WIDTH: width },
};
