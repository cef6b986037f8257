import { Image } from "expo-image";
import { StyleSheet } from "react-native";
import type { PictureComponent } from "./Picture.types";

export const Picture: PictureComponent = ({ source, fit, style, ...props }) => (
  <Image
    source={source}
    // A recycled tile must not show its last picture until the new one is there.
    recyclingKey={source}
    contentFit={fit}
    style={[StyleSheet.absoluteFill, style]}
    {...props}
  />
);
