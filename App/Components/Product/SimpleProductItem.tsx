/*
 * Draws one product as a row, with its picture on the left and its brand, name, chosen variation,
 * stock notice and price on the right. Stock, price and main image come from useProductDetails,
 * and ProductPrice gets the same details; brand, name and variation are read from the product
 * itself. The product may be missing: the row is still drawn, with empty names.
 */
import { type ProductRecord, useProductDetails } from "@domain/product/useProductDetails";
import { useLineLimit } from "@hooks/useLineLimit";
import { tailwind } from "@lib/pure/tailwind";
import { capitalizeFirstLetterInLine } from "@lib/pure/text/capitalizeFirstLetterInLine";
import { testProperties } from "@lib/testProperties";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import { Text } from "../DesignSystem/Text/Text";
import { ImageWithLogoPlaceholder } from "./ImageWithLogoPlaceholder";
import { ProductPrice } from "./ProductPrice";

type SimpleProductItemProps = {
  product?: (ProductRecord & { name?: string | null; brandName?: string | null }) | null;
  containerClassName?: ClassInput;
  /**
   * Leaves out the line with the chosen colour, size and the like.
   */
  hideVariationAttributes?: boolean;
  testID?: string;
};

/** One product as a row: its picture, and beside it what was chosen and what it costs. */
export function SimpleProductItem({
  product,
  containerClassName,
  hideVariationAttributes = false,
  testID,
}: SimpleProductItemProps) {
  const { t } = useTranslation();
  const lines = useLineLimit(2);
  const details = useProductDetails(product);
  // False when hidden. The check in the markup also drops an empty text, so no blank line is left
  // where nothing is chosen.
  const variation = !hideVariationAttributes && getChosenVariation(product);
  // With the id "item" the picture gets "item-image"; without an id the parts get none either.
  const part = (name: string) => testID && `${testID}-${name}`;

  return (
    <View style={tailwind.style("flex-row", containerClassName)}>
      <View style={tailwind`h-32 w-28`}>
        <ImageWithLogoPlaceholder source={details.mainImage} testId={part("image")} />
      </View>
      <View style={tailwind`ml-4 flex-1 justify-center`}>
        <Text fontWeight="medium" numberOfLines={lines} {...testProperties(part("brand"))}>
          {product?.brandName}
        </Text>
        <Text numberOfLines={lines} className="mb-1" {...testProperties(part("name"))}>
          {product?.name}
        </Text>
        {!!variation && <Text className="mb-2 text-disabled-text">{variation}</Text>}
        {details.isOutOfStock && (
          <Text className="text-xs text-service-error" {...testProperties(part("oos"))}>
            {t("productAvailability.outofstock")}
          </Text>
        )}
        {details.price && <ProductPrice details={details} vertical />}
      </View>
    </View>
  );
}

/** "Azul Marino, M": what is chosen, or can't be chosen otherwise. */
function getChosenVariation(product: SimpleProductItemProps["product"]) {
  // An attribute without a chosen name gives an empty list, which flatMap drops, so no stray comma
  // is left between the others.
  const names = product?.variationAttributes?.flatMap(({ values }) => {
    // A single value counts even if it isn't marked as selected. From one colour "Azul Marino" and
    // the sizes S and M with M selected, the names are "Azul Marino" and "M".
    const chosen = values?.length === 1 ? values[0] : values?.find(({ isSelected }) => isSelected);
    return chosen?.name || [];
  });
  // The names are undefined when there is no product or it has no attributes, and an empty text
  // when it has some but none is chosen.
  return capitalizeFirstLetterInLine(names?.join(", "));
}
