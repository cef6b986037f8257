/*
 * Checks the sandbox catalogue through its public operations: size and shelves, search wording,
 * suggestions, refinements, paging and stock. The tests share one catalogue, built once when the
 * module loads. Only the last one changes it, and it puts back what it took, so the others don't
 * depend on the order they run in.
 */
import { createWorld } from "../../world.ts";
import type { SearchRequest } from "../types.ts";
import { sampleIds } from "./sampleIds.ts";

const { catalogue } = createWorld("http://sandbox.test");
/**
 * The high limit brings all hits onto one page, so tests can compare whole results. A request may
 * override any of these defaults.
 */
const search = (request: Partial<SearchRequest>) =>
  catalogue.search({ refinements: {}, offset: 0, limit: 1000, ...request });

test("the store is as large as one that lists, filters and paging are worth trying on", () => {
  const levels = [...catalogue.categories.values()].map((category) => category.level);
  expect(levels.length).toBeGreaterThanOrEqual(60);
  expect(new Set(levels)).toEqual(new Set([1, 2, 3, 4]));
  expect(catalogue.products.size).toBeGreaterThanOrEqual(400);
  expect(search({ categoryId: "mujer" }).total).toBeGreaterThanOrEqual(300);
});

test("every product stands on a shelf that exists", () => {
  for (const { name, categoryId } of catalogue.products.values()) {
    // The name stands on both sides so that a failure shows which product it is. A missing
    // category gives undefined and one with subcategories a filled list, so both fail.
    expect([name, catalogue.categories.get(categoryId)?.children]).toEqual([name, []]);
  }
});

test.each([
  ["RELOJES", "reloj", "plural and capitals"],
  ["joyeria", "Joyería", "accents"],
  ["vestido rojo", "vestidos rojas", "gender"],
  ["bolsa de piel", "piel bolsa", "order and small words"],
  ["pantalones negros", "jeans negros", "the shoppers' own word"],
  ["TV", "pantalla", "a short one"],
  ["tele", "pantalla", "one that a telescope begins with"],
  ["reloj de dama", "reloj de mujer", "who it is for"],
  ["caballero", "hombre", "who it is for"],
  ["new", "nuevo", "what its badge says"],
  ["vestdo", "vestido", "a letter too few"],
  ["vetsido rojo", "vestido rojo", "letters that changed places"],
])("%p finds what %p finds: %s", (one, other) => {
  const ids = search({ query: one }).products.map(({ id }) => id);
  // Without this, two searches that find nothing would count as equal.
  expect(ids.length).toBeGreaterThan(1);
  // Compares the order of the hits too, not just which products they are.
  expect(search({ query: other }).products.map(({ id }) => id)).toEqual(ids);
});

test.each([
  ["pantalones", "Jeans"],
  ["fald", "Vestidos"],
  ["chamarra", "Abrigos y sacos"],
  ["telev", "Pantallas"],
  ["vestdo", "Vestidos"],
  ["ves", "Vestidos"],
])("who types %p is led to %p", (text, category) => {
  const { categories, products } = catalogue.suggest(text, 6);
  expect(categories.map(({ name }) => name)).toContain(category);
  expect(products.length).toBeGreaterThan(0);
});

test("the house that the app opens by its name has its products there", () => {
  const { total } = search({ categoryId: "119021" });
  // Guards the next comparison, which would also hold with zero on both sides.
  expect(total).toBeGreaterThan(0);
  expect(search({ query: "chanel", categoryId: "119021" }).total).toBe(total);
});

test.each<[query: string, ids: string[], why: string]>([
  ["telescopio", [sampleIds.onlyHit], "one hit, which opens the product"],
  ["Alborada coral", [sampleIds.master], "name and colour"],
  ["playera de aniversario", [], "a gift that can't be bought"],
  ["radio de bulbos", [], "no longer sold"],
  ["xyz", [], "nothing"],
])("%p finds %p: %s", (query, ids) => {
  expect(search({ query }).products.map(({ id }) => id)).toEqual(ids);
});

test.each([
  { categoryId: "mujer-ropa-vestidos" },
  { query: "azul" },
  { categoryId: "calzado", refinements: { color: ["Negro", "Rojo"], price: ["1000-2000"] } },
])("choosing a value leaves as many products as it promised: %j", (request) => {
  for (const { attributeId, values } of search(request).refinements) {
    // Values can be nested, as categories are, so the named function calls itself to flatten them
    // at each depth.
    const all = values.flatMap(function below(value): typeof values {
      return [value, ...value.values.flatMap(below)];
    });
    expect(all.length).toBeGreaterThan(0);
    for (const { value, hitCount } of all) {
      // Categories are chosen through categoryId, other attributes through refinements. The value
      // replaces earlier ones of its own attribute: with Negro and Rojo chosen, the count beside
      // Negro has to match a search for Negro alone within the same price range.
      const chosen =
        attributeId === "cgid"
          ? { ...request, categoryId: value }
          : { ...request, refinements: { ...request.refinements, [attributeId]: [value] } };
      expect([value, search(chosen).total]).toEqual([value, hitCount]);
    }
  }
});

test("the category refinement leads up from the current category and down to all below it", () => {
  // Walks from mujer through mujer-ropa to its dresses, so it fails if either the parent or a
  // deeper level is left out.
  const find = search({ categoryId: "mujer-ropa" }).refinements.find(
    ({ attributeId }) => attributeId === "cgid",
  );
  const mujer = find?.values.find(({ value }) => value === "mujer");
  const ropa = mujer?.values.find(({ value }) => value === "mujer-ropa");
  const vestidos = ropa?.values.find(({ value }) => value === "mujer-ropa-vestidos");
  expect(vestidos?.values.map(({ label }) => label)).toEqual(["Vestidos casuales", "Vestidos de noche"]);
});

test("pages hold every product once, also when sorted by price", () => {
  const request = { categoryId: "hogar", sort: "price-low-to-high", limit: 26 };
  // Four pages of 26 reach 104 products, so hogar may not grow beyond that without another offset.
  // A product repeated on two pages makes the set smaller than the total.
  const pages = [0, 26, 52, 78].flatMap((offset) => search({ ...request, offset }).products);
  expect(new Set(pages).size).toBe(search(request).total);
  // A product with several variants is placed by its cheapest one.
  const prices = pages.map(({ skus }) => Math.min(...skus.map(({ price }) => price)));
  expect(prices).toEqual(prices.toSorted((one, other) => one - other));
});

test("stock goes down to nothing, never below, and comes back", () => {
  const id = sampleIds.threeLeft;
  const state = () => catalogue.find(id)?.sku?.state;
  // A request for more than is left has to take nothing, or the next line could not still take all
  // three.
  expect(catalogue.takeStock(id, 4)).toBe(false);
  expect([catalogue.takeStock(id, 3), state()]).toEqual([true, "outofstock"]);
  // A negative amount returns stock, which also restores the shared catalogue.
  expect([catalogue.takeStock(id, -3), state()]).toEqual([true, "lowstock"]);
});
