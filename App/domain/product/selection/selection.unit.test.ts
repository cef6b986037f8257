/*
 * Tests the selection's pure functions on small hand-made products, without rendering and without
 * asking the storefront. Builders make values, attributes and products, and tables of cases pass
 * them to one function at a time, from the product first shown to the title of its button. One
 * case joins two steps: like the hook, it gives the normalized product to initialValues.
 */
import type { Product } from "../Product";
import { isProductSoldOut } from "../stock";
import { previousAttribute } from "./attributeSteps";
import { normalizeProduct } from "./normalizeProduct";
import { initialValues } from "./selectedValues";
import { buttonTitle } from "./shownProduct";

const value = (type: string, code: string, more = {}) => ({ type, value: code, orderable: true, ...more });
const attribute = (type: string, values: object[], isSwatchable = type === "color") => ({
  id: type,
  type,
  isSwatchable,
  values,
});
/**
 * The fields replace whole keys, so a case with its own productType is no longer a master unless
 * it says so.
 */
const product = (fields: object) =>
  ({ id: "100", master: { masterId: "100" }, productType: { master: true }, ...fields }) as Product;

const selected = { isSelected: true, variants: ["101", "102"] };
/**
 * M comes selected, yet a product mapped to its master has to drop it, because there are two sizes
 * to choose from.
 */
const sizes = attribute("size1", [value("size1", "S"), value("size1", "M", { isSelected: true })]);

test.each([
  [
    "a colour that can be had is its first variant",
    product({ variationAttributes: [attribute("color", [value("color", "01", selected)])] }),
    { id: "101", productType: { master: false, variant: true } },
  ],
  [
    "a sold-out colour leaves the master",
    product({
      variationAttributes: [attribute("color", [value("color", "01", { ...selected, orderable: false })])],
    }),
    { id: "100", productType: { master: true } },
  ],
  [
    "a single variant is shown with its own stock",
    product({ variants: [{ productId: "103", availability: { ats: 4 } }] }),
    { id: "103", availability: { ats: 4 } },
  ],
  [
    "a variant with more to choose is shown as its master, with a colour and no size",
    product({
      id: "104",
      productType: { variant: true },
      variationAttributes: [attribute("color", [value("color", "01"), value("color", "02")]), sizes],
    }),
    { id: "100", productType: { master: true } },
  ],
])("%s", (_, given, expected) => {
  expect(normalizeProduct(given, true)).toMatchObject(expected);
});

// No colour is selected, so withFirstChoice takes the first, "01". Of two sizes none stays
// selected, and "30" is chosen as the only value of its attribute.
test("what can't be chosen otherwise is chosen from the start", () => {
  const colors = attribute("color", [value("color", "01"), value("color", "02")]);
  const oneLength = attribute("size2", [value("size2", "30")]);
  const shown = normalizeProduct(product({ variationAttributes: [colors, sizes, oneLength] }), true);
  const codes = Object.entries(initialValues(shown, {})).map(([type, chosen]) => [type, chosen.value]);
  expect(codes).toEqual([
    ["color", "01"],
    ["size2", "30"],
  ]);
});

// The type given is "size1" in each row, so the step back from "size2" is found by id. The first
// size leads nowhere, even with a colour before it.
test.each([
  [["color", "size1", "size2"], "size2", "size1"],
  [["color", "size1", "size2"], "size1", undefined],
  [["size1", "size2"], "size2", "size1"],
  [["size1", "size2"], "size1", undefined],
])("of %j, %s leads back to %s", (types, from, to) => {
  const shown = product({ variationAttributes: types.map((type) => attribute(type, [])) });
  expect(previousAttribute(shown, { id: from, type: "size1" })?.id).toBe(to);
});

// A set is decided before stock counts, and an undefined count falls back to 0. A master or a
// backorder keeps the usual title though sold out.
test.each([
  [{ productType: { set: true } }, false, 3, "pdp.set.addToBag"],
  [{ productType: { set: true } }, false, 0, "pdp.addToBag"],
  [{ productType: { variant: true } }, true, undefined, "pdp.outOfStock"],
  [{ productType: { master: true } }, true, undefined, "pdp.addToBag"],
  [{ productType: {}, availability: { type: "preorder" } }, true, undefined, "pdp.preorder"],
  [{ productType: {}, availability: { type: "backorder" } }, true, undefined, "pdp.addToBag"],
])("the button of %j, sold out %s, %s members chosen: %s", (fields, isOutOfStock, count, title) => {
  expect(buttonTitle(product(fields), isOutOfStock, count)).toBe(title);
});

// One variant with stock is enough, and a variant whose availability is null counts as having
// none.
test.each([
  [[{ availability: { ats: 0 } }, { availability: { ats: 2 } }], false],
  [[{ availability: { ats: 0 } }, { availability: null }], true],
])("a master without stock of its own asks its variants", (variants, isSoldOut) => {
  expect(isProductSoldOut(product({ availability: { ats: 0 }, variants }))).toBe(isSoldOut);
});
