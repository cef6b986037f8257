/*
 * Shows a fixed English message in red, the picture of the empty book and a button back. The
 * button calls onPress without arguments and does nothing when there is none, so leaving the
 * screen is the caller's part.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { Fonts } from "@themes/Fonts";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";
import { EmptyImage } from "./EmptyImage";

/** Stands in place of addresses that could not be loaded. */
export const ErrorState = ({ onPress }: { onPress?: () => void }) => (
  <View style={tailwind`grow items-center justify-center bg-white`}>
    <Text style={[styles.text, { color: Colors.red }]}>There was error loading your addresses</Text>
    <EmptyImage />
    <TouchableOpacity accessibilityRole="button" onPress={() => onPress?.()}>
      <Text style={[styles.text, { color: Colors.gray }]}>Go Back</Text>
    </TouchableOpacity>
  </View>
);

/**
 * Margin and alignment follow the spread, so they win over the font style; the colour is laid on
 * at each use.
 */
const styles = StyleSheet.create({ text: { ...Fonts.style.h4, margin: 10, textAlign: "center" } });
