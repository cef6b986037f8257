/*
 * Renders a product set on the web inside the app's providers, then renders it again with the same
 * products in another order. The rows must keep the order of the first render while their prices
 * follow the newest products.
 */
import "../../../../scripts/jest/spanish";
import type { Product } from "@domain/product/Product";
import { noop } from "@lib/pure/noop";
import { NavigationContainer } from "@react-navigation/native";
import { render, screen } from "@testing-library/react";
import { AppProviders } from "../../../../scripts/jest/AppProviders";
import { openSandbox } from "../../../../scripts/jest/sandbox";
import { ProductSetItems } from "./ProductSetItems";

beforeEach(() => void openSandbox());

const member = (id: string, name: string, price: number) =>
  ({ id, name, price, prices: { sales: { value: price }, list: { value: price } } }) as Product;

test("the members of a set keep their places, and show their prices of now", () => {
  const list = (...products: Product[]) => (
    <NavigationContainer>
      <ProductSetItems
        products={products}
        selectedItems={new Map()}
        onSelect={noop}
        onRemove={noop}
        onLayout={noop}
      />
    </NavigationContainer>
  );
  const { rerender } = render(list(member("1", "Aretes", 490), member("2", "Bolsa", 900)), {
    wrapper: AppProviders,
  });
  // The same two ids, swapped, and "1" now costs 555 instead of 490. Its row must stay first yet
  // read $555.00, so a list that kept the old product, or followed the new order, would fail.
  rerender(list(member("2", "Bolsa", 900), member("1", "Aretes", 555)));
  const texts = screen.getAllByRole("group").map(({ textContent }) => textContent);
  expect(texts).toEqual([expect.stringContaining("$555.00"), expect.stringContaining("$900.00")]);
});
