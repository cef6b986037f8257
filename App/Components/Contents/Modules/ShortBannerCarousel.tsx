/*
 * Draws short banner slides with a header, a description and an optional link, over a picture if
 * there is one and on a plain background if not. BannerCarousel supplies the frame and Slide the
 * content. Slides of different heights line up at their lower edge.
 */
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import { CaptionedPicture, legible } from "../shared/CaptionedPicture";
import { Copy } from "../shared/Copy";
import { SLIDE_WIDTH } from "../shared/ShortCarousel";
import { BannerCarousel, type BannerCarouselProps } from "./BannerCarousel";
import { CarouselItem } from "./CarouselItem";
import { CarouselItemLink } from "./CarouselItemLink";
import { itemId } from "./carouselIds";

type Item = { image_url?: string; header?: string; description?: string; cta?: string; cta_url?: string };

type ShortBannerCarouselProps = BannerCarouselProps<Item>;

export const ShortBannerCarousel = (carousel: ShortBannerCarouselProps) => (
  <BannerCarousel
    {...carousel}
    rowStyle={tailwind`items-end`}
    renderItem={({ item, index }) => <Slide {...item} index={index} onPress={carousel.onPress} />}
  />
);

type SlideProps = Item & Pick<ShortBannerCarouselProps, "onPress"> & { index: number };

function Slide({ image_url, header, description, cta, cta_url, index, onPress }: SlideProps) {
  // Undefined without onPress, so that the slide gets no press handler. Otherwise the slide and
  // its link both hand over cta_url, which may be undefined for a slide without a link.
  const open = onPress && (() => onPress(cta_url));
  // A link needs both a text and an address. The same value tells CarouselItem whether the slide
  // holds one.
  const hasLink = Boolean(cta && cta_url);
  // White, legible text belongs on a picture; on the plain background the texts keep their normal
  // colours.
  const white = Boolean(image_url);

  const texts = (
    <View style={tailwind`px-4 py-6`}>
      <Copy
        look="title"
        white={white}
        style={white && legible}
        numberOfLines={3}
        testID={itemId("item_header", index)}
      >
        {header}
      </Copy>
      <Copy
        look="body"
        white={white}
        style={white && legible}
        numberOfLines={3}
        className="mt-1"
        testID={itemId("item_description", index)}
      >
        {description}
      </Copy>
      {hasLink && <CarouselItemLink title={cta} index={index} white={white} onPress={open} />}
    </View>
  );

  // The minimum height and justify-end keep a slide without a picture from collapsing and place
  // its texts at the bottom.
  return (
    <CarouselItem
      index={index}
      onPress={open}
      hasLink={hasLink}
      className="min-h-[202px] justify-end bg-background"
    >
      {image_url ? (
        <CaptionedPicture
          image_url={image_url}
          width={SLIDE_WIDTH}
          gradientTestID={itemId("item_gradient", index)}
        >
          {texts}
        </CaptionedPicture>
      ) : (
        texts
      )}
    </CarouselItem>
  );
}
