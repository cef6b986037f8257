import type { KeyDownEvent } from "react-native";

const steps: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1 };

/** Lets the arrow keys turn pages by one. */
export function turnByKeys({ nativeEvent: { key } }: KeyDownEvent, turn: (step: number) => void) {
  const step = steps[key];
  if (step) turn(step);
}
