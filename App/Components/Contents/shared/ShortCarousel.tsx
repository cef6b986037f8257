/*
 * Stacks an optional heading, a snapping list and an optional button, and leaves the drawing of a
 * slide to the caller's `renderItem`. All test ids of the parts derive from the one `testID`.
 * Without data the list draws nothing, yet heading and button still stand.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Metrics } from "@themes/Metrics";
import type { ComponentProps, ReactElement } from "react";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import { Button, type ButtonVariant } from "../../DesignSystem/Button/Button";
import { Copy } from "./Copy";
import { partIds } from "./partIds";
import type { ShortSlide } from "./ShortSlideTexts";
import { SnapCarousel } from "./SnapCarousel";

export type ShortCarouselProps<Slide extends ShortSlide> = {
  data?: readonly Slide[];
  title?: string;
  description?: string;
  slideWidth?: number;
  cta?: string;
  ctaVariant?: ButtonVariant;
  onCtaPress?: () => void;
  /** Gets the whole slide whose link was pressed. */
  onItemCtaPress?: (slide: Slide) => void;
  testID?: string;
  containerClassName?: ClassInput;
  titleClassName?: ClassInput;
  descriptionClassName?: ClassInput;
};

/**
 * Leaves 16 free on either side, the same as the list's `inset` below: a screen of 390 gives
 * slides of 358, which with the gap of 2 snap every 360.
 */
export const SLIDE_WIDTH = Metrics.screenWidth - 32;

/**
 * A press on a slide's link is left to whoever writes `renderItem`, hence no `onItemCtaPress`
 * here.
 */
type FrameProps<Slide extends ShortSlide> = Omit<ShortCarouselProps<Slide>, "onItemCtaPress"> & {
  paginationClassName?: ClassInput;
  /** At most, of the title and of the description. */
  textLines?: number;
  /** What the list has of its own. */
  list?: Partial<ComponentProps<typeof SnapCarousel<Slide>>>;
  renderItem: (slide: { item: Slide; index: number }) => ReactElement;
};

/** What the short carousels have in common: all but their slides. */
export function ShortCarousel<Slide extends ShortSlide>({
  data,
  title,
  description,
  slideWidth = SLIDE_WIDTH,
  cta,
  ctaVariant,
  onCtaPress,
  testID,
  containerClassName,
  titleClassName,
  descriptionClassName,
  paginationClassName,
  textLines,
  list,
  renderItem,
}: FrameProps<Slide>) {
  const id = partIds(testID);
  // `list` is spread last, so it wins over the settings written before it. A `dots` in it replaces
  // the whole object, and with it the margin and `paginationClassName`.
  return (
    <View style={tailwind.style(containerClassName)} {...testProperties(testID)}>
      {!!(title || description) && (
        <View style={tailwind`gap-2 px-4 py-6`}>
          <Copy
            look="largeTitle"
            centered
            numberOfLines={textLines}
            className={titleClassName}
            testID={id("title")}
          >
            {title}
          </Copy>
          <Copy
            look="body"
            centered
            numberOfLines={textLines}
            className={descriptionClassName}
            testID={id("description")}
          >
            {description}
          </Copy>
        </View>
      )}
      <SnapCarousel
        data={data}
        itemWidth={slideWidth}
        gap={2}
        inset={16}
        contentStyle={tailwind`pb-4`}
        testID={id("list")}
        dots={{ containerClassName: tailwind.style("my-5", paginationClassName) }}
        renderItem={renderItem}
        {...list}
      />
      {!!cta && (
        <Button
          title={cta}
          variant={ctaVariant}
          onPress={onCtaPress}
          containerClassName="mx-4 mb-6"
          testID={id("cta")}
        />
      )}
    </View>
  );
}
