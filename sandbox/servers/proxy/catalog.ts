/*
 * Answers lookups of categories and products by id, without a session. `idsOf` splits the path
 * into ids, each id is turned into a document, and unknown ids drop out. A single id gives the
 * bare document or a 404, while the bracketed form gives a list, even an empty one. Categories are
 * built recursively to the depth asked for, and products are put together from the facts of their
 * skus, prices and pictures.
 */
import { Hono } from "hono";
import {
  attributesOf,
  availabilityOf,
  chosenOf,
  picture,
  skusOf,
  swatch,
} from "../../store/catalogue/facts.ts";
import type { AttributeType, Category, Product, Sku, World } from "../../store/types.ts";
import { fault } from "./fault.ts";

const CATALOGUE = "el-marvosa";

/** Categories and products of the commerce shop API. Open to everyone. */
export function catalogService(world: World) {
  const app = new Hono();

  app.get("/categories/:ids", (c) => {
    const { ids, several } = idsOf(c.req.param("ids"));
    // Keeps the depth between 0 and 4: nothing sent gives 1, "9" gives 4, "-2" gives 0, and a text
    // that is no number gives 0 through the `|| 0`. The upper bound also limits the recursion.
    const levels = Math.min(4, Math.max(0, Number(c.req.query("levels") ?? 1) || 0));
    // `flatMap` with an empty list drops unknown ids and keeps the order asked for.
    const found = ids.flatMap((id) => categoryDocument(world, id, levels) ?? []);
    if (several) return c.json(list(found));
    return found[0]
      ? c.json({ _v: "21.2", _type: "category", ...found[0] })
      : fault(c, 404, "CategoryNotFoundException", `No existe la categoría ${ids[0]}.`);
  });

  app.get("/products/:ids", (c) => {
    const { ids, several } = idsOf(c.req.param("ids"));
    const found = ids.flatMap((id) => productDocument(world, id) ?? []);
    if (several) return c.json(list(found));
    return found[0]
      ? c.json({ _v: "21.2", _type: "product", ...found[0] })
      : fault(c, 404, "ProductNotFoundException", `No existe el producto ${ids[0]}.`);
  });

  return app;
}

/** One id, or several as "(a,b)". */
function idsOf(text: string) {
  // "(a,b)" gives a and b, and "(a)" still counts as several, so its answer is a list of one.
  // Empty parts are dropped, which makes "()" an empty list and not a lookup of "".
  const inside = /^\((.*)\)$/.exec(text)?.[1];
  return inside === undefined
    ? { ids: [text], several: false }
    : { ids: inside.split(",").filter(Boolean), several: true };
}

const list = (data: object[]) => ({ _v: "21.2", count: data.length, data, total: data.length });

type CategoryDocument = { id: string; categories?: CategoryDocument[] } & Record<string, unknown>;

/** The root holds the shop's catalogue as its one category, and that one holds the first level. */
function categoryDocument(world: World, id: string, levels: number): CategoryDocument | undefined {
  // Each step down passes on one level less. At 0 the key `categories` is missing altogether,
  // whereas a category without children that is reached with levels left has an empty list. From
  // the root with 4, the catalogue gets 3, the first level 2, and the categories reached with 0
  // end the tree.
  const children = (ids: string[]) =>
    levels > 0
      ? { categories: ids.flatMap((child) => categoryDocument(world, child, levels - 1) ?? []) }
      : {};

  if (id === "root") return { id, name: "Catálogos", ...children([CATALOGUE]) };
  if (id === CATALOGUE) {
    return {
      id,
      name: "MARVOSA",
      parent_category_id: "root",
      c_showInMenu: true,
      ...children(world.catalogue.topLevel),
    };
  }
  // The root and the catalogue are handled above because they are made up here and are not looked
  // up in `world.catalogue.categories`.
  const category = world.catalogue.categories.get(id);
  if (!category) return undefined;
  // A category without a parent hangs below the catalogue, which matches the tree built from
  // `topLevel`. The alternative name is added for the first level and for names with "&" or a
  // comma: "CASA & BAÑO" becomes "Casa%20%26%20Ba%C3%B1o".
  return {
    id,
    name: category.name,
    image: category.image,
    parent_category_id: category.parentId ?? CATALOGUE,
    c_showInMenu: category.showInMenu,
    ...((category.level === 1 || /[&,]/.test(category.name)) && {
      c_alternativeDisplayName: calmName(category),
    }),
    ...children(category.children),
  };
}

/** "CASA MARVOSA" as "Casa Marvosa"; the platform keeps such names percent-encoded. */
const calmName = ({ name }: Category) =>
  encodeURIComponent(name.toLowerCase().replace(/(^| )\p{L}/gu, (letter) => letter.toUpperCase()));

/**
 * The id may be that of a product or of one sku. A sku narrows price, stock and type to itself,
 * while a product takes them over the skus from `skusOf`. A product marked `lost` is treated like
 * an unknown id.
 */
function productDocument(world: World, id: string) {
  const found = world.catalogue.find(id);
  if (!found || found.product.lost) return undefined;
  const { product, sku } = found;
  const skus = sku ? [sku] : skusOf(world, product);
  const { type, ats, inStockDate } = availabilityOf(skus);
  const attributes = attributesOf(product, chosenOf(product, sku));
  // Skus at 300 and 450 give a `price` of 300 and a `price_max` of 450; for a single sku both are
  // the same. There must be at least one sku, since the minimum of nothing is Infinity.
  const prices = skus.map(({ price }) => price);
  // The parts for a master are spread in under a condition, so other kinds lack those keys
  // entirely. They cover all the skus of the product even when one sku was asked for, and
  // `variation_values` then tells which one it was.
  return {
    id,
    name: product.name,
    brand: product.brand,
    short_description: product.shortDescription,
    long_description: product.longDescription,
    currency: "MXN",
    price: Math.min(...prices),
    price_max: Math.max(...prices),
    step_quantity: 1,
    min_order_quantity: 1,
    type: typeOf(product, sku),
    inventory: {
      id: "inventario-mx",
      ats,
      stock_level: ats,
      orderable: !product.withdrawn && ats > 0,
      preorderable: type === "preorder",
      backorderable: type === "backorder",
      in_stock_date: inStockDate ?? undefined,
    },
    primary_category_id: product.categoryId,
    product_promotions: product.promotions.flatMap((promotion) => {
      // A promotion that is unknown or has no callout is left out, as there would be no text to
      // show.
      const callout = world.catalogue.promotions.get(promotion)?.callout;
      return callout === undefined ? [] : [{ promotion_id: promotion, callout_msg: callout }];
    }),
    image_groups: imageGroups(world, product),
    ...(product.kind === "master" && {
      master: {
        master_id: product.id,
        price: Math.min(...product.skus.map(({ price }) => price)),
        orderable: product.skus.some(({ stock }) => stock > 0),
      },
      variants: product.skus.map((variant) => ({
        product_id: variant.id,
        price: variant.price,
        orderable: variant.stock > 0,
        variation_values: valuesOf(variant),
      })),
      variation_attributes: attributes.map((attribute) => ({
        id: shopId(attribute.type),
        name: attribute.name,
        values: attribute.values.map(({ id: value, name, orderable }) => ({ value, name, orderable })),
      })),
      ...(sku && { variation_values: valuesOf(sku) }),
    }),
  };
}

/**
 * The ids given here must match the keys of `valuesOf`, because a client pairs an attribute with a
 * variant's values by them. The names cross over: the type "size" is sent as "cut", and "size1" as
 * "size".
 */
const shopId = (type: AttributeType) =>
  ({ color: "color", size: "cut", size1: "size", size2: "length" })[type];
const valuesOf = ({ colour, size, length, cut }: Sku) => ({ color: colour, size, length, cut });

/**
 * Gives an object with one flag: a master asked for by a sku is a variant, by its own id a master,
 * and other kinds use their own name as the key.
 */
const typeOf = ({ kind }: Product, sku: Sku | undefined) =>
  kind === "master" ? (sku ? { variant: true } : { master: true }) : { [kind]: true };

/** First the large pictures of each colour, then the swatches in the same order and under the same titles. */
function imageGroups(world: World, product: Product) {
  const images = (title: string, links: (string | undefined)[]) =>
    links.map((link) => ({ _type: "image", alt: title, title, link }));
  // Pictures are numbered from 1, so three of them ask for 1, 2 and 3.
  const large = (colour?: string) =>
    Array.from({ length: product.pictures }, (_, index) => picture(world, product, 1080, colour, index + 1));

  // The first sku speaks for the whole product: if it has no colour, there is one group without
  // variation attributes and no swatches.
  if (!product.skus[0]?.colour) {
    return [{ _type: "image_group", view_type: "large", images: images(product.name, large()) }];
  }
  // Makes one group for each colour, in the order of `product.colours`. Using it for both views is
  // what keeps the large pictures and the swatches in step.
  const group = (view: string, linksOf: (colour: Product["colours"][number]) => (string | undefined)[]) =>
    product.colours.map((colour) => ({
      _type: "image_group",
      view_type: view,
      images: images(`${product.name}, ${colour.name}`, linksOf(colour)),
      variation_attributes: [{ id: "color", values: [{ value: colour.id }] }],
    }));
  return [
    ...group("large", (colour) => large(colour.id)),
    ...group("swatch", (colour) => [swatch(world, colour.hex)]),
  ];
}
