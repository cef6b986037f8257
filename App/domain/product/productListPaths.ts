/*
 * Translates between the paths of product lists and the parameters of a search. The builders write
 * sort, start, count and refinements in the order in which the patterns read them, so a change to
 * one side needs the same change on the other.
 */
import AppConfig from "@config/appConfig";

type Pair = { key: string; value: string };

/**
 * For "sort" this is /sort/(?<sort>[^/]+): the value can't be empty or contain a slash, and is
 * later read by its name.
 */
const segment = (name: string) => `/${name}/(?<${name}>[^/]+)`;
/**
 * Each part may be missing, but the order is fixed: a path with count before sort matches no
 * route.
 */
const options = ["sort", "start", "count", "refinements"].map((name) => `(?:${segment(name)})?`).join("");

const routes = [
  { type: "category", pattern: new RegExp(`^/category/(?<cgid>[^/]+)${options}$`) },
  { type: "search", pattern: new RegExp(`^/search/(?<keyword>[^/]+)${options}$`) },
] as const;

export const findRoute = (path: string) => routes.find(({ pattern }) => pattern.test(path));

/** What a list's path asks for, in the words of the commerce shop API's search. */
export function productsRequestParamsFromPath(path: string) {
  // A path that fits neither route gives undefined, which is not the same as a list without
  // options.
  const segments = findRoute(path)?.pattern.exec(path)?.groups;
  if (!segments) return undefined;
  const { keyword, count, sort, cgid } = segments;
  // The category becomes one more refinement, after those of the path:
  // /category/shoes/refinements/size=m gives size=m, then cgid=shoes. A search without refinements
  // leaves the key out.
  const refinements = [
    ...(segments.refinements ? pairsOf(segments.refinements) : []),
    ...(cgid ? [{ key: "cgid", value: cgid }] : []),
  ];
  return {
    ...(keyword && { query: keyword }),
    ...(count && { count }),
    ...(sort && { sort }),
    ...((segments.refinements || cgid) && { refinements }),
    other: [{ key: "ocapi_channel", value: "mcom" }],
    allImages: true,
    expand: "availability,images,prices,variations",
  };
}

const pairsOf = (text: string): Pair[] =>
  text.split(",").flatMap((piece) => {
    // A piece needs exactly one "=": "size=m" is kept, while "size" and "a=b=c" are dropped. A
    // comma inside a value would split it before this point.
    const [key, value, more] = piece.split("=");
    return key === undefined || value === undefined || more !== undefined ? [] : [{ key, value }];
  });

/**
 * Takes the beginning of the path first, so categories and searches share one way of writing. The
 * name and the values go in as they are, so a slash in one would keep the path from matching.
 */
const pathBuilder =
  (head: string) => (name: string, start: number, count: number, sort: string, refinements?: Pair[]) => {
    const path = `${head}${name}/sort/${sort}/start/${start}/count/${count}`;
    // An empty list adds no segment, because the pattern demands at least one character after
    // /refinements/.
    if (!refinements?.length) return path;
    return `${path}/refinements/${refinements.map(({ key, value }) => `${key}=${value}`).join(",")}`;
  };

const CATEGORY = "/category/";
export const categoryPathFromOptions = pathBuilder(CATEGORY);
export const searchPathFromOptions = pathBuilder("/search/");

const { defaultProductListCount: COUNT, defaultProductListSort: SORT } = AppConfig;

/**
 * Pages count from 0 and become an offset: with a count of 20, page 2 starts at 40.
 */
export const defaultCategoryPathFromOptions = (cgid: string, page: number) =>
  categoryPathFromOptions(cgid, COUNT * page, COUNT, SORT);
export const defaultCategoryPathFromOptionsRefinements = (cgid: string, page: number, refinements: Pair[]) =>
  categoryPathFromOptions(cgid, COUNT * page, COUNT, SORT, refinements);
export const defaultCategoryPathFromOptionsSortBy = (cgid: string, page: number, sort: string) =>
  categoryPathFromOptions(cgid, COUNT * page, COUNT, sort);
/**
 * Cuts the beginning off by its length without looking at it, so the link must start with
 * /category/: "/category/shoes" gives "shoes".
 */
export const defaultCategoryPathFromLinkAndPage = (link: string, page: number) =>
  defaultCategoryPathFromOptions(link.slice(CATEGORY.length), page);

export const defaultSearchPathFromOptions = (keyword: string, page: number) =>
  searchPathFromOptions(keyword, COUNT * page, COUNT, SORT);
export const defaultSearchPathFromOptionsRefinements = (keyword: string, page: number, refinements: Pair[]) =>
  searchPathFromOptions(keyword, COUNT * page, COUNT, SORT, refinements);
export const defaultSearchPathFromOptionsSortBy = (keyword: string, page: number, sort: string) =>
  searchPathFromOptions(keyword, COUNT * page, COUNT, sort);

/** What a product list opens with for a text that was searched for. */
export const searchListParams = (text: string) => ({
  ...productsRequestParamsFromPath(defaultSearchPathFromOptions(text, 0)),
  refinements: undefined, // A path writes them in another form.
  title: text,
  query: text,
});
