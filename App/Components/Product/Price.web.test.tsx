import "../../../scripts/jest/spanish";
import { render } from "@testing-library/react";
import type { ComponentProps } from "react";
import { Price } from "./Price";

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
  const { container } = render(<Price testID="p" {...props} />);
  const shown = [...container.querySelectorAll<HTMLElement>("[data-testid]")];
  expect(shown.map((text) => `${text.dataset.testid?.slice(2)} ${text.textContent}`)).toEqual(texts);
});
