/*
 * Renders one product of a set with its gallery, facts, choices and actions, and keeps the set
 * informed of the variant in view. The member passed in may be replaced by a fuller record from a
 * query; that record feeds the selection, and the product the selection yields is what the rest of
 * the component shows and reports. The inline selectors and the sheet work on the same selection,
 * so a choice made in either shows in both.
 */
import { useGetProductQuery } from "@domain/graphql/documents.generated";
import type { Product } from "@domain/product/Product";
import { attributeToChoose } from "@domain/product/selection/choice";
import { useProductSelection } from "@domain/product/selection/useProductSelection";
import { tailwind } from "@lib/pure/tailwind";
import { useNavigation } from "@react-navigation/native";
import type { StackNavigationProp } from "@react-navigation/stack";
import { Routes } from "@routes/RootNavigation";
import type { RootParams } from "@routes/routeParams";
import { useEffectEvent, useLayoutEffect } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { Availability } from "../../Product/Availability";
import { MediaCarousel } from "../Gallery/MediaCarousel";
import { ProductContent } from "../ProductContent/ProductContent";
import { ProductHeading } from "../ProductHeading";
import { infoSections } from "../ProductInfoAccordion/infoSections";
import { ProductInfoAccordion } from "../ProductInfoAccordion/ProductInfoAccordion";
import { RefreshNotice } from "../RefreshNotice";
import { SpecialSalesNotice } from "../SpecialSalesNotice";
import { SupplementaryContentLink } from "../SupplementaryContentLink";
import { useVariationSheet } from "../useVariationSheet";
import { ProductAttributesSelectors } from "../Variations/ProductAttributesSelectors";
import { VariationAttributeSheet } from "../Variations/VariationAttributeSheet";
import { MemberActions } from "./MemberActions";

type ProductSetItemProps = {
  product: Product;
  /** The shopper wants it. */
  isChosen: boolean;
  /** It is wanted, or another variant of it. */
  onSelect: (product: Product) => void;
  /**
   * Gets the id of the product in view, which may be a variant's and differ from the id of the
   * member passed in.
   */
  onRemove: (id: string) => void;
  /** Tells where it stands within the set. */
  onLayout: (top: number) => void;
  /**
   * Has an effect only while the member is chosen, as the selectors that show it are not rendered
   * otherwise.
   */
  showError: boolean;
};

/** One member of a set, with all that there is to choose and to know of it. */
export function ProductSetItem(props: ProductSetItemProps) {
  const { product: member, isChosen, onSelect, onRemove, onLayout, showError } = props;
  const { t } = useTranslation();
  const navigation = useNavigation<StackNavigationProp<RootParams>>();
  // Only a master is fetched again; any other member is used as it was passed in.
  const whole = useGetProductQuery({
    variables: { input: { id: member.id } },
    skip: !member.productType?.master,
  });
  // The passed member stands in while the query is loading, skipped or without a product, so there
  // is always something to show.
  const record: Product = (whole.dataState === "complete" && whole.data.getProduct) || member;
  const variants = record.variants ?? [];
  // With several variants the selection maps to the master; a single variant is preselected by its
  // id, as there is nothing to choose between; with none, neither applies.
  const selection = useProductSelection({
    product: record,
    mapToMaster: variants.length > 1,
    variantId: variants.length === 1 ? variants[0]?.productId : undefined,
  });
  // Until the selection yields a product, the record itself is shown.
  const { selectedProduct: product = record, selectedVariationAttributes, images } = selection;
  const attributes = product.variationAttributes ?? [];
  // The ref is taken out because it goes to the sheet component, while the rest holds the
  // attribute on show and the functions that change it.
  const { ref: sheetRef, ...sheet } = useVariationSheet(selection);

  // An effect event sees the latest isChosen and onSelect without making them dependencies, so
  // only a change of product reports again. For a member that is not chosen it does nothing;
  // otherwise browsing its variants would put it into the set.
  const follow = useEffectEvent(() => isChosen && onSelect(product));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the set holds what is seen chosen, never a choice behind
  useLayoutEffect(() => void follow(), [product]);

  /** The sheet of a member adds nothing: it leads to what is still to choose. */
  const goOn = () => {
    // With nothing left to choose, the press has no effect here.
    const due = attributeToChoose(product, selectedVariationAttributes);
    if (due) sheet.showAgain(due);
  };
  // A push puts a new page on the stack even when a product page is already below, so going back
  // returns to this set.
  const openProduct = () => navigation.push(Routes.PDP, { productId: product.id });

  return (
    <View
      role="group"
      aria-label={product.name ?? undefined}
      onLayout={({ nativeEvent }) => onLayout(nativeEvent.layout.y)}
      style={tailwind`mb-10`}
    >
      <View style={styles.media}>
        <MediaCarousel images={images} video={product.videoURL} />
      </View>
      <View style={tailwind`column px-4 pt-4`}>
        <ProductHeading product={product} isMember onPress={openProduct} />
        <Availability
          data={product.availability}
          isMaster={Boolean(product.productType?.master) && !selection.areAllVariationsAreSelected(product)}
          forceOutOfStock={selection.outOfStock}
          keepsLine={variants.length > 1}
        />
        <ProductContent productId={product.id} />
        {isChosen && (
          <ProductAttributesSelectors
            product={product}
            selectedVariationAttributes={selectedVariationAttributes}
            onVariationAttributeSelect={selection.onVariationAttributeSelect}
            onShowAllColors={() => sheet.show(attributes[0])}
            onShowSizeGuideSheet={sheet.drop}
            itemContainerClassName="mb-6"
            showError={showError}
          />
        )}
        <SpecialSalesNotice promotions={product.promotions} />
        <ProductInfoAccordion sections={infoSections(product, t("pdp.details"))} />
        <SupplementaryContentLink productId={product.id} />
        <MemberActions
          product={product}
          isChosen={isChosen}
          isOutOfStock={selection.outOfStock}
          onSelect={() => onSelect(product)}
          onRemove={() => onRemove(product.id)}
        />
        <RefreshNotice isRefreshing={selection.variationLoading} />
      </View>
      {sheet.attribute && (
        <VariationAttributeSheet
          ref={sheetRef}
          attribute={sheet.attribute}
          product={product}
          selectedVariationAttributes={selectedVariationAttributes}
          onSelect={selection.onSelect}
          images={images}
          ctaLabel={selection.getButtonTitle()}
          ctaDisabled={selection.ctaDisabled}
          isOutOfStock={selection.outOfStock}
          onAddToBag={goOn}
          onClose={sheet.drop}
          onBackPress={selection.onBackPress}
          testID="set_va_sheet"
        />
      )}
    </View>
  );
}

/** Over the whole width of a tablet little more than a waist would be seen of a dress. */
const styles = { media: { height: 530, width: "100%", maxWidth: 530, alignSelf: "center" } } as const;
