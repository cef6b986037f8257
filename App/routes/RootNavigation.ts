import { createNavigationContainerRef } from "@react-navigation/native";
import { screensWith } from "./places";

export { Routes } from "./names";

/** Screens in front of which the tab bar slides away. */
export const HIDDEN_TAB_SCREENS: readonly string[] = screensWith("hidesTabs");

/** The way into the navigation for code that is no screen. Empty until the container is mounted. */
export const navigationRef = createNavigationContainerRef();
