/*
 * Shows one gift with a button to add or remove it and, once it is chosen, the selectors for its
 * variants. Whether it is chosen comes in through props, and presses are reported to the caller.
 * The variant picked here is held by `useProductSelection`; an effect copies the result to the
 * shared stores of `giftSelection`, where the screen reads whether the choice can be applied.
 */
import { Button } from "@components/DesignSystem/Button/Button";
import { ProductAttributesSelectors } from "@components/PDP/Variations/ProductAttributesSelectors";
import { SimpleProductItem } from "@components/Product/SimpleProductItem";
import type { Product } from "@domain/product/Product";
import { useProductSelection } from "@domain/product/selection/useProductSelection";
import { useProductDetails } from "@domain/product/useProductDetails";
import { tailwind } from "@lib/pure/tailwind";
import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import { ctaDisabledByProductId, selectedVariationByProductId } from "./giftSelection";

type SelectGiftItemProps = {
  item: Product;
  /** The variant that was chosen before. */
  variantId?: string;
  isSelected: boolean;
  containerClassName?: ClassInput;
  onAddPress: (item: Product) => void;
  onRemovePress: (item: Product) => void;
  /** No more gifts may be chosen. */
  disabled: boolean;
  /** The screen waits for a server. */
  loading: boolean;
};

/** A gift on offer, and what there is to choose of it. */
export function SelectGiftItem(props: SelectGiftItemProps) {
  const { item, variantId, isSelected, containerClassName, onAddPress, onRemovePress, disabled, loading } =
    props;
  const { t } = useTranslation();
  const selection = useProductSelection({ product: item, variantId });
  const { selectedProduct: shown, selectedVariationAttributes, variationLoading } = selection;
  const { isOutOfStock, isRemoved } = useProductDetails(shown);
  // Without variants there is nothing to pick: the selectors stay hidden and the gift is complete
  // as soon as it is added.
  const hasChoice = isSelected && Boolean(item.productType?.master);

  // `shown` may still be the product as a whole, so its id counts only when it is marked as a
  // variant.
  const chosenId = shown?.productType?.variant ? shown.id : undefined;
  // Blocked while a variant is being looked up, when none is settled, and when the one picked is
  // sold out.
  const isUnfinished = variationLoading || !chosenId || selection.outOfStock;

  useEffect(() => {
    // What lies in the bag already is no news.
    if (!hasChoice || (chosenId && chosenId === variantId)) {
      selectedVariationByProductId.delete(item.id);
      // A `true` left here after the gift is removed, or after its old size is picked again, would
      // keep the screen's button disabled.
      ctaDisabledByProductId.delete(item.id);
      return;
    }
    // With no variant settled the earlier entry stays as it is; the flag set next is then true and
    // keeps it from being applied.
    if (chosenId) selectedVariationByProductId.set(item.id, chosenId);
    ctaDisabledByProductId.set(item.id, isUnfinished);
  }, [item.id, hasChoice, chosenId, variantId, isUnfinished]);

  // The row stays mounted after removal, so the picked attributes are reset; otherwise they would
  // still be there when the gift is added again.
  const remove = () => {
    selection.resetSelectedVariationAttributes();
    onRemovePress(item);
  };

  // For a chosen gift the button is disabled only by `loading`. A reached maximum or missing stock
  // stops adding, but must not stop the shopper from giving a gift back.
  return (
    <View role="group" aria-label={item.name ?? undefined} style={tailwind.style(containerClassName)}>
      <SimpleProductItem product={item} hideVariationAttributes={!isSelected} />
      {hasChoice && (
        <ProductAttributesSelectors
          product={shown}
          selectedVariationAttributes={selectedVariationAttributes}
          onVariationAttributeSelect={selection.onVariationAttributeSelect}
          containerClassName="mt-4"
          itemContainerClassName="mb-4"
        />
      )}
      <Button
        variant="tertiary"
        title={t(isSelected ? "remove" : "add")}
        onPress={isSelected ? remove : () => onAddPress(item)}
        loading={variationLoading}
        disabled={loading || (!isSelected && (disabled || isOutOfStock || isRemoved))}
        containerClassName="mt-2"
      />
    </View>
  );
}
