import type { CmsBanner } from "@domain/content";
import { whenCheckable } from "@remote/runtime/passedCode";
import { checkSignature, knownVerdict } from "@remote/runtime/signature";
import { useLayoutEffect, useState } from "react";
import { deliveryOf } from "./bannerCode";

const isUnchecked = (banner: CmsBanner) => {
  const delivery = deliveryOf(banner);
  return delivery !== undefined && knownVerdict(delivery) === undefined;
};

function check(banner: CmsBanner) {
  const delivery = deliveryOf(banner);
  if (delivery) checkSignature(delivery);
}

/**
 * The banners whose places won't move any more. How high a delivered component is shows only when its code was
 * checked and has run: what stands below it waits for that moment.
 */
export function useSettledBanners(banners: readonly CmsBanner[]) {
  const [count, setCount] = useState(0);

  useLayoutEffect(() => {
    const waiting = banners.findIndex(isUnchecked);
    // What is there already stays, or the shopper would lose the place: meanwhile edited code keeps its former
    // component.
    setCount((shown) => (waiting < 0 ? banners.length : Math.max(shown, waiting)));
    if (waiting < 0) return;
    return whenCheckable(() => {
      banners.forEach(check);
      setCount(banners.length);
    });
  }, [banners]);

  return banners.slice(0, count);
}
