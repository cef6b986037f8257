import { tailwind } from "@lib/tailwind";
import { testProperties } from "@lib/testProperties";
import { View } from "react-native";
import { FixedPicture } from "../shared/FixedPicture";
import { partIds } from "../shared/partIds";
import {
  type PictureSlidesProps,
  ShortCarousel,
  type ShortCarouselProps,
  SLIDE_HEIGHT,
  SLIDE_WIDTH,
} from "../shared/ShortCarousel";
import { type ShortSlide, ShortSlideTexts } from "../shared/ShortSlideTexts";

export function ShortCarouselTextBelowImage<Slide extends ShortSlide>({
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
        <View {...testProperties(id("item", index))}>
          <FixedPicture
            image_url={item.image_url}
            width={slideWidth}
            height={slideHeight}
            testID={id("item_image", index)}
          />
          <View style={tailwind`mt-4`}>
            <ShortSlideTexts
              slide={item}
              index={index}
              testID={testID}
              onCtaPress={() => onItemCtaPress?.(item)}
              titleClassName={itemTitleClassName}
              descriptionClassName={itemDescriptionClassName}
            />
          </View>
        </View>
      )}
    />
  );
}
