import { Platform } from "react-native";

/** iPads alone: Android tells no such thing. */
export const isTablet = Platform.OS === "ios" && Platform.isPad;
