/*
 * Shows the banners of one category, or a skeleton, an error or a note that there are none. A slot
 * at the bottom shows further content while `useContentSlot` says it is visible. When the route is
 * marked as a deep link, going back skips the screen below.
 */
import { BannersContainer } from "@components/Contents/Banners/BannersContainer";
import { BannersSkeleton } from "@components/Contents/Banners/BannersSkeleton";
import { NoBanners } from "@components/Contents/Banners/NoBanners";
import { BottomContentSlot } from "@components/Contents/BottomContentSlot";
import { useContentSlot } from "@components/Contents/useContentSlot";
import { ErrorInfo } from "@components/DesignSystem/ErrorInfo/ErrorInfo";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { useGetBannersQuery, usePromotionsScreenRemote } from "@domain/content";
import { tailwind } from "@lib/pure/tailwind";
import type { ScreenProps } from "@routes/routeParams";
import { useEffect } from "react";

/** What is on in a category. */
export function CategoryLandingScreen({ navigation, route }: ScreenProps<"CategoryLandingScreen">) {
  const { categoryId, isDeepLink } = route.params;
  // The category "women_000" asks for "clp/women_000".
  const banners = useGetBannersQuery([`clp/${categoryId}`]);
  const { contentSlot } = usePromotionsScreenRemote("Promotions");
  const slot = useContentSlot(contentSlot);

  useEffect(() => {
    if (!isDeepLink) return;
    // Below lies the screen that followed the link: nobody wants to go back to it.
    return navigation.addListener("beforeRemove", (event) => {
      const { type, payload } = event.data.action;
      // Just a single step back is caught. The `pop(2)` below raises the same event with a count
      // of 2, so it passes instead of being caught again without end.
      const isOneStep = type === "GO_BACK" || (type === "POP" && (payload as { count?: number }).count === 1);
      if (!isOneStep) return;
      event.preventDefault();
      navigation.pop(2);
    });
  }, [navigation, isDeepLink]);

  const refresh = () => void banners.refetch();
  // Banners already loaded are checked first and stay visible during a refresh or after one that
  // failed. Fetching comes before the error, so trying again after a failure shows the skeleton.
  return (
    <ScreenView containerClassName="bg-white">
      {banners.data?.length ? (
        <BannersContainer
          keyPrefix={categoryId}
          banners={banners.data}
          isLoading={banners.isLoading}
          onRefresh={refresh}
          contentContainerStyle={tailwind`pb-20`}
        />
      ) : banners.isFetching || banners.isPending ? (
        <BannersSkeleton />
      ) : banners.isError ? (
        <ErrorInfo onRefresh={refresh} />
      ) : (
        <NoBanners onRefresh={refresh} />
      )}
      {slot.isVisible && <BottomContentSlot onClose={slot.handleCloseContentSlot} />}
    </ScreenView>
  );
}
