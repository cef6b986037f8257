/*
 * Chooses how the banners of a place are laid out and gives both layouts the same press handler. A
 * place that scrolls by itself gets the virtualized `Banners`; one inside another scrolling view
 * gets `FiniteBanners`.
 */
import type { CmsBanner } from "@domain/content";
import type { Ref } from "react";
import type { FlatList, FlatListProps } from "react-native";
import { Banners } from "./Banners";
import { FiniteBanners, type FiniteBannersProps } from "./FiniteBanners";
import { useBannerPress } from "./useBannerPress";

type BannersContainerProps = Omit<FiniteBannersProps, "banners" | "onBannerPress"> & {
  ref?: Ref<FlatList<CmsBanner>>;
  banners?: readonly CmsBanner[];
  /** For a place within another scrolling view. */
  disableVirtualization?: boolean;
  onRefresh?: () => void;
  isLoading?: boolean;
  contentContainerStyle?: FlatListProps<CmsBanner>["contentContainerStyle"];
};

/** The banners of a place. A press opens their link. */
export function BannersContainer({
  ref,
  banners = [],
  keyPrefix,
  disableVirtualization,
  onRefresh,
  isLoading,
  contentContainerStyle,
  ...column
}: BannersContainerProps) {
  // The hook is called before the choice below, since hooks must run in the same order at each
  // draw.
  const list = { banners, keyPrefix, onBannerPress: useBannerPress() };
  // This way out leaves `ref`, `onRefresh`, `isLoading` and `contentContainerStyle` unused. The
  // scrolling list in turn does not receive the remaining `column` properties.
  if (disableVirtualization) return <FiniteBanners {...list} {...column} />;
  const scrolling = { onRefresh, loading: isLoading, contentContainerStyle };
  return <Banners ref={ref} {...list} {...scrolling} />;
}
