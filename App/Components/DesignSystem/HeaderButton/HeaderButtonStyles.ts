/*
 * Holds the badge's pill shape: at least 12 by 12, growing with its text.
 */
import { Colors } from "@themes";
import { StyleSheet } from "react-native";

export const HeaderButtonStyles = StyleSheet.create({
  notificationContainer: {
    minWidth: 12,
    minHeight: 12,
    paddingHorizontal: 4,
    borderRadius: 12,
    flexWrap: "nowrap",
    backgroundColor: Colors.accent,
  },
});
