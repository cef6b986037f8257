/*
 * Draws a titled button in one of three looks, each with styles for the container, the button and
 * the title. Props it doesn't use itself go on to the touchable, after the default role and label,
 * so a caller can override those, but not the disabling while it loads.
 */
import { Colors, TailwindColors } from "@themes";
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from "react-native";
import { Loader } from "../Loader/Loader";
import solidStyles, { clearStyles, outlineStyles } from "./buttonStyles";

type ButtonProps = TouchableOpacityProps & {
  title?: string;
  type?: "solid" | "outline" | "clear";
  loading?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  /** Replaces the look's own. */
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * Solid is the fallback, so an undefined type ends there too.
 */
function whichStyle(type: ButtonProps["type"]) {
  if (type === "outline") return outlineStyles;
  return type === "clear" ? clearStyles : solidStyles;
}

/** The button of older forms, styled with objects. New screens take the design system's own. */
export function Button(props: ButtonProps) {
  // Both disabled and loading block presses, but only disabled greys the button; loading swaps the
  // title for the loader.
  const { title, type = "solid", loading = false, disabled, buttonStyle, titleStyle, ...touchable } = props;
  const look = whichStyle(type);
  // containerStyle belongs to the outer view. style comes last on the touchable, so it wins even
  // over the disabled colours.
  const { containerStyle, style, ...rest } = touchable;
  return (
    <View style={containerStyle ?? look.containerStyle}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={title}
        aria-busy={loading}
        {...rest}
        disabled={disabled || loading}
        style={[
          styles.button,
          look.buttonStyle,
          buttonStyle,
          disabled && (type === "solid" ? styles.disabledSolid : styles.disabledLine),
          style,
        ]}
      >
        {loading ? (
          <Loader />
        ) : (
          <Text style={[styles.title, look.titleStyle, titleStyle, disabled && styles.disabledTitle]}>
            {title}
          </Text>
        )}
      </TouchableOpacity>
    </View>
  );
}

/**
 * When disabled, a solid button greys its background, the others their border.
 */
const styles = StyleSheet.create({
  button: { flexDirection: "row", alignItems: "center", justifyContent: "center", padding: 7 },
  title: { textAlign: "center" },
  disabledSolid: { backgroundColor: Colors.gray10 },
  disabledLine: { borderColor: Colors.gray10 },
  disabledTitle: { color: TailwindColors["disabled-text"] },
});
