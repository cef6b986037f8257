/*
 * Fills the short carousel with slides made of a picture and texts. For each item the carousel
 * calls `renderItem`, which gives the chosen slide component its size and a naming function, and
 * hands it the item's texts as children. The same `slideWidth` goes to the carousel and to the
 * slides, so the snapping distance fits what is drawn.
 */
import type { ComponentType, PropsWithChildren } from "react";
import type { ClassInput } from "twrnc";
import { partIds } from "./partIds";
import { ShortCarousel, type ShortCarouselProps, SLIDE_WIDTH } from "./ShortCarousel";
import { type ShortSlide, ShortSlideTexts } from "./ShortSlideTexts";

export type PictureCarouselProps<Slide extends ShortSlide> = ShortCarouselProps<Slide> & {
  slideHeight?: number;
  itemTitleClassName?: ClassInput;
  itemDescriptionClassName?: ClassInput;
  paginationClassName?: ClassInput;
};

/** The texts come as children. */
export type PictureSlideProps = PropsWithChildren<{
  image_url?: string;
  width: number;
  height: number;
  /** Names a part of this slide. */
  id: (part: string) => string | undefined;
}>;

type FrameProps<Slide extends ShortSlide> = PictureCarouselProps<Slide> & {
  /** Brings a slide's picture and texts together. */
  slide: ComponentType<PictureSlideProps>;
  white?: boolean;
};

export function PictureCarousel<Slide extends ShortSlide>({
  slide: PictureSlide,
  white,
  slideWidth = SLIDE_WIDTH,
  slideHeight = 192,
  onItemCtaPress,
  itemTitleClassName,
  itemDescriptionClassName,
  ...frame
}: FrameProps<Slide>) {
  // Read without being taken out of `frame`, as the carousel needs it too. With "hero",
  // `id("image")` on the third slide gives "hero_image#2"; without a test id it gives undefined.
  const { testID } = frame;
  return (
    <ShortCarousel
      {...frame}
      slideWidth={slideWidth}
      renderItem={({ item, index }) => (
        <PictureSlide
          image_url={item.image_url}
          width={slideWidth}
          height={slideHeight}
          id={(part) => partIds(testID)(part, index)}
        >
          <ShortSlideTexts
            slide={item}
            index={index}
            testID={testID}
            white={white}
            onCtaPress={() => onItemCtaPress?.(item)}
            titleClassName={itemTitleClassName}
            descriptionClassName={itemDescriptionClassName}
          />
        </PictureSlide>
      )}
    />
  );
}
