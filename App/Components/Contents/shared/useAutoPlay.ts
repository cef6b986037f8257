import { useEffect, useEffectEvent, useState } from "react";
import { useReducedMotion } from "react-native-reanimated";

type AutoPlay = { every?: number; page: number; turn: () => void };

/** Turns the page every so many milliseconds, but not while somebody reads or holds it. */
export function useAutoPlay({ every, page, turn }: AutoPlay) {
  const calm = useReducedMotion();
  const [holds, setHolds] = useState<Record<string, boolean>>({});
  const isHeld = Object.values(holds).includes(true);
  const isOn = Boolean(every) && !calm;

  const next = useEffectEvent(turn);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page gets its whole time
  useEffect(() => {
    if (!isOn || isHeld) return;
    const timer = setInterval(next, every);
    return () => clearInterval(timer);
  }, [isOn, isHeld, every, page]);

  if (!isOn) return;
  const hold = (by: string, is: boolean) => () => setHolds((now) => ({ ...now, [by]: is }));
  return {
    root: {
      onTouchStart: hold("finger", true),
      onTouchEnd: hold("finger", false),
      onTouchCancel: hold("finger", false),
      onPointerEnter: hold("pointer", true),
      onPointerLeave: hold("pointer", false),
      onFocus: hold("focus", true),
      onBlur: hold("focus", false),
    },
    // A list that follows the finger takes the touch away from its parents.
    list: { onScrollBeginDrag: hold("drag", true), onScrollEndDrag: hold("drag", false) },
  };
}
