/*
 * Draws a pressable row: an icon, a name that takes the free width, then an optional element and
 * chevron pushed to the end. It keeps no state; the icon is a function so that the row can hand it
 * the size and margin.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Colors, Fonts, Icons } from "@themes";
import type { ReactElement } from "react";
import { type StyleProp, StyleSheet, Text, type TextStyle, TouchableOpacity, View } from "react-native";
import type { ClassInput } from "twrnc";

type ListItemProps = {
  /** A row without a name is not drawn. */
  name?: string;
  /**
   * Only an explicit false hides the row; left out, it is shown.
   */
  visible?: boolean;
  onPress?: () => void;
  leftIcon: (style: typeof styles.leftIcon) => ReactElement | null;
  nameStyle?: StyleProp<TextStyle>;
  /**
   * Stands between the name and the chevron.
   */
  rightElement?: ReactElement | null;
  showRightIcon?: boolean;
  containerClassName?: ClassInput;
  /**
   * Lands on the name's text, not on the pressable around it.
   */
  testID?: string;
};

/** A row of a menu. */
export default function ListItem(props: ListItemProps) {
  const { name, visible, onPress, leftIcon, nameStyle, rightElement, showRightIcon, containerClassName } =
    props;
  // An empty name counts as none, and `leftIcon` isn't called for a hidden row.
  if (!name || visible === false) return null;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessible={false} // The right element may be a control of its own.
      activeOpacity={0.8}
      onPress={() => onPress?.()}
      style={tailwind.style("bg-white", containerClassName)}
    >
      <View style={styles.row}>
        {leftIcon(styles.leftIcon)}
        <Text {...testProperties(props.testID)} style={[styles.name, nameStyle]}>
          {name}
        </Text>
        {rightElement}
        {showRightIcon && <Icons.ChevronRight width={24} height={24} color={Colors.black} />}
      </View>
    </TouchableOpacity>
  );
}

/**
 * May stand below the component because it is read only on render, when the module has already
 * run.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: "#E4E5E6",
  },
  leftIcon: { width: 24, height: 24, marginRight: 12 },
  name: {
    flex: 1,
    fontFamily: Fonts.type.gothamBook,
    fontSize: 12,
    lineHeight: 17,
    color: Colors.black,
    textTransform: "uppercase",
  },
});
