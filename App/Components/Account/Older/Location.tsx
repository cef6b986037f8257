/*
 * Shows an address next to a location pin, on at most two lines, with a line below it if asked
 * for.
 */
import { Colors, Images, Metrics } from "@themes";
import { Image, StyleSheet, View } from "react-native";
import { Text } from "../../DesignSystem/Text/Text";

/**
 * The border is off by default; the false that results is ignored in a list of styles.
 */
type LocationProps = { address: string; showBorderBottom?: boolean };

/** An address beside its pin. */
export const Location = ({ address, showBorderBottom = false }: LocationProps) => (
  <View style={[styles.row, showBorderBottom && styles.border]}>
    <Image source={Images.ic_location} style={styles.pin} />
    <Text numberOfLines={2} style={styles.address}>
      {address}
    </Text>
  </View>
);

/**
 * The pin keeps its fixed size while flex lets the address take the rest of the row, so a long one
 * wraps and is cut after two lines.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    marginHorizontal: Metrics.doubleBaseMargin,
    marginVertical: Metrics.baseMargin,
    padding: Metrics.basePadding,
  },
  border: { borderBottomWidth: 2, borderBottomColor: Colors.lightGray },
  pin: { width: 24, height: 24 },
  address: { flex: 1, marginLeft: Metrics.doubleBaseMargin },
});
