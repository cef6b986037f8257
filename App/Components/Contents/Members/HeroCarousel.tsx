/*
 * Builds a carousel of large pictures, each with texts and a button over it, and dots on top.
 * `SnapCarousel` gets the slides and their width, and `renderItem` turns each into a `CoverTile`
 * of that same width. The slides bring their own handlers. Test ids are formed from one prefix
 * and, for what repeats, the index of the slide.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Metrics } from "@themes/Metrics";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import { Button } from "../../DesignSystem/Button/Button";
import { Copy } from "../shared/Copy";
import { CoverTile } from "../shared/CoverTile";
import { partIds } from "../shared/partIds";
import { SnapCarousel } from "../shared/SnapCarousel";

type HeroSlide = {
  image_url?: string;
  subtitle?: string;
  title?: string;
  body?: string;
  cta?: string;
  /**
   * Called by the slide's button; the picture isn't given it.
   */
  onPress?: () => void;
};

type HeroCarouselProps = {
  data: readonly HeroSlide[];
  /**
   * Serves as the carousel's item width and as the width of the picture. The two have to stay
   * equal for a slide to fill its place.
   */
  width?: number;
  height?: number;
  /**
   * Turns the gradient over the pictures on or off.
   */
  overlay?: boolean;
  testID?: string;
  containerClassName?: ClassInput;
};

/**
 * A screen 400 wide gives a height of 680. Worked out once when the module loads, so it doesn't
 * follow a later change of the window.
 */
const TALL = Metrics.screenWidth * 1.7;

export function HeroCarousel({
  data,
  width = Metrics.screenWidth,
  height = TALL,
  overlay = true,
  testID,
  containerClassName,
}: HeroCarouselProps) {
  const id = partIds(testID);
  // The dots are placed absolutely and so take no height from the slides. The 54 pixels of padding
  // under each slide's content leave them room: without it the button could end up beneath them.
  return (
    <View style={tailwind.style(containerClassName)} {...testProperties(testID)}>
      <SnapCarousel
        data={data}
        itemWidth={width}
        testID={id("carousel")}
        dots={{
          testID: id("pagination"),
          containerClassName: "absolute inset-x-0 bottom-6 mx-5",
          activeClassName: "bg-white",
          inactiveClassName: "bg-white",
        }}
        renderItem={({ item: { image_url, subtitle, title, body, cta, onPress }, index }) => (
          <View style={tailwind`grow`} {...testProperties(id("item", index))}>
            <CoverTile
              image_url={image_url}
              width={width}
              height={height}
              hasGradient={overlay}
              imageTestID={id("item_image", index)}
              gradientTestID={id("item_overlay", index)}
            >
              <View
                style={tailwind`items-center px-4 pt-6 pb-[54px]`}
                {...testProperties(id("item_content_wrapper", index))}
              >
                <Copy look="caption" centered className="mb-1" testID={id("item_subtitle", index)}>
                  {subtitle}
                </Copy>
                <Copy look="largeTitle" white centered testID={id("item_title", index)}>
                  {title}
                </Copy>
                <Copy look="body" white centered className="mt-1" testID={id("item_body", index)}>
                  {body}
                </Copy>
                <Button
                  title={cta}
                  variant="secondary"
                  onPress={onPress}
                  containerClassName="mt-4 px-8"
                  testID={id("item_cta", index)}
                />
              </View>
            </CoverTile>
          </View>
        )}
      />
    </View>
  );
}
