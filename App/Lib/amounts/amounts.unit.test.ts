/*
 * Pins down how amounts are shown, how typed amounts are tidied and how a product's price bounds
 * are found. The tests are tables of input and expected result, with no state between the rows.
 * The typing table chains two functions: what the first must show is what the second gets.
 */
import { formatCurrency, formatPriceRangeCurrency } from "./formatCurrency";
import { fillDecimals, formatNumber } from "./formatNumber";
import { formatPrice } from "./formatPrice";
import { getProductListPrices, getProductSalesPrices, type PricedProduct } from "./productPrices";
import { toFixed } from "./toFixed";

// Only the empty text gives undefined; null, "abc" and a lone "-" all read as 0.
test.each<[number | string | null, string | undefined, string]>([
  [1234.5, "$1,234.50", "thousands and two decimals"],
  ["1,234.5", "$1,234.50", "texts of the server read like numbers"],
  [999.999, "$1,000.00", "the carry reaches the thousands"],
  [999999.995, "$1,000,000.00", "and the millions"],
  [0.005, "$0.00", "the double decides: 1.005 is slightly less"],
  [2.675, "$2.68", "and 1.675 slightly more"],
  [0.125, "$0.13", "an exact half goes up"],
  [0, "$0.00", "zero is an amount"],
  [-0.5, "-$0.50", "the sign stands before the symbol, below one unit too"],
  [-999.999, "-$1,000.00", "the carry keeps the sign"],
  ["-0.00", "$0.00", "zero has no sign"],
  ["12.", "$12.00", "a point without decimals"],
  ["abc", "$0.00", "what is no number counts as 0"],
  ["-", "$0.00", "so does a lone sign"],
  [null, "$0.00", "and no amount at all"],
  ["", undefined, "an empty text is no amount"],
])("formatCurrency(%p) is %p: %s", (amount, text) => {
  expect(formatCurrency(amount)).toBe(text);
});

// 0 places round, so 1234.567 gives $1,235, while -2 cuts and gives $1,234. A lone "-" is no
// amount with -1 places, though with the usual two it reads as $0.00.
test.each([
  [0, "$", 0, "$0"],
  [1234.567, "$", 0, "$1,235"],
  [1234.567, "$", -1, "$1,234.567"],
  [1234, "$", -1, "$1,234"],
  [1234.567, "$", -2, "$1,234"],
  [1234.5, "", 2, "1,234.50"],
  ["-", "$", -1, undefined],
])("formatCurrency(%p, %p, %p) is %p", (amount, symbol, places, text) => {
  expect(formatCurrency(amount, symbol, places)).toBe(text);
});

test("a range is two amounts", () => {
  expect(formatPriceRangeCurrency(500, "1000")).toBe("$500.00 - $1,000.00");
});

// Numbers are formatted and texts pass as they are. Undefined counts as 0, but null gives nothing.
test.each([
  [-1234.5, "-$1,234.50"],
  [undefined, "$0.00"],
  ["12.5", "12.5"],
  [null, undefined],
])("formatPrice(%p) is %p", (amount, text) => {
  expect(formatPrice(amount)).toBe(text);
});

test.each([
  [12.5, "12.50"],
  ["12.5", "12.5"],
  [Number.NaN, Number.NaN],
])("toFixed(%p) is %p", (value, text) => {
  // `toBe` compares with `Object.is`, so NaN matches NaN.
  expect(toFixed(value)).toBe(text);
});

/**
 * The second variant has no lower sale price but a discount of 25: 1200 less 25 % is 900, the
 * lowest sale price expected below. The third has no availability and must not pull a bound to 0.
 */
const master: PricedProduct = {
  __typename: "Product",
  prices: { list: { value: 1000 }, listMax: null, sales: null },
  productType: { master: true },
  variants: [
    { price: 1, availability: { productPrice: 1000, productSales: 950, productDiscount: 0 } },
    { price: 1, availability: { productPrice: 1200, productSales: 1200, productDiscount: 25 } },
    { price: 0, availability: null },
  ],
};

test.each([
  ["a master asks its variants", master, { min: 1000, max: 1200 }, { min: 900, max: 950 }],
  [
    "a search hit has its own range alone",
    { ...master, __typename: "ProductSearchHit" },
    { min: 1000, max: 1000 },
    { min: undefined, max: undefined },
  ],
  [
    "no usable price gives no bounds",
    {},
    { min: undefined, max: undefined },
    { min: undefined, max: undefined },
  ],
])("prices: %s", (_, product, list, sales) => {
  expect(getProductListPrices(product)).toEqual(list);
  expect(getProductSalesPrices(product)).toEqual(sales);
});

// "1.2.3" is split at its points and the third part dropped: 1.2, then 1.20. "$1,2345" loses its
// comma and is grouped anew as 12,345.
test.each([
  ["1234567.891", "1,234,567.89", "1,234,567.89"],
  ["1.2.3", "1.2", "1.20"],
  ["$1,2345", "12,345", "12,345.00"],
  ["12.", "12.", "12.00"],
  ["doce", "", ""],
])("typing %p shows %p, and %p in the end", (text, typed, filled) => {
  expect(formatNumber(text)).toBe(typed);
  expect(fillDecimals(typed)).toBe(filled);
});
