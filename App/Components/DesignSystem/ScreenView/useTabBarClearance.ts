import { useRemoteConfig } from "@config/remoteConfig";
import { BottomTabBarHeightContext } from "@react-navigation/bottom-tabs";
import { NavigationRouteContext } from "@react-navigation/native";
import { use } from "react";
import { Surroundings } from "../Surroundings/Surroundings";

/** The bump over the middle tab. It belongs to the bar, but content may go under it. */
export const BOTTOM_TAB_BAR_SVG_HEIGHT = 17;

/** How much of the screen's bottom the tab bar covers. */
export function useTabBarClearance() {
  const height = use(BottomTabBarHeightContext) ?? 0;
  const route = use(NavigationRouteContext);
  const { screensWithoutTabBar } = use(Surroundings);
  const hasBump = useRemoteConfig("ENABLE_CREDIT_SECTION");
  if (!height || (route && screensWithoutTabBar.includes(route.name))) return 0;
  return hasBump ? height - BOTTOM_TAB_BAR_SVG_HEIGHT : height;
}
