import { type ComponentRef, useRef } from "react";
import type { View } from "react-native";

type Entry = ComponentRef<typeof View>;

const steps: Record<string, number> = {
  ArrowRight: 1,
  ArrowDown: 1,
  ArrowLeft: -1,
  ArrowUp: -1,
  " ": 0,
};

/**
 * Gives each entry of a group (tabs, options) what lets the arrow keys move the choice, and Space make it.
 * Where a choice does more than show something, `choiceFollows: false` moves the focus alone.
 */
export function useArrowKeys(
  keys: readonly string[],
  choose: (key: string) => void,
  { choiceFollows = true } = {},
) {
  const entries = useRef(new Map<string, Entry>());

  return (key: string) => ({
    ref(entry: Entry | null) {
      if (entry) entries.current.set(key, entry);
      else entries.current.delete(key);
    },
    onKeyDown(event: { nativeEvent: { key: string }; preventDefault(): void }) {
      const step = steps[event.nativeEvent.key];
      const next = step !== undefined && keys.at((keys.indexOf(key) + step) % keys.length);
      if (next === undefined || next === false) return;
      event.preventDefault();
      if (choiceFollows || next === key) choose(next);
      entries.current.get(next)?.focus();
    },
  });
}
