import type {
  Product,
  ProductVariant,
  SelectedValues,
  VariationAttribute,
  VariationValue,
} from "@domain/product/Product";
import { isProductSoldOut } from "@domain/product/stock";
import { getVariantFromValues, type VariantAvailability } from "@domain/product/variations";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { applyVariation, type VariationAnswer } from "./applyVariation";
import { asChosen, asOpened } from "./asChosen";
import { askVariation } from "./askVariation";
import { currentAttribute, nextAttribute, previousAttribute } from "./attributeSteps";
import { attributeToChoose, choiceWith } from "./choice";
import { normalizeProduct } from "./normalizeProduct";
import { initialValues } from "./selectedValues";
import { buttonTitle, inColor, mainPictures } from "./shownProduct";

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
  /** As it is with what is chosen: by its own list of variants, until the storefront tells it anew. */
  product?: Product;
  selected: SelectedValues;
  /** The shopper has chosen some of it, and not the product by itself. */
  isChosen: boolean;
  sheetAttribute?: VariationAttribute;
  /** What the storefront hasn't told yet; the answers to older questions come to nothing. */
  question?: symbol;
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
  const outOfStock = isProductSoldOut(product);
  // The values to choose from change with each choice.
  const sheetAttribute = currentAttribute(product, selection.sheetAttribute) ?? selection.sheetAttribute;
  const previous = previousAttribute(product, sheetAttribute);

  const setSheetAttribute = (attribute?: VariationAttribute) =>
    update((now) => ({ ...now, sheetAttribute: attribute }));

  async function choose(type: string, value: VariationValue, from: Product, isInSheet = false) {
    const chosen = choiceWith(from.variants, selected, type, value);
    const question = Symbol();
    update((now) => ({
      ...now,
      product: asChosen(from, chosen),
      selected: chosen,
      isChosen: true,
      question,
      isWaiting: true,
    }));
    /** Ends the wait, and the sheet goes on. An answer that comes later still renews the product. */
    const settle = (answer?: VariationAnswer) =>
      update((now) => {
        if (now.question !== question) return now;
        const { product = from } = now;
        const next = answer
          ? { ...now, isWaiting: false, question: undefined, product: applyVariation(product, answer) }
          : { ...now, isWaiting: false, product: inColor(product, chosen.color) };
        return isInSheet && now.isWaiting ? withNextAttribute(next) : next;
      });

    const variant = getVariantFromValues(from.variants ?? [], chosen);
    if (variant) onVariationSelect?.(variant);

    const timer = setTimeout(settle, PATIENCE_MS);
    const answer = await askVariation(from, chosen).catch(() => undefined);
    clearTimeout(timer);
    settle(answer);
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
    onSelect: (value: VariationValue, _availability: VariantAvailability, from: Product) =>
      choose(value.type ?? "", value, from, true),
    selectNextVariationAttribute: () => update(withNextAttribute),
    onBackPress: previous && (() => setSheetAttribute(previous)),
    areAllVariationsAreSelected: (of: Product) => !attributeToChoose(of, selected),
    /** Starts over, and tells what is chosen then. */
    resetSelectedVariationAttributes(other?: Product) {
      const to = other ?? given.product;
      const initial = to ? initialValues(to, {}, given.variantId) : {};
      const shown = to ? asOpened(to, initial) : undefined;
      update((now) =>
        withNextAttribute({ ...now, ...nothingChosen, product: shown ?? now.product, selected: initial }),
      );
      return initial;
    },
    clearSelectedVariationAttributes: () => update((now) => ({ ...now, ...nothingChosen })),
  };
}

const nothingChosen = {
  selected: {},
  isChosen: false,
  question: undefined,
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
  // Only what is told of it is newer: no other colour than the chosen one may slip into the bag.
  if (now.isChosen && isSameAgain) return product ? withNewer(next, product) : next;
  if (product && (product !== now.given.product || mapToMaster !== now.given.mapToMaster)) {
    const shown = normalizeProduct(product, mapToMaster);
    // Another product's values would be asked of this one.
    const kept = product.id === now.given.product?.id ? now.selected : {};
    const selected = initialValues(shown, kept, variantId);
    return { ...next, ...nothingChosen, product: asOpened(shown, selected), selected };
  }
  if (!now.product || variantId === now.given.variantId) return next;
  const selected = initialValues(now.product, now.selected, variantId);
  return { ...next, product: asOpened(now.product, selected), selected };
}

/** What only the storefront tells of the chosen variant stays, as its pictures. */
function withNewer(now: Selection, newer: Product): Selection {
  if (!now.product || !newer.variants?.length) return now;
  const { images, variationAttributes, availability } = now.product;
  const product = asChosen({ ...newer, images, variationAttributes }, now.selected);
  return {
    ...now,
    product: {
      ...product,
      availability: product.availability && { ...availability, ...product.availability },
    },
  };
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
