/*
 * Shows the shop's home: a search field, an optional content slot and the banners. The screen's
 * config and the banners are two queries; the config also decides on the slot, and a failed first
 * load of it replaces the whole screen. The search field is mainly a way to the search screen,
 * which a press opens at once and a typed keyword on submit. A press on the logo, from outside
 * this screen, reaches it through logoPress.
 */
import { AnalyticsScreenNames } from "@analytics";
import { Banners } from "@components/Contents/Banners/Banners";
import { BannersSkeleton } from "@components/Contents/Banners/BannersSkeleton";
import { NoBanners } from "@components/Contents/Banners/NoBanners";
import { useBannerPress } from "@components/Contents/Banners/useBannerPress";
import { BottomContentSlot } from "@components/Contents/BottomContentSlot";
import { useContentSlot } from "@components/Contents/useContentSlot";
import { ErrorInfo } from "@components/DesignSystem/ErrorInfo/ErrorInfo";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { SearchInput, type SearchInputRef } from "@components/DesignSystem/SearchInput/SearchInput";
import { logoPress } from "@components/Headers/logoPress";
import { PreviewBar } from "@components/Settings/PreviewDatePicker/PreviewBar";
import { type CmsBanner, useGetBannersQuery, usePromotionsScreenRemote } from "@domain/content";
import { useLater } from "@hooks/useLater";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { comesByTab } from "@platform/focus";
import { useFocusEffect } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useEffect, useRef } from "react";
import { useTranslation } from "react-i18next";
import { type FlatList, Keyboard, Platform } from "react-native";

const locations = ["home"];
/**
 * The field takes the focus without raising the soft keyboard, since a press leads to another
 * screen.
 */
const withoutKeyboard = { showSoftInputOnFocus: false };

/** The shop's first screen: what is on. */
export function PromotionsContainer({ navigation }: ScreenProps<"Home">) {
  const { t } = useTranslation();
  const field = useRef<SearchInputRef>(null);
  const list = useRef<FlatList<CmsBanner>>(null);
  const config = usePromotionsScreenRemote();
  const banners = useGetBannersQuery(locations);
  const openBanner = useBannerPress();
  const slot = useContentSlot(config.contentSlot);
  useLogScreenAnalytics(AnalyticsScreenNames.Home);
  // A link puts home below what it opens. A browser has no splash screen that fades: it shows the shop's frame as soon
  // as it can.
  const [hasContent, showContent] = useLater(() => Platform.OS !== "web" && navigation.isFocused());
  // Gaining the focus calls showContent. Until hasContent is true, nothing below the search field
  // is drawn.
  useFocusEffect(showContent);

  // Taken out of the query's result so that the effect depends on this function alone and doesn't
  // subscribe again whenever the result changes.
  const { refetch } = banners;
  // What on returns serves as the effect's cleanup. The list is scrolled after the new banners
  // have come, and is skipped if a skeleton or an error stands in its place.
  useEffect(
    () =>
      logoPress.on("press", async () => {
        await refetch();
        list.current?.scrollToOffset({ offset: 0, animated: true });
      }),
    [refetch],
  );

  // One after the other: the banners are asked for once the config's request has ended.
  const refresh = async () => {
    await config.refetch();
    await banners.refetch();
  };

  // Stands below the hooks, which have to run in each render.
  if (config.isLoadingError) return <ErrorInfo onRefresh={refresh} />;

  // A shopper who tabs into the field stays in it and can type; the keyword then goes through
  // searchFor. Any other focus opens the search screen.
  const search = (isFocused: boolean) => {
    if (!isFocused || comesByTab()) return;
    // The field has to be free for the next press when the shopper comes back.
    Keyboard.dismiss();
    navigation.navigate(Routes.Search, { initFocus: true });
  };
  // Typed on a keyboard.
  const searchFor = (keyword: string) => {
    // Cleared before leaving, so the old keyword isn't in the field on return.
    field.current?.handleClear();
    navigation.navigate(Routes.Search, { initFocus: true, keyword });
  };

  // The order of the cases matters. Banners that are there go first and stay through a refetch,
  // even a failed one. With none, a running request shows the skeleton, a failed one the error,
  // and an empty answer NoBanners: data of [] while fetching is a skeleton, and the same [] once
  // settled is NoBanners.
  return (
    <ScreenView containerClassName="bg-white">
      <PreviewBar />
      <SearchInput
        ref={field}
        testID="promoScreen"
        placeholder={t("search").toUpperCase()}
        inputProps={withoutKeyboard}
        showCancel={false}
        onFocus={search}
        onSubmit={searchFor}
        containerStyle="column mb-3 px-4"
      />
      {hasContent && slot.isVisible && <BottomContentSlot onClose={slot.handleCloseContentSlot} />}
      {!hasContent ? null : banners.data?.length ? (
        <Banners
          ref={list}
          keyPrefix="home"
          banners={banners.data}
          loading={banners.isFetching}
          onRefresh={refresh}
          onBannerPress={openBanner}
        />
      ) : banners.isFetching || banners.isPending ? (
        <BannersSkeleton />
      ) : banners.isError ? (
        <ErrorInfo onRefresh={refresh} />
      ) : (
        <NoBanners onRefresh={refresh} />
      )}
    </ScreenView>
  );
}
