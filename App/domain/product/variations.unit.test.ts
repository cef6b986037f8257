/*
 * Checks the choice of a variant, the availability told for it and the lookup of attribute types.
 * Two red variants serve the first two tests: one in stock with a productPrice of 0, the other
 * with no availability at all.
 */
import {
  getVariantFromValues,
  getVariationAttributeTypeKeyByValue,
  getVariationAvailability,
} from "./variations";

const availability = {
  type: "instock",
  isPerpetual: false,
  ats: 3,
  inStockDate: null,
  productPrice: 0,
  productSales: 799,
  productDiscount: 0,
  messages: [],
};
const values = (color: string, size1: string) => ({
  __typename: "VariationValues" as const,
  color,
  size1,
  size2: null,
});
const variants = [
  { id: "red-s", values: values("red", "S"), price: 899, availability },
  { id: "red-m", values: values("red", "M"), price: 899, availability: null },
];

// A partial choice takes the first match in list order, and so does an empty one.
test.each([
  [{ color: { value: "red" }, size1: { value: "M" } }, "red-m"],
  [{ color: { value: "red" } }, "red-s"],
  [{}, "red-s"],
  [{ color: { value: "blue" } }, undefined],
])("the first variant that has all of %j is %s", (selected, id) => {
  expect(getVariantFromValues(variants, selected)?.id).toBe(id);
});

test("a variant without a price of its own takes the listed one; none at all is out of stock", () => {
  expect(getVariationAvailability(variants, {})).toEqual({ ...availability, productPrice: 899 });
  // M finds a variant without availability, XL finds none; both read as out of stock.
  for (const value of ["M", "XL"]) {
    expect(getVariationAvailability(variants, { size1: { value } })).toMatchObject({
      type: "outofstock",
      ats: 0,
    });
  }
});

test("attribute types by their value", () => {
  expect(getVariationAttributeTypeKeyByValue("size1")).toBe("Size1");
  expect(getVariationAttributeTypeKeyByValue("fabric")).toBeUndefined();
});
