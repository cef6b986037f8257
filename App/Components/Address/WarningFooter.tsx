/*
 * Sets the location notice beside a tinted warning sign; the wording is the same as in
 * EmptyWarning, as both read locationNotice.
 */
import { Colors } from "@themes/Colors";
import { Images } from "@themes/Images";
import { Image, StyleSheet, View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";
import { locationNotice } from "./locationNotice";

/** Why the shop asks for the location, as a dark band. */
export const WarningFooter = () => (
  <View style={styles.band}>
    <Image source={Images.ic_warning_triangle} tintColor="#F2C94C" style={styles.sign} />
    <Text style={styles.text}>{locationNotice}</Text>
  </View>
);

/**
 * The text takes the width that the 24 wide sign and its margin of 10 leave, so a long notice
 * wraps inside the band.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: "row",
    alignItems: "center",
    marginBottom: 40,
    paddingVertical: 10,
    paddingHorizontal: 20,
    backgroundColor: "#061726",
  },
  sign: { width: 24, height: 24, marginRight: 10 },
  text: { flex: 1, fontSize: 13, color: Colors.white },
});
