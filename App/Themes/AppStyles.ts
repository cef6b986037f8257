/*
 * Builds one style sheet, as the module loads, out of the theme's colours, fonts, metrics and
 * scale. Lengths that pass through verticalScale, and the width of `line`, are therefore fixed
 * from then on and don't follow a turn of the device: verticalScale(20) is 20 on a window 680
 * points high and 25 on one of 850. The two sheet styles choose between Android's elevation and
 * the shadow properties of other platforms. Where a font style is spread in, it stands first, so
 * that the size, colour or alignment behind it wins.
 */
import { Dimensions, Platform, StyleSheet } from "react-native";
import { Colors } from "./Colors";
import { Fonts } from "./Fonts";
import { Metrics } from "./Metrics";
import { verticalScale } from "./scale";

/**
 * Android draws from the elevation, iOS from the shadow properties, so both are given. `shadow`
 * takes this as it is and `shadow2` spreads it and replaces the whole offset, 1 point down
 * becoming 4. The elevation stays 3 in both, so the two differ by their offset on iOS but not on
 * Android. A change here reaches both.
 */
const shadow = {
  elevation: 3,
  shadowColor: "#000",
  shadowOffset: { width: 0, height: 1 },
  shadowOpacity: 0.22,
  shadowRadius: 2.22,
};

/** Shared styles of older screens and of components that the content server delivers. */
export const AppStyles = StyleSheet.create({
  bottomSheetHeader: {
    backgroundColor: Colors.white,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    ...Platform.select({
      android: { elevation: 0 },
      default: {
        shadowRadius: 2,
        shadowOpacity: 0.1,
        shadowOffset: { width: 0, height: -3 },
        shadowColor: Colors.black,
      },
    }),
  },
  pageSheet: {
    borderTopLeftRadius: 25,
    borderTopRightRadius: 25,
    backgroundColor: Colors.white,
    ...Platform.select({
      android: { elevation: 5 },
      default: {
        shadowRadius: 3.84,
        shadowOpacity: 0.25,
        shadowOffset: { width: 0, height: -2 },
        shadowColor: Colors.black,
      },
    }),
  },
  errorIcon: { color: Colors.error, fontSize: Metrics.icons.medium },
  errorText: { ...Fonts.style.regular, textAlign: "center", color: Colors.gray },
  infoIcon: { color: Colors.info, textAlign: "center", fontSize: 30 },
  infoText: { ...Fonts.style.regular, color: Colors.gray },
  borderBottom: { borderBottomColor: Colors.gray5, borderBottomWidth: 0.5 },
  container: { alignItems: "center", flexGrow: 1 },
  flex_1: { flex: 1 },
  font_bold: { fontWeight: "bold" },
  heading: { ...Fonts.style.semiBold, fontSize: Fonts.size.medium, textAlign: "center" },
  imgIconMenu: {
    width: verticalScale(20),
    height: verticalScale(20),
    marginHorizontal: verticalScale(20),
    resizeMode: "contain",
    tintColor: "black",
  },
  line: {
    alignSelf: "center",
    borderBottomColor: Colors.gray5,
    borderBottomWidth: 1,
    marginVertical: verticalScale(10),
    width: Dimensions.get("window").width,
  },
  shadow,
  shadow2: { ...shadow, shadowOffset: { width: 0, height: 4 } },
  subHeading: { ...Fonts.style.regular, fontSize: Fonts.size.small, textAlign: "center" },
  textContent: {},
  textDate: { color: Colors.dark1 },
  textTitle: { fontSize: verticalScale(16) },
  textTitleBlack: { color: "black", fontSize: verticalScale(16), fontWeight: "600" },
  textTitleBold: { fontSize: verticalScale(16), fontWeight: "bold" },
  textTitleWhite: { color: "white", fontSize: verticalScale(16), fontWeight: "600" },
  vRow: { flexDirection: "row", alignItems: "center" },
  greyText: { color: Colors.dark3 },
  textBold: { fontWeight: "bold" },
  flexGrow: { flexGrow: 1 },
  justifyCenter: { justifyContent: "center" },
  alignSelfStretch: { alignSelf: "stretch" },
  padding10: { padding: 10 },
});
