/*
 * Sends requests straight to the variation route of a fresh world and checks the JSON for one
 * sample master product. The tests share that app, which works because these requests only read.
 * Each goes through `choose`, which returns the status and the product part of the answer.
 */
import { sampleIds } from "../../store/catalogue/sampleIds.ts";
import { createWorld } from "../../world.ts";
import { productVariation } from "./productVariation.ts";

const app = productVariation(createWorld("http://sandbox.test"));
const id = sampleIds.master;

async function choose(values: Record<string, string>) {
  const query = new URLSearchParams({ pid: id, quantity: "1" });
  // The prefix has to contain the same id as `pid`, or the route would take the option as not
  // chosen.
  for (const [type, value] of Object.entries(values)) query.append(`dwvar_${id}_${type}`, value);
  const path = "/on/demandware.store/Zurad-eruzuza-DE-Duva/es_MX/Product-Variation";
  const response = await app.request(`${path}?${query}`);
  return { status: response.status, product: (await response.json()).product };
}

test("the product stays the master until the last choice makes it a variant", async () => {
  const { product: master } = await choose({ color: "marino" });
  expect([master.id, master.productType]).toEqual([id, "master"]);
  expect(master.images.productmain.large[0].url).toContain("/dress/marino/1.png");
  // With the size still open, the price spans the remaining SKUs, from 1032 to 1192.
  expect(master.price).toMatchObject({ sales: { value: 1032 }, salesMax: { value: 1192 } });

  const { product: variant } = await choose({ color: "marino", size1: "XG" });
  // One SKU is left, so the range closes: 1192 is the price and `salesMax` is null.
  expect(variant).toMatchObject({
    productType: "variant",
    price: { sales: { value: 1192 }, salesMax: null },
    availability: { type: "lowstock", ats: 2 },
  });
  expect(variant.id).not.toBe(id);
});

test("sizes that are sold out in the chosen colour can't be selected", async () => {
  const { product } = await choose({ color: "coral" });
  const [colours, sizes] = product.variationAttributes[0].allAttributes;
  expect([colours.id, colours.swatchable, sizes.id]).toEqual(["color", true, "size1"]);
  const selectable = sizes.values.filter((size: { selectable: boolean }) => size.selectable);
  // The list must match in order as well, so it also fixes how the sizes are sorted.
  expect(selectable.map((size: { value: string }) => size.value)).toEqual(["XCH", "CH", "M", "XG"]);
});

test("a colour that the product doesn't have is refused", async () => {
  expect((await choose({ color: "turquesa" })).status).toBe(400);
});
