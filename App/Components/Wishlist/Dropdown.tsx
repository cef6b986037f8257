/*
 * Lets the user pick one option from a list that drops down below a row. A press on the row
 * measures where it stands and opens a transparent modal, where the list is placed at that height.
 * Choosing an option keeps it for the row, tells the parent and closes the modal; a press beside
 * the list or a request to close it changes nothing else. The choice lives in this component, so
 * the parent hears of it but does not control it.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { Icons } from "@themes/Icons";
import { type ComponentRef, useRef, useState } from "react";
import {
  FlatList,
  Modal,
  Pressable,
  StyleSheet,
  TouchableOpacity,
  useWindowDimensions,
  View,
} from "react-native";
import { Text } from "../DesignSystem/Text/Text";

type DropdownProps<Option> = {
  /** Stands in the row until something is chosen. */
  label: string;
  /**
   * Left out, it counts as an empty list.
   */
  data?: readonly Option[];
  /**
   * Gets the option object itself, with whatever fields it has besides the name.
   */
  onSelect: (option: Option) => void;
  disabled?: boolean;
};

/** The sizes of a product on the wishlist, listed right below the row. */
export function Dropdown<Option extends { name?: string }>({
  label,
  data = [],
  onSelect,
  disabled = false,
}: DropdownProps<Option>) {
  const { height } = useWindowDimensions();
  const row = useRef<ComponentRef<typeof View>>(null);
  const [isOpen, setOpen] = useState(false);
  const [top, setTop] = useState(0);
  // Set in choose() alone, so new data does not clear it. An option with an empty name is kept
  // too, but the row then goes on showing the label.
  const [chosen, setChosen] = useState<Option>();

  // A disabled dropdown without options still shows its label; the notice is for an enabled one.
  // This return has to stay below the hooks, which must run in the same order at each render.
  if (!disabled && data.length === 0) {
    return (
      <View style={styles.row}>
        <Text style={styles.chosen}>No sizes available for the product</Text>
      </View>
    );
  }

  function open() {
    // Measured at each opening, as the row may have moved since the last one. A row at 300 that is
    // 30 high puts the list at 330; in a window 800 high it may then take up 470 and scrolls
    // beyond that.
    row.current?.measure((_x, _y, _width, rowHeight, _pageX, pageY) => setTop(pageY + rowHeight));
    setOpen(true);
  }

  function choose(option: Option) {
    setChosen(option);
    onSelect(option);
    setOpen(false);
  }

  return (
    <View ref={row}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        disabled={disabled}
        onPress={open}
        style={styles.row}
      >
        <Text style={chosen?.name ? styles.chosen : styles.label}>{chosen?.name || label}</Text>
        <Icons.ChevronLeft
          color={Colors.grey}
          style={[styles.chevron, { transform: [{ rotate: isOpen ? "90deg" : "270deg" }] }]}
        />
      </TouchableOpacity>
      <Modal transparent visible={isOpen} onRequestClose={() => setOpen(false)}>
        <Pressable accessible={false} tabIndex={-1} style={tailwind`flex-1`} onPress={() => setOpen(false)} />
        <FlatList
          data={data}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item }) => (
            <TouchableOpacity accessibilityRole="button" onPress={() => choose(item)} style={styles.option}>
              <Text style={styles.chosen}>{item.name}</Text>
            </TouchableOpacity>
          )}
          style={[styles.options, { top, maxHeight: height - top }]}
        />
      </Modal>
    </View>
  );
}

const line = { borderBottomWidth: 1, borderColor: "#ACB7BF" };
/**
 * Kept outside the sheet so that the chosen style can spread it and replace the colour. The const
 * assertion keeps the font weight a literal, as the style types require.
 */
const label = { flex: 1, paddingHorizontal: 5, fontSize: 13, fontWeight: "300", color: Colors.grey } as const;

const styles = StyleSheet.create({
  row: { ...line, flexDirection: "row", alignItems: "center", marginTop: 10, paddingVertical: 5 },
  label,
  chosen: { ...label, color: "#2A3540" },
  chevron: { marginRight: 10 },
  options: {
    position: "absolute",
    width: "100%",
    backgroundColor: Colors.white,
    boxShadow: "0 4px 4px rgba(0, 0, 0, 0.5)",
  },
  option: { ...line, padding: 10 },
});
