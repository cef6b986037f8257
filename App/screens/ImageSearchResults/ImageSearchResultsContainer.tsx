/*
 * Shows the products found for one part of a picture, under a header that scrolls with them, with
 * sheets for filters and sorting and a bar for the next search. The chosen offer link comes from
 * useSyteProducts, the sort id is kept here, and the filters come from useFilterSort. Together
 * these three make the list's key, so a change to one of them mounts a new list. The header and
 * the bar lie over the list, whose padding is taken from their measured heights.
 */
import { AnalyticsScreenNames } from "@analytics";
import { Button } from "@components/DesignSystem/Button/Button";
import type { GesturePageSheetHandle } from "@components/DesignSystem/GesturePageSheet/GesturePageSheet";
import { LoaderContainerComponent } from "@components/DesignSystem/LoaderContainerComponent/LoaderContainerComponent";
import { useVisualSearch } from "@components/ImageSearch/useVisualSearch";
import { HeaderScrollArea } from "@components/PLP/HeaderScrollArea";
import { PLPHeader } from "@components/PLP/PLPHeader";
import { RefineSheet } from "@components/PLP/Refine/RefineSheet";
import { SortSheet, type SortSheetHandle } from "@components/PLP/Sort/SortSheet";
import { useHeaderScroll } from "@components/PLP/useHeaderScroll";
import { useKeptPlace } from "@components/PLP/useKeptPlace";
import { ProductsList } from "@components/Product/ProductsList";
import type { OfferProduct } from "@domain/clients/mapProductsFromSyte";
import { useFilterSort } from "@domain/filters/useFilterSort";
import { syteProductsDefaultSortsOptions } from "@domain/visualSearch/syteProductsDefaultSortsOptions";
import { useSyteProducts } from "@domain/visualSearch/useSyteProducts";
import { useLayout } from "@hooks/useLayout";
import { tailwind } from "@lib/pure/tailwind";
import type { ScreenProps } from "@routes/routeParams";
import { useCallback, useLayoutEffect, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { SearchAgainBar } from "./SearchAgainBar";
import { useResultsHeader } from "./useResultsHeader";
import { useStartScreenAfterwards } from "./useStartScreenAfterwards";

/** The picture of a visual search, and the products that look like the things on it. */
export function ImageSearchResultsContainer({ navigation, route }: ScreenProps<"ImageSearchResults">) {
  const { t } = useTranslation();
  const { type, imageBase64, offers } = route.params;
  const [sortId, setSortId] = useState("relevant");
  const search = useSyteProducts(sortId);
  // While a search runs or after it has failed, the header gets no total, so that the number of
  // the former products doesn't pass for the new one. The empty text of the list is blanked during
  // the search too, else it would speak of no results too early.
  const { offerLink, setOfferLink, products, totalProducts, isFetching } = search;
  const { appliedFilters, handleClearFilters } = useFilterSort({ isImageSearchResults: true });

  const [shownOffers, setShownOffers] = useState<typeof offers>();
  // Runs while rendering: the first time because shownOffers starts undefined, later when the
  // route brings another array, compared by identity. Storing the array is what ends it, as the
  // next pass finds the two equal. The first offer becomes the chosen one; an empty array gives an
  // empty link.
  if (offers !== shownOffers) {
    setShownOffers(offers);
    setOfferLink(offers[0]?.offers ?? "");
  }
  // Filters picked among the products of one offer don't carry over to the next. The sort order
  // does, since sortId isn't touched.
  const choose = (link: string) => {
    setOfferLink(link);
    handleClearFilters();
  };

  // The list spreads listProps last, so they win over a prop of the same name written before them.
  // The same translationY goes to the header and to the reset below.
  const { listRef, translationY, headerHeight, onHeaderLayout, headerArea, listProps } =
    useHeaderScroll<OfferProduct>();
  useKeptPlace(listRef);
  // A string is compared by its content, so filters that are rebuilt with equal values keep the
  // list mounted. With link "a", the first sort order and an empty array of filters it reads
  // ["a","relevant",[]]; tapping offer "b" changes it. The new list starts at offset zero without
  // a scroll event, so the header's shift has to be reset by hand, before the paint.
  const listKey = JSON.stringify([offerLink, sortId, appliedFilters]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new list stands at its top, and doesn't tell it.
  useLayoutEffect(() => translationY.set(0), [listKey, translationY]);

  // The sheets are opened through these handles, so opening one needs no state here and doesn't
  // render the results again.
  const refineSheet = useRef<GesturePageSheetHandle>(null);
  const sortSheet = useRef<SortSheetHandle>(null);
  // The bar's height becomes the bottom padding of the list, so that the last row can be scrolled
  // clear of it.
  const bar = useLayout();
  const visualSearch = useVisualSearch(navigation);

  // Kept stable because useResultsHeader has it among the dependencies of its effect: a new
  // function at each render would set the header options each time.
  const scrollToTop = useCallback(
    () => listRef.current?.scrollToOffset({ offset: 0, animated: true }),
    [listRef],
  );
  useResultsHeader(navigation, scrollToTop);
  // Leaving the screen clears the filters as well, before the hook decides whether the start
  // screen should follow.
  useStartScreenAfterwards(navigation, handleClearFilters);

  return (
    <LoaderContainerComponent
      variant="loader-with-text"
      title={t("imageSearch.loadingPhoto")}
      loading={visualSearch.loading || isFetching}
    >
      {/* One layer, so that the loader lies over the header too. */}
      <View style={tailwind`z-0 flex-1`}>
        <HeaderScrollArea {...headerArea}>
          <PLPHeader
            isImageSearchResults
            imageSearchSource={imageBase64}
            imageSearchBounds={offers}
            activeSearchBound={offerLink}
            onSearchBoundPress={choose}
            totalResults={isFetching || search.isError ? undefined : totalProducts}
            onRefinePress={() => refineSheet.current?.open()}
            onSortPress={() => sortSheet.current?.open()}
            translationY={translationY}
            onLayout={onHeaderLayout}
          />
        </HeaderScrollArea>
        <ProductsList
          // Rows that the list measured for other products would stand over one another.
          key={listKey}
          ref={listRef}
          data={products}
          hideSearch
          screenName={AnalyticsScreenNames.ImageSearch}
          {...(isFetching && { emptyListText: "" })}
          maintainVisibleContentPosition={noAnchor}
          alwaysBounceVertical
          overScrollMode="always"
          contentContainerStyle={{ paddingTop: headerHeight, paddingBottom: bar.height }}
          ListFooterComponent={
            search.isError ? (
              <Button title={t("retry")} variant="tertiary" onPress={() => void search.refetch()} />
            ) : undefined
          }
          {...listProps}
        />
        <SearchAgainBar type={type} onSearch={visualSearch.onHandleVisualSearch} onLayout={bar.onLayout} />
      </View>
      <RefineSheet
        ref={refineSheet}
        isImageSearchResults
        refinements={search.refinements}
        total={totalProducts}
        loading={false}
        analyticsScreenName={AnalyticsScreenNames.ImageSearch}
      />
      <SortSheet
        ref={sortSheet}
        data={syteProductsDefaultSortsOptions}
        value={sortId}
        onSelectSortId={({ id }) => setSortId(id)}
        analyticsScreenName={AnalyticsScreenNames.ImageSearch}
      />
      {visualSearch.cropper}
    </LoaderContainerComponent>
  );
}

/** Else rows that are measured on the way would stop the list from scrolling to its top. */
const noAnchor = { disabled: true };
