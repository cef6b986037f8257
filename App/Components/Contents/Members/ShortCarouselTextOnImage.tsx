import { tailwind } from "@lib/tailwind";
import { testProperties } from "@lib/testProperties";
import { View } from "react-native";
import { CoverTile } from "../shared/CoverTile";
import { partIds } from "../shared/partIds";
import {
  type PictureSlidesProps,
  ShortCarousel,
  type ShortCarouselProps,
  SLIDE_HEIGHT,
  SLIDE_WIDTH,
} from "../shared/ShortCarousel";
import { type ShortSlide, ShortSlideTexts } from "../shared/ShortSlideTexts";

export function ShortCarouselTextOnImage<Slide extends ShortSlide>({
  slideWidth = SLIDE_WIDTH,
  slideHeight = SLIDE_HEIGHT,
  onItemCtaPress,
  itemTitleClassName,
  itemDescriptionClassName,
  ...frame
}: ShortCarouselProps<Slide> & PictureSlidesProps) {
  const { testID } = frame;
  const id = partIds(testID);
  return (
    <ShortCarousel
      {...frame}
      slideWidth={slideWidth}
      renderItem={({ item, index }) => (
        <View style={tailwind`grow`} {...testProperties(id("item", index))}>
          <CoverTile
            image_url={item.image_url}
            width={slideWidth}
            height={slideHeight}
            hasGradient
            imageTestID={id("item_image", index)}
            gradientTestID={id("item_gradient", index)}
          >
            <View style={tailwind`px-4 py-6`}>
              <ShortSlideTexts
                slide={item}
                index={index}
                testID={testID}
                white
                onCtaPress={() => onItemCtaPress?.(item)}
                titleClassName={itemTitleClassName}
                descriptionClassName={itemDescriptionClassName}
              />
            </View>
          </CoverTile>
        </View>
      )}
    />
  );
}
