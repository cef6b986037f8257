import { lacksModules } from "@delivered/lacksModules";
import { useRemote } from "@delivered/RemoteProvider";
import type { CmsBanner } from "@domain/content";
import { deliveryOf } from "./bannerCode";

/**
 * The banners whose places won't move any more: down to the first delivered component that waits for modules. How
 * high it is shows only when it has run.
 */
export function useSettledBanners(banners: readonly CmsBanner[]) {
  const remote = useRemote();
  const waiting = banners.findIndex((banner) => lacksModules(deliveryOf(banner)?.code, remote));
  return waiting < 0 ? banners : banners.slice(0, waiting + 1);
}
