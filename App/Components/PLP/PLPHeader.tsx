/*
 * Stacks banners, subcategories, the search field and the filter bar over a product grid, and
 * shifts the whole stack by the grid's scroll position. Two measured heights, of the whole header
 * and of the bar at its foot, decide how far it may go. The scroll value and both heights are
 * shared values, so following the grid needs no render. The search field is only an entrance:
 * focusing it leads to the search screen.
 */
import type { VisualSearchOffer } from "@domain/clients/SyteConnector";
import type { CmsBanner, DisplayTemplate } from "@domain/content";
import { useReanimatedLayout } from "@hooks/useReanimatedLayout";
import { tailwind } from "@lib/pure/tailwind";
import { comesByTab } from "@platform/focus";
import { layoutTransition } from "@platform/layoutTransition";
import { useNavigation } from "@react-navigation/native";
import type { StackNavigationProp } from "@react-navigation/stack";
import { Routes } from "@routes/RootNavigation";
import type { RootParams } from "@routes/routeParams";
import { useTranslation } from "react-i18next";
import { Keyboard, type LayoutChangeEvent, useWindowDimensions } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle, useDerivedValue } from "react-native-reanimated";
import type { ClassInput } from "twrnc";
import { BannersContainer } from "../Contents/Banners/BannersContainer";
import { SearchInput } from "../DesignSystem/SearchInput/SearchInput";
import { ImageSearchBoundingBoxPreview } from "../ImageSearch/ImageSearchBoundingBoxPreview";
import { PLPHeaderBar } from "./PLPHeaderBar";
import { SelectedFiltersComp } from "./SelectedFiltersComp";
import { SubcategoriesList } from "./SubcategoriesList";

/**
 * Only translationY is required; a part whose data is absent is left out or gets an empty default.
 */
type PLPHeaderProps = {
  totalResults?: number;
  onRefinePress?: () => void;
  onSortPress?: () => void;
  className?: ClassInput;
  /** Its subcategories are shown. */
  categoryId?: string;
  onSubcategoryPress?: (id: string, name: string) => void;
  /** The text that was searched for. */
  query?: string;
  onSubmitEditing?: (text: string) => void;
  onCancelPress?: () => void;
  headerBanners?: readonly CmsBanner[];
  isLoadingHeaderBanners?: boolean;
  refetchHeaderBanners?: () => void;
  /** How far the grid below is scrolled. */
  translationY: SharedValue<number>;
  onLayout?: (event: LayoutChangeEvent) => void;
  isImageSearchResults?: boolean;
  /** The picture that was searched with, what was found on it, and the feed of the chosen thing. */
  imageSearchSource?: string;
  imageSearchBounds?: readonly VisualSearchOffer[];
  activeSearchBound?: string;
  onSearchBoundPress?: (offers: string) => void;
  template?: DisplayTemplate;
};

/** Floats over the top of a grid and moves away with its content, but for the bar at its foot. */
export function PLPHeader({
  totalResults,
  onRefinePress,
  onSortPress,
  className,
  categoryId,
  onSubcategoryPress,
  query,
  onSubmitEditing,
  onCancelPress,
  headerBanners = [],
  isLoadingHeaderBanners,
  refetchHeaderBanners,
  translationY,
  onLayout,
  isImageSearchResults,
  imageSearchSource = "",
  imageSearchBounds = [],
  activeSearchBound,
  onSearchBoundPress,
  template,
}: PLPHeaderProps) {
  const { t } = useTranslation();
  const navigation = useNavigation<StackNavigationProp<RootParams>>();
  const window = useWindowDimensions();
  // Measures the header with all its parts, so a banner that loads late also lengthens the way it
  // can move.
  const whole = useReanimatedLayout();
  const bar = useReanimatedLayout();

  const { height } = whole.reanimatedLayout;
  const { height: barHeight } = bar.reanimatedLayout;
  // Apart from the style, which would be written anew with each step of the grid long after the header came to rest.
  const offset = useDerivedValue(() => {
    // A header of 300 with a bar of 50 can hide 250. With the bar known and the header still at 0,
    // the difference would be -50 and push the header down by 50; the lower bound of 0 prevents
    // that.
    const hidden = Math.max(0, height.get() - barHeight.get()); // the bar may be measured first
    // With 250 to hide, a scroll of 100 gives -100 and one of 400 gives -250, which leaves just
    // the bar. A grid pulled 30 beyond its top gives +30, so the header goes down with it.
    return -Math.min(translationY.get(), hidden);
  });
  // A transform doesn't change the layout, so moving the header doesn't set off onLayout and the
  // measured height stays put.
  const follow = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  const openSearch = (isFocused: boolean) => {
    // Losing focus also arrives here and must not navigate. Focus that came by the tab key stays
    // in the field, so that a keyboard user can type in it or move past it.
    if (!isFocused || comesByTab()) return;
    // The field has to be free for the next press when the shopper comes back.
    Keyboard.dismiss();
    // The query goes along so that the search screen can start from the same text. Push puts a new
    // screen on the stack even if a search screen is already further down.
    const search = { initFocus: true, keyword: query, autoSearch: false };
    navigation.push(Routes.Search, search);
  };

  // One banner with this prefix is enough to hide the list. Names are lowercased first, so
  // "PLP-OV-1" counts too; without banners the subcategories stay.
  const hidesSubcategories = headerBanners.some(({ name }) => name.toLowerCase().startsWith("plp-ov"));

  return (
    <Animated.View
      style={[tailwind.style("bg-screenBackground", className), follow]}
      onLayout={(event) => {
        // Both have to hear of it: the header's own measurement for the movement, and the caller
        // if it asked for the height.
        whole.onLayout(event);
        onLayout?.(event);
      }}
    >
      {isImageSearchResults && (
        <ImageSearchBoundingBoxPreview
          imageHeight={Math.min(390, window.height / 2)} // with some of the results in sight
          imageSource={imageSearchSource}
          bounds={imageSearchBounds}
          activeBound={activeSearchBound}
          onSelect={onSearchBoundPress}
        />
      )}
      <BannersContainer
        disableVirtualization
        banners={headerBanners}
        keyPrefix="plp-header"
        isLoading={isLoadingHeaderBanners}
        onRefresh={refetchHeaderBanners}
        layout={layoutTransition}
      />
      {!hidesSubcategories && (
        <Animated.View layout={layoutTransition}>
          <SubcategoriesList categoryId={categoryId} onPress={onSubcategoryPress} />
        </Animated.View>
      )}
      {!!query && (
        <Animated.View layout={layoutTransition} style={tailwind`border-t border-border py-2`}>
          <SearchInput
            value={query}
            placeholder={t("search.inputPlaceholder")}
            inputProps={{ showSoftInputOnFocus: false }}
            onFocus={openSearch}
            onSubmit={onSubmitEditing}
            onCancelPress={onCancelPress}
            testID="plp"
            containerStyle="column px-4"
          />
        </Animated.View>
      )}
      <Animated.View
        layout={layoutTransition}
        onLayout={bar.onLayout}
        style={tailwind`border-b border-border`}
      >
        <PLPHeaderBar
          totalResults={totalResults}
          onRefinePress={onRefinePress}
          onSortPress={onSortPress}
          template={template}
        />
        <SelectedFiltersComp isImageSearchResults={isImageSearchResults} />
      </Animated.View>
    </Animated.View>
  );
}
