/*
 * Narrows a feed to the products that pass every filter, then puts them in order of price, unless
 * the sort is "relevant", which keeps the order of the feed.
 */
import type { OfferProduct } from "../clients/mapProductsFromSyte";
import { offerPrice, offerValues } from "../clients/offerRefinements";
import type { FilterEntry } from "../filters/filtersState";

/** The feed is whole on the device: filters and sorts need no server. */
export function selectOfferProducts(feed: OfferProduct[], filters: readonly FilterEntry[], sortId: string) {
  const products = feed.filter((product) => filters.every((filter) => accepts(filter, product)));
  if (sortId === "relevant") return products;
  const direction = sortId === "desc" ? -1 : 1;
  // Sorting in place touches only the array that filter has made; the caller's feed keeps its
  // order.
  return products.sort((one, other) => {
    const [price, otherPrice] = [offerPrice(one), offerPrice(other)];
    // Those without a price stand last, whatever the direction.
    if (!price || !otherPrice) return Number(!price) - Number(!otherPrice);
    return direction * (price - otherPrice);
  });
}

function accepts({ refinementId, values }: FilterEntry, product: OfferProduct) {
  if (values.length === 0) return true;
  if (refinementId === "price") {
    // "500 - 999" gives 500 and 999. A missing bound becomes NaN, which no comparison passes, so
    // nothing is accepted.
    const [low = Number.NaN, high = Number.NaN] = (values[0]?.value ?? "").split(" - ").map(Number);
    const price = offerPrice(product);
    return price >= low && price <= high;
  }
  const own: string[] = offerValues[refinementId as keyof typeof offerValues]?.(product) ?? [];
  return values.some(({ value }) => own.includes(value));
}
