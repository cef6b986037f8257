/*
 * Draws a circle whose single dash is as long as its outline and slides that dash into view by
 * animating its offset to zero.
 */
import { Colors } from "@themes";
import { useEffect } from "react";
import Animated, { useAnimatedProps, useSharedValue, withTiming } from "react-native-reanimated";
import { Circle, Svg } from "react-native-svg";

const RADIUS = 45;
const CIRCUMFERENCE = 2 * Math.PI * RADIUS;
const [SHORTEST, LONGEST] = [1000, 3000];

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** A ring that fills clockwise in about the given time, in milliseconds. */
export function DurationCircle({ duration = SHORTEST }: { duration?: number }) {
  // Starts a whole circumference away, about 283 units, so nothing of the ring shows.
  const offset = useSharedValue(CIRCUMFERENCE);
  const animatedProps = useAnimatedProps(() => ({ strokeDashoffset: offset.get() }));

  useEffect(() => {
    // Clamped to one to three seconds: 200 becomes 1000, and 9000 becomes 3000.
    offset.set(withTiming(0, { duration: Math.min(Math.max(duration, SHORTEST), LONGEST) }));
  }, [offset, duration]);

  // A circle's outline starts at three o'clock; the rotation moves that to twelve.
  return (
    <Svg width={36} height={36} viewBox="0 0 100 100">
      <AnimatedCircle
        animatedProps={animatedProps}
        cx={50}
        cy={50}
        r={RADIUS}
        fill="none"
        stroke={Colors.accent}
        strokeWidth={8}
        strokeDasharray={CIRCUMFERENCE}
        transform="rotate(-90 50 50)"
      />
    </Svg>
  );
}
