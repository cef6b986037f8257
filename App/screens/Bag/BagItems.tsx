/*
 * Lists the bag's lines and gives each one what it needs from elsewhere: product details, a gift
 * offer with the gifts already chosen, and whether it is a favorite. The lines and the handlers
 * come from the caller, while the lookups come from useBag and useWishlistIds, read once here for
 * the whole list and keyed by productId.
 */
import { Item, type ItemProps } from "@components/BagItem/Item";
import { RefreshControl } from "@components/DesignSystem/RefreshControl/RefreshControl";
import { type BasketLine, type ItemUpdate, useBag } from "@domain/bag";
import { useWishlistIds } from "@domain/wishlist";
import { tailwind } from "@lib/pure/tailwind";
import type { Ref } from "react";
import { FlatList, type FlatListProps, View } from "react-native";

type ListProps = Pick<
  FlatListProps<BasketLine>,
  "style" | "contentContainerStyle" | "ListHeaderComponent" | "ListFooterComponent" | "ListEmptyComponent"
>;

type LineProps = Pick<
  ItemProps,
  | "isFetchedProductDetails"
  | "disableActions"
  | "onQuantityChange"
  | "onFavoritePress"
  | "onItemPress"
  | "onSelectGiftPress"
  | "onEditGiftPress"
>;

type BagItemsProps = ListProps &
  LineProps & {
    ref?: Ref<FlatList<BasketLine>>;
    data: readonly BasketLine[];
    /**
     * The change now being sent, if there is one; it touches the line with the same itemId and no
     * other. With { itemId: "a", quantity: 3 }, line "a" gets a chosenQuantity of 3 and the rest
     * get undefined.
     */
    quantityChange?: ItemUpdate;
    refreshing: boolean;
    onRefresh: () => void;
    onRemovePress: ItemProps["onRemove"];
  };

export function BagItems({
  ref,
  data,
  quantityChange,
  refreshing,
  onRefresh,
  style,
  contentContainerStyle,
  ListHeaderComponent,
  ListFooterComponent,
  ListEmptyComponent,
  isFetchedProductDetails,
  onRemovePress,
  ...lineProps
}: BagItemsProps) {
  const bag = useBag();
  const wishlist = useWishlistIds();

  // Closes over the bag and the wishlist, so a change in either gives FlatList a new renderItem
  // and the lines are redrawn, even if data itself is the same.
  const renderLine = ({ item }: { item: BasketLine }) => {
    const offer = bag.bonusDiscountLineItemByProductId[item.productId];
    // Gifts hang on the offer's id, not on the product's, hence the two steps. A product without
    // an offer ends up with an empty list of gifts.
    const gifts = offer && bag.appliedBonusProductsByBonusDiscountLineItemId[offer.id];
    const productDetails = bag.productDetailsById[item.productId];
    return (
      <Item
        {...lineProps}
        bagItem={item}
        chosenQuantity={quantityChange?.itemId === item.itemId ? quantityChange.quantity : undefined}
        // What is known stays while it is asked for again: the lines would jump.
        isFetchedProductDetails={isFetchedProductDetails || Boolean(productDetails?.inventory)}
        productDetails={productDetails}
        bonusDiscountLineItem={offer}
        appliedBonusProducts={[...(gifts ?? [])]}
        favorited={wishlist.has(item.productId)}
        onRemove={onRemovePress}
      />
    );
  };

  // Keys are item ids, so a line keeps its state when another is removed; an empty id falls back
  // to the position.
  return (
    <FlatList
      ref={ref}
      data={data}
      keyExtractor={({ itemId }, index) => itemId || String(index)}
      renderItem={renderLine}
      ItemSeparatorComponent={Gap}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={style}
      contentContainerStyle={contentContainerStyle}
      ListHeaderComponent={ListHeaderComponent}
      ListFooterComponent={ListFooterComponent}
      ListEmptyComponent={ListEmptyComponent}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
    />
  );
}

/**
 * Defined outside BagItems so that it stays the same component across renders; one made inline
 * would remount each separator.
 */
const Gap = () => <View style={tailwind`h-2`} />;
