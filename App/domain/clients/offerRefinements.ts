import i18n from "@locales/i18n";
import type { OfferProduct } from "./mapProductsFromSyte";

/** What products without a brand or gender are counted under. */
const UNNAMED = "–";

const PRICE_STEPS = [1, 500, 1000, 2000, 5000, 10000, 20000, 30000, 40000];

const displayValue = (choice: { displayValue: string }) => choice.displayValue;

/** What a product is counted under, and found by, in each filter but the price. */
export const offerValues = {
  gender: ({ gender }: OfferProduct) => [gender ?? UNNAMED],
  c_brandName: ({ brandName }: OfferProduct) => [brandName ?? UNNAMED],
  size: ({ sizes }: OfferProduct) => sizes.map(displayValue),
  color: ({ colors }: OfferProduct) => colors.map(displayValue),
};

/** What it costs now; 0 without a price. */
export const offerPrice = ({ prices: { sales, list } }: OfferProduct) => sales.value || list.value || 0;

/** The filters for the products of a visual search, in the shape of the product search's refinements. */
export const offerRefinements = (products: OfferProduct[]) => [
  refinement("gender", "gender", counted(products.flatMap(offerValues.gender))),
  refinement("c_brandName", "brand", counted(products.flatMap(offerValues.c_brandName))),
  refinement("size", "size", counted(products.flatMap(offerValues.size))),
  refinement("color", "color", counted(products.flatMap(offerValues.color))),
  refinement("price", "price", priceRanges(products)),
];

const refinement = <Value>(attributeId: string, label: string, values: Value[]) => ({
  attributeId,
  label: i18n.t(`imageSearch.filters.${label}`),
  values,
});

/** An object lists keys that are whole numbers first, by size: so the sizes 28 and 30 stand before M. */
function counted(texts: string[]) {
  const counts: Record<string, number> = Object.create(null);
  for (const text of texts) counts[text] = (counts[text] ?? 0) + 1;
  return Object.entries(counts).map(([text, hitCount]) => ({
    hitCount,
    label: text,
    value: text,
    presentationId: text.replace(" ", "-").toLowerCase(),
    values: [],
  }));
}

function priceRanges(products: OfferProduct[]) {
  const prices = products.map(offerPrice);
  const highest = Math.max(0, ...prices);
  return PRICE_STEPS.flatMap((from, index) => {
    const next = PRICE_STEPS[index + 1];
    const to = next ? next - 1 : highest > from ? highest : from + 1000;
    const hitCount = prices.filter((price) => price >= from && price <= to).length;
    const text = `${from} - ${to}`;
    return hitCount ? [{ label: text, value: text, hitCount, values: [] }] : [];
  });
}
