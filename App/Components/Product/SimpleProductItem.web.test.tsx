/*
 * Renders a product row and the availability text and compares them with the Spanish words a
 * shopper should read. The chosen values come from plain attribute lists, the availability from
 * stock figures.
 */
import "@locales/i18n";
import { render, screen } from "@testing-library/react";
import type { ComponentProps } from "react";
import { Availability } from "./Availability";
import { SimpleProductItem } from "./SimpleProductItem";

type Product = NonNullable<ComponentProps<typeof SimpleProductItem>["product"]>;
/**
 * An asterisk at the end marks the selected value: "largo*" becomes the name "largo" with
 * isSelected true.
 */
const attribute = (...names: string[]) => ({
  values: names.map((name) => ({ name: name.replace("*", ""), isSelected: name.endsWith("*") })),
});

// "AZUL marino" is shown though unselected, as its attribute has no other value; "S" and "M" leave
// a choice open and are left out.
test("a row tells what is chosen or can't be chosen otherwise", () => {
  const variationAttributes = [attribute("AZUL marino"), attribute("S", "M"), attribute("corto", "largo*")];
  const product = { variationAttributes } as Product;
  const { rerender } = render(<SimpleProductItem product={product} />);
  const summary = "Azul Marino, Largo";
  screen.getByText(summary);
  rerender(<SimpleProductItem product={product} hideVariationAttributes />);
  expect(screen.queryByText(summary)).toBeNull();
});

// No stock outweighs the type, so "instock" with 0 reads "Agotado"; a master shows nothing even at
// "lowstock".
test.each<[ComponentProps<typeof Availability>, string]>([
  [{ data: { type: "instock", ats: 0 } }, "Agotado"],
  [{ data: { type: "lowstock", ats: 2 } }, "Quedan pocos"],
  [{ data: { type: "lowstock", ats: 2 }, forceOutOfStock: true }, "Agotado"],
  [{ data: { type: "lowstock", ats: 2 }, isMaster: true }, ""],
  [{ data: { type: "instock", ats: 5 } }, ""],
  [{}, ""],
])("availability %j: %s", (props, text) => {
  expect(render(<Availability {...props} />).container.textContent).toBe(text);
});
