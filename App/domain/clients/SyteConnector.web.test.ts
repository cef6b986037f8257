/*
 * Follows a visual search from photo to products against the sandbox, then checks the steps behind
 * it on items written by hand. The search tests use the shared `syte` connector and cover its ways
 * to fail. The others feed small variations of one item to the mapping, and its products to the
 * refinements.
 */
import { openSandbox } from "../../../scripts/jest/sandbox";
import { mapProductsFromSyte, type OfferProduct } from "./mapProductsFromSyte";
import { offerRefinements } from "./offerRefinements";
import { syte } from "./syte";

const SORRY = "Sorry, an error occurred. Please try again later";

test("a photo finds things, and each product that looks like them once", async () => {
  const { app } = openSandbox();
  const photo = await (await app.request("/pictures/swatch/1f2f57.png?w=60")).arrayBuffer();
  // The prefix says JPEG though the picture is a PNG; the connector cuts the prefix off, so only
  // the Base64 text counts.
  const imageBase64 = `data:image/jpeg;base64,${Buffer.from(photo).toString("base64")}`;

  const offers = await syte.getVisualSearchOffers({ imageBase64 });
  expect(offers).toHaveLength(3);

  // Each offer is passed twice, so every product found comes at least twice and the count of
  // distinct ids below really tests the removal.
  const products = await syte.getProductsFromOffers([...offers, ...offers]);
  expect(products.length).toBeGreaterThan(10);
  expect(new Set(products.map(({ productId }) => productId)).size).toBe(products.length);
  for (const { prices } of products) {
    // The last six characters avoid the thousands separator: of "1299.00" only "299.00" is looked
    // for, which "$1,299.00" contains.
    expect(prices.list.formatted).toContain(prices.list.decimalPrice.slice(-6));
    expect(prices.sales.value).toBeLessThanOrEqual(prices.list.value);
  }
});

test("a search that fails or finds nothing rejects with a text", async () => {
  const { faults } = openSandbox();
  const nothing = Buffer.from("no picture").toString("base64");
  await expect(syte.getVisualSearchOffers({ imageBase64: nothing })).rejects.toBe(SORRY);

  // From here on the service itself refuses. The search by link answers with the apology alone,
  // the one by photo puts the cause before it.
  faults.add({ service: "visual", status: 500 });
  await expect(syte.getVisualSearchOffersByImageLink({ imageUrl: "https://a.test/b.png" })).rejects.toBe(
    SORRY,
  );
  await expect(syte.getVisualSearchOffers({ imageBase64: nothing })).rejects.toMatch(/500.*Sorry/);
});

/**
 * Lists come as JSON texts, and the text "null" is among the values that the mapping has to cope
 * with.
 */
const item = {
  id: "1",
  imageUrl: "",
  price: "$80.00",
  originalPrice: "$100.00",
  floatPrice: 80,
  floatOriginalPrice: 100,
  syte_colors: "null",
  syte_sizes: '["M","28","S","30"]',
  original_data: {
    image_link: "https://a.test/1.png",
    promotion_id: "Envio Gratis",
    syte_images_to_ctl: "null",
    syte_on_sale: "true",
  },
};
/**
 * Given fields replace the item's at the top level only: an `original_data` would replace the
 * whole nested object.
 */
const productsOf = (...items: object[]) =>
  mapProductsFromSyte({ data: { data: { ads: items.map((fields) => ({ ...item, ...fields })) } } });

test("a thing whose place isn't told is one, and so is a product of which only its id is", () => {
  const [found] = syte.getOffersByUrl({
    data: { things: [{ offers: "https://a.test/feed", center: null }] },
  });
  // A null centre is dropped and doesn't disqualify the offer.
  expect(found).toEqual({ offers: "https://a.test/feed" });

  // The id arrives as a number and must leave as a text; without any price the value is 0.
  const [product] = mapProductsFromSyte({ data: { data: { ads: [{ id: 7 }] } } });
  expect(product).toMatchObject({ productId: "7", prices: { sales: { value: 0 } }, sizes: [] });
});

test("a feed's item becomes a product whose price texts tell its prices", () => {
  const [product] = productsOf({});
  expect(product?.prices.list).toMatchObject({ value: 100, formatted: "$100.00" });
  expect(product?.prices.sales).toMatchObject({ value: 80, formatted: "$80.00" });
  expect(product?.images).toEqual([{ imageType: "main", imageSize: "medium", link: "https://a.test/1.png" }]);
  expect(product?.promotions[0]?.id).toBe("envio-gratis");
});

/**
 * Gives undefined, not an empty list, when there is no refinement for the attribute.
 */
const valuesOf = (products: OfferProduct[], attribute: string) =>
  offerRefinements(products)
    .find(({ attributeId }) => attributeId === attribute)
    ?.values.map(({ value, hitCount }) => `${value}: ${hitCount}`);

test("sizes are listed numbers first", () => {
  // Both items have the same four sizes, hence 2 each, and the order differs from the item's own
  // M, 28, S, 30.
  expect(valuesOf(productsOf({}, {}), "size")).toEqual(["28: 2", "30: 2", "M: 2", "S: 2"]);
});

// 499.5 lies between the ranges and is counted in neither. Above the last fixed range, the
// expected one ends at the dearest product, 61500.
test.each([
  ["between two ranges", [499, 499.5, 500], ["1 - 499: 1", "500 - 999: 1"]],
  ["above the last range", [40_000, 61_500], ["40000 - 61500: 2"]],
  ["missing", [undefined], []],
])("price ranges, with a price %s", (_case, prices, ranges) => {
  // An explicit undefined also overwrites the item's 80 and 100 when spread, which is how the
  // price goes missing in the last row.
  const products = prices.map((floatPrice) => ({ floatPrice, floatOriginalPrice: floatPrice }));
  expect(valuesOf(productsOf(...products), "price")).toEqual(ranges);
});
