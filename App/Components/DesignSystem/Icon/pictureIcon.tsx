import { Image, type ImageSourcePropType } from "react-native";
import type { RenderIcon } from "./RenderIcon";

/** A picture in the place of an icon, in the colour of the text beside it. */
export const pictureIcon =
  (source: ImageSourcePropType, size = 20): RenderIcon =>
  ({ color }) => <Image source={source} style={{ width: size, height: size }} tintColor={color} />;
