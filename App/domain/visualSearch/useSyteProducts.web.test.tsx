/*
 * Runs the hook on a feed of five products that a replaced fetch answers with, through the real
 * filter state and query client. Both outlive a test, so filters are reset before each and the
 * cache is emptied after it. openFeed sets the address, waits for the feed and returns helpers
 * that filter and read what is shown and offered.
 */
import i18n from "@locales/i18n";
import { QueryClientProvider } from "@tanstack/react-query";
import { act, renderHook, waitFor } from "@testing-library/react";
import { addFilter, applyFilters, resetFilters } from "../filters/filtersState";
import { queryClient } from "../queryClient";
import { useSyteProducts } from "./useSyteProducts";

const location = "imageSearchResults";

/** "Abrelia 500: M, L" */
const feed = ["Abrelia 999.5: M", "Calixa 500: M, L", "Calixa 0: S", "Velmira 999: L", "Calixa 120: XL"];
/**
 * "Calixa 500: M, L" becomes brand "Calixa", price 500 and sizes ["M","L"]; its id "Calixa 500" is
 * the text the expectations compare.
 */
const item = (text: string) => {
  const [, brand, price, sizes = ""] = /^(\w+) ([\d.]+): (.*)$/.exec(text) ?? [];
  return {
    id: `${brand} ${price}`,
    brand,
    floatPrice: Number(price),
    syte_colors: "[]",
    syte_sizes: JSON.stringify(sizes.split(", ")),
    original_data: { promotion_id: "", syte_images_to_ctl: "[]", syte_on_sale: "true" },
  };
};

beforeEach(() => {
  resetFilters(location);
  globalThis.fetch = async () => Response.json({ data: { ads: feed.map(item) } });
});
// Each test asks for the same address: an answer left in the cache would serve the next one.
afterEach(() => queryClient.clear());

async function openFeed(sortId?: string) {
  const { result } = renderHook(() => useSyteProducts(sortId), {
    wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  });
  act(() => result.current.setOfferLink("https://feeds.test/dress"));
  // The total counts filtered products, so it reaches five only while no filter is applied.
  await waitFor(() => expect(result.current.totalProducts).toBe(feed.length));
  const filter = (refinementId: string, ...values: string[]) =>
    act(() => {
      for (const text of values) {
        const value = { id: text, label: text, value: text };
        addFilter({ value, refinementId, name: "", multi: true, location });
      }
      applyFilters(location);
    });
  const shown = () => result.current.products.map(({ productId }) => productId).join(", ");
  const offered = (id: string) =>
    result.current.refinements
      .find(({ attributeId }) => attributeId === id)
      ?.values.map(({ value, hitCount }) => `${value}: ${hitCount}`);
  return { filter, shown, offered };
}

test.each([
  ["relevant", "Abrelia 999.5, Calixa 500, Calixa 0, Velmira 999, Calixa 120"],
  ["asc", "Calixa 120, Calixa 500, Velmira 999, Abrelia 999.5, Calixa 0"],
  ["desc", "Abrelia 999.5, Velmira 999, Calixa 500, Calixa 120, Calixa 0"],
])("sorted %p, those without a price last", async (sortId, order) => {
  expect((await openFeed(sortId)).shown()).toBe(order);
});

test("a price band holds both its ends and nothing beyond", async () => {
  const { filter, shown } = await openFeed();
  // 500 and 999 are the bounds themselves and stay; 999.5 lies just beyond and goes.
  await filter("price", "500 - 999");
  expect(shown()).toBe("Calixa 500, Velmira 999");
});

test("filters narrow one another; the first goes on offering all it had", async () => {
  await i18n.changeLanguage("es");
  const { filter, shown, offered } = await openFeed();
  await filter("c_brandName", "Calixa", "Velmira");
  await filter("size", "L", "XL");
  // The brands leave four products; "Calixa 0" then goes, as its only size is S.
  expect(shown()).toBe("Calixa 500, Velmira 999, Calixa 120");
  // Counted over all five products, since the brand was filtered first.
  expect(offered("c_brandName")).toEqual(["Abrelia: 1", "Calixa: 3", "Velmira: 1"]);
  // Counted over the three shown: L stands in two of them, and S is gone.
  expect(offered("size")).toEqual(["M: 1", "L: 2", "XL: 1"]);
});
