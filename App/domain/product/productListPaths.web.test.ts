/*
 * Ties the writing of product list paths to the reading of them: a path built from options has to
 * match an exact text, and the same path has to give back the request params. The other cases
 * cover paths that give no params, broken refinements, and a search text that opens a list though
 * its slash keeps it out of a path.
 */
import {
  categoryPathFromOptions,
  defaultCategoryPathFromLinkAndPage,
  defaultSearchPathFromOptions,
  productsRequestParamsFromPath,
  searchListParams,
} from "./productListPaths";

/**
 * Reading a path adds these to whatever the path itself says, so each case lists only its own
 * part.
 */
const always = {
  other: [{ key: "ocapi_channel", value: "mcom" }],
  allImages: true,
  expand: "availability,images,prices,variations",
};
const size = { key: "size", value: "M" };
const color = { key: "color", value: "Rojo" };

// Pages count from 0: page 2 at 50 a page starts at 100. The start stands in the path but isn't
// among the params read back.
test.each([
  [
    "a search",
    defaultSearchPathFromOptions("zapatos de niña", 2),
    "/search/zapatos de niña/sort/Featured/start/100/count/50",
    { query: "zapatos de niña", count: "50", sort: "Featured" },
  ],
  [
    "a category comes after the other refinements",
    categoryPathFromOptions("CAT1", 0, 20, "newest", [size, color]),
    "/category/CAT1/sort/newest/start/0/count/20/refinements/size=M,color=Rojo",
    { count: "20", sort: "newest", refinements: [size, color, { key: "cgid", value: "CAT1" }] },
  ],
  [
    "a link",
    defaultCategoryPathFromLinkAndPage("/category/CAT1", 0),
    "/category/CAT1/sort/Featured/start/0/count/50",
    { count: "50", sort: "Featured", refinements: [{ key: "cgid", value: "CAT1" }] },
  ],
])("%s is written and read back", (_, path, text, params) => {
  expect(path).toBe(text);
  // Strict equality also rejects a key that is there but undefined: a search without refinements
  // must have no such key.
  expect(productsRequestParamsFromPath(path)).toStrictEqual({ ...params, ...always });
});

test.each<[string, object | undefined, string]>([
  ["/search/y/o", undefined, "a text with a slash"],
  ["/search/shoes/count/50/sort/Featured", undefined, "options in another order"],
  [
    "/search/shoes/refinements/size,a=b=c",
    { query: "shoes", refinements: [], ...always },
    "broken refinements",
  ],
])("%s: %o (%s)", (path, params) => {
  expect(productsRequestParamsFromPath(path)).toEqual(params);
});

test("a list can be opened for a text that no path can hold", () => {
  expect(searchListParams("y/o")).toEqual({ title: "y/o", query: "y/o" });
});
