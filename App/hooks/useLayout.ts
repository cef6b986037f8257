import { useState } from "react";
import type { LayoutChangeEvent } from "react-native";

/** The measured size of the view that gets `onLayout`; 0 until then. */
export function useLayout() {
  const [width, setWidth] = useState(0);
  const [height, setHeight] = useState(0);

  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    setWidth(layout.width);
    setHeight(layout.height);
  };

  return { onLayout, width, height };
}
