import { Platform } from "react-native";
import { useKeyboardTop } from "./useKeyboardTop";

/** On Android the keyboard would push the tab bar up; on iOS it covers it. */
export function useTabBarVisibility() {
  const isKeyboardHidden = useKeyboardTop() === undefined;
  return Platform.OS !== "android" || isKeyboardHidden;
}
