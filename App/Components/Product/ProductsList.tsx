import type { DisplayTemplate } from "@domain/content";
import { getPromotion, hasMoreColors } from "@domain/product/useProductDetails";
import { useWishlistIds } from "@domain/wishlist";
import { useToggleFavorite } from "@domain/wishlist/useToggleFavorite";
import type { FlashListRef } from "@shopify/flash-list";
import { Metrics } from "@themes/Metrics";
import type { ReactElement, Ref } from "react";
import { useTranslation } from "react-i18next";
import { useWindowDimensions, View } from "react-native";
import { PaginatedList, type PaginatedListProps } from "../DesignSystem/PaginatedList/PaginatedList";
import { type ListedProduct, ProductListItem } from "./ProductListItem";

type Item = ListedProduct & {
  /** Stands across the whole grid, in place of a tile. */
  wholeRow?: ReactElement;
};

type ProductsListProps<Product extends Item> = Omit<PaginatedListProps<Product>, "data"> & {
  ref?: Ref<FlashListRef<Product>>;
  data?: readonly Product[] | null;
  /** One scrolling row in place of the grid. */
  horizontal?: boolean;
  /** No buttons for similar products. */
  hideSearch?: boolean;
  /** What was searched for, to be told when nothing is found. */
  searchQuery?: string;
  onSearchPress?: (product: Product, picture: string) => void;
  screenName?: string;
  template?: DisplayTemplate;
};

/** Products as a grid of tiles, or as one row of them. The caller owns the data and the paging. */
export function ProductsList<Product extends Item>({
  data,
  horizontal = false,
  hideSearch,
  searchQuery,
  onSearchPress,
  screenName,
  template,
  ItemSeparatorComponent = horizontal ? ColumnSeparator : RowSeparator,
  ListFooterComponent,
  contentContainerStyle,
  ...props
}: ProductsListProps<Product>) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const wishlist = useWishlistIds();
  const toggleFavorite = useToggleFavorite();
  const toggle = ({ productId }: Product) => toggleFavorite(productId);
  const columns = horizontal ? 1 : gridColumns(width);
  const products = data ?? [];
  const tile = horizontal ? { width: width / 2.5, marginRight: GUTTER } : styles.cell;

  const rowOf = (position: number) => {
    const first = 1 + products.findLastIndex(({ wholeRow }, index) => wholeRow && index < position);
    const start = position - ((position - first) % columns);
    return products.slice(start, start + columns);
  };
  const rowsBefore = (index: number) => products.slice(0, index).filter(({ wholeRow }) => wholeRow).length;

  return (
    <PaginatedList
      listName="ProductsList"
      keyExtractor={productId}
      numColumns={columns}
      overrideItemLayout={spanWholeRow}
      getItemType={kindOf}
      emptyListText={
        searchQuery ? t("search.noResultsFound.title", { searchQuery }) : t("search.noProductsFound")
      }
      emptyListSubText={searchQuery && t("search.noResultsFound.subtitle")}
      {...props}
      data={data}
      horizontal={horizontal}
      ItemSeparatorComponent={ItemSeparatorComponent}
      ListFooterComponent={ListFooterComponent && <View style={tile}>{ListFooterComponent}</View>}
      contentContainerStyle={[!horizontal && styles.grid, contentContainerStyle]}
      renderItem={({ item, index }) =>
        item.wholeRow ? (
          <View style={tile}>{item.wholeRow}</View>
        ) : (
          <ProductListItem
            product={item}
            index={index - rowsBefore(index)}
            selected={wishlist.has(item.productId)}
            onFavoritePress={toggle}
            onSearchPress={onSearchPress}
            hideSearch={hideSearch || Boolean(template?.plp?.hideSimilarProduct)}
            screenName={screenName}
            template={template}
            style={tile}
            besidePromotion={rowOf(index).some(getPromotion)}
            besideMoreColors={rowOf(index).some(hasMoreColors)}
          />
        )
      }
    />
  );
}

const GUTTER = 4;
/** From three of these on there is room for a third column. */
const TABLET_TILE = 250;
export const gridColumns = (width: number) => Math.max(2, Math.floor(width / TABLET_TILE));

/** The cells of the grid are equally wide: half a gutter around each tile, and none at the screen's edges. */
const styles = {
  cell: { marginHorizontal: GUTTER / 2 },
  grid: { marginHorizontal: -GUTTER / 2 },
};

const kindOf = ({ wholeRow }: Item) => (wholeRow ? "row" : "tile");
const spanWholeRow = (layout: { span?: number }, item: Item, _index: number, columns: number) => {
  if (item.wholeRow) layout.span = columns;
};

const productId = ({ productId }: ListedProduct) => productId;
const RowSeparator = () => <View style={{ height: Metrics.doubleBaseMargin }} />;
const ColumnSeparator = () => <View style={{ width: Metrics.tinyMargin }} />;
