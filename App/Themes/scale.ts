import { Dimensions } from "react-native";

const { width, height } = Dimensions.get("window");
const drawnFor = { width: 350, height: 680 };

/** A length that grows with the screen's height. */
export const verticalScale = (length: number) => (Math.max(width, height) / drawnFor.height) * length;

/** A length that follows the screen's width only in part. */
export const moderateScale = (length: number, factor = 0.5) =>
  length + ((Math.min(width, height) / drawnFor.width) * length - length) * factor;
