import type { AllProductFieldsFragment } from "@domain/graphql/operations.generated";
import { ProductAvailabilityEnum } from "@domain/product/ProductAvailabilityEnum";
import { useGetProductsQuery } from "@domain/product/useGetProductsQuery";
import { useRecentlyViewedProductsQuery } from "@domain/recentlyViewedProducts";
import { useWishlistIds } from "@domain/wishlist";
import { useToggleFavorite } from "@domain/wishlist/useToggleFavorite";
import { useIsFocused, useNavigation } from "@react-navigation/native";
import type { StackNavigationProp } from "@react-navigation/stack";
import { Routes } from "@routes/RootNavigation";
import type { RootParams } from "@routes/routeParams";
import { useTranslation } from "react-i18next";
import type { ClassInput } from "twrnc";
import { ProductsRow } from "../Product/ProductsRow";
import { ProductTile } from "./ProductTile";

const HOUR = 60 * 60 * 1000;

type RecentlyViewedProductsProps = { title?: string; titleClassName?: ClassInput; testID?: string };

/** The products that were opened last on this device, the newest first. */
export default function RecentlyViewedProducts(props: RecentlyViewedProductsProps) {
  const { recentlyViewedProducts: ids } = useRecentlyViewedProductsQuery();
  return ids.length > 0 && <Row {...props} ids={ids} />;
}

function Row({
  title,
  titleClassName,
  testID = "",
  ids,
}: RecentlyViewedProductsProps & { ids: readonly string[] }) {
  const { t } = useTranslation();
  const navigation = useNavigation<StackNavigationProp<RootParams>>();
  // Opening a product changes the list, and must not wait for the row on the screen below.
  const enabled = useIsFocused();
  const { products, isLoading } = useGetProductsQuery(
    { ids: [...ids].reverse() },
    // Each product that is opened makes another list: kept for a day, they would pile up.
    { enabled, staleTime: HOUR, gcTime: 10_000, meta: { keepOnDevice: false } },
  );
  const wishlist = useWishlistIds();
  const toggleFavorite = useToggleFavorite();

  return (
    <ProductsRow
      title={title ?? t("recentlyViewed.title")}
      titleClassName={titleClassName}
      titleTestID="recentlyViewed"
      products={products.filter(canBeBought)}
      isLoading={isLoading}
      keyExtractor={({ id }) => `${testID}-recently-viewed-${id}`}
      renderItem={({ item, index }) => (
        <ProductTile
          product={item}
          isFavorite={wishlist.has(item.id)}
          onPress={() => navigation.push(Routes.PDP, { productId: item.id })}
          onFavoritePress={() => toggleFavorite(item.id)}
          testID={`recentlyViewed${index}`}
        />
      )}
    />
  );
}

/** What comes in variants or parts has no stock of its own. */
const canBeBought = ({ productType, availability }: AllProductFieldsFragment) =>
  productType?.master ||
  productType?.set ||
  (availability?.type !== ProductAvailabilityEnum.OUT_OF_STOCK && (availability?.ats ?? 0) > 0);
