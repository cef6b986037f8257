import type { CmsBanner } from "@domain/content";
import { useOpenLink } from "@hooks/useOpenLink";
import { getPath } from "@lib/links/getPath";
import { openUrl } from "@lib/links/openUrl";
import { useNavigation } from "@react-navigation/native";
import type { Ref } from "react";
import type { FlatList, FlatListProps } from "react-native";
import type { PressedBanner } from "./Banner";
import { Banners } from "./Banners";
import { FiniteBanners, type FiniteBannersProps } from "./FiniteBanners";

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
  const openLink = useOpenLink(useNavigation());

  const open = ({ url }: PressedBanner) => {
    if (!url?.includes("//")) return;
    const path = getPath(url);
    if (typeof path === "string") void openLink(path);
    else void openUrl(path.linkPath);
  };

  const list = { banners, keyPrefix, onBannerPress: open };
  if (disableVirtualization) return <FiniteBanners {...list} {...column} />;
  const scrolling = { onRefresh, loading: isLoading, contentContainerStyle };
  return <Banners ref={ref} {...list} {...scrolling} />;
}
