import { tailwind } from "@lib/tailwind";
import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import Animated, {
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from "react-native-reanimated";
import { useBannerWidth } from "./useBannerWidth";

/** Where the banners will be, while they are on their way. */
export function BannersSkeleton() {
  const { t } = useTranslation();
  const width = useBannerWidth();
  const calm = useReducedMotion();
  const opacity = useSharedValue(1);

  useEffect(() => {
    if (!calm) opacity.value = withRepeat(withTiming(0.5, { duration: 900 }), -1, true);
  }, [calm, opacity]);
  const pulse = useAnimatedStyle(() => ({ opacity: opacity.value }));

  return (
    <View role="progressbar" aria-label={t("_loading")} style={tailwind`flex-1 overflow-hidden`}>
      <Animated.View style={[tailwind`gap-0.5 self-center`, { width }, pulse]}>
        <View style={[tailwind`w-full bg-background`, { aspectRatio: 0.8 }]} />
        <View style={[tailwind`w-full bg-background`, { aspectRatio: 1.6 }]} />
        <View style={[tailwind`w-full bg-background`, { aspectRatio: 0.8 }]} />
      </Animated.View>
    </View>
  );
}
