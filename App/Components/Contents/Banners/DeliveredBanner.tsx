/*
 * Draws a banner from the code it was delivered with, inside a view that animates its layout
 * changes, and tells that code whether the banner is in view.
 */
import { analyticsEvents } from "@analytics";
import { RemoteComponent } from "@delivered/RemoteComponent";
import type { CmsBanner } from "@domain/content";
import { layoutTransition } from "@platform/layoutTransition";
import { MovingView } from "@platform/motion";
import { use } from "react";
import type { PressedBanner } from "./Banner";
import { VisibleBanners } from "./VisibleBanners";

type DeliveredBannerProps = {
  subject: string;
  code: string;
  revision?: number;
  signature?: string;
  data: CmsBanner;
  onPress: (banner: PressedBanner) => void;
  /**
   * Fields beyond the named ones travel on too, since the whole props object is spread into the
   * remote component.
   */
  [property: string]: unknown;
};

/** Code that isn't genuine leaves the place empty. */
export function DeliveredBanner(props: DeliveredBannerProps) {
  // Outside a `VisibleBanners` provider this is undefined, not false.
  const isVisible = use(VisibleBanners)?.has(props.data.name);
  return (
    <MovingView layout={layoutTransition}>
      <RemoteComponent {...props} isVisible={isVisible} logInteraction={analyticsEvents.logInteraction} />
    </MovingView>
  );
}
