/*
 * Draws banner slides whose main texts lie either over the picture or below it, followed by a
 * bottom header and summary. BannerCarousel supplies the frame and calls back for each slide, and
 * Slide works out which texts and which link can be shown before it builds the layout. The slide
 * and its link share one press handler, which hands over the slide's cta_url.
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

type Item = {
  image_url?: string;
  /**
   * Asks for the gradient on a picture without texts over it; with textOnImage it is requested
   * anyway.
   */
  showOverlay?: boolean;
  brow?: string;
  header?: string;
  cta?: string;
  /**
   * A press on the slide as a whole hands this over too, even when there is no cta to show.
   */
  cta_url?: string;
  bottomHeader?: string;
  bottomSummary?: string;
};

type CarouselBannerProps = BannerCarouselProps<Item> & {
  /** The texts lie over the pictures instead of standing below them. */
  textOnImage?: boolean;
};

export const CarouselBanner = ({ textOnImage = false, ...carousel }: CarouselBannerProps) => (
  <BannerCarousel
    {...carousel}
    renderItem={({ item, index }) => (
      <Slide {...item} index={index} textOnImage={textOnImage} onPress={carousel.onPress} />
    )}
  />
);

type SlideProps = Item & Pick<CarouselBannerProps, "onPress"> & { index: number; textOnImage: boolean };

function Slide({ index, textOnImage, onPress, ...item }: SlideProps) {
  const { image_url, showOverlay, brow, header, cta, cta_url, bottomHeader, bottomSummary } = item;
  // Stays undefined without onPress, so the slide gets no press handler. The wrapper passes the
  // address in place of the press event.
  const open = onPress && (() => onPress(cta_url));
  // Texts over a picture need the picture, while texts below one can stand alone.
  const hasTexts = !textOnImage || Boolean(image_url);
  // Includes hasTexts so that CarouselItem is not told of a link that is not drawn. With
  // textOnImage, a cta and a cta_url but no image_url, this is false.
  const hasLink = hasTexts && Boolean(cta && cta_url);

  // Without a brow, header or link the padded block is left out, so it adds no empty space. The
  // conditions are turned into booleans because React Native does not accept a bare string inside
  // a View.
  const texts = hasTexts && Boolean(brow || header || hasLink) && (
    <View style={tailwind.style("px-4", textOnImage ? "py-6" : "pt-4")}>
      <Copy
        look="caption"
        style={textOnImage && legible}
        numberOfLines={3}
        testID={itemId("item_title", index)}
      >
        {brow}
      </Copy>
      <Copy
        look="title"
        white={textOnImage}
        style={textOnImage && legible}
        numberOfLines={3}
        className="mt-1"
        testID={itemId("item_description", index)}
      >
        {header}
      </Copy>
      {hasLink && <CarouselItemLink title={cta} index={index} white={textOnImage} onPress={open} />}
    </View>
  );

  // The same texts go inside the picture or after it, never both. The bottom texts depend on
  // neither the mode nor the picture, so a slide whose texts were dropped for lack of a picture
  // still shows them.
  return (
    <CarouselItem index={index} onPress={open} hasLink={hasLink}>
      {!!image_url && (
        <CaptionedPicture
          image_url={image_url}
          width={SLIDE_WIDTH}
          hasGradient={showOverlay || textOnImage}
          gradientTestID={itemId("item_gradient", index)}
        >
          {textOnImage && texts}
        </CaptionedPicture>
      )}
      {!textOnImage && texts}
      <Copy
        look="title"
        centered
        numberOfLines={3}
        className="mt-4 px-4"
        testID={itemId("item_bottomHeader", index)}
      >
        {bottomHeader}
      </Copy>
      <Copy
        look="body"
        centered
        numberOfLines={5}
        className="mt-2 px-4"
        testID={itemId("item_bottomSummary", index)}
      >
        {bottomSummary}
      </Copy>
    </CarouselItem>
  );
}
