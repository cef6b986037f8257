import { type KeyDownEvent, Platform } from "react-native";

/** In the browser the toolkit presses a text by no key, and a checkbox or a radio button not by Space. */
export function keyboardPress(keys: readonly string[], press: (event: KeyDownEvent) => void) {
  if (Platform.OS !== "web") return;
  return {
    onKeyDown(event: KeyDownEvent) {
      if (!keys.includes(event.nativeEvent.key)) return;
      event.preventDefault();
      event.stopPropagation();
      press(event);
    },
  };
}
