/*
 * Works out which banner slots a list of products has, asks for their banners in one query and
 * puts the filled ones in as rows of their own. Without banners the products come back as they
 * are.
 */
import { bannerSlot, PLPBannerSeparator } from "@components/PLP/PLPBannerSeparator";
import { gridColumns } from "@components/Product/ProductsList";
import { useGetBannersQuery } from "@domain/content";
import type { ProductSearchHit } from "@domain/product/useProductSearchQuery";
import type { ReactElement } from "react";
import { useWindowDimensions } from "react-native";

export type ListRow = { productId: string; wholeRow?: ReactElement };

/**
 * The products with the banners that stand between them. These are planned for each two products, whatever the
 * number of columns: they come where the next row ends.
 */
export function useBannersBetweenRows(products: ProductSearchHit[], location: string): ListRow[] {
  const columns = gridColumns(useWindowDimensions().width);
  const slots = products
    .filter((_, index) => index % 2 === 0)
    .map((_, pair) => bannerSlot(location, 2 * pair + 1));
  const { data: banners = [] } = useGetBannersQuery(slots);
  if (banners.length === 0) return products;

  // A banner whose location is "*" fills every slot.
  const isFilled = (slot?: string) => banners.some((banner) => [slot, "*"].includes(banner.location));
  return products.flatMap((product, index): ListRow[] => {
    const end = index + 1;
    if (end % columns || end === products.length) return [product];
    // Takes the pairs completed in this row. With 3 columns, the row ending at 3 gives pair 0,
    // number 1; the row ending at 6 gives pairs 1 and 2, numbers 3 and 5. Nothing follows the last
    // product.
    const pairs = range(Math.floor((end - columns) / 2), Math.floor(end / 2));
    const filled = pairs.filter((pair) => isFilled(slots[pair])).map((pair) => 2 * pair + 1);
    return [
      product,
      ...filled.map((orderedNumber) => ({
        productId: `separator-plp-${orderedNumber}`,
        wholeRow: <PLPBannerSeparator location={location} orderedNumber={orderedNumber} />,
      })),
    ];
  });
}

const range = (start: number, end: number) => Array.from({ length: end - start }, (_, step) => start + step);
