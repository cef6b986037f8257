/*
 * Answers searches and suggestions from an index built once, when createSearch is called.
 * Withdrawn and free products are left out; the rest are sorted by rank and stored with their
 * stems, lowest price and filter values. A query becomes words that find something, then entries,
 * which `search` filters, counts, sorts and cuts to a page. `suggest` tries the beginnings of
 * names first and falls back on the same words. Both leave the shared entries in their order, and
 * a product added later isn't found until a new search is created.
 */
import type { Category, Product, RefinementValue, SearchRequest, SearchResult } from "../types.ts";
import { scales } from "./sizes.ts";
import { plain, stems } from "./text.ts";
import { isOneLetterOff, otherWords, shopsWords } from "./wordsOfShoppers.ts";

type Tree = { categories: Map<string, Category>; topLevel: string[] };
type Entry = {
  product: Product;
  price: number;
  /** Stems with a blank before each, so that a word's beginning can be looked for. */
  name: string;
  text: string;
  /** By refinement; categories include those above. */
  values: Record<Attribute, string[]>;
};

const labels = {
  cgid: "Categoría",
  price: "Precio",
  c_brandName: "Marca",
  color: "Color",
  size: "Talla",
} as const;
type Attribute = keyof typeof labels;
const attributes = Object.keys(labels) as Attribute[];

/**
 * Nine bounds make eight bands, from 0-500 to 50000-100000. A price on a bound belongs to the band
 * above it: 500 is in 500-1000.
 */
const priceBounds = [0, 500, 1000, 2000, 5000, 10_000, 20_000, 50_000, 100_000];
const priceBands = priceBounds.slice(1).map((to, index) => `${priceBounds[index]}-${to}`);
/**
 * A size that several scales share keeps its first place, so 28 stands among the waists, ahead of
 * 22. A size in no scale isn't offered as a refinement.
 */
const sizeOrder = [...new Set(Object.values(scales).flatMap(({ sizes }) => sizes as readonly string[]))];

const spaced = (words: string[]) => words.map((word) => ` ${word}`).join("");
const spanish = new Intl.Collator("es");

/**
 * Without a `compare`, hits stay as they came: by rank, or for a query by how many of its words
 * are in the name.
 */
const sortings: Record<string, { label: string; compare?: (one: Entry, other: Entry) => number }> = {
  Featured: { label: "Destacados" },
  newest: {
    label: "Lo más nuevo",
    compare: (one, other) => (one.product.createdAt < other.product.createdAt ? 1 : -1),
  },
  "price-low-to-high": { label: "Precio: menor a mayor", compare: (one, other) => one.price - other.price },
  "price-high-to-low": { label: "Precio: mayor a menor", compare: (one, other) => other.price - one.price },
  discount: { label: "Mayor descuento", compare: (one, other) => saving(other) - saving(one) },
  brand: {
    label: "Marca",
    compare: (one, other) => spanish.compare(one.product.brand, other.product.brand),
  },
};
const sortingOptions = Object.entries(sortings).map(([id, { label }]) => ({ id, label }));

/**
 * Goes by the first variant alone: 1032 instead of 1290 gives 0.2. A set has no variants and
 * counts as 0.
 */
const saving = ({ product: { skus } }: Entry) => 1 - (skus[0]?.price ?? 1) / (skus[0]?.listPrice ?? 1);

export function createSearch(tree: Tree, products: Map<string, Product>) {
  // Unsorted answers keep this order. `lowestPrice`, `index` and `above` have to stay function
  // declarations, since they are used here before their own lines are reached.
  const entries = [...products.values()]
    .filter((product) => !product.withdrawn && lowestPrice(product) > 0)
    .sort((one, other) => one.rank - other.rank)
    .map(index);
  const vocabulary = [...new Set(entries.flatMap(({ text }) => text.trim().split(" ")))];
  const brands = [...new Set(entries.map(({ product }) => product.brand))].sort(spanish.compare);

  // A set costs as much as its cheapest member. Each member's id must be in `products`, or the
  // call throws.
  function lowestPrice({ skus, members }: Product): number {
    if (members.length) return Math.min(...members.map((id) => lowestPrice(products.get(id) as Product)));
    return Math.min(...skus.map((sku) => sku.price));
  }

  function above(id: string | undefined): Category[] {
    const category = id === undefined ? undefined : tree.categories.get(id);
    return category ? [...above(category.parentId), category] : [];
  }

  function index(product: Product): Entry {
    const { name, brand, line, sizes, skus, badge } = product;
    const path = above(product.categoryId);
    const price = lowestPrice(product);
    // `colours` can hold a mere scene for the picture, which shelves.ts puts in after the variants
    // are made. It is a choice to filter by only if the first variant names a colour.
    const colours = skus[0]?.colour ? product.colours.map((colour) => colour.name) : [];
    // 949 reaches the bounds 0 and 500, so index 1 gives 500-1000. From 100,000 on, the index lies
    // past the last band and the product gets no price value.
    const band = priceBands[priceBounds.findLastIndex((bound) => price >= bound)];
    const words = [name, brand, line, ...path.map((category) => category.name), ...colours, badge?.text].join(
      " ",
    );
    return {
      product,
      price,
      name: spaced(stems(name)),
      text: `${spaced(stems(words))} `,
      values: {
        cgid: path.map(({ id }) => id),
        price: band ? [band] : [],
        c_brandName: [brand],
        color: colours,
        size: sizes.map((size) => size.name),
      },
    };
  }

  /** The words that find something: those of the query, or else the shop's own, or those with a letter mended. */
  function wordsFor(query: string): string[] {
    // Goes from strict to loose: whole words, then beginnings, then mended words, with the typed
    // words tried before the shop's. One word can become several: "oferta" turns into the stems of
    // "venta especial", and both must be found.
    const typed = stems(query);
    const ours = typed.flatMap(otherWords);
    return (
      // "tele" is a television before it begins a telescope.
      [typed, typed.flatMap(shopsWords)].find((words) => holdingWhole(words).length) ??
      [typed, ours].find((words) => holding(words).length) ??
      ours.map(mended)
    );
  }

  // Leaves short words alone, and those that begin a known stem. Otherwise the first stem by rank
  // that is one letter off wins: "vestdo" is cut to "vestd", which can become "vestid".
  function mended(word: string) {
    if (word.length < 4 || vocabulary.some((known) => known.startsWith(word))) return word;
    return vocabulary.find((known) => isOneLetterOff(word, known)) ?? word;
  }

  const holdingWhole = (words: string[]) =>
    entries.filter(({ text }) => words.every((word) => text.includes(` ${word} `)));

  /** Products that hold every word; when there are none, those with words that begin so. */
  function holding(stemmed: string[]): Entry[] {
    const words = stemmed.map((word) => ` ${word}`);
    // `every` is true for an empty list, so without this line a query of mere fillers, such as "de
    // la", would find the whole shop.
    if (!words.length) return [];
    const whole = holdingWhole(stemmed);
    const found = whole.length
      ? whole
      : entries.filter(({ text }) => words.every((word) => text.includes(word)));
    const inName = new Map(
      found.map((entry) => [entry, words.filter((word) => entry.name.includes(word)).length]),
    );
    // `found` comes from `filter`, so sorting it in place leaves `entries` as they are. Equal
    // scores stay in order of rank.
    return found.sort((one, other) => (inName.get(other) ?? 0) - (inName.get(one) ?? 0));
  }

  function search({ query, categoryId, refinements, sort, offset, limit }: SearchRequest): SearchResult {
    // `categoryId` comes last and so replaces a category chosen among the refinements.
    const wanted: Record<string, string[] | undefined> = {
      ...refinements,
      ...(categoryId && { cgid: [categoryId] }),
    };
    const filters = attributes.filter((attribute) => wanted[attribute]?.length);
    const counts = Object.fromEntries(attributes.map((attribute) => [attribute, new Map<string, number>()]));
    const count = (attribute: Attribute, { values }: Entry) => {
      const counted = counts[attribute] as Map<string, number>;
      for (const value of values[attribute]) counted.set(value, (counted.get(value) ?? 0) + 1);
    };

    const hits: Entry[] = [];
    for (const entry of query ? holding(wordsFor(query)) : entries) {
      // Choices within one attribute are alternatives, but each attribute must fit: with sizes M
      // and G and one brand chosen, a product needs that brand and either size.
      const missed = filters.filter(
        (attribute) => !entry.values[attribute].some((value) => wanted[attribute]?.includes(value)),
      );
      // A refinement's own choice doesn't narrow its values: one can go on to choose another.
      if (missed.length === 1) count(missed[0] as Attribute, entry);
      if (missed.length) continue;
      for (const attribute of attributes) count(attribute, entry);
      hits.push(entry);
    }
    const compare = sortings[sort ?? ""]?.compare;
    if (compare) hits.sort(compare);

    return {
      total: hits.length,
      products: hits.slice(offset, offset + limit).map(({ product }) => product),
      sortingOptions,
      refinements: attributes.map((attributeId) => ({
        attributeId,
        label: labels[attributeId],
        values: valuesOf(attributeId, counts[attributeId] as Map<string, number>, wanted.cgid?.[0]),
      })),
      suggestedPhrases: query ? phrases(query, 3) : [],
    };
  }

  function valuesOf(
    attribute: Attribute,
    counts: Map<string, number>,
    categoryId?: string,
  ): RefinementValue[] {
    if (attribute === "cgid") return branches(tree.topLevel, counts, above(categoryId));
    const inOrder = { price: priceBands, c_brandName: brands, size: sizeOrder, color: byCount(counts) };
    // Walks a fixed order and drops values that no product was counted for.
    return inOrder[attribute].flatMap((value) => {
      const hitCount = counts.get(value);
      return hitCount ? [{ value, label: value, hitCount, values: [] }] : [];
    });
  }

  /** The way down to the current category with the neighbours of each step, and all below it. */
  function branches(
    ids: string[],
    counts: Map<string, number>,
    [next, ...rest]: Category[],
  ): RefinementValue[] {
    // `next` is the current path's step at this level. Only that category is opened, and its
    // neighbours stay shut; once the path has run out, everything below is opened. A hidden
    // category takes its whole branch with it.
    return ids.flatMap((id) => {
      const category = tree.categories.get(id);
      const hitCount = counts.get(id);
      if (!category?.showInMenu || !hitCount) return [];
      const values = !next || next === category ? branches(category.children, counts, rest) : [];
      return [{ value: id, label: category.name, hitCount, values }];
    });
  }

  /** Tells whether a name holds a word that begins with what was typed. */
  function holds(typed: string) {
    // The blank in front lets "mar" find "Casa Marvosa" but not "arv". Blank input would fit any
    // name, hence the check for a lone blank.
    const start = ` ${plain(typed).trim()}`;
    return (name: string) => start !== " " && ` ${plain(name)}`.includes(start);
  }

  const phrases = (text: string, limit: number) => brands.filter(holds(text)).slice(0, limit);

  /** What has a name that goes on as it was begun, or else what a search would find. */
  function suggest(text: string, limit: number) {
    const offer = (fits: (name: string) => boolean, found: Entry[]) => ({
      phrases: brands.filter(fits).slice(0, limit),
      categories: [...tree.categories.values()]
        .filter(({ name, showInMenu }) => showInMenu && fits(name))
        .slice(0, limit),
      products: found.slice(0, limit).map(({ product }) => product),
    });
    const goesOn = holds(text);
    const named = offer(
      goesOn,
      entries.filter(({ product }) => goesOn(product.name)),
    );
    // One group with a match is enough; the others are then returned empty, not filled by the
    // looser search.
    if (Object.values(named).some((group) => group.length)) return named;

    const words = wordsFor(text);
    return offer((name) => words.length > 0 && words.every((word) => holds(word)(name)), holding(words));
  }

  return { search, suggest };
}

/**
 * Most frequent first; equal counts keep the order in which they were first met.
 */
const byCount = (counts: Map<string, number>) =>
  [...counts].sort((one, other) => other[1] - one[1]).map(([value]) => value);
