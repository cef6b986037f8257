import { useState } from "react";
import type { LayoutChangeEvent } from "react-native";
import { useSharedValue } from "react-native-reanimated";

/** The measured layout of the view that gets `onLayout`: as numbers, and as values for animations. */
export function useReanimatedLayout() {
  const [layout, setLayout] = useState({ x: 0, y: 0, width: 0, height: 0 });
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const width = useSharedValue(0);
  const height = useSharedValue(0);

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const measured = nativeEvent.layout;
    x.set(measured.x);
    y.set(measured.y);
    width.set(measured.width);
    height.set(measured.height);
    setLayout(measured);
  };

  return { onLayout, layout, reanimatedLayout: { x, y, width, height } };
}
