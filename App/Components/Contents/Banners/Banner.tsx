/*
 * Draws one banner from the content system in one of three ways: by code delivered with it, as a
 * video, or as a picture. The first variant decides which, in that order. Presses from delivered
 * code and from the picture go through one function that calls the place's handler and then
 * records the click. The exported `Banner` wraps this in a memo, so a long list does not draw
 * unchanged banners again.
 */
import { analyticsEvents } from "@analytics";
import { FitImage } from "@components/DesignSystem/FitImage/FitImage";
import VideoPlayer from "@components/DesignSystem/VideoPlayer/VideoPlayer";
import type { BannerVariant, CmsBanner } from "@domain/content";
import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { memo } from "react";
import { Pressable, View } from "react-native";
import { deliveryOf } from "./bannerCode";
import { DeliveredBanner } from "./DeliveredBanner";
import { useBannerWidth } from "./useBannerWidth";

/** Delivered components hand over what they like. */
export type PressedBanner = { url?: string };

export type BannerProps = {
  data: CmsBanner;
  onPress: (banner: PressedBanner) => void;
  remote?: boolean;
  /** Whatever else a place tells its delivered components. */
  [property: string]: unknown;
};

function Content({ data, onPress, ...props }: BannerProps) {
  // Later variants are ignored, and a banner without any draws nothing.
  const variant = data.variants?.[0];
  if (!variant) return null;

  // Delivered code may call its `onPress` with no argument, so the banner defaults to an empty
  // object and the handler can read `url` from it. The click is recorded even then, and nobody
  // waits for the record.
  const press = (banner: PressedBanner = {}) => {
    onPress(banner);
    void analyticsEvents.logBannerClick(data.id, data.location, data.name);
  };

  const delivery = deliveryOf(data);
  // `data` and `onPress` come last so that neither the place's extra properties nor the delivery
  // can replace them; otherwise a press could go unrecorded.
  if (delivery) return <DeliveredBanner {...props} {...delivery} data={data} onPress={press} />;
  if (variant.video) {
    return (
      <View role="group" aria-label={data.name}>
        <VideoPlayer uri={variant.video} />
      </View>
    );
  }
  // The variant is spread last, so its fields win over the banner's of the same name.
  return <Picture name={data.name} variant={variant} onPress={() => press({ ...data, ...variant })} />;
}

type PictureProps = { name: string; variant: BannerVariant; onPress: () => void };

function Picture({ name, variant, onPress }: PictureProps) {
  const { image, imageWidth, imageHeight, addBottomMargin } = variant;
  // Height over width: a picture of 400 by 500 gives 1.25. When either size is missing or zero
  // there is no proportion, and the minimum height below keeps the place open.
  const proportion = imageWidth && imageHeight ? imageHeight / imageWidth : undefined;
  return (
    <Pressable
      role="button"
      aria-label={name}
      onPress={onPress}
      style={tailwind.style("self-center", addBottomMargin && "mb-4")}
    >
      <FitImage
        source={{ uri: image }}
        width={useBannerWidth()}
        proportion={proportion}
        indicatorColor={Colors.black}
        transition={200}
        containerStyle={tailwind.style("bg-background", !proportion && "min-h-24")}
      />
    </Pressable>
  );
}

/** Drawn anew only when it was edited or moved: the query keeps the object of one that comes again as it was. */
export const Banner = memo(
  Content,
  (former, next) => former.remote === next.remote && former.data === next.data,
);
