/*
 * Queries the catalogue over the app's GraphQL route and checks what the product resolvers answer.
 * One sandbox and one guest token serve the whole file, which works because the tests read the
 * catalogue without changing it. Expected ids come from the sample ids or from the same world that
 * the app answers from.
 */
import { createSandbox } from "../../server.ts";
import { sampleIds } from "../../store/catalogue/sampleIds.ts";

const { app, world } = createSandbox("http://sandbox.test");
const { token } = world.sessions.openGuest("somebody");

/**
 * Returns the whole body, so a test can look at data or at errors.
 */
async function ask(query: string) {
  const response = await app.request("/functions/apolloServer/graphql", {
    method: "POST",
    headers: { "content-type": "application/json", authorization: `Bearer ${token}` },
    body: JSON.stringify({ query }),
  });
  return response.json();
}

test("chosen values of one refinement come joined and encoded as a whole", async () => {
  // The separator is encoded along with the names, giving "Azul%20marino%7CVerde". The server has
  // to decode before it splits.
  const value = encodeURIComponent("Azul marino|Verde");
  const { data } = await ask(`{ productSearch(input: {
    offset: 26, limit: 26, categoryId: "mujer", refinements: [{ attributeId: "color", value: "${value}" }]
  }) { total hits { orderedNumber variationAttributes { type values { name } } } } }`);
  // More than one page of matches is needed, or the second page asked for would have no first hit.
  // That hit is number 26 + 0 + 1 = 27.
  expect(data.productSearch.total).toBeGreaterThan(26);
  expect(data.productSearch.hits[0].orderedNumber).toBe(27);
  for (const hit of data.productSearch.hits) {
    // Index 0 is the colour attribute, the one kind a search hit lists. A product may have further
    // colours, so one match among them is enough.
    const names = hit.variationAttributes[0].values.map((colour: { name: string }) => colour.name);
    expect(names.some((name: string) => name === "Azul marino" || name === "Verde")).toBe(true);
  }
});

test("a variant is shown with its own choices, price and stock", async () => {
  // Looks the variant up by size, so the test doesn't depend on how SKU ids are written.
  const id = world.catalogue.find(sampleIds.master)?.product.skus.find((sku) => sku.size === "XG")?.id;
  const { data } = await ask(`{ getProduct(input: { id: "${id}" }) {
    id price productType { master variant } master { masterId } availability { type ats productDiscount }
    variationAttributes { type values { value isSelected orderable } }
  } }`);
  expect(data.getProduct).toMatchObject({
    id,
    price: 1192,
    productType: { master: false, variant: true },
    master: { masterId: sampleIds.master },
    availability: { type: "lowstock", ats: 2, productDiscount: 20 },
  });
  // Sizes are the second attribute, after colour. They still include the sizes that weren't
  // chosen, and G shows that one of them can be impossible to order.
  const sizes = data.getProduct.variationAttributes[1].values;
  expect(sizes).toContainEqual({ value: "XG", isSelected: true, orderable: true });
  expect(sizes).toContainEqual({ value: "G", isSelected: false, orderable: false });
});

test("a list of products keeps its order and repeats, and leaves out what doesn't exist", async () => {
  const { plain, set } = sampleIds;
  const { data } = await ask(`{ getProducts(input: { ids: ["${set}", "0", "${plain}", "${set}"] }) {
    total data { id setProducts { id } } } }`);
  // Of four ids, "0" doesn't exist and the set comes twice, which leaves three answers.
  expect(data.getProducts.total).toBe(3);
  expect(data.getProducts.data.map((product: { id: string }) => product.id)).toEqual([set, plain, set]);
  expect(data.getProducts.data[0].setProducts).toHaveLength(3);
});

// The lone "%" can't be decoded, and 5000 exceeds the longest page of 200.
test.each([
  ['getProduct(input: { id: "0" }) { id }', "NOT_FOUND"],
  ['productSearch(input: { refinements: [{ attributeId: "color", value: "%" }] }) { total }', "BAD_REQUEST"],
  ["productSearch(input: { limit: 5000 }) { total }", "BAD_REQUEST"],
])("%s is refused as %s", async (field, code) => {
  expect((await ask(`{ ${field} }`)).errors[0].extensions.code).toBe(code);
});
