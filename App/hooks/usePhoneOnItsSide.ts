import { useWindowDimensions } from "react-native";

/** There a screen has no room for what it can do without. */
export function usePhoneOnItsSide() {
  const { width, height } = useWindowDimensions();
  return width > height && height < 480;
}
