import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Metrics } from "@themes/Metrics";
import type { ReactNode } from "react";
import { View } from "react-native";
import { FitImage } from "../../DesignSystem/FitImage/FitImage";
import { BottomGradient } from "./BottomGradient";

type CaptionedPictureProps = {
  image_url?: string;
  width?: number;
  hasGradient?: boolean;
  imageTestID?: string;
  gradientTestID?: string;
  /** Over the picture, from its foot upwards. */
  children?: ReactNode;
};

/** As high as the picture or what stands over it, whichever is higher: long texts never leave it. */
export const CaptionedPicture = ({
  image_url,
  width = Metrics.screenWidth,
  hasGradient = true,
  imageTestID,
  gradientTestID,
  children,
}: CaptionedPictureProps) => (
  <View style={[tailwind.style("flex-row items-end self-center", !!children && "bg-black"), { width }]}>
    <FitImage
      source={{ uri: image_url }}
      width={width}
      resizeMode="cover"
      containerStyle={tailwind`self-stretch`}
      imageStyle={tailwind`min-h-full`}
      indicatorColor={children ? "white" : undefined}
      {...testProperties(imageTestID)}
    />
    {hasGradient && <BottomGradient testID={gradientTestID} />}
    {!!children && (
      <View
        pointerEvents="box-none"
        style={[tailwind`justify-end self-stretch`, { width, marginLeft: -width }]}
      >
        {children}
      </View>
    )}
  </View>
);

/** For texts that reach up to where the picture is light. */
export const legible = {
  textShadowColor: "rgba(0, 0, 0, 0.6)",
  textShadowRadius: 8,
  textShadowOffset: { width: 0, height: 0 },
};
