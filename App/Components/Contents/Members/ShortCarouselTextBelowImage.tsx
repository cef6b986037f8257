/*
 * Gives `PictureCarousel` a slide that puts the picture above the texts.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { View } from "react-native";
import { FixedPicture } from "../shared/FixedPicture";
import {
  PictureCarousel,
  type PictureCarouselProps,
  type PictureSlideProps,
} from "../shared/PictureCarousel";
import type { ShortSlide } from "../shared/ShortSlideTexts";

/**
 * `slide` follows the spread, so it wins over one among the props.
 */
export const ShortCarouselTextBelowImage = <Slide extends ShortSlide>(props: PictureCarouselProps<Slide>) => (
  <PictureCarousel {...props} slide={PictureOverTexts} />
);

/**
 * What remains after `id` and `children` describes the picture. Kept at module level: a component
 * created during render would mount the slides anew each time.
 */
const PictureOverTexts = ({ id, children, ...picture }: PictureSlideProps) => (
  <View {...testProperties(id("item"))}>
    <FixedPicture {...picture} testID={id("item_image")} />
    <View style={tailwind`mt-4`}>{children}</View>
  </View>
);
