/*
 * Draws a round colour sample that can be pressed, used alone or as one of a radio group. The
 * picture starts small and transparent and grows in once its address has been reported as loaded.
 * Selection shows in the border, and a colour that can't be ordered gets a diagonal stroke over
 * the picture.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Picture } from "@platform/Picture";
import { Colors } from "@themes/Colors";
import { Metrics } from "@themes/Metrics";
import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { Pressable } from "../DesignSystem/Pressable/Pressable";
import { useLoadedPicture } from "./useLoadedPicture";

type SwatchProps<Id> = {
  /** The picture's address. */
  swatch?: string | null;
  /** Handed back on a press; without it a press does nothing. */
  id?: Id;
  /**
   * Called with the id as it was given; without this handler the sample is disabled.
   */
  onPress?: (id: Id) => void;
  selected?: boolean;
  /** Struck through when not; it can be pressed all the same. */
  orderable?: boolean | null;
  size?: number;
  testID?: string;
  /** What a screen reader says; without it the test id. */
  label?: string;
  role?: "button" | "radio";
};

/** On a tablet the samples stay as large as on a phone. */
const LARGEST_PHONE = 440;
/**
 * A screen 390 wide gives (390 - 80) / 8 = 38.75; from 440 on it stays at 45. It is worked out
 * once, when the module loads.
 */
const EIGHT_IN_A_ROW = (Math.min(Metrics.screenWidth, LARGEST_PHONE) - 80) / 8;

/** A round sample of a colour. */
export function Swatch<Id>({
  swatch,
  id,
  onPress,
  selected = false,
  orderable,
  size = EIGHT_IN_A_ROW,
  testID,
  label,
  role = "button",
}: SwatchProps<Id>) {
  // A new address makes this false again until that picture has loaded, so a reused sample shrinks
  // first. Without an address the picture stays hidden.
  const { isLoaded, onLoad } = useLoadedPicture(swatch);
  // A missing or null orderable counts as orderable; only an explicit false strikes the sample
  // through.
  const isUnavailable = orderable === false;
  // Selected wins over unavailable in the name, while the stroke is still drawn for a sample that
  // is both.
  const state = selected ? "Selected" : isUnavailable ? "Unavailable" : "";
  // With a label, this name becomes the test id; without one it is what a screen reader says and
  // the test id stays bare.
  const name = `${testID ?? ""}${state}`;
  // Compared with undefined, so that an id of 0 or an empty string can still be pressed.
  const press = () => id !== undefined && onPress?.(id);

  return (
    <Pressable
      accessibilityLabel={label ?? name}
      {...testProperties(label ? name : testID)}
      accessibilityRole={role}
      aria-checked={role === "radio" ? selected : undefined}
      activeOpacity={0.8}
      hitSlop={4}
      disabled={id === undefined || !onPress}
      onPress={press}
      style={[
        tailwind`mr-2 rounded-full border p-0.5`,
        { borderColor: selected ? Colors.black : Colors.gray9 },
      ]}
    >
      <Animated.View style={[zooming, { width: size, height: size }, !isLoaded && small]}>
        <Picture source={swatch} onLoad={onLoad} style={tailwind`rounded-full`} />
      </Animated.View>
      {isUnavailable && (
        <View style={styles.middle} pointerEvents="none">
          <View style={[styles.stroke, { height: size + 3 }]} />
        </View>
      )}
    </Pressable>
  );
}

const zooming = {
  transitionProperty: ["opacity", "transform"],
  transitionDuration: "300ms",
  transitionTimingFunction: "ease-in-out",
  opacity: 1,
  transform: [{ scale: 1 }],
} as const;
/**
 * Comes last in the style list and so overrides the full size and opacity; once it is dropped, the
 * transition runs to them.
 */
const small = { opacity: 0, transform: [{ scale: 0.3 }] };

const styles = StyleSheet.create({
  middle: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
  stroke: {
    width: 4,
    borderWidth: 1,
    borderColor: Colors.gray9,
    backgroundColor: Colors.white,
    transform: [{ rotate: "45deg" }],
  },
});
