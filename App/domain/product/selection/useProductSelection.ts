import type {
  Product,
  ProductVariant,
  SelectedValues,
  VariationAttribute,
  VariationValue,
} from "@domain/product/Product";
import { isProductSoldOut, isSoldOut } from "@domain/product/stock";
import { getVariantFromValues, type VariantAvailability } from "@domain/product/variations";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { currentAttribute, nextAttribute, previousAttribute } from "./attributeSteps";
import { normalizeProduct } from "./normalizeProduct";
import { refreshProduct } from "./refreshProduct";
import { initialValues } from "./selectedValues";
import { buttonTitle, mainPictures } from "./shownProduct";

type Given = {
  product?: Product | null;
  /** The variant whose values are chosen at first. */
  variantId?: string;
  /** Opened as a variant, the product still lets the shopper choose everything but its colour. */
  mapToMaster?: boolean;
};

type ProductSelectionOptions = Given & {
  /** Called when what is chosen names a variant. */
  onVariationSelect?: (variant: ProductVariant) => void;
};

type Selection = {
  given: Given;
  product?: Product;
  selected: SelectedValues;
  /** The shopper has chosen some of it, and not the product by itself. */
  isChosen: boolean;
  sheetAttribute?: VariationAttribute;
  /** The value last chosen in the sheet is sold out, whatever the product says of itself. */
  isChoiceSoldOut: boolean;
  /** The newest refresh under way; the answers of older ones come to nothing. */
  refresh?: symbol;
  /** The buttons wait for it. */
  isWaiting: boolean;
};

const PATIENCE_MS = 5000;

/** What the shopper chooses of a product, and the product as it is with that choice. */
export function useProductSelection({ onVariationSelect, ...given }: ProductSelectionOptions) {
  const { t } = useTranslation();
  const [selection, update] = useState(() => follow(empty, given));
  if (isNew(given, selection.given)) update(follow(selection, given));

  const { product, selected } = selection;
  const outOfStock = isProductSoldOut(product) || selection.isChoiceSoldOut;
  // The values to choose from change with each choice.
  const sheetAttribute = currentAttribute(product, selection.sheetAttribute) ?? selection.sheetAttribute;
  const previous = previousAttribute(product, sheetAttribute);

  const setSheetAttribute = (attribute?: VariationAttribute) =>
    update((now) => ({ ...now, sheetAttribute: attribute }));

  async function choose(type: string, value: VariationValue, from: Product, inSheet?: VariantAvailability) {
    const chosen = { ...selected, [type]: value };
    const own = Symbol();
    update((now) => ({
      ...now,
      selected: chosen,
      isChosen: true,
      isChoiceSoldOut: isSoldOut(inSheet),
      refresh: own,
      isWaiting: true,
    }));
    /** Ends the wait, and the sheet goes on. An answer that comes later still renews the product. */
    const settle = (changes?: Partial<Selection>) =>
      update((now) => {
        if (now.refresh !== own) return now;
        const next = { ...now, ...changes, isWaiting: false };
        return inSheet && now.isWaiting ? withNextAttribute(next) : next;
      });

    const variant = getVariantFromValues(from.variants ?? [], chosen);
    if (variant) onVariationSelect?.(variant);

    // Without an answer the choice stands, and the product as it was.
    const timer = setTimeout(settle, PATIENCE_MS);
    const refreshed = await refreshProduct(from, chosen).catch(() => undefined);
    clearTimeout(timer);
    settle(refreshed && { product: refreshed });
  }

  return {
    selectedProduct: product,
    selectedVariationAttributes: selected,
    sheetVariationAttribute: sheetAttribute,
    setSheetVariationAttribute: setSheetAttribute,
    variationLoading: selection.isWaiting,
    images: mainPictures(product),
    outOfStock,
    ctaDisabled: sheetAttribute ? isChoiceOrderable(sheetAttribute, selected) : outOfStock,
    getButtonTitle: (count?: number) => t(buttonTitle(product, outOfStock, count), { count }),
    onVariationAttributeSelect: (type: string, value: VariationValue, from: Product) =>
      choose(type, value, from),
    /** A choice in the sheet, which then goes on to what is left to choose. */
    onSelect: (value: VariationValue, availability: VariantAvailability, from: Product) =>
      choose(value.type ?? "", value, from, availability),
    selectNextVariationAttribute: () => update(withNextAttribute),
    onBackPress: previous && (() => setSheetAttribute(previous)),
    areAllVariationsAreSelected: (of: Product) =>
      Object.keys(selected).length === (of.variationAttributes?.length ?? 0),
    /** Starts over, and tells what is chosen then. */
    resetSelectedVariationAttributes(other?: Product) {
      const to = other ?? given.product;
      const initial = to ? initialValues(to, {}, given.variantId) : {};
      update((now) =>
        withNextAttribute({ ...now, ...nothingChosen, product: to ?? now.product, selected: initial }),
      );
      return initial;
    },
    clearSelectedVariationAttributes: () => update((now) => ({ ...now, ...nothingChosen })),
  };
}

const nothingChosen = {
  selected: {},
  isChosen: false,
  isChoiceSoldOut: false,
  refresh: undefined,
  isWaiting: false,
};
const empty: Selection = { given: {}, ...nothingChosen };

const isNew = (given: Given, former: Given) =>
  given.product !== former.product ||
  given.mapToMaster !== former.mapToMaster ||
  given.variantId !== former.variantId;

/** The selection after its owner has given something else. */
function follow(now: Selection, given: Given): Selection {
  const { product, variantId, mapToMaster } = given;
  const next = { ...now, given };
  const isSameAgain =
    !isNew({ ...given, product: now.given.product }, now.given) && product?.id === now.given.product?.id;
  // Only its stock is newer: no other colour than the chosen one may slip into the bag.
  if (now.isChosen && isSameAgain) return next;
  if (product && (product !== now.given.product || mapToMaster !== now.given.mapToMaster)) {
    const shown = normalizeProduct(product, mapToMaster);
    // Another product's values would be asked of this one.
    const kept = product.id === now.given.product?.id ? now.selected : {};
    return { ...next, ...nothingChosen, product: shown, selected: initialValues(shown, kept, variantId) };
  }
  if (!now.product || variantId === now.given.variantId) return next;
  return { ...next, selected: initialValues(now.product, now.selected, variantId) };
}

function withNextAttribute(now: Selection): Selection {
  const next = nextAttribute(now.product, now.sheetAttribute);
  return next ? { ...now, sheetAttribute: next } : now;
}

function isChoiceOrderable({ type, values }: VariationAttribute, selected: SelectedValues) {
  const chosen = selected[type ?? ""];
  const current = values?.find(({ value }) => value === chosen?.value) ?? chosen;
  return current?.orderable ?? undefined;
}
