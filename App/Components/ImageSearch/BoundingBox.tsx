/*
 * Draws the mark of one thing over a picture. `BoundingBox` passes its props on to `Frame` or
 * `Marker`, which turn shares of the picture into points with the container's size and place
 * themselves absolutely. The parent must therefore be exactly as large as the sizes given, or the
 * marks drift off their things. The frame needs both corners and the button needs the centre;
 * where these are missing, nothing is drawn.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { layoutTransition } from "@platform/layoutTransition";
import { Icons } from "@themes/Icons";
import { StyleSheet, View } from "react-native";
import Animated, { FadeIn } from "react-native-reanimated";
import { Pressable } from "../DesignSystem/Pressable/Pressable";
import { BoundingBoxMask } from "./BoundingBoxMask";

/** Shares of the picture's width and height. */
type Point = readonly [x: number, y: number];

type BoundingBoxProps = {
  active?: boolean;
  /** A thing whose place isn't known has no mark. */
  center?: Point;
  topLeftPosition?: Point;
  bottomRightPosition?: Point;
  /** The picture's size in points. */
  containerWidth: number;
  containerHeight: number;
  onPress?: () => void;
  "aria-label"?: string;
  testID?: string;
};

/** The mark of a thing on a picture: a frame around the chosen one, a button on each other. */
export function BoundingBox({ active, ...props }: BoundingBoxProps) {
  // The two are different components, so a change of `active` unmounts one and mounts the other,
  // which fades in anew.
  return active ? <Frame {...props} /> : <Marker {...props} />;
}

function Frame({
  topLeftPosition,
  bottomRightPosition,
  containerWidth,
  containerHeight,
  testID,
}: BoundingBoxProps) {
  if (!topLeftPosition || !bottomRightPosition) return null;
  // On a picture 300 points wide, shares of 0.2 and 0.7 give 60 and 210, a frame 150 wide.
  const [left, right] = [topLeftPosition[0] * containerWidth, bottomRightPosition[0] * containerWidth];
  const [top, bottom] = [topLeftPosition[1] * containerHeight, bottomRightPosition[1] * containerHeight];
  // This layer covers the whole picture. If it took touches, the buttons of the other things
  // beneath it couldn't be pressed.
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <BoundingBoxMask {...{ containerWidth, containerHeight, left, top, right, bottom }} />
      <Animated.View
        entering={FadeIn}
        layout={layoutTransition}
        style={[
          tailwind`absolute rounded-md border-2 border-white`,
          { left, top, width: Math.abs(right - left), height: Math.abs(bottom - top) },
        ]}
        {...testProperties(testID, false)}
      />
    </View>
  );
}

/** From the corner of the mark to the thing's centre. */
const TO_CENTER = 17;

function Marker({
  center,
  containerWidth,
  containerHeight,
  onPress,
  "aria-label": label,
  testID,
}: BoundingBoxProps) {
  if (!center) return null;
  // A centre at 0.5 of 300 points lies at 150, which puts the left edge at 150 - 17 = 133.
  const place = {
    left: center[0] * containerWidth - TO_CENTER,
    top: center[1] * containerHeight - TO_CENTER,
  };
  // The button is 30 points wide and `hitSlop` adds 7 on each side, so touches count over 44
  // points each way.
  return (
    <Animated.View entering={FadeIn} layout={layoutTransition} style={[tailwind`absolute`, place]}>
      <Pressable
        activeOpacity={1}
        aria-label={label}
        hitSlop={7}
        onPress={onPress}
        style={tailwind`h-[30px] w-[30px] items-center justify-center rounded-full bg-black`}
        {...testProperties(testID, true)}
      >
        <Icons.CirclePlusSolid width={30} height={30} color="white" />
      </Pressable>
    </Animated.View>
  );
}
