/*
 * Gives `PictureCarousel` a slide that lays the texts over the picture.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { View } from "react-native";
import { CoverTile } from "../shared/CoverTile";
import {
  PictureCarousel,
  type PictureCarouselProps,
  type PictureSlideProps,
} from "../shared/PictureCarousel";
import type { ShortSlide } from "../shared/ShortSlideTexts";

/**
 * `slide` and `white` follow the spread, so callers can't replace them: this slide goes with white
 * texts.
 */
export const ShortCarouselTextOnImage = <Slide extends ShortSlide>(props: PictureCarouselProps<Slide>) => (
  <PictureCarousel {...props} slide={TextsOnPicture} white />
);

/**
 * The texts arrive as `children`. The picture's props go to the tile first, so the gradient here
 * can't be switched off by them.
 */
const TextsOnPicture = ({ id, children, ...picture }: PictureSlideProps) => (
  <View style={tailwind`grow`} {...testProperties(id("item"))}>
    <CoverTile {...picture} hasGradient imageTestID={id("item_image")} gradientTestID={id("item_gradient")}>
      <View style={tailwind`px-4 py-6`}>{children}</View>
    </CoverTile>
  </View>
);
