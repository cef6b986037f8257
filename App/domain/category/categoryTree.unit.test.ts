/*
 * Checks the way from the shop's categories and the content server's overrides to the tree, and
 * the lookups made on them. The tree cases run the merge and the tree building together and
 * compare the result as a short text. Others look at single merged fields, at searching a tree
 * with a loop in it, and at which category's banners a list shows.
 */
import type { ShopCategory } from "../clients/ocapi.types";
import { buildCategoryTree, getCategoryById } from "./categoryTree";
import { findCategory } from "./findCategory";
import type { CmsCategories, MergedCategory } from "./MergedCategory";
import { mergeCategoryData } from "./mergeCategoryData";

/**
 * A shop category that is in the menu, so that a case has to take it out on purpose. Name and
 * image derive from the id: "men" gives "MEN" and "/men.png".
 */
const category = (id: string, parent = "el-marvosa", categories?: ShopCategory[]): ShopCategory => ({
  id,
  name: id.toUpperCase(),
  image: `/${id}.png`,
  parent_category_id: parent,
  c_showInMenu: true,
  categories,
});
/**
 * Three levels deep, with one id that has a point in it: its override has to be found under
 * "bags_new".
 */
const shop = [
  category("women", undefined, [
    category("shoes", "women", [category("boots", "shoes")]),
    category("bags.new", "women"),
  ]),
  category("men"),
];

/**
 * Merge first, then build: hiding and adding happen in the merge, hanging entries below their
 * parents in the build.
 */
const tree = (overrides: CmsCategories, categories = shop) =>
  buildCategoryTree(mergeCategoryData(categories, overrides));
/**
 * Writes subcategories in parentheses after their parent, so that order and depth show in one
 * line. It keeps no record of where it was, so it would never end on a tree with a loop.
 */
const outline = (categories: MergedCategory[]): string =>
  categories
    .map(({ id, categories }) => (categories.length ? `${id}(${outline(categories)})` : id))
    .join(" ");

// An override's parent doesn't move a shop category: "men" stays at the top. Only an entry with
// `local` true and `hide` false is added, so "later", which has no `hide`, stays out, and "lost"
// is added but hangs where the top level doesn't reach.
test.each<[string, CmsCategories, string]>([
  ["nothing changed", {}, "women(shoes(boots) bags.new) men"],
  [
    "a hidden branch, a change inside it",
    { shoes: { hide: true }, boots: { local: true } },
    "women(bags.new) men",
  ],
  ["an id with a point", { bags_new: { hide: true } }, "women(shoes(boots)) men"],
  ["another parent", { men: { parentId: "women" } }, "women(shoes(boots) bags.new) men"],
  [
    "added entries: at the top, below, below nothing, not to be shown yet",
    {
      gifts: { id: "gifts", local: true, hide: false },
      sale: { id: "sale", parentId: "men", local: true, hide: false },
      lost: { id: "lost", parentId: "nobody", local: true, hide: false },
      later: { id: "later", local: true },
    },
    "women(shoes(boots) bags.new) men(sale) gifts",
  ],
  [
    "a local change under the same parent and one under another",
    {
      shoes: { id: "shoes", parentId: "women", local: true, hide: false },
      boots: { id: "boots", parentId: "men", local: true, hide: false },
    },
    "women(shoes(boots) bags.new) men(boots)",
  ],
])("the tree with %s", (_, overrides, expected) => {
  expect(outline(tree(overrides))).toBe(expected);
});

test("what isn't in the menu disappears with all below it; a local entry of the same id shows by itself", () => {
  const [women, men] = shop as [ShopCategory, ShopCategory];
  const overrides = { women: { id: "women", name: "Ella", local: true, hide: false } };
  // The shop's "women" is dropped with its whole branch, so the added entry has no subcategories.
  // It stands after "men" because added entries follow the shop's.
  expect(tree(overrides, [{ ...women, c_showInMenu: undefined }, men])).toEqual([
    expect.objectContaining({ id: "men" }),
    { ...overrides.women, categories: [] },
  ]);
});

// An override's name counts only when it is local, its image only when it isn't empty, and its url
// in either case.
test.each([
  [
    { name: "Otro", image: "", url: "plp/1" },
    { name: "MEN", image: "/men.png", url: "plp/1" },
  ],
  [
    { name: "Otro", image: "/a.png", local: true },
    { name: "Otro", image: "/a.png" },
  ],
])("the override %p gives %p", (override, expected) => {
  expect(getCategoryById(tree({ men: override }), "men")).toMatchObject(expected);
});

test("a category that hangs below itself can be searched", () => {
  // The shop's "women" keeps its place at the top, and the added one hangs below "boots". Both
  // share one list of subcategories, which closes the loop women, shoes, boots, women.
  const cyclic = tree({ women: { id: "women", parentId: "boots", local: true, hide: false } });
  expect(getCategoryById(cyclic, "men")?.id).toBe("men");
  // An id that isn't there makes the search walk everything, so it ends only because visited ids
  // are skipped.
  expect(getCategoryById(cyclic, "nobody")).toBeUndefined();
});

// In the last case "a.b" asks "c", and "c" asks "a.b" again, which was visited: the search stops
// at "c".
test.each<[string, string, CmsCategories]>([
  ["its own, without a word from the content server", "a.b", {}],
  ["its own", "a.b", { a_b: { id: "a.b" } }],
  [
    "those of the first above that doesn't ask on",
    "c",
    { a_b: { id: "a.b", useParentBanner: true, parentId: "c" } },
  ],
  ["its own, when no parent is named", "a.b", { a_b: { id: "a.b", useParentBanner: true } }],
  [
    "the last, when the parents go round",
    "c",
    {
      a_b: { id: "a.b", useParentBanner: true, parentId: "c" },
      c: { id: "c", useParentBanner: true, parentId: "a.b" },
    },
  ],
])("the banners of a list are %s", (_, expected, overrides) => {
  expect(findCategory(overrides, "a.b")).toBe(expected);
});
