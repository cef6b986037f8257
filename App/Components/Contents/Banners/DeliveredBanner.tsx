import { analyticsEvents } from "@analytics";
import type { CmsBanner } from "@domain/content";
import { RemoteComponent } from "@remote/runtime/RemoteComponent";
import { Platform } from "react-native";
import Animated, { LinearTransition } from "react-native-reanimated";
import type { PressedBanner } from "./Banner";

type DeliveredBannerProps = {
  subject: string;
  code: string;
  revision?: number;
  signature?: string;
  data: CmsBanner;
  onPress: (banner: PressedBanner) => void;
  [property: string]: unknown;
};

/** In the browser it would stretch what the code draws. */
const transition = Platform.OS === "web" ? undefined : LinearTransition;

/** Code that isn't genuine leaves the place empty. */
export const DeliveredBanner = (props: DeliveredBannerProps) => (
  <Animated.View layout={transition}>
    <RemoteComponent {...props} logInteraction={analyticsEvents.logInteraction} />
  </Animated.View>
);
