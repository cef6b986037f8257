/*
 * Turns a product found by picture into a tile. Unlike the personal recommendations, its prices,
 * picture and promotion are worked out by useProductDetails first.
 */
import type { OfferProduct } from "@domain/clients/mapProductsFromSyte";
import { useProductDetails } from "@domain/product/useProductDetails";
import { ProductTile } from "./ProductTile";
import { useFavorite } from "./useFavorite";

type RenderItemFromURLProps = {
  item: OfferProduct;
  index: number;
  handleNavigateToPDP: (productId: string) => void;
};

/** A product that looks like one on a picture. */
export function RenderItemFromURL({ item, index, handleNavigateToPDP }: RenderItemFromURLProps) {
  const { productId, productName, brandName } = item;
  const favorite = useFavorite(productId);
  // Also decides on the heart, through isAvailableForWishlist. No badge is passed on, so these
  // tiles show none.
  const details = useProductDetails(item);
  return (
    <ProductTile
      {...favorite}
      title={productName}
      brand={brandName}
      imageLink={details.mainImage}
      amount={details.price}
      discount={details.discount}
      promotion={details.promotion?.calloutMsg}
      isMoreColors={details.hasMoreColors}
      showFavorite={details.isAvailableForWishlist}
      onPress={() => handleNavigateToPDP(productId)}
      testID={`recomendationProduct_${index}`}
    />
  );
}
