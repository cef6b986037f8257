/*
 * Draws the face of a choice field: a title that either rests in the line or stands small above
 * it, and the choice below. It starts no motion itself. The owner assigns what `titleTo` returns
 * to the shared value `animationText`, and both animated styles follow that value without a new
 * render.
 */
import { tailwind } from "@lib/pure/tailwind";
import { useTextScale } from "@platform/textScale";
import { Icons } from "@themes/Icons";
import { View } from "react-native";
import Animated, {
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  withTiming,
} from "react-native-reanimated";
import type { ClassInput } from "twrnc";

/** 0: the title rests in the field; 1: it stands above the choice. */
export const titleTo = (isLifted: boolean) =>
  withTiming(isLifted ? 1 : 0, { duration: 400, easing: Easing.ease });

const look = "text-black font-gotham-book text-sm tracking-normal";

type SelectFaceProps = {
  title: string;
  choice?: string;
  animationText: SharedValue<number>;
  className?: ClassInput;
  textClassName?: ClassInput;
};

export function SelectFace({ title, choice, animationText, className, textClassName }: SelectFaceProps) {
  // Large system text makes the face higher, but small text never takes it below 48 points.
  const scale = Math.max(1, useTextScale());

  const titleStyle = useAnimatedStyle(() => {
    const between = (resting: number, lifted: number) =>
      interpolate(animationText.get(), [0, 1], [resting, lifted]);
    // Halfway, at a scale of 1, the title stands 11 points up, with a font size of 12 in a line of
    // 17.
    return { bottom: between(0, 22 * scale), fontSize: between(14, 10), lineHeight: between(22, 12) };
  });
  // The choice appears when the title has left its place.
  const choiceStyle = useAnimatedStyle(() => ({
    opacity: interpolate(animationText.get(), [0.5, 1], [0, 1], "clamp"),
  }));

  return (
    <View
      style={[
        tailwind.style("flex-row items-end justify-between border-b pb-2", className),
        { height: 48 * scale },
      ]}
    >
      <View style={tailwind`flex-1`}>
        <Animated.Text
          numberOfLines={1}
          style={[tailwind.style(look, "absolute inset-x-0", textClassName), titleStyle]}
        >
          {title}
        </Animated.Text>
        <Animated.Text numberOfLines={1} style={[tailwind.style(look, textClassName), choiceStyle]}>
          {choice}
        </Animated.Text>
      </View>
      <Icons.ChevronDown style={{ marginBottom: 10 * (scale - 1) }} />
    </View>
  );
}
