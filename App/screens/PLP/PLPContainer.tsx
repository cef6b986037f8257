/*
 * Draws the products of a category or a search as a list under a header, with sheets to refine and
 * to sort. The route and the chosen filters give one request; its JSON text tells one list from
 * another, and a change of it mounts the list anew. The products found are mixed with the banners
 * that stand between them before they reach the list, while header and footer get theirs apart. A
 * new search, or one that finds a single product, replaces this screen; a subcategory is pushed
 * over it.
 */
import { AnalyticsScreenNames } from "@analytics";
import { BannersContainer } from "@components/Contents/Banners/BannersContainer";
import type { GesturePageSheetHandle } from "@components/DesignSystem/GesturePageSheet/GesturePageSheet";
import { LoaderContainerComponent } from "@components/DesignSystem/LoaderContainerComponent/LoaderContainerComponent";
import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import { useVisualSearch } from "@components/ImageSearch/useVisualSearch";
import { HeaderScrollArea } from "@components/PLP/HeaderScrollArea";
import { PLPHeader } from "@components/PLP/PLPHeader";
import { ProductSearchVitalsOverlay } from "@components/PLP/ProductSearchVitalsOverlay";
import { RefineSheet } from "@components/PLP/Refine/RefineSheet";
import { SortSheet, type SortSheetHandle } from "@components/PLP/Sort/SortSheet";
import { useHeaderScroll } from "@components/PLP/useHeaderScroll";
import { useKeptPlace } from "@components/PLP/useKeptPlace";
import { ProductsList } from "@components/Product/ProductsList";
import { useCategoryBanner } from "@domain/category/useCategoryBanner";
import { useGetBannersQuery } from "@domain/content";
import { useCustomTemplate } from "@domain/content/useCustomTemplate";
import { useProductSearchQuery } from "@domain/product";
import { searchListParams } from "@domain/product/productListPaths";
import { useLastGood } from "@domain/useLastGood";
import { tailwind } from "@lib/pure/tailwind";
import { decodeEscapes } from "@lib/pure/text/decodeEscapes";
import { useIsFocused } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useCallback, useEffect, useLayoutEffect, useRef } from "react";
import { useTranslation } from "react-i18next";
import { type ListRow, useBannersBetweenRows } from "./useBannersBetweenRows";
import { useBannersInTime } from "./useBannersInTime";
import { useMissedPage } from "./useMissedPage";
import { usePLPHeaderOptions } from "./usePLPHeaderOptions";
import { useProductListAnalytics } from "./useProductListAnalytics";
import { useProductListFilters } from "./useProductListFilters";

/** The products of a category or of a text search. */
export function PLPContainer({ navigation, route }: ScreenProps<"PLP">) {
  const { t } = useTranslation();
  // A route without params counts as one without category, query or title, so reading these can't
  // throw.
  const { categoryId, query } = route.params ?? {};
  const title = decodeEscapes(route.params?.title ?? "");
  const listName = title || query;

  // The measured `headerHeight` becomes the list's top padding, so the first row starts below the
  // header. `listProps` is spread last on the list and wins over a prop of the same name set
  // there.
  const { listRef, translationY, headerHeight, onHeaderLayout, headerArea, listProps } =
    useHeaderScroll<ListRow>();
  useKeptPlace(listRef);
  // The sheets are opened through their handles, so a press on refine or sort changes no state
  // here.
  const refineSheet = useRef<GesturePageSheetHandle>(null);
  const sortSheet = useRef<SortSheetHandle>(null);

  const { request, onSetSortId } = useProductListFilters({ navigation, route, listRef });
  // `request` is a new object in each render, but equal contents give equal text. Choosing a sort
  // adds `"sort":"…"` to it, which is enough for a new key: the list is mounted again and the
  // header's offset goes back to 0.
  const listKey = JSON.stringify(request);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new list stands at its top, and doesn't tell it.
  useLayoutEffect(() => translationY.set(0), [listKey, translationY]);

  const search = useProductSearchQuery(request);
  // Only options that aren't empty count as good here, for a new request may have none to show
  // until it is answered.
  const sortOptions = useLastGood(search.sortOptions, search.sortOptions.length > 0) ?? [];
  const { products, total, error } = search;
  const isLoading = search.status === "pending";
  // What is there stays when a further page can't be had.
  const hasFailed = error !== null && products.length === 0;

  const template = useCustomTemplate({ categoryId });
  const bannerLocation = useCategoryBanner(categoryId);
  const headerBanners = useGetBannersQuery([template?.templateBannerLocation ?? "", bannerLocation]);
  // Once the first product is there, a banner that arrives late is held back until a list without
  // products comes again.
  const bannersInTime = useBannersInTime(headerBanners.data, products.length > 0);
  const { data: footerBanners } = useGetBannersQuery(["plp"]);
  // Rows can hold banners too, so whatever asks how many products there are must count `products`,
  // not `rows`.
  const rows = useBannersBetweenRows(products, bannerLocation);

  // Its identity has to stay the same between renders: the effect that sets the header's options
  // depends on it and would otherwise run each time.
  const scrollToTop = useCallback(
    () => listRef.current?.scrollToOffset({ offset: 0, animated: true }),
    [listRef],
  );
  usePLPHeaderOptions({ navigation, title, isSearch: Boolean(query), onTitlePress: scrollToTop });
  useProductListAnalytics(search, title, query);

  const visualSearch = useVisualSearch(navigation);
  const isFocused = useIsFocused();
  // Only a search leads straight to its product; a category that holds a single one is still shown
  // as a list.
  const onlyProduct = query && products.length === 1 ? products[0]?.productId : undefined;
  useEffect(() => {
    // The answer may come while another screen covers this one, so the move waits for the focus.
    // It replaces the list rather than being pushed over it: on the way back, the list would open
    // the same product again.
    if (isFocused && onlyProduct) navigation.replace(Routes.PDP, { productId: onlyProduct });
  }, [isFocused, onlyProduct, navigation]);

  const searchAgain = (text: string) => {
    // Blank text is ignored. Each search takes the place of the last, so going back doesn't lead
    // through all of them.
    if (text.trim()) navigation.replace(Routes.PLP, searchListParams(text));
  };
  const retry = () => void search.refetch();
  const loadMore = () => {
    // The list's end, the footer's retry and `useMissedPage` all come through here, so a page that
    // is already under way isn't asked for twice.
    if (search.hasNextPage && !search.isFetchingNextPage) void search.fetchNextPage();
  };
  useMissedPage(search, loadMore);

  // A failure shows in one of two places. With products there and a further page to get, the
  // footer offers `loadMore`; with none, the list's empty content offers `retry`.
  // `ListEmptyComponent` is passed only then, since even an undefined value would be a prop that
  // is set. The header gets no total while it is unknown, rather than a wrong one.
  return (
    <LoaderContainerComponent
      variant="loader-with-text"
      title={t("imageSearch.loadingPhoto")}
      disableBackground
      loading={visualSearch.loading}
    >
      <HeaderScrollArea {...headerArea}>
        <PLPHeader
          totalResults={isLoading || hasFailed ? undefined : total}
          onRefinePress={() => refineSheet.current?.open()}
          onSortPress={() => sortSheet.current?.open()}
          className={query ? undefined : "border-t border-border"}
          categoryId={request.categoryId}
          onSubcategoryPress={(id, name) => navigation.push(Routes.PLP, { categoryId: id, title: name })}
          query={query}
          onSubmitEditing={searchAgain}
          onCancelPress={navigation.goBack}
          headerBanners={bannersInTime}
          isLoadingHeaderBanners={headerBanners.isLoading}
          refetchHeaderBanners={headerBanners.refetch}
          translationY={translationY}
          onLayout={onHeaderLayout}
          template={template}
        />
      </HeaderScrollArea>
      <ProductsList
        // Rows that the list measured for other products would stand over one another.
        key={listKey}
        ref={listRef}
        data={rows}
        template={template}
        searchQuery={query}
        screenName={AnalyticsScreenNames.PLP}
        onSearchPress={(_, uri) => void visualSearch.onHandleVisualSearch("image-cms", { id: "0", uri })()}
        loading={isLoading}
        fetching={search.isFetching}
        refreshing={search.isRefetching}
        isLastPage={!search.hasNextPage}
        onRefresh={retry}
        onEndReached={loadMore}
        maintainVisibleContentPosition={noAnchor}
        alwaysBounceVertical
        overScrollMode="always"
        contentContainerStyle={[tailwind.style(template?.plp?.background), { paddingTop: headerHeight }]}
        listEmptyContainerClassName="h-52 items-center justify-center"
        ListFooterComponent={
          <>
            {error && search.hasNextPage && <LoadFailure onRetry={loadMore} />}
            {!isLoading && !hasFailed && (
              <BannersContainer
                banners={footerBanners}
                keyPrefix="plp"
                disableVirtualization
                className="mt-5"
              />
            )}
          </>
        }
        {...(hasFailed && { ListEmptyComponent: <LoadFailure onRetry={retry} /> })}
        {...listProps}
      />
      <RefineSheet
        ref={refineSheet}
        refinements={search.refinements}
        initialCategoryId={categoryId}
        total={total}
        loading={isLoading}
        analyticsScreenName={listName}
      />
      <SortSheet
        ref={sortSheet}
        data={sortOptions}
        loading={isLoading}
        error={error}
        value={request.sort ?? sortOptions[0]?.id} // the server orders by its first, unless told
        onSelectSortId={onSetSortId}
        analyticsScreenName={listName}
      />
      <ProductSearchVitalsOverlay {...search} error={undefined} productsFetchCount={products.length} />
    </LoaderContainerComponent>
  );
}

/** Else a list that is filtered anew would follow one product to its new place. */
const noAnchor = { disabled: true };
