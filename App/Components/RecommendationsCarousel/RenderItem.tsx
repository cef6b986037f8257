/*
 * Turns a personal recommendation into a tile. The product's fields pass through nearly unchanged,
 * while the heart's state and action come from useFavorite.
 */
import { useSignedInCustomer } from "@domain/clients/asker";
import type { RecommendedProduct } from "@domain/recommendations/useGetRecommendationProducts";
import { ProductTile } from "./ProductTile";
import { useFavorite } from "./useFavorite";

type RenderItemProps = {
  item: RecommendedProduct;
  index: number;
  handleNavigateToPDP: (productId: string) => void;
};

/** A product that is recommended on this device. */
export function RenderItem({ item, index, handleNavigateToPDP }: RenderItemProps) {
  // The colours are one text split at commas: "rojo,azul" gives two and shows the hint, while
  // "rojo", an empty text or a missing one doesn't.
  const { id, title, brand, image_link, price, sale_price, promotion, syte_colors } = item.original_data;
  const favorite = useFavorite(id);
  // Without a signed-in customer the tile gets no heart.
  const isGuest = !useSignedInCustomer();
  return (
    <ProductTile
      {...favorite}
      title={title}
      brand={brand}
      badge={item.sale_badge}
      imageLink={image_link}
      amount={price}
      discount={sale_price}
      promotion={promotion}
      isMoreColors={(syte_colors?.split(",").length ?? 0) > 1}
      showFavorite={!isGuest}
      onPress={() => handleNavigateToPDP(id)}
      testID={`recomendationProduct_${index}`}
    />
  );
}
