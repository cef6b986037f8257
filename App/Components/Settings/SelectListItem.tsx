/*
 * Draws a row with a name that reports its id when pressed. The choice lives with the owner:
 * onSelect asks for it, and the tick appears once selected comes back true. The chosen row is
 * disabled, so pressing it again reports nothing and a choice cannot be undone from the row
 * itself.
 */
import { Colors } from "@themes/Colors";
import { Fonts } from "@themes/Fonts";
import { Icons } from "@themes/Icons";
import { Metrics } from "@themes/Metrics";
import { StyleSheet, TouchableOpacity } from "react-native";
import { Text } from "../DesignSystem/Text/Text";

type SelectListItemProps = {
  /**
   * Handed back through onSelect, not shown.
   */
  id: string;
  name: string;
  selected: boolean;
  onSelect: (id: string) => void;
};

/** One of several choices; the chosen one is ticked. */
export const SelectListItem = ({ id, name, selected, onSelect }: SelectListItemProps) => (
  <TouchableOpacity
    accessibilityRole="radio"
    aria-checked={selected}
    activeOpacity={0.7}
    disabled={selected}
    onPress={() => onSelect(id)}
    style={styles.row}
  >
    <Text style={styles.name}>{name}</Text>
    {selected && <Icons.CheckMark color={Colors.pink} />}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    marginHorizontal: Metrics.baseMargin,
    minHeight: 46, // with the tick and without
    paddingVertical: 10,
    borderBottomWidth: 2,
    borderBottomColor: Colors.lightGray,
  },
  name: { ...Fonts.style.regular, flexShrink: 1 },
});
