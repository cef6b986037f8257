/*
 * Checks the catalogue routes by sending requests straight to the sandbox app, with no server
 * listening. One sandbox serves all the tests, which works because they only read. They cover the
 * depth of the category tree, the order of products and their pictures, and the two kinds of 404.
 */
import { createSandbox } from "../../server.ts";
import { sampleIds } from "../../store/catalogue/sampleIds.ts";

const { app } = createSandbox("http://sandbox.test");
const get = async (path: string) => {
  const response = await app.request(`/api/ocapi-catalog/app1${path}`);
  return { status: response.status, body: await response.json() };
};

test("the category tree hangs below the shop's catalogue, as deep as was asked", async () => {
  const { body } = await get("/categories/root?levels=4");
  const [catalogue] = body.categories;
  expect(catalogue.id).toBe("el-marvosa");
  const women = catalogue.categories.find((category: { id: string }) => category.id === "mujer");
  expect(women).toMatchObject({ name: "MUJER", parent_category_id: "el-marvosa", c_showInMenu: true });
  // Four levels are used up by the catalogue, the first level and the two below it, so the last
  // one has no `categories` key.
  expect(women.categories[0].categories[0]).toMatchObject({ id: "mujer-ropa-vestidos" });
  expect(women.categories[0].categories[0].categories).toBeUndefined();
});

test("several products come in the order asked, each colour's swatch at the place of its pictures", async () => {
  const { colourOnly, plain } = sampleIds;
  // The id "0" is unknown and must vanish from the list without failing the whole request or
  // disturbing the order.
  const { body } = await get(`/products/(${plain},0,${colourOnly})?expand=images`);
  expect(body.data.map((product: { id: string }) => product.id)).toEqual([plain, colourOnly]);
  const titles = (view: string) =>
    body.data[1].image_groups
      .filter((group: { view_type: string }) => group.view_type === view)
      .map((group: { images: { title: string }[] }) => group.images[0]?.title);
  expect(titles("large")).toHaveLength(4);
  expect(titles("swatch")).toEqual(titles("large"));
});

test.each([
  ["/products/0", "ProductNotFoundException"],
  ["/categories/nothing", "CategoryNotFoundException"],
])("%s is a fault of the type %s", async (path, type) => {
  const { status, body } = await get(path);
  expect([status, body.fault.type]).toEqual([404, type]);
});
