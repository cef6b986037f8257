/*
 * A fixed example of an animation with texts and a button over it. Texts, picture and link come
 * from `samples`; a caller supplies only what to do with the link.
 */
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import { Button } from "../../DesignSystem/Button/Button";
import { CaptionedPicture } from "../shared/CaptionedPicture";
import { Copy } from "../shared/Copy";
import { type SampleProps, samples } from "../shared/samples";

const { caption, title } = samples.season;

/**
 * A press passes the shop link on, not the press event, and without `onPress` it does nothing.
 */
export const GifWithCta = ({ onPress }: SampleProps) => (
  <CaptionedPicture image_url={samples.pictures.animation} hasGradient={false} imageTestID="gif">
    <View style={tailwind`grow items-center justify-center px-4 py-6`}>
      <Copy look="caption" centered>
        {caption}
      </Copy>
      <Copy look="largeTitle" white centered>
        {title}
      </Copy>
      <Button
        title="Shop Now"
        variant="tertiary-white"
        onPress={() => onPress?.(samples.links.shop)}
        containerClassName="mt-4 px-8"
      />
    </View>
  </CaptionedPicture>
);
