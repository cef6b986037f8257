import type { CmsBanner } from "@domain/content";
import { useState } from "react";

const none: CmsBanner[] = [];

/** The banners over a list, without those that came after its products: they would push these away under the finger. */
export function useBannersInTime(banners = none, hasProducts: boolean) {
  const [inTime, setInTime] = useState(banners);
  if (!hasProducts && banners !== inTime) setInTime(banners);
  return banners.filter(({ id }) => inTime.some((banner) => banner.id === id));
}
