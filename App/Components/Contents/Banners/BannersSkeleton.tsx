/*
 * Holds the place of the banners while they load, with three grey boxes as wide as a real banner.
 * They fade together in a slow pulse, which stays off for people who ask for reduced motion.
 */
import { tailwind } from "@lib/pure/tailwind";
import { MovingView, repeat, useReducedMotion } from "@platform/motion";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { useBannerWidth } from "./useBannerWidth";

/**
 * Made once, outside the component, as it depends on nothing in it. Opacity goes from 1 to 0.5 in
 * 900 ms and then back.
 */
const pulse = repeat(
  { opacity: 1 },
  { opacity: 0.5 },
  { duration: "900ms", easing: "ease-in-out", alternates: true },
);

/** Where the banners will be, while they are on their way. */
export function BannersSkeleton() {
  const { t } = useTranslation();
  // The heights follow from this width through the aspect ratios: at 400 the boxes are 500, 250
  // and 500 high. What does not fit on the screen is cut off by the outer view.
  const width = useBannerWidth();
  const calm = useReducedMotion();

  return (
    <View role="progressbar" aria-label={t("_loading")} style={tailwind`flex-1 overflow-hidden`}>
      <MovingView style={[tailwind`gap-0.5 self-center`, { width }, !calm && pulse]}>
        <View style={[tailwind`w-full bg-background`, { aspectRatio: 0.8 }]} />
        <View style={[tailwind`w-full bg-background`, { aspectRatio: 1.6 }]} />
        <View style={[tailwind`w-full bg-background`, { aspectRatio: 0.8 }]} />
      </MovingView>
    </View>
  );
}
