/*
 * Lays out what stands below the heading: stock, the selectors for variations, promotions,
 * delivery times and details. The choices live in `selection` and the sheet in `sheet`, both owned
 * by the page, so a tap here changes state above and comes back as props. Sets skip the
 * availability line and the accordion.
 */
import { ProductContent } from "@components/PDP/ProductContent/ProductContent";
import { infoSections } from "@components/PDP/ProductInfoAccordion/infoSections";
import { ProductInfoAccordion } from "@components/PDP/ProductInfoAccordion/ProductInfoAccordion";
import { SpecialSalesNotice } from "@components/PDP/SpecialSalesNotice";
import { SupplementaryContentLink } from "@components/PDP/SupplementaryContentLink";
import type { ProductSelection, VariationSheet } from "@components/PDP/useVariationSheet";
import { ProductAttributesSelectors } from "@components/PDP/Variations/ProductAttributesSelectors";
import { Availability } from "@components/Product/Availability";
import { ShadowInventory } from "@components/Product/ShadowInventory";
import type { DisplayTemplate } from "@domain/content";
import type { Product } from "@domain/product/Product";
import { useTranslation } from "react-i18next";
import { DeliveryTimes } from "./DeliveryTimes";

type ProductSectionsProps = {
  product: Product;
  selection: ProductSelection;
  /**
   * The same sheet that the bar's button opens; here it is shown for all colours and dropped when
   * the size guide opens.
   */
  sheet: VariationSheet;
  template?: DisplayTemplate;
};

/** What there is to choose and to know of a product. */
export function ProductSections({ product, selection, sheet, template }: ProductSectionsProps) {
  const { t } = useTranslation();
  const { availability, productType, variationAttributes } = product;
  // Without a template the flags are undefined, so promotions and delivery times are shown. The
  // look is renamed because the product has an `availability` too.
  const { hidePromotions, hideAverageDeliveryTime, availability: availabilityLook } = template?.pdp ?? {};

  // `!!` matters for a count of 0: a bare 0 would be rendered as text, and React Native allows
  // text only inside a text component. A master counts as such for the availability only while
  // choices are open; once all are made, the line speaks for the chosen variation.
  return (
    <>
      {availability?.isVSE && !!availability.ats && <ShadowInventory count={availability.ats} />}
      {!productType?.set && (
        <Availability
          data={availability}
          isMaster={Boolean(productType?.master) && !selection.areAllVariationsAreSelected(product)}
          forceOutOfStock={selection.outOfStock}
          keepsLine={(product.variants?.length ?? 0) > 1}
          textClassName={availabilityLook}
        />
      )}
      <ProductContent productId={product.id} />
      <ProductAttributesSelectors
        product={product}
        selectedVariationAttributes={selection.selectedVariationAttributes}
        onVariationAttributeSelect={selection.onVariationAttributeSelect}
        onShowAllColors={() => sheet.show(variationAttributes?.[0])}
        onShowSizeGuideSheet={sheet.drop}
        itemContainerClassName="mb-6"
        template={template}
      />
      {!hidePromotions && <SpecialSalesNotice promotions={product.promotions} />}
      {!hideAverageDeliveryTime && <DeliveryTimes times={product.averageDeliveryTime} />}
      {!productType?.set && (
        <ProductInfoAccordion
          sections={infoSections(product, t("pdp.details"))}
          openFirstSection
          template={template}
        />
      )}
      <SupplementaryContentLink productId={product.id} />
    </>
  );
}
