/*
 * Pins down amounts from the key press to the price on show: formatting, the bounds and sale price
 * of products, and the field where an amount is typed. Most tests are tables without shared state.
 * For the field, `formatNumber` needs its own former result to tell a deletion from a decimal
 * comma, so one table presses keys one by one and another hands over a whole changed text.
 */
import {
  getProductListPrices,
  getProductSalesPrices,
  type PricedProduct,
  salePriceOf,
} from "@domain/product/productPrices";
import { formatCurrency, formatPriceRangeCurrency } from "./formatCurrency";
import { fillDecimals, formatNumber, typedAmount } from "./formatNumber";
import { formatPrice } from "./formatPrice";
import { toFixed } from "./toFixed";

// The decimals are rounded behind a 1. For 999.999 that is 1.999, which becomes "2.00": the 2
// tells of a carry, so 999 turns into 1,000. For 0.005 it is 1.005, which as a double lies just
// below the half and gives "1.00". -0.5 has a whole part of 0 and keeps its sign because of the 5.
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

// With 0 places 1.567 rounds to "2", and the carry makes 1,235. Negative places skip the rounding,
// so the whole part stays 1,234.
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
  expect(toFixed(value)).toBe(text);
});

/**
 * The product's own list price is 1000 alone; the upper bound of 1200 can only come from the
 * variants.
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

// The first column only names the row. The search hit keeps the same variants, to prove that they
// aren't asked.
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

// 899 of 1299 is 30.8 % off, rounded to 31. Counting back from 31 % would give 896.31, so a real
// sale price goes before the percentage. The percentage decides only where the sale price is
// missing or no lower: 1200 less 25 % is 900.
test.each([
  ["a percentage that was rounded", 1299, 899, 31, 899],
  ["a reduction too small for a percentage", 1299, 1295, 0, 1295],
  ["a percentage alone", 1200, 1200, 25, 900],
  ["a percentage without a sale price", 1200, null, 25, 900],
  ["a sale price without a list price", 0, 899, 31, 899],
  ["no reduction", 1200, 1200, 0, 1200],
])("the sale price: %s", (_, productPrice, productSales, productDiscount, price) => {
  expect(salePriceOf({ productPrice, productSales, productDiscount })).toBe(price);
});

/** What the field shows in the end, when each key is pressed behind what it shows. */
const pressKeys = (keys: string) =>
  [...keys].reduce((shown, key) => formatNumber(key === "⌫" ? shown.slice(0, -1) : shown + key, shown), "");

// "12,05" reads as 12.05 until the next 0 makes three digits behind the comma, and then it is
// 12,050. After "1234⌫" the text is "1,23"; its digits are those of "1,234" with one taken away,
// so the comma goes and 123 stays. A tenth whole digit is refused and the field keeps what it
// showed.
test.each([
  ["1234567.891", "1,234,567.89", "1234567.89"],
  ["12.", "12.", "12.00"],
  ["120,", "120,", "120.00"],
  ["120,5", "120,5", "120.50"],
  ["120,50", "120,50", "120.50"],
  ["1234,5", "1,234,5", "1234.50"],
  ["12,050", "12,050", "12050.00"],
  ["1,234,567", "1,234,567", "1234567.00"],
  ["120,50,", "120,50", "120.50"],
  ["120,50.", "120,50", "120.50"],
  ["120.50,", "120.50", "120.50"],
  ["1234⌫", "123", "123.00"],
  ["12345⌫⌫", "123", "123.00"],
  ["1234,50⌫", "1,234,5", "1234.50"],
  ["120,⌫5", "1,205", "1205.00"],
  ["1234567890", "123,456,789", "123456789.00"],
  ["123456789,5", "123,456,789,5", "123456789.50"],
])("the keys %p show %p, and %p is charged", (keys, shown, charged) => {
  expect(pressKeys(keys)).toBe(shown);
  // `fillDecimals` leaves the commas between the thousands, so they are taken out before
  // comparing.
  expect(fillDecimals(shown).replaceAll(",", "")).toBe(charged);
  expect(typedAmount(`$${shown}`)).toBe(Number(charged));
});

// Here the text changes at once, as by pasting or editing in the middle. "120,50" over "12,345.00"
// has fewer digits, but they don't occur in that order in 1234500, so it is a new amount and its
// comma stays decimal. "10,50" is a shortened "120,50", yet the former text already had a decimal
// comma, so this one stays too. Sixteen digits are too many, and 500 remains.
test.each([
  ["", "1.230,50", "1,230,50", 1230.5],
  ["", "$1.234.567,8 MXN", "1,234,567,8", 1234567.8],
  ["", "$1,230.50", "1,230.50", 1230.5],
  ["", "1.2.3", "1.2", 1.2],
  ["", "$1,2345", "12,345", 12345],
  ["", "doce", "", Number.NaN],
  ["500", "6048310052764417", "500", 500],
  ["12,345.00", "120,50", "120,50", 120.5],
  ["1,234", "1,24", "124", 124],
  ["1,234.50", "1,24.50", "124.50", 124.5],
  ["1,234", ",234", "234", 234],
  ["1,234", "1,2934", "12,934", 12934],
  ["12,050", "12,0,50", "120,50", 120.5],
  ["120,50", "1120,50", "1,120,50", 1120.5],
  ["120,50", "10,50", "10,50", 10.5],
  // The phone takes the next key away before the app has put the comma elsewhere.
  ["1,234", "12,3", "123", 123],
])("%p that is changed to %p shows %p, and %p is charged", (former, text, shown, charged) => {
  expect(formatNumber(text, former)).toBe(shown);
  // Without any digit the amount is NaN and not 0, so an empty field can't pass for a zero.
  expect(typedAmount(shown)).toBe(charged);
});
