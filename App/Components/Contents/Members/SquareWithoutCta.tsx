/*
 * Puts a caption and a title over a picture.
 */
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import { CaptionedPicture } from "../shared/CaptionedPicture";
import { Copy } from "../shared/Copy";

type SquareWithoutCtaProps = {
  image_url?: string;
  subtitle?: string;
  title?: string;
  /**
   * Also decides the title's role: `link` with a handler, `heading` without. The title calls it
   * through a wrapper, so the press event doesn't reach the caller's function.
   */
  onPress?: () => void;
};

/** Only the title can be pressed. */
export const SquareWithoutCta = ({ image_url, subtitle, title, onPress }: SquareWithoutCtaProps) => (
  <CaptionedPicture image_url={image_url} imageTestID="image">
    <View style={tailwind`items-start px-4 py-7`}>
      <Copy look="caption" className="text-sm">
        {subtitle}
      </Copy>
      <Copy look="title" white role={onPress ? "link" : "heading"} onPress={onPress && (() => onPress())}>
        {title}
      </Copy>
    </View>
  </CaptionedPicture>
);
