/*
 * Checks the texts made from an order's variants and its address. The Spanish set-up is imported
 * for its effect, since the phone's label is expected as "Teléfono".
 */
import "../../../scripts/jest/spanish";
import { getOrderedProductVariants } from "./getOrderedProductVariants";
import { getOrdersAddressFormat } from "./getOrdersAddressFormat";

// Only what stands between the first and second colon is the value, so "Mate: Negro" gives "Mate";
// a piece without a colon is dropped.
test.each([
  ["Color: Azul; Talla: M", { color: "Azul", talla: "M" }],
  ["Talla: 26; TALLA: 27", { talla: "26 | 27" }],
  ["Talla: ; Talla: 27", { talla: "27" }],
  ["Acabado: Mate: Negro; sin valor;", { acabado: "Mate" }],
  ["", {}],
  [undefined, {}],
])("the variants of %j are %j", (text, variants) => {
  expect(getOrderedProductVariants(text)).toEqual(variants);
});

// A bar stands for a line break in the expected text.
test.each([
  [
    { address1: "AV. JUÁREZ", c_innerNumber: "5", c_outerNumber: "12", phone: "55 1" },
    "Av. juárez|5 12|Teléfono: 55 1",
  ],
  [{ city: "Puebla", postal_code: "72160", c_outerNumber: "12" }, "12|72160|Puebla"],
  [undefined, ""],
])("the address %j is %j", (address, lines) => {
  expect(getOrdersAddressFormat(address)).toBe(lines.replaceAll("|", "\n"));
});
