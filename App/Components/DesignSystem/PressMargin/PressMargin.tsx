import { Metrics } from "@themes/Metrics";
import { Platform, StyleSheet, View } from "react-native";

const { top, right, bottom, left } = Metrics.hitSlop;
const styles = StyleSheet.create({
  margin: { position: "absolute", top: -top, right: -right, bottom: -bottom, left: -left },
});

/** The browser's `hitSlop`: stands inside a small control and takes the presses around it. */
export const PressMargin = () => Platform.OS === "web" && <View style={styles.margin} />;
