/*
 * Shows a row of recommended products from one of two sources, picked by the type. The outer
 * component prepares what both share, the title and the way to a product's screen, and renders one
 * of two inner components. Each of these runs its own query and hands products and loading state
 * to ProductsRow, with the tile that fits the shape of its products.
 */
import { recentlyViewedState } from "@domain/recentlyViewedProducts";
import { useGetRecommendationProducts } from "@domain/recommendations/useGetRecommendationProducts";
import { useRecommendedProductsByUrlQuery } from "@domain/recommendations/useRecommendedProductsByUrlQuery";
import { useNavigation } from "@react-navigation/native";
import type { StackNavigationProp } from "@react-navigation/stack";
import { Routes } from "@routes/RootNavigation";
import type { RootParams } from "@routes/routeParams";
import { AsyncStorageKeys, getAsyncStorageItem } from "@storage";
import { useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import type { ClassInput } from "twrnc";
import { ProductsRow } from "../Product/ProductsRow";
import { RenderItem } from "./RenderItem";
import { RenderItemFromURL } from "./RenderItemFromURL";

type RecommendationsCarouselProps = {
  /** "pdp": what looks like the product that was opened last. Any other: what suits the shopper. */
  type?: string;
  /** The shopper is looking at it. */
  productID?: string;
  /**
   * Replaces the translated default; an empty title is kept, as only null or undefined fall back.
   */
  title?: string;
  titleClassName?: ClassInput;
};

export default function RecommendationsCarousel({
  type,
  productID,
  title,
  titleClassName,
}: RecommendationsCarouselProps) {
  const { t } = useTranslation();
  const navigation = useNavigation<StackNavigationProp<RootParams>>();
  const row = {
    title: title ?? t("recommendedProduct.title"),
    titleClassName,
    titleTestID: "products_recomandation",
  };
  // Pushes rather than navigates, so a product opened from another product's screen gets a screen
  // of its own and going back leads to the former.
  const handleNavigateToPDP = (productId: string) => navigation.push(Routes.PDP, { productId });
  const props = { row, handleNavigateToPDP };
  // Two components rather than a condition round the hooks: the query that isn't needed never
  // runs, and the order of hooks stays fixed. A change of type mounts the other one afresh.
  return type === "pdp" ? <Lookalikes {...props} /> : <Personal {...props} productID={productID} />;
}

type VariantProps = {
  /**
   * Spread into ProductsRow, so its keys must be names of that component's properties.
   */
  row: { title: string; titleClassName?: ClassInput; titleTestID: string };
  handleNavigateToPDP: (productId: string) => void;
};

/**
 * Products whose picture resembles the stored one, without the opened product itself.
 */
function Lookalikes({ row, handleNavigateToPDP }: VariantProps) {
  // After the mount: only then has the product screen stored what it opens.
  const [opened, setOpened] = useState({ imageUrl: "", id: "" });
  // Runs once for each mount; a picture stored later isn't picked up until the row is mounted
  // again.
  useEffect(() => {
    // With no stored picture the address stays empty.
    const imageUrl = getAsyncStorageItem(AsyncStorageKeys.imageUrlPDP) ?? "";
    // The newest id is the last: of ["a", "b"] it takes "b". With an empty list the id is "", and
    // the filter looks for that instead.
    setOpened({ imageUrl, id: recentlyViewedState.ids.at(-1) ?? "" });
  }, []);
  // The first render asks with an empty address; the real one follows when the effect has set the
  // state.
  const { data, isLoading } = useRecommendedProductsByUrlQuery(opened.imageUrl);
  return (
    <ProductsRow
      {...row}
      // Nothing looks more like a product than itself.
      products={data?.filter(({ productId }) => productId !== opened.id)}
      isLoading={isLoading}
      keyExtractor={({ productId }) => productId}
      renderItem={(tile) => <RenderItemFromURL {...tile} handleNavigateToPDP={handleNavigateToPDP} />}
    />
  );
}

/**
 * Suggestions for the shopper; productID is passed on to the query and may be missing.
 */
function Personal({ row, handleNavigateToPDP, productID }: VariantProps & { productID?: string }) {
  const { recommendationProducts, isLoading } = useGetRecommendationProducts(productID);
  return (
    <ProductsRow
      {...row}
      products={recommendationProducts}
      isLoading={isLoading}
      keyExtractor={({ original_data }) => original_data.id}
      renderItem={(tile) => <RenderItem {...tile} handleNavigateToPDP={handleNavigateToPDP} />}
    />
  );
}
