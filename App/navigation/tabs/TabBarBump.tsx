import { BOTTOM_TAB_BAR_SVG_HEIGHT } from "@components/DesignSystem/ScreenView/useTabBarClearance";
import { tailwind } from "@lib/pure/tailwind";
import { TailwindColors } from "@themes";
import { View } from "react-native";
import { Path, Svg } from "react-native-svg";

/** Rises above the middle tab, and covers the bar's top line there. */
export const TabBarBump = () => (
  <View
    aria-hidden
    pointerEvents="none"
    style={[tailwind`absolute inset-x-0 items-center`, { top: -BOTTOM_TAB_BAR_SVG_HEIGHT }]}
  >
    <Svg width={72} height={BOTTOM_TAB_BAR_SVG_HEIGHT} viewBox={`0 0 72 ${BOTTOM_TAB_BAR_SVG_HEIGHT}`}>
      <Path
        d="M0 17c4.553 0 8.563-1.752 11.455-5.298C17.277 4.557 26.11 0 36 0c9.89 0 18.723 3.557 24.545 10.702C63.437 14.248 67.447 17 72 17"
        fill={TailwindColors.white}
        fillRule="evenodd"
        stroke={TailwindColors.white6}
        strokeLinecap="round"
        strokeLinejoin="round"
        vectorEffect="non-scaling-stroke"
      />
    </Svg>
  </View>
);
