/*
 * Calls the analytics events and checks what arrives in two recorded lists, one for the analytics
 * service and one for Meta. Each test starts with both lists empty and tracking on, so positions
 * such as events[0] count from the test's own first call. The cases cover lower-casing, the choice
 * between promotion and item, dropped bag lines, banner screens and variant prices.
 */
import { analyticsEvents } from "@analytics";
import { records } from "@platform/records";

beforeEach(() => {
  // Emptied in place: the lists are shared with the module that fills them, so they must stay the
  // same arrays.
  records.events.length = 0;
  records.metaEvents.length = 0;
  analyticsEvents.setEnabled(true);
});

/**
 * The middle attribute has no selected value and the other two have one each, so the variant text
 * becomes "Rojo M" without a gap. There is no productId, which makes the mapped item fall back on
 * id.
 */
const dress = {
  __typename: "Product",
  id: "100",
  name: "Vestido",
  brandName: "Alba",
  price: 900,
  division: "Damas",
  department: "Vestidos",
  variationAttributes: [
    { values: [{ name: "Azul" }, { name: "Rojo", isSelected: true }] },
    { values: [{ name: "S" }] },
    { values: [{ name: "M", isSelected: true }] },
  ],
};
const promotion = { id: "p1", name: "Buen Fin" };

test("a screen view goes to both services, in lower case", () => {
  analyticsEvents.logScreenView({ screenName: "Mi Cuenta" });
  expect(records.events).toEqual([{ name: "screen_view", params: { screen_name: "mi cuenta" } }]);
  expect(records.metaEvents).toEqual([{ name: "ViewedContent", params: { screen: "mi cuenta" } }]);
});

test("an interaction carries what the screen adds", () => {
  // The extra key goes out as given; only the label and the screen name are lower-cased.
  analyticsEvents.logInteraction("Apagar Tarjeta", "Resumen", { tipo_tarjeta2: "oro" });
  expect(records.events[0]).toEqual({
    name: "interaccion",
    params: { interaction_name: "apagar tarjeta", screen_name: "resumen", tipo_tarjeta2: "oro" },
  });
});

test.each([
  ["a promotion, whatever the prices", promotion, 900, 900, "promotion", "p1"],
  ["a sale", undefined, 700, 900, "promotion", "no aplica"],
  ["the same price", undefined, 900, 900, "item", undefined],
  ["no list price", undefined, 700, undefined, "item", undefined],
])("with %s", async (_, promoted, salesPrice, listPrice, kind, promotionId) => {
  // Awaited because the click logs two events one after the other; otherwise the view could be
  // recorded between them.
  await analyticsEvents.logProductClick(dress, "PLP", promoted, salesPrice, listPrice);
  await analyticsEvents.logViewItem(dress, promoted, salesPrice, listPrice);

  expect(records.events.map(({ name }) => name)).toEqual(["interaccion", `select_${kind}`, `view_${kind}`]);
  expect(records.events[0]?.params.interaction_name).toBe("vestido");
  // For a plain item the parameters have no promotion_id at all, so undefined is the expected
  // value in both checks.
  expect(records.events[1]?.params.promotion_id).toBe(promotionId);
  expect(records.events[2]?.params.promotion_id).toBe(promotionId);
});

test("a bag line without product details is left out of the viewed bag", () => {
  const lines = [
    { productId: "100", productName: "Vestido".padEnd(150, "o"), quantity: 2 },
    { productId: "200", productName: "Bolsa", quantity: 1 },
  ];
  // The details hold product 100 alone, so the line for 200 has nothing to take its brand or price
  // from.
  analyticsEvents.logViewCart(lines, { 100: dress }, 1800);

  const { items, ...rest } = records.events[0]?.params ?? {};
  expect(rest).toEqual({ value: 1800, currency: "mxn" });
  expect(items).toEqual([
    expect.objectContaining({ item_id: "100", quantity: 2, price: 900, item_variant: "Rojo M" }),
  ]);
  // The line's name is 150 characters long and is cut to 100. It also shows that the name comes
  // from the line, not from the details.
  expect((items as { item_name: string }[])[0]?.item_name).toHaveLength(100);
});

test.each([
  ["home", "Inicio"],
  ["Tiendas", "Tiendas"],
])("a banner at %s is reported on %s", (location, screen) => {
  // Click and view take their arguments in different shapes but must report the same screen.
  analyticsEvents.logBannerClick("b1", location, "Rebajas");
  analyticsEvents.logBannerView({ id: "b1", location, name: "Rebajas" });
  expect(records.events.map(({ params }) => params.screen_name)).toEqual([screen, screen]);
});

test("shipping is told with the chosen variant of each line", () => {
  const details = {
    id: "100",
    name: "Vestido",
    variants: [
      { product_id: "100-S", price: 800 },
      { product_id: "100-M", price: 900, orderable: true, variation_values: { size: "M" } },
    ],
  };
  // The line's productId names the variant, not the product. Variant 100-M costs 900, and 900
  // times 2 gives the value 1800, while the item keeps the unit price 900.
  analyticsEvents.logAddShippingInfo("express", [{ productId: "100-M", quantity: 2, details }]);
  expect(records.events[0]?.params).toEqual({
    shipping_tier: "express",
    currency: "USD",
    value: 1800,
    items: [expect.objectContaining({ item_id: "100", item_variant: "100-M", quantity: 2, price: 900 })],
  });
});
