import { Picture } from "@platform/Picture";
import type { ReactNode } from "react";
import { View } from "react-native";
import { BottomGradient } from "./BottomGradient";

type CoverTileProps = {
  image_url?: string;
  width: number;
  height: number;
  hasGradient?: boolean;
  imageTestID?: string;
  gradientTestID?: string;
  /** Stands at the lower edge; long texts and large type make the tile higher. */
  children?: ReactNode;
};

/** A picture cropped to a fixed size, with texts over it. */
export const CoverTile = ({
  image_url,
  width,
  height,
  hasGradient = false,
  imageTestID,
  gradientTestID,
  children,
}: CoverTileProps) => (
  <View style={{ width, minHeight: height, flexGrow: 1, justifyContent: "flex-end" }}>
    <Picture source={image_url} fit="cover" testID={imageTestID} />
    {hasGradient && <BottomGradient testID={gradientTestID} />}
    {children}
  </View>
);
