import { Picture } from "@platform/Picture";
import { View } from "react-native";

type FixedPictureProps = { image_url?: string; width: number; height: number; testID?: string };

/** A picture cropped to a fixed size; one that can't be had leaves its place empty. */
export const FixedPicture = ({ image_url, width, height, testID }: FixedPictureProps) => (
  <View style={{ width, height }}>
    <Picture source={image_url} fit="cover" testID={testID} />
  </View>
);
