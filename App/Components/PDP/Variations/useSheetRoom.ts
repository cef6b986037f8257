import { useSafeAreaFrame, useSafeAreaInsets } from "react-native-safe-area-context";

/** The sheet's handle and a strip of the page, to tap on. */
const LEAST_ABOVE = 64;

/** How high the content of a sheet may become. */
export function useSheetRoom() {
  const { top, bottom } = useSafeAreaInsets();
  const { height } = useSafeAreaFrame();
  return height - bottom - Math.max(2 * top, LEAST_ABOVE);
}
