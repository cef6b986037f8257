import { Picture } from "@platform/Picture";
import { useState } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import Animated, { FadeOut } from "react-native-reanimated";

type OpeningPictureProps = {
  /** What the tile has shown: it is on the device already. */
  source: string;
  /** The large picture that takes its place. */
  next?: string;
  style?: StyleProp<ViewStyle>;
};

/** Covers the gallery with the picture that was tapped, until the gallery's own first picture is there. */
export function OpeningPicture({ source, next, style }: OpeningPictureProps) {
  const [isOver, setOver] = useState(false);
  if (isOver) return null;
  return (
    <Animated.View exiting={FadeOut.duration(200)} pointerEvents="none" style={[styles.cover, style]}>
      <Picture source={source} fit="cover" />
      {next && <Picture source={next} onLoad={() => setOver(true)} style={styles.hidden} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: "white" },
  hidden: { opacity: 0 },
});
