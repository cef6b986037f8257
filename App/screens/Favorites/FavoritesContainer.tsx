/*
 * Shows the wishlist with its count, its banners and the sheets for adding a product to the bag.
 * The rows come from useWishlist; removal goes through a mutation here, while adding is left to
 * useAddFavorite, which decides between the bag, a variant sheet and the product page. Both ways
 * of refreshing, by focus or by hand, end in the same refetch. The sheets are driven through refs,
 * so they have to be mounted before they are opened.
 */
import { AddedToBagSheet, type AddedToBagSheetHandle } from "@components/Bag/AddedToBag/AddedToBagSheet";
import { BannersContainer } from "@components/Contents/Banners/BannersContainer";
import { Counter } from "@components/DesignSystem/Counter/Counter";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { FavoritesList } from "@components/Favorites/FavoritesList";
import { HeaderTitle } from "@components/Headers/HeaderTitle";
import { VariationAttributeSheet } from "@components/PDP/Variations/VariationAttributeSheet";
import { tellFailure } from "@domain/clients/tellFailure";
import { useGetBannersQuery } from "@domain/content";
import type { Product } from "@domain/product/Product";
import { useRefreshOnFocus } from "@domain/useRefreshOnFocus";
import { useRemoveProductFromWishlistMutation, useWishlist } from "@domain/wishlist";
import { tailwind } from "@lib/pure/tailwind";
import { spendTap } from "@platform/secondTap";
import { useIsFocused } from "@react-navigation/native";
import { openScreen } from "@routes/openScreen";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useLayoutEffect, useRef } from "react";
import { useTranslation } from "react-i18next";
import { type FlatList, View } from "react-native";
import { EmptyFavorites } from "./EmptyFavorites";
import { useAddFavorite } from "./useAddFavorite";
import { useFavoritesAnalytics } from "./useFavoritesAnalytics";

/** The products that the customer has put on the wishlist. */
export function FavoritesContainer({ navigation }: ScreenProps<"Favorites">) {
  const { t } = useTranslation();
  const isFocused = useIsFocused();
  const { products, isLoading, isFetching, isError, refetch } = useWishlist();
  // Asked for apart from the wishlist, so the banners can arrive first; isUnknown holds them back
  // until then.
  const { data: banners } = useGetBannersQuery(["favorites"]);
  const list = useRef<FlatList<Product>>(null);
  const addedSheet = useRef<AddedToBagSheetHandle>(null);

  const { mutateAsync: remove, isPending: isRemoving } = useRemoveProductFromWishlistMutation();
  // What isn't named here, the two add functions and the id of the product being added, is
  // gathered in adding.
  const { sheet, selection, isAdding, ...adding } = useAddFavorite({
    navigation,
    // The ref is read when the product has been added, not when this is rendered.
    onAdded: (productId) => addedSheet.current?.open([productId]),
  });

  // The row's done runs after success and failure alike, since finally comes last. The catch
  // before it reports the failure and keeps the promise from ending in an unhandled rejection.
  const removeFavorite = (itemId: string, done: () => void) => {
    spendTap(); // the next row moves up
    remove(itemId).catch(tellFailure).finally(done);
  };

  const refresh = () => void refetch();
  useRefreshOnFocus(refresh);
  useFavoritesAnalytics(products);

  // The title is set from here because its press needs this screen's list and refetch. A layout
  // effect puts it in place before the screen is painted.
  useLayoutEffect(() => {
    // Goes to the top at once, without waiting for the answer. The list may not be there yet,
    // hence the optional call.
    const startOver = () => {
      list.current?.scrollToOffset({ offset: 0 });
      void refetch();
    };
    navigation.setOptions({
      headerTitle: () => <HeaderTitle onPress={startOver}>{t("favorites.title")}</HeaderTitle>,
    });
  }, [navigation, refetch, t]);

  const isEmpty = products.length === 0;
  // An empty list says something only once the wishlist has been told. No products with isLoading
  // or isError is unknown: no count, no banners, no refresh spinner. Three products with a failed
  // refetch are not: the rows stay and the count is 3.
  const isUnknown = isEmpty && (isLoading || isError);

  // The spinner is tied to the focus, so a refetch behind another screen doesn't show one. The
  // variant sheet is mounted when a product and an attribute are set; useAddFavorite sets both
  // before its delayed open, so the ref is filled by then.
  return (
    <ScreenView>
      <View style={tailwind`min-h-8 bg-white py-2`}>{!isUnknown && <Counter count={products.length} />}</View>
      <FavoritesList
        ref={list}
        data={products}
        onItemPress={({ id }) => navigation.navigate(Routes.PDP, { productId: id })}
        onRemovePress={removeFavorite}
        onAddToBagPress={adding.addFromRow}
        refreshing={isFocused && isFetching && !isUnknown}
        onRefresh={refresh}
        disabled={isLoading || isFetching || isRemoving}
        isAddingToBag={isAdding}
        productIdBeingAdded={adding.productIdBeingAdded}
        className={["flex-1", isEmpty ? "bg-white" : "bg-background"]}
        contentContainerStyle={tailwind`grow`}
        ListEmptyComponent={<EmptyFavorites isLoading={isLoading} isError={isError} onRetry={refresh} />}
        ListFooterComponent={
          isUnknown ? undefined : (
            <BannersContainer
              banners={banners}
              keyPrefix="favorites"
              disableVirtualization
              className="mt-2"
            />
          )
        }
      />
      {selection.selectedProduct && selection.sheetVariationAttribute && (
        <VariationAttributeSheet
          ref={sheet}
          attribute={selection.sheetVariationAttribute}
          product={selection.selectedProduct}
          selectedVariationAttributes={selection.selectedVariationAttributes}
          onSelect={selection.onSelect}
          images={selection.images}
          ctaLabel={selection.getButtonTitle()}
          isOutOfStock={selection.outOfStock}
          isLoading={selection.variationLoading}
          isAddingToBag={isAdding}
          onAddToBag={adding.addFromSheet}
          onBackPress={selection.onBackPress}
          testID="favorites_va_sheet"
        />
      )}
      <AddedToBagSheet ref={addedSheet} onGoToBagPress={() => openScreen(navigation, Routes.Bag)} />
    </ScreenView>
  );
}
