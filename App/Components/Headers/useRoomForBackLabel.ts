import { useLargeText } from "@hooks/useLargeText";
import { useWindowDimensions } from "react-native";

/** On the smallest phones, and at large type, a title needs the room of the word beside the back arrow. */
export function useRoomForBackLabel() {
  const isLarge = useLargeText();
  return useWindowDimensions().width >= 360 && !isLarge;
}
