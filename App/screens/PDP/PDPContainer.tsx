import { LoaderContainerComponent } from "@components/DesignSystem/LoaderContainerComponent/LoaderContainerComponent";
import { useVisualSearch } from "@components/ImageSearch/useVisualSearch";
import { RefreshNotice } from "@components/PDP/RefreshNotice";
import { useGetRemoteContentQuery } from "@domain/content";
import { findSeenProduct } from "@domain/product/findSeenProduct";
import { useProductSelection } from "@domain/product/selection/useProductSelection";
import { useViewItemAnalytics } from "@domain/product/useViewItemAnalytics";
import { useRecentlyViewedProductsQuery } from "@domain/recentlyViewedProducts";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { openScreen } from "@routes/openScreen";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { AsyncStorageKeys, setAsyncStorageItem } from "@storage";
import { useLayoutEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import type { Edge } from "react-native-safe-area-context";
import { Product } from "./Product";
import { ProductUnavailable } from "./ProductUnavailable";
import { useProduct } from "./useProduct";
import { useShareButton } from "./useShareButton";

/** One product: what it is, what there is to choose, and the way into the bag. */
export function PDPContainer(props: ScreenProps<"PDP">) {
  // Some stacks lead from one product to the next in the same screen.
  return <ProductScreen key={props.route.params.productId} {...props} />;
}

function ProductScreen({ navigation, route }: ScreenProps<"PDP">) {
  const { productId } = route.params;
  const { t } = useTranslation();
  useRecentlyViewedProductsQuery(productId);

  const { product, loading, failure, retry } = useProduct(productId, navigation);
  const [seen] = useState(() => findSeenProduct(productId));
  const selection = useProductSelection({ product, mapToMaster: (product?.variants?.length ?? 0) > 1 });
  // Asked for beside the product: a teaser that came later would push what is below it.
  useGetRemoteContentQuery({ slug: `product-content-${productId}` });
  const visualSearch = useVisualSearch(navigation);

  useLogScreenAnalytics(product?.name);
  useViewItemAnalytics(product);
  useShareButton(navigation, product?.url);

  // Recommendations begin with the picture of the last product. Those on this screen read it in their effects.
  const images = product?.images;
  useLayoutEffect(() => {
    if (images?.length) setAsyncStorageItem(AsyncStorageKeys.imageUrlPDP, images[0]?.link ?? "");
  }, [images]);

  if (!product && !(loading && seen)) {
    return (
      <ProductUnavailable loading={loading} error={failure} onRetry={retry} onBack={navigation.goBack} />
    );
  }
  return (
    <LoaderContainerComponent
      variant="loader-with-text"
      title={t("imageSearch.loadingPhoto")}
      disableBackground
      loading={visualSearch.loading}
      safeEdges={edges}
      containerClassName="bg-white"
    >
      <Product
        product={selection.selectedProduct}
        seen={seen}
        selection={selection}
        onGoToBag={() => openScreen(navigation, Routes.Bag)}
        onSimilarSearchPress={(uri) =>
          void visualSearch.onHandleVisualSearch("image-cms", { id: "0", uri })()
        }
      />
      <RefreshNotice isRefreshing={selection.variationLoading} />
    </LoaderContainerComponent>
  );
}

const edges: Edge[] = ["left", "right", "bottom"];
