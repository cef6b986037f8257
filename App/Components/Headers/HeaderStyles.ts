/*
 * Holds the shared styles of the headers: a flat white bar without shadow or border, the title
 * texts and the back icon. Colours and fonts come from the theme; the icon's margin depends on the
 * device being a tablet.
 */
import { isTablet } from "@lib/isTablet";
import { Colors, Fonts } from "@themes";
import { StyleSheet } from "react-native";

/**
 * The weight has to follow the spread to override the theme's.
 */
const creditTitle = { ...Fonts.style.h2_gotham, fontWeight: "400" } as const;

/** The weights stand here because the navigator's own titles are bolder. */
export const HeaderStyles = StyleSheet.create({
  header: {
    backgroundColor: Colors.white,
    shadowColor: "transparent",
    shadowRadius: 0,
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 0,
    elevation: 0,
    borderBottomWidth: 0, // the browser's shadow
  },
  title: {
    fontFamily: Fonts.type.gothamBook,
    fontSize: 14,
    fontWeight: "400",
    lineHeight: 18,
    color: Colors.black,
    textAlign: "center",
    textTransform: "uppercase",
  },
  backIcon: { marginLeft: isTablet ? 33 : 17, width: 28, height: 28 },
  creditHeaderTitle: { ...creditTitle, textTransform: "uppercase" },
  creditHeaderBackTitle: { ...creditTitle, lineHeight: 20 },
});
