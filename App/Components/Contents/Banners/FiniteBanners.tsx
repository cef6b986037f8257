/*
 * Maps a list of banners to a plain animated column that doesn't scroll by itself, and passes
 * their presses to the caller.
 */
import type { CmsBanner } from "@domain/content";
import { tailwind } from "@lib/pure/tailwind";
import type { ComponentProps } from "react";
import Animated from "react-native-reanimated";
import type { ClassInput } from "twrnc";
import { Banner, type PressedBanner } from "./Banner";

/**
 * The part of the animated view's props that callers may set. All but `style` reach it through the
 * `moves` rest.
 */
type Moves = Pick<ComponentProps<typeof Animated.View>, "entering" | "exiting" | "layout" | "style">;

export type FiniteBannersProps = Moves & {
  banners: readonly CmsBanner[];
  onBannerPress: (banner: PressedBanner) => void;
  /**
   * Joined to the id as React key, `home` and `picture` giving `home-picture`, so a changed prefix
   * mounts the banners anew.
   */
  keyPrefix?: string;
  className?: ClassInput;
};

/** All banners in a column, for a place within another scrolling view. */
export const FiniteBanners = ({
  banners,
  onBannerPress,
  keyPrefix,
  className,
  style,
  ...moves
}: FiniteBannersProps) => (
  <Animated.View {...moves} style={[tailwind.style(className), style]}>
    {banners.map((banner) => (
      <Banner key={`${keyPrefix}-${banner.id}`} data={banner} onPress={onBannerPress} remote={false} />
    ))}
  </Animated.View>
);
