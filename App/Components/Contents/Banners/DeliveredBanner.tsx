import { analyticsEvents } from "@analytics";
import type { CmsBanner } from "@domain/content";
import { layoutTransition } from "@platform/layoutTransition";
import { RemoteComponent } from "@remote/runtime/RemoteComponent";
import Animated from "react-native-reanimated";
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

/** Code that isn't genuine leaves the place empty. */
export const DeliveredBanner = (props: DeliveredBannerProps) => (
  <Animated.View layout={layoutTransition}>
    <RemoteComponent {...props} logInteraction={analyticsEvents.logInteraction} />
  </Animated.View>
);
