/*
 * Draws a marker icon beside the street, city and state code, joined by commas in that order.
 */
import { Colors } from "@themes/Colors";
import { Images } from "@themes/Images";
import { Image, StyleSheet, View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";

type AddressProps = { address?: { addressLine1?: string; city?: string; stateCode?: string } };

/** An address in one line, on the map's pin. */
export function Address({ address: { addressLine1, city, stateCode } = {} }: AddressProps) {
  return (
    <View style={styles.row}>
      <Image source={Images.ic_map_marker_alt} tintColor={Colors.grey} style={styles.pin} />
      <View style={styles.block}>
        <Text style={styles.text}>{[addressLine1, city, stateCode].join(", ")}</Text>
      </View>
    </View>
  );
}

/**
 * The block takes the width left beside the 24-wide pin and the 12 gap, and carries the border
 * itself, so the line runs under the text and not under the pin.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  pin: { width: 24, height: 24 },
  block: { flex: 1, paddingVertical: 12, borderBottomWidth: 1, borderBottomColor: "#E4E5E6" },
  text: { fontSize: 17, lineHeight: 24, color: "#2A3540" },
});
