/*
 * Lists the products of the wishlist as cards with a gap between them. The products come from the
 * parent, while the ids needed for removal come from the wishlist hook, looked up by product id.
 * The parent also names the product being added, which becomes a loading state on its row and a
 * disabled state on the others.
 */
import type { Product } from "@domain/product/Product";
import { useWishlist } from "@domain/wishlist";
import { tailwind } from "@lib/pure/tailwind";
import type { Ref } from "react";
import { FlatList, type FlatListProps, View } from "react-native";
import type { ClassInput } from "twrnc";
import { RefreshControl } from "../DesignSystem/RefreshControl/RefreshControl";
import { FavoriteItem, type FavoriteItemProps } from "./FavoriteItem";

type ListProps = Pick<
  FlatListProps<Product>,
  "style" | "contentContainerStyle" | "ListHeaderComponent" | "ListFooterComponent" | "ListEmptyComponent"
>;

type FavoritesListProps = ListProps &
  Pick<FavoriteItemProps, "onAddToBagPress" | "onRemovePress"> & {
    ref?: Ref<FlatList<Product>>;
    data: readonly Product[];
    className?: ClassInput;
    onItemPress?: FavoriteItemProps["onPress"];
    refreshing: boolean;
    onRefresh: () => void;
    /** Nothing can be added now. */
    disabled?: boolean;
    isAddingToBag?: boolean;
    productIdBeingAdded?: string;
  };

export function FavoritesList({
  ref,
  data,
  className,
  style,
  onItemPress,
  onRemovePress,
  onAddToBagPress,
  refreshing,
  onRefresh,
  disabled = false,
  isAddingToBag = false,
  productIdBeingAdded,
  ...listProps
}: FavoritesListProps) {
  // A product that is not in this map gets an undefined itemId, which disables its remove button.
  const { productIdToListIdMap } = useWishlist();

  const renderFavorite = ({ item: product, index }: { item: Product; index: number }) => {
    // With A, B and C listed and B being added, B is loading while A and C are disabled. Both
    // flags matter: an id left over after adding has ended marks no row.
    const isBeingAdded = isAddingToBag && productIdBeingAdded === product.id;
    return (
      <View style={tailwind`column`}>
        <FavoriteItem
          product={product}
          itemId={productIdToListIdMap.get(product.id)}
          onPress={onItemPress}
          onRemovePress={onRemovePress}
          onAddToBagPress={onAddToBagPress}
          disabled={disabled || (isAddingToBag && !isBeingAdded)}
          loading={isBeingAdded}
          testID={`favitem${index}`}
        />
      </View>
    );
  };

  // The list props are spread first, so those set here win. Ids must be unique within data, as
  // they are the keys. In style, the caller's style comes after the classes and overrides them.
  return (
    <FlatList
      {...listProps}
      ref={ref}
      data={data}
      keyExtractor={({ id }) => id}
      renderItem={renderFavorite}
      ItemSeparatorComponent={Gap}
      showsVerticalScrollIndicator={false}
      style={[tailwind.style(className), style]}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
    />
  );
}

/**
 * Defined outside the component so that it stays the same component between renders and the
 * separators aren't mounted anew.
 */
const Gap = () => <View style={tailwind`h-2`} />;
