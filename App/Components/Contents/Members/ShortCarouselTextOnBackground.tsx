/*
 * Draws the slides of a carousel as cards without a picture: an optional icon, then the shared
 * texts. `onItemCtaPress` is held back and called here with the whole slide; all other props go on
 * to `ShortCarousel`.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import type { ReactNode } from "react";
import { View } from "react-native";
import { partIds } from "../shared/partIds";
import { ShortCarousel, type ShortCarouselProps } from "../shared/ShortCarousel";
import { type ShortSlide, ShortSlideTexts } from "../shared/ShortSlideTexts";

type CardSlide = ShortSlide & { icon?: ReactNode };

export function ShortCarouselTextOnBackground<Slide extends CardSlide>({
  onItemCtaPress,
  ...frame
}: ShortCarouselProps<Slide>) {
  // Read from `frame` and not taken out of it, so that the carousel still receives it.
  const { testID } = frame;
  const id = partIds(testID);
  return (
    <ShortCarousel
      {...frame}
      renderItem={({ item, index }) => (
        <View style={tailwind`grow bg-background px-4 py-6`} {...testProperties(id("item", index))}>
          {item.icon}
          <ShortSlideTexts
            slide={item}
            index={index}
            testID={testID}
            onCtaPress={() => onItemCtaPress?.(item)}
          />
        </View>
      )}
    />
  );
}
