/*
 * Builds three looks for a button, filled, outlined and bare, under the same three keys, so one
 * set can be swapped for another. The filled one is the default export.
 */
import { Colors, Fonts } from "@themes";
import { StyleSheet } from "react-native";

const box = { alignItems: "center", justifyContent: "center", minHeight: 50, borderRadius: 0 } as const;
const text = { fontFamily: Fonts.type.gothamMedium, fontSize: 15 } as const;
const containerStyle = { borderRadius: 0 } as const;

const solidStyles = StyleSheet.create({
  buttonStyle: { ...box, backgroundColor: Colors.dark1 },
  titleStyle: { ...text, color: Colors.white, letterSpacing: 2 },
  containerStyle,
});

export const outlineStyles = StyleSheet.create({
  buttonStyle: { ...box, backgroundColor: Colors.white, borderWidth: 1, borderColor: Colors.dark1 },
  titleStyle: { ...text, color: Colors.dark1, letterSpacing: 2 },
  containerStyle,
});

/**
 * Without `box` there is no minimum height or centring from here, and the title has no letter
 * spacing.
 */
export const clearStyles = StyleSheet.create({
  buttonStyle: { backgroundColor: Colors.transparent },
  titleStyle: { ...text, color: Colors.pink },
  containerStyle,
});

export default solidStyles;
