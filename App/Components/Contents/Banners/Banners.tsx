/*
 * Lists the banners of a screen in a virtualized list and records a view the first time each is
 * seen. The list reports what is in sight, its names go into state, and an effect looks them up
 * among the current banners and logs the new ones. The same set of names is offered to the
 * components below through `VisibleBanners`. Nothing is logged while another screen is in front.
 */
import { analyticsEvents } from "@analytics";
import { RefreshControl } from "@components/DesignSystem/RefreshControl/RefreshControl";
import type { CmsBanner } from "@domain/content";
import { useIsFocused } from "@react-navigation/native";
import { type Ref, useCallback, useEffect, useRef, useState } from "react";
import { FlatList, type FlatListProps } from "react-native";
import { Banner, type PressedBanner } from "./Banner";
import { useSettledBanners } from "./useSettledBanners";
import { VisibleBanners } from "./VisibleBanners";

type BannersProps = {
  ref?: Ref<FlatList<CmsBanner>>;
  banners: readonly CmsBanner[];
  onBannerPress: (banner: PressedBanner) => void;
  loading?: boolean;
  onRefresh?: () => void;
  keyPrefix?: string;
  contentContainerStyle?: FlatListProps<CmsBanner>["contentContainerStyle"];
};

type Follow = NonNullable<FlatListProps<CmsBanner>["onViewableItemsChanged"]>;

/**
 * A banner counts as seen once 90 percent of it shows: 450 of a height of 500. It stands outside
 * the component because the list does not accept another configuration while it is mounted.
 */
const viewability = { itemVisiblePercentThreshold: 90 };

/** A screen of banners. It tells the analytics which of them were seen. */
export function Banners({
  ref,
  banners,
  onBannerPress,
  loading = true,
  onRefresh,
  keyPrefix,
  contentContainerStyle,
}: BannersProps) {
  const [visible, setVisible] = useState<ReadonlySet<string>>(new Set());
  // Ids already logged. A ref outlives redraws without causing any, so scrolling back or
  // refreshing does not count a banner twice until the list is mounted anew.
  const recorded = useRef(new Set<string>());
  const isInFront = useIsFocused(); // a link puts home below what it opens

  // The list refuses another function later.
  const follow = useCallback<Follow>(
    ({ viewableItems }) => setVisible(new Set(viewableItems.map(({ item }) => item.name))),
    [],
  );

  // Focus is among the dependencies, so banners that came into sight while the screen was covered
  // are logged when it comes to the front. A change of `banners` runs it again too, for names that
  // could not be found before.
  useEffect(() => {
    if (!isInFront) return;
    for (const name of visible) {
      const banner = banners.find((candidate) => candidate.name === name);
      if (!banner || recorded.current.has(banner.id)) continue;
      // Marked before the logging call, which is not awaited, so a second run of the effect cannot
      // log the same banner again.
      recorded.current.add(banner.id);
      void analyticsEvents.logBannerView(banner);
    }
  }, [visible, banners, isInFront]);

  const list = (
    <FlatList
      ref={ref}
      data={useSettledBanners(banners)}
      keyExtractor={({ id }) => `${keyPrefix}-${id}`}
      renderItem={({ item }) => <Banner data={item} onPress={onBannerPress} remote={false} />}
      onViewableItemsChanged={follow}
      viewabilityConfig={viewability}
      showsVerticalScrollIndicator={false}
      nestedScrollEnabled
      contentContainerStyle={contentContainerStyle}
      // iPhones can only pull to refresh what bounces.
      bounces={Boolean(onRefresh)}
      refreshControl={onRefresh && <RefreshControl refreshing={loading} onRefresh={onRefresh} />}
      // The pictures in sight come first.
      initialNumToRender={3}
      windowSize={5}
    />
  );
  return <VisibleBanners value={visible}>{list}</VisibleBanners>;
}
