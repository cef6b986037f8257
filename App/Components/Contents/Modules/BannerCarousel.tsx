/*
 * Maps the settings of a banner carousel onto ShortCarousel and leaves the drawing of a slide to
 * the caller's renderItem. Without items it draws nothing, not even the title or the button. The
 * carousel's own button reports its address through the same onPress that the callers use for
 * their slides.
 */
import { tailwind } from "@lib/pure/tailwind";
import type { ReactElement } from "react";
import { type StyleProp, useWindowDimensions, type ViewStyle } from "react-native";
import type { ButtonVariant } from "../../DesignSystem/Button/Button";
import { ShortCarousel } from "../shared/ShortCarousel";
import { CAROUSEL_ID } from "./carouselIds";

export type BannerCarouselProps<Item> = {
  items: readonly Item[];
  carouselSettings: {
    title?: string;
    description?: string;
    /**
     * Exactly 1 gives the list a side margin and no inset, more than 1 gives an inset of 16 and no
     * margin, and leaving it out gives neither.
     */
    itemsPerScreen?: number;
    autoPlay?: boolean;
    loopSlides?: boolean;
    cta?: string;
    cta_variant?: ButtonVariant;
    /**
     * Without an address a press on the carousel's button does not call onPress.
     */
    cta_url?: string;
  };
  onPress?: (url?: string) => void;
};

type Props<Item> = BannerCarouselProps<Item> & {
  renderItem: (slide: { item: Item; index: number }) => ReactElement;
  /** Of the row of items. */
  rowStyle?: StyleProp<ViewStyle>;
};

/** What the carousels of banners have in common: all but their items. */
export function BannerCarousel<Item extends { image_url?: string }>({
  items,
  carouselSettings,
  onPress,
  renderItem,
  rowStyle,
}: Props<Item>) {
  // The hook has to run before the early return, since React needs the same hooks in the same
  // order on each render. A width of 768 already counts as wide and gets dots of 13 pixels; 767
  // gets 9.
  const isWide = useWindowDimensions().width >= 768;
  if (!items?.length) return null;

  // Delivered content may lack the settings altogether, hence the empty fallback. What is left in
  // play is autoPlay and loopSlides, which the list below takes as autoPlay and loop.
  const {
    title,
    description,
    itemsPerScreen = 0,
    cta,
    cta_variant,
    cta_url,
    ...play
  } = carouselSettings ?? {};
  return (
    <ShortCarousel
      data={items}
      title={title}
      description={description}
      textLines={3}
      cta={cta}
      ctaVariant={cta_variant || "secondary"}
      onCtaPress={() => cta_url && onPress?.(cta_url)}
      testID={CAROUSEL_ID}
      renderItem={renderItem}
      list={{
        autoPlay: play.autoPlay,
        loop: play.loopSlides,
        inset: itemsPerScreen > 1 ? 16 : 0,
        style: tailwind.style("bg-white", itemsPerScreen === 1 && "mx-4"),
        contentStyle: rowStyle,
        dots: {
          containerClassName: "my-3 items-center",
          activeClassName: isWide ? "h-[13px] w-[13px]" : "h-[9px] w-[9px]",
          inactiveClassName: "bg-gray opacity-100",
        },
      }}
    />
  );
}
