/*
 * Makes gold the default spinner colour, `colors` for Android and `tintColor` for iOS; the
 * caller's props win.
 */
import { Colors } from "@themes/Colors";
import { type RefreshControlProps, RefreshControl as SystemRefreshControl } from "react-native";

const gold = [Colors.gold];

export const RefreshControl = (props: RefreshControlProps) => (
  <SystemRefreshControl colors={gold} tintColor={Colors.gold} {...props} />
);
