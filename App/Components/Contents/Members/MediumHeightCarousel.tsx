/*
 * Combines one fixed banner picture with a looping carousel of sample texts that moves on by
 * itself. The picture isn't part of the slides and so is drawn once. The dots lie absolutely
 * within the lower padding of the slides.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Metrics } from "@themes/Metrics";
import { View } from "react-native";
import { Copy } from "../shared/Copy";
import { MediumBanner } from "../shared/MediumBanner";
import { SnapCarousel } from "../shared/SnapCarousel";
import { samples } from "../shared/samples";

const { title, body } = samples.holiday;
/**
 * One sample makes three distinct slides: a title `Gifts` is followed by `Gifts 2` and `Gifts 3`.
 * Made outside the component, the array stays the same from render to render.
 */
const slides = [
  { title, body },
  { title: `${title} 2`, body: `2 ${body}` },
  { title: `${title} 3`, body: `3 ${body}` },
];

/** The texts move, the picture above them stays. */
export const MediumHeightCarousel = () => (
  <View>
    <MediumBanner imageTestID="banner-image" />
    <SnapCarousel
      data={slides}
      itemWidth={Metrics.screenWidth}
      autoPlay
      interval={5000}
      loop
      testID="swiper"
      dots={{ activeTestID: "swiper-dot-active", containerClassName: "absolute inset-x-0 bottom-4" }}
      renderItem={({ item }) => (
        <View style={tailwind`min-h-[250px] grow justify-center gap-2 px-4 pt-6 pb-12`}>
          <Copy look="largeTitle" centered>
            {item.title}
          </Copy>
          <Copy look="body" centered>
            {item.body}
          </Copy>
        </View>
      )}
    />
  </View>
);
