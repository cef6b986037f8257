import { Icon } from "@components/DesignSystem/Icon/Icon";
import { tailwind } from "@lib/tailwind";
import Animated, { FadeIn } from "react-native-reanimated";

/** A quick start never shows it. */
const UNNOTICED_MS = 500;

/** For a long start in the browser, which has no splash screen over the app. */
export const StartMark = () => (
  <Animated.View
    entering={FadeIn.delay(UNNOTICED_MS)}
    style={tailwind`flex-1 items-center justify-center bg-white`}
  >
    <Icon iconName="LogoMonogram" width={110} height={110} />
  </Animated.View>
);
