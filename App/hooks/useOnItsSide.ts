import { useWindowDimensions } from "react-native";

/** Whether a phone is held sideways: what stands below one another there leaves nothing for the rest. */
export function useOnItsSide() {
  const { width, height } = useWindowDimensions();
  return width > height && height < 480;
}
