import { COLUMN_WIDTH } from "@themes/tailwind";
import { useWindowDimensions } from "react-native";

/** As wide as the window, but on a phone held sideways: of such a large picture only the headline would be seen. */
export function useBannerWidth() {
  const { width, height } = useWindowDimensions();
  return Math.min(width, Math.max(COLUMN_WIDTH, height));
}
