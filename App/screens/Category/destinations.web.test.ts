import type { MergedCategory } from "@domain/category/MergedCategory";
import { fromCategory, fromViewAll } from "./destinations";
import { resolveShopLink } from "./resolveShopLink";

/**
 * The name is the id in capitals unless a test gives another, which shows whether a title came
 * from the id or the name.
 */
const category = (id: string, more: Partial<MergedCategory> = {}): MergedCategory => ({
  id,
  name: id.toUpperCase(),
  categories: [],
  ...more,
});
const none = () => false;
const boots = category("boots", { name: "Botas 100%" });
const shoes = category("shoes", {
  c_alternativeDisplayName: "Calzado & más",
  categories: [boots],
});
const women = category("women", { categories: [shoes, boots] });
const men = category("men", { categories: [category("clothes", { name: "Ropa", categories: [boots] })] });
const sale = (url: string) => category("sale", { url });

/**
 * Reduces a destination to its screen, id and title. An undefined destination stays undefined,
 * while one without params, such as the list, becomes its name and two undefined values.
 */
const shortly = (destination: ReturnType<typeof fromCategory>) => {
  const { categoryId, title } = (destination?.params ?? {}) as Record<string, string>;
  return destination && [destination.name, categoryId, title];
};

// Level 1 ignores the url, so sale opens its own products there. At level 2, "plp/9/Hasta%2050"
// splits into the id "9" and a title decoded to "Hasta 50"; at level 3, "plp/9" has no title and
// uses the id. A link without "plp/", or with it twice, gives undefined. Shoes open products from
// level 3 although they have subcategories, since no level follows.
test.each([
  [1, women, ["CategoryLevelTwo", "women", "WOMEN"]],
  [1, sale("plp/9"), ["PLP", "sale", "SALE"]],
  [2, shoes, ["CategoryLevelThree", "shoes", "Calzado & más"]],
  [2, boots, ["PLP", "boots", "Botas 100%"]],
  [2, sale("com.qzv.plenora://plp/9/Hasta%2050"), ["PLP", "9", "Hasta 50"]],
  [3, sale("plp/9"), ["PLP", "9", "9"]],
  [3, sale("https://tienda.test/rebajas"), undefined],
  [3, sale("plp/1/plp/2"), undefined],
  [3, shoes, ["PLP", "shoes", "Calzado & más"]],
] as const)("from level %p, %p leads to %p", (level, from, expected) => {
  expect(shortly(fromCategory(level, from, none))).toEqual(expected);
});

// `fromViewAll` looks for "women_000", which isn't there, and so opens the products although
// "women" itself has a landing page. For shoes it finds "shoes_000" and uses the plain name, not
// the alternative one.
test("a landing page comes first; the one for all of a category has an id of its own", () => {
  const has = (id: string) => id === "women" || id === "shoes_000";
  expect(shortly(fromCategory(1, women, has))).toEqual(["CategoryLandingScreen", "women", "WOMEN"]);
  expect(shortly(fromViewAll(women, has))).toEqual(["PLP", "women", "WOMEN"]);
  expect(shortly(fromViewAll(shoes, has))).toEqual(["CategoryLandingScreen", "shoes_000", "SHOES"]);
});

// Capitals don't matter in either part, and "rOPA" finds the category "clothes" by its name. Boots
// below women have no subcategories: the link waits while landing pages are unknown, then opens
// "women_000" if that exists and the list if not.
test.each([
  ["Women", undefined, none, ["CategoryLevelTwo", "women", "WOMEN"]],
  ["women", "Shoes", undefined, ["CategoryLevelThree", "shoes", "SHOES"]],
  ["women", "boots", undefined, undefined],
  ["women", "boots", none, ["CategoryList", undefined, undefined]],
  ["women", "boots", (id: string) => id === "women_000", ["CategoryLandingScreen", "women_000", "WOMEN"]],
  ["men", "rOPA", none, ["CategoryLevelThree", "clothes", "Ropa"]],
  ["nobody", undefined, none, ["CategoryList", undefined, undefined]],
])("the link to %p, %p with %p opens %p", (categoryId, subCategoryId, hasLandingPage, expected) => {
  const known = { tree: [women, men], isTreeComplete: true, hasLandingPage };
  expect(shortly(resolveShopLink({ categoryId, subCategoryId }, known))).toEqual(expected);
});

// Undefined means "ask again later" here. The same "nobody" opens the list in the test above,
// where the tree is complete.
test("a link waits for the whole tree before it gives up", () => {
  const known = { isTreeComplete: false, hasLandingPage: none };
  expect(resolveShopLink({ categoryId: "women" }, { tree: [], ...known })).toBeUndefined();
  expect(resolveShopLink({ categoryId: "nobody" }, { tree: [women], ...known })).toBeUndefined();
});
