/*
 * Lays the holiday sample's caption and two-line title over the sample picture, without the
 * gradient. Only the title is white; the caption keeps the accent colour of its look.
 */
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import { CaptionedPicture } from "./CaptionedPicture";
import { Copy } from "./Copy";
import { samples } from "./samples";

const { caption, title } = samples.holiday;

/** The sample picture with its headline over it. */
export const MediumBanner = ({ imageTestID }: { imageTestID?: string }) => (
  <CaptionedPicture image_url={samples.pictures.mediumBanner} hasGradient={false} imageTestID={imageTestID}>
    <View style={tailwind`p-4`}>
      <Copy look="caption">{caption}</Copy>
      <Copy look="title" white>
        {title}
      </Copy>
    </View>
  </CaptionedPicture>
);
