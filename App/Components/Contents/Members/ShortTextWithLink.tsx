/*
 * A fixed example of a card with a title, a body and a link over a picture, filled from `samples`.
 */
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import { CaptionedPicture } from "../shared/CaptionedPicture";
import { Copy } from "../shared/Copy";
import { CtaLink } from "../shared/CtaLink";
import { type SampleProps, samples } from "../shared/samples";

const { title, body, cta } = samples.card;

/**
 * Only the link is given a press. It passes the shop link on, and does nothing without `onPress`.
 */
export const ShortTextWithLink = ({ onPress }: SampleProps) => (
  <CaptionedPicture image_url={samples.pictures.shortBanner}>
    <View style={tailwind`px-4 py-6`}>
      <Copy look="title" white>
        {title}
      </Copy>
      <Copy look="body" white>
        {body}
      </Copy>
      <CtaLink title={cta} onPress={() => onPress?.(samples.links.shop)} white className="mt-2" />
    </View>
  </CaptionedPicture>
);
