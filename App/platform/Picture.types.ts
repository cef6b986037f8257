import type { JSX } from "react";
import type { ImageStyle, StyleProp } from "react-native";

export type PictureProps = {
  /** Its address. */
  source?: string | null;
  fit?: "contain" | "cover" | "fill";
  onLoad?: () => void;
  /** It could not be loaded. It is tried again once the device is back online: `onLoad` may still follow. */
  onError?: () => void;
  style?: StyleProp<ImageStyle>;
  testID?: string;
  accessibilityLabel?: string;
};

/** Fills its box, and is silent for screen readers: what stands around it tells what it shows. */
export type PictureComponent = (props: PictureProps) => JSX.Element;
