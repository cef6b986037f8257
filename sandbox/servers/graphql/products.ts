/*
 * Answers the catalogue queries for one product, a list of ids and a search. Facts such as prices,
 * availability and chosen values come from the catalogue helpers, and the functions here shape
 * them into GraphQL fields. Product pages and search hits share a common base, but a hit is built
 * from the whole product while a page may be narrowed to one variant. Costly fields are functions,
 * so they are worked out when a query selects them.
 */
import {
  attributesOf,
  availabilityOf,
  type Chosen,
  chosenOf,
  picture,
  pricesOf,
  productPage,
  skusOf,
  swatch,
  valuesOf,
} from "../../store/catalogue/facts.ts";
import { scaleOf } from "../../store/catalogue/sizes.ts";
import type { Product, Sku, World } from "../../store/types.ts";
import { refusal } from "./answers.ts";

type SearchInput = {
  offset?: number | null;
  query?: string | null;
  categoryId?: string | null;
  limit?: number | null;
  refinements?: { attributeId: string; value: string }[] | null;
  sort?: string | null;
};

const PAGE = 26;
const LONGEST_PAGE = 200;

export function productResolvers(world: World) {
  // Gives undefined both for an unknown id and for a product marked as lost. getProduct turns that
  // into a refusal, while getProducts leaves the entry out.
  const find = (id: string) => {
    const found = world.catalogue.find(id);
    return found && !found.product.lost ? productAnswer(world, found.product, found.sku) : undefined;
  };
  return {
    getProduct(_: unknown, { input }: { input: { id: string } }) {
      const product = find(input.id);
      if (!product) throw refusal("NOT_FOUND", `No existe el producto ${input.id}.`);
      return product;
    },
    getProducts(_: unknown, { input }: { input: { ids: string[] } }) {
      // An empty array makes flatMap drop an id that isn't found, while order and repeats stay.
      // The total therefore counts the answers, not the ids asked for: four ids with one unknown
      // give 3.
      const data = input.ids.flatMap((id) => find(id) ?? []);
      return { total: data.length, data };
    },
    productSearch(_: unknown, { input }: { input: SearchInput }) {
      const offset = input.offset ?? 0;
      const limit = input.limit ?? PAGE;
      // A page outside the range is refused rather than trimmed: a limit of 200 passes, 0 and 201
      // don't. The defaults above also replace an explicit null.
      if (offset < 0 || limit < 1 || limit > LONGEST_PAGE) {
        throw refusal("BAD_REQUEST", `La página pedida no es válida: ${offset}, ${limit}.`);
      }
      // GraphQL may send null where the search takes undefined, hence the conversions. Each
      // refinement is decoded first and split afterwards, so "Azul%20marino%7CVerde" becomes "Azul
      // marino" and "Verde". If an attributeId comes twice, the later entry replaces the earlier
      // one.
      const found = world.catalogue.search({
        query: input.query ?? undefined,
        categoryId: input.categoryId ?? undefined,
        refinements: Object.fromEntries(
          (input.refinements ?? []).map(({ attributeId, value }) => [attributeId, decoded(value).split("|")]),
        ),
        sort: input.sort ?? undefined,
        offset,
        limit,
      });
      return {
        limit,
        offset,
        total: found.total,
        query: input.query,
        categoryId: input.categoryId,
        sortingOptions: found.sortingOptions,
        refinements: found.refinements,
        searchPhraseSuggestions: {
          suggestedTerms: [],
          suggestedPhrases: found.suggestedPhrases.map((phrase) => ({ phrase, exactMatch: false })),
        },
        hits: found.products.map((product, index) => hitAnswer(world, product, offset + index + 1)),
      };
    },
  };
}

/**
 * decodeURIComponent throws on a broken escape such as a lone "%". Catching it makes this a
 * BAD_REQUEST for the client instead of an unexpected server error.
 */
function decoded(value: string) {
  try {
    return decodeURIComponent(value);
  } catch {
    throw refusal("BAD_REQUEST", `El filtro no está bien codificado: ${value}.`);
  }
}

/** A product, or the one of its variants that was asked for. Functions run only for the fields that are asked. */
function productAnswer(world: World, product: Product, variant?: Sku) {
  // A master is reported as a variant once one of its SKUs was asked for; other kinds keep their
  // own kind even when a SKU is given.
  const isVariant = product.kind === "master" && variant !== undefined;
  const id = variant?.id ?? product.id;
  // This list decides price, stock, availability and delivery time below. With a variant it holds
  // that SKU alone; otherwise the figures cover the SKUs of the whole product.
  const skus = variant ? [variant] : skusOf(world, product);
  const chosen = chosenOf(product, variant);
  const orderable = !product.withdrawn;
  const prices = pricesOf(skus);
  return {
    ...shared(world, product),
    id,
    alternativeId: id,
    name: product.name,
    shortDescription: product.shortDescription,
    longDescription: product.longDescription,
    upc: `750${id.slice(-10)}`,
    price: prices.sales.value,
    priceMax: prices.salesMax?.value,
    pricePerUnit: prices.sales.value,
    minOrderQuantity: 1,
    stepQuantity: 1,
    unit: "pieza",
    url: productPage(world, product, id),
    // Lists the master's full range even when one variant was asked for, so a client can switch
    // between them. Availability is worked out from one SKU at a time, not from the product as a
    // whole.
    variants: () =>
      product.kind === "master"
        ? product.skus.map((sku) => ({
            productId: sku.id,
            orderable,
            values: valuesOf(sku),
            price: sku.price,
            availability: availabilityOf([sku], product.showsUnits),
          }))
        : [],
    variationAttributes: () => attributeAnswers(world, product, id, chosen),
    variationValues: chosen,
    // Picture numbers start at 1, hence index + 1: a product with three pictures gives large
    // images 1, 2 and 3, followed by one medium image.
    images: () => [
      ...Array.from({ length: product.pictures }, (_, index) =>
        image(product, "large", picture(world, product, 1080, chosen.color, index + 1)),
      ),
      image(product, "medium", picture(world, product, 480, chosen.color)),
    ],
    colors: () => colourAnswers(world, product, chosen, true),
    prices,
    sku: id,
    model: product.model,
    additionalSpecificationsGroup: () =>
      product.specifications.map(({ group, rows }) => ({ group, specAttributes: rows })),
    available: skus.some((sku) => sku.stock > 0),
    isProductSet: product.kind === "set",
    master: product.kind === "master" && {
      masterId: product.id,
      price: Math.min(...product.skus.map((sku) => sku.price)),
      isOrderable: orderable,
    },
    averageDeliveryTime: () => deliveryTimes(world, skus),
    productType: typeFlags(isVariant ? "variant" : product.kind),
    // Calls productAnswer again for each member, without a variant, so a member appears as the
    // whole product. Being a function keeps this recursion as deep as the query goes; building it
    // eagerly would follow members of members at once. Members that the catalogue doesn't find are
    // left out.
    setProducts: () =>
      product.members.flatMap((member) => {
        const found = world.catalogue.find(member);
        return found ? [productAnswer(world, found.product)] : [];
      }),
    availability: () => availabilityOf(skus, product.showsUnits),
    inventory: () => {
      const { type, ats, inStockDate } = availabilityOf(skus);
      return {
        id,
        // Sold out is not the same as no longer sold.
        orderable,
        backorderable: type === "backorder",
        preorderable: type === "preorder",
        inStockDate,
        stockLevel: ats,
        ats,
      };
    },
  };
}

/**
 * The orderedNumber counts from 1 across pages: with an offset of 26, the first hit is 27. Here
 * orderable means that some SKU has stock, whereas in productAnswer it means that the product
 * isn't withdrawn.
 */
function hitAnswer(world: World, product: Product, orderedNumber: number) {
  const skus = skusOf(world, product);
  const chosen = chosenOf(product);
  const prices = pricesOf(skus);
  return {
    ...shared(world, product),
    orderedNumber,
    hitType: product.kind === "item" ? "product" : product.kind,
    orderable: skus.some((sku) => sku.stock > 0),
    price: prices.sales.value,
    pricePerUnit: prices.sales.value,
    productId: product.id,
    productName: product.name,
    representedProducts: [{ id: skus[0]?.id }],
    representedProduct: { id: skus[0]?.id },
    productType: typeFlags(product.kind),
    images: [image(product, "medium", picture(world, product, 480, chosen.color))],
    colors: () => colourAnswers(world, product, chosen, false),
    // A list tells only the colours.
    variationAttributes: () =>
      attributeAnswers(world, product, product.id, chosen).filter(({ type }) => type === "color"),
    prices,
  };
}

/** The fields that a product and a search hit have in common. */
function shared(world: World, product: Product) {
  return {
    brandName: product.brand,
    lineName: product.line || null,
    department: product.department,
    division: () => divisionOf(world, product.categoryId),
    currency: "MXN",
    badge: product.badge?.text,
    badgeColor: product.badge?.colour,
    // Promotion ids without a record are skipped. Three fields get the names that clients use, and
    // the rest pass through under their own names.
    promotions: () =>
      product.promotions.flatMap((id) => {
        const promotion = world.catalogue.promotions.get(id);
        if (!promotion) return [];
        const { callout, class: promotionClass, storeCard, ...rest } = promotion;
        return [{ ...rest, calloutMsg: callout, promotionClass, isMarvosaCreditOptionEnabled: storeCard }];
      }),
    videoURL: product.videoId && `${world.origin}/video/${product.videoId}`,
  };
}

/**
 * Climbs from parent to parent and gives the name of the topmost category. An unknown id anywhere
 * on the way gives undefined. The parents must not form a loop, or the recursion wouldn't end.
 */
function divisionOf(world: World, categoryId: string): string | undefined {
  const category = world.catalogue.categories.get(categoryId);
  return category?.parentId ? divisionOf(world, category.parentId) : category?.name;
}

const kinds = ["bundle", "master", "option", "set", "variant", "variationGroup", "item"];
/**
 * Gives one flag for each kind, with at most one true: "set" makes set true and the other six
 * false.
 */
const typeFlags = (kind: string) => Object.fromEntries(kinds.map((flag) => [flag, flag === kind]));

const image = (product: Product, imageSize: string, link: string, imageType = "main") => ({
  imageType,
  imageSize,
  alt: product.name,
  title: product.name,
  link,
});

/**
 * The id passed in may be a variant's, and it prefixes the ids of attributes and values so that
 * they differ between products. Values without a hex colour, such as sizes, get neither picture
 * nor swatch.
 */
function attributeAnswers(world: World, product: Product, id: string, chosen: Chosen) {
  return attributesOf(product, chosen).map(({ type, name, values }) => ({
    id: `${id}-${type}`,
    type,
    name,
    isSwatchable: type === "color",
    values: values.map((value) => ({
      id: `${id}-${type}-${value.id}`,
      type,
      description: value.name,
      image: value.hex && image(product, "large", picture(world, product, 1080, value.id), "color"),
      imageSwatch: value.hex && swatch(world, value.hex),
      name: value.name,
      orderable: value.orderable,
      isSelected: value.selected,
      value: value.id,
      isLowStock: value.lowStock,
      variants: value.skus,
    })),
    sizeGuide: () => (type === "size1" ? sizeGuide(product.scale) : null),
  }));
}

/**
 * Turns the guide from lists by country into hints by size. Position links them: for sizes S and
 * M, a country's list of 28 and 30 gives M the hint 30. Each list must therefore follow the order
 * of scale.sizes.
 */
function sizeGuide(scaleId: string | undefined) {
  const scale = scaleOf(scaleId);
  if (!scale?.guide) return null;
  const countries = Object.entries(scale.guide);
  return scale.sizes.map((name, index) => ({
    name,
    hints: countries.map(([country, sizes]) => ({ country, size: sizes[index] })),
  }));
}

/**
 * Gives an empty list when the product has no colour attribute. Search hits pass false for
 * withImages and get empty image lists.
 */
function colourAnswers(world: World, product: Product, chosen: Chosen, withImages: boolean) {
  const colours = attributesOf(product, chosen).find(({ type }) => type === "color");
  return (colours?.values ?? []).map(({ id, name, hex, selected, orderable, lowStock }) => ({
    id,
    value: id,
    url: hex && swatch(world, hex),
    description: name,
    displayValue: name,
    selectable: orderable,
    isSelected: selected,
    isLowStock: lowStock,
    images: withImages ? [image(product, "large", picture(world, product, 1080, id), "color")] : [],
  }));
}

/**
 * The zone is fixed because the same instant can fall on different days: 03:00 UTC is still the
 * evening before in Mexico City.
 */
const dayAndMonth = new Intl.DateTimeFormat("es-MX", {
  day: "numeric",
  month: "long",
  timeZone: "America/Mexico_City",
});

function deliveryTimes(world: World, skus: Sku[]) {
  if (!skus.some((sku) => sku.stock > 0)) return [];
  // Counting starts at the later of now and the first SKU's inStockDate. A missing date parses to
  // NaN, which would spoil Math.max, so it becomes 0 and now wins. Starting at noon on the 10th,
  // home delivery runs from the 13th to the 15th and pickup starts on the 11th.
  const start = Math.max(world.clock.now().getTime(), Date.parse(skus[0]?.inStockDate ?? "") || 0);
  const inDays = (days: number) => dayAndMonth.format(start + days * 86_400_000);
  return [
    { type: "homeDelivery", text: `Recíbelo entre el ${inDays(3)} y el ${inDays(5)}` },
    { type: "pickupDelivery", text: `Recógelo en tienda desde el ${inDays(1)}` },
  ];
}
