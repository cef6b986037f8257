import { HeaderHeightContext } from "@react-navigation/elements";
import { COLUMN_WIDTH } from "@themes/tailwind";
import { use } from "react";
import { useWindowDimensions } from "react-native";

const TABLET = 768;
/** Of the bar at the screen's foot. */
const BAR = 73;
/** Width by height of what shows a whole dress. */
const UPRIGHT = 0.75;

/** The pictures stand above the texts; on a screen wider than high beside them, where they can be seen whole. */
export function useProductLayout() {
  const { width, height } = useWindowDimensions();
  const headerHeight = use(HeaderHeightContext) ?? 0;

  if (width <= height) return { media: { height: width < TABLET ? 530 : 900 } };
  const mediaHeight = Math.min(height - BAR, 900);
  return {
    row: { flexDirection: "row" },
    media: { height: mediaHeight, width: Math.min(mediaHeight * UPRIGHT, width * 0.45) },
    // The header floats over both.
    texts: { flex: 1, maxWidth: COLUMN_WIDTH, marginTop: headerHeight },
  } as const;
}
