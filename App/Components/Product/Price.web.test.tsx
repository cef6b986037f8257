/*
 * Pins what Price and ProductPrice show in the browser, as a list of texts in page order. The
 * first table gives Price its amounts directly; the second starts from a product's lowest and
 * highest prices and lets ProductPrice decide between a plain price, a sale and a percentage. Both
 * read the result through textsOf.
 */
import "../../../scripts/jest/spanish";
import type { useProductDetails } from "@domain/product/useProductDetails";
import { render } from "@testing-library/react";
import type { ComponentProps, ReactElement } from "react";
import { Price } from "./Price";
import { ProductPrice } from "./ProductPrice";

// An empty text after "amount" means the element is there without a price. A sale price of 0
// replaces the 500 and is then formatted as nothing; "Desde" goes too where no price follows it.
test.each<[string, ComponentProps<typeof Price>, string[]]>([
  ["one price", { amount: 134 }, ["amount $134.00"]],
  ["a range", { amount: 500, maxAmount: 900 }, ["amount $500.00 - $900.00"]],
  ["a set", { amount: 500, maxAmount: 900, showFromLabel: true, hideRange: true }, ["amount Desde $500.00"]],
  ["as dear as ever", { amount: 500, discount: 500 }, ["amount $500.00"]],
  ["a sale price of nothing", { amount: 500, discount: 0 }, ["amount "]],
  ["no price", {}, ["amount "]],
  ["a set without a price", { showFromLabel: true }, ["amount "]],
  ["on sale", { amount: 1000, discount: 800 }, ["discount $800.00", "price Antes $1,000.00"]],
  [
    "on sale, in a column",
    { vertical: true, amount: 1000, discount: 800, discountPercentage: 20 },
    ["price Antes $1,000.00", "discount $800.00", "discountPercentage -20% de descuento"],
  ],
  [
    "a set on sale, in a column",
    {
      vertical: true,
      showFromLabel: true,
      hideRange: true,
      amount: 500,
      maxAmount: 900,
      discount: 400,
      maxDiscount: 720,
    },
    ["fromLabel Desde ", "price Antes $500.00 - $900.00", "discount $400.00 - $720.00"],
  ],
])("%s", (_, props, texts) => {
  expect(textsOf(<Price testID="p" {...props} />)).toEqual(texts);
});

function textsOf(price: ReactElement) {
  const shown = [...render(price).container.querySelectorAll<HTMLElement>("[data-testid]")];
  // Both tests pass the id "p", so cutting two characters makes "amount" of "p_amount".
  return shown.map((text) => `${text.dataset.testid?.slice(2)} ${text.textContent}`);
}

type Range = [from: number, to: number];

/** On its page, where a percentage is told; a tile shows the same prices. */
test.each<[string, Range, Range, number, string[]]>([
  [
    "every size costs and saves the same",
    [1299, 1299],
    [899, 899],
    31,
    ["discount $899.00", "price Antes $1,299.00", "discountPercentage -31% de descuento"],
  ],
  ["one size is reduced", [1000, 1000], [500, 1000], 50, ["amount $500.00 - $1,000.00"]],
  [
    "each size is reduced by its own percentage",
    [1000, 1000],
    [500, 900],
    50,
    ["price Antes $1,000.00", "discount $500.00 - $900.00"],
  ],
  [
    "each size has its price, and all the same percentage",
    [1290, 2320],
    [649, 1159],
    50,
    [
      "price Antes $1,290.00 - $2,320.00",
      "discount $649.00 - $1,159.00",
      "discountPercentage -50% de descuento",
    ],
  ],
  ["nothing is reduced", [500, 900], [500, 900], 0, ["amount $500.00 - $900.00"]],
])("a product of which %s", (_, [price, priceMax], [discount, discountMax], percentage, texts) => {
  // The cast allows for four fields alone: hideRange stays undefined, so ranges show in full.
  const details = { price, priceMax, discount, discountMax } as ReturnType<typeof useProductDetails>;
  // From 1299 to 899 is 30.8% off, less than one point from 31, so the percentage shows. From 1000
  // to 900 is 10%, far from 50, so there it doesn't.
  expect(textsOf(<ProductPrice testID="p" details={details} discountPercentage={percentage} />)).toEqual(
    texts,
  );
  // Both sides are sorted because a column starts with the old price and a row with the sale
  // price. The tile gets no percentage, so that text is not expected.
  const tile = textsOf(<ProductPrice testID="p" details={details} vertical />);
  expect(tile.toSorted()).toEqual(texts.filter((text) => !text.includes("%")).toSorted());
});
