/*
 * Derives what pages show of a product from the catalogue's data: addresses, formatted prices,
 * stock messages and the choices on offer. Prices and availability are worked out from a list of
 * variants, so the same functions serve one variant, a whole product or a set. The choices start
 * from chosenOf, and attributesOf then tests each value against the variants by way of skusWith.
 * Nothing here changes the products or their stock.
 */
import type { AttributeType, Product, Sku, World } from "../types.ts";
import { scaleOf } from "./sizes.ts";
import { slug } from "./text.ts";

/** What can be bought of a product; of a set, what its members offer. */
export const skusOf = (world: World, product: Product): Sku[] =>
  product.members.length
    ? product.members.flatMap((id) => world.catalogue.find(id)?.product.skus ?? [])
    : product.skus;

/**
 * The address carries the drawing and not the product's id, so products that share a drawing and
 * colour share pictures.
 */
export function picture(world: World, product: Product, width: number, colour?: string, number = 1) {
  // A product that has a tint and no choice of colour still gets that tint here, since makeProduct
  // puts it into colours. "base" is left for products with no colour at all.
  const shown = colour ?? product.colours[0]?.id ?? "base";
  return `${world.origin}/pictures/product/${product.drawing}/${shown}/${number}.png?w=${width}`;
}

/**
 * Gives undefined when there is no hex. Otherwise the first character is dropped: "#a1b2c3"
 * becomes a1b2c3.png, as a "#" would start the fragment of the address.
 */
export const swatch = (world: World, hex?: string) =>
  hex && `${world.origin}/pictures/swatch/${hex.slice(1)}.png`;

/**
 * Passing a variant's id as the last argument links to that variant under the product's name.
 */
export const productPage = (world: World, product: Product, id = product.id) =>
  `${world.origin}/p/${slug(product.name)}-${id}.html`;

/**
 * The pattern puts a comma before each group of three digits that runs up to the decimal point, so
 * 12900 becomes "$12,900.00" and 690 stays "$690.00". decimalPrice has no separators.
 */
const money = (value: number) => ({
  value,
  currency: "MXN",
  formatted: `$${value.toFixed(2).replace(/\B(?=(\d{3})+\.)/g, ",")}`,
  decimalPrice: value.toFixed(2),
});

/**
 * Worked out again from the two prices, so it can differ from the percentage in the plan: 100 at
 * 20 percent off sells for 79, which shows as 21. It is 0 when the price is not below the list
 * price.
 */
const discountOf = ({ price, listPrice }: Sku) =>
  listPrice > price ? Math.round((1 - price / listPrice) * 100) : 0;

/**
 * Needs at least one variant, because the minimum and maximum of an empty list are infinite.
 */
export function pricesOf(skus: Sku[]) {
  const sales = skus.map((sku) => sku.price);
  const list = skus.map((sku) => sku.listPrice);
  const range = (amounts: number[]) => {
    const [low, high] = [Math.min(...amounts), Math.max(...amounts)];
    // A null for the upper end means that all the amounts are equal and there is one price to
    // show, not a range.
    return [money(low), high > low ? money(high) : null] as const;
  };
  // The two ranges are taken separately, so the lowest sale price and the lowest list price may
  // belong to different variants.
  const [[lowSale, highSale], [lowList, highList]] = [range(sales), range(list)];
  return {
    sales: lowSale,
    salesMax: highSale,
    list: lowList,
    listMax: highList,
    productPriceDiscount: Math.max(...skus.map(discountOf)),
  };
}

const messages = {
  instock: "Disponible",
  lowstock: "Quedan pocos",
  outofstock: "Agotado",
  preorder: "Preventa",
  backorder: "Sobre pedido",
} as const;

/** The stock of one variant or of several together, with the price of the cheapest. */
export function availabilityOf(skus: Sku[], showsUnits = false) {
  // Variants without stock are left out before their state is read, so a preorder with no units
  // left counts as sold out.
  const inStock = skus.filter((sku) => sku.stock > 0);
  const states = inStock.map((sku) => sku.state);
  // One well-stocked variant outweighs scarce ones: lowstock and instock together give instock.
  // Lowstock is the answer only if every variant in stock has it, and outofstock if there is none.
  const type = states.find((state) => state !== "lowstock") ?? states[0] ?? "outofstock";
  // Looks at sold-out variants too, and keeps the earlier one on a tie. With no starting value,
  // reduce throws on an empty list, so callers must pass at least one variant.
  const cheapest = skus.reduce((one, other) => (other.price < one.price ? other : one));
  return {
    type,
    messages: [{ status: type, message: messages[type] }],
    isPerpetual: false,
    ats: inStock.reduce((sum, sku) => sum + sku.stock, 0),
    inStockDate: skus[0]?.inStockDate ?? null,
    productPrice: cheapest.listPrice,
    productSales: cheapest.price,
    productDiscount: discountOf(cheapest),
    isVSE: showsUnits,
  };
}

/** The chosen value of each attribute. */
export type Chosen = { [type in AttributeType]?: string | undefined };

/** A variant's value of each attribute. */
export const valuesOf = ({ colour, cut, size, length }: Sku) => ({
  color: colour,
  size: cut,
  size1: size,
  size2: length,
});

/** The variants that have all that is chosen. */
export const skusWith = (product: Product, chosen: Chosen) =>
  product.skus.filter((sku) => {
    // The attribute names differ from the fields of a variant: "size" is the cut, "size1" the size
    // and "size2" the length.
    const values = valuesOf(sku);
    // An attribute with nothing chosen rules out no variant, so an empty choice returns them all.
    return attributeTypes.every((type) => !chosen[type] || chosen[type] === values[type]);
  });
/**
 * skusWith, above, reads this only when it is called, by which time the module has been evaluated.
 */
export const attributeTypes = ["color", "size", "size1", "size2"] as const;

/**
 * With a variant given, its own values are the choice, even if it is sold out.
 */
export function chosenOf(product: Product, sku?: Sku): Chosen {
  if (sku) return valuesOf(sku);
  // A product opens in a colour that can be had.
  const first = product.skus.find((candidate) => candidate.stock > 0) ?? product.skus[0];
  // A lone value is chosen in advance, as there is nothing to decide; with two or more the shopper
  // has to pick, so the result is undefined.
  const only = ([size, ...more]: Product["sizes"]) => (more.length ? undefined : size?.id);
  return {
    color: first?.colour,
    size: only(product.cuts),
    size1: only(product.sizes),
    size2: only(product.lengths),
  };
}

/** What there is to choose, in the order in which shoppers choose, each value seen from the other choices. */
export function attributesOf(product: Product, chosen: Chosen) {
  const attribute = (
    type: AttributeType,
    name: string,
    values: { id: string; name: string; hex?: string }[],
  ) => {
    return {
      type,
      name,
      values: values.map(({ id, name, hex }) => {
        // Swaps in this value and keeps the other choices. With red and size 7 chosen, size 8 is
        // judged by red in 8, and blue by blue in 7.
        const stock = skusWith(product, { ...chosen, [type]: id }).filter((sku) => sku.stock > 0);
        // lowStock also asks for a non-empty list, because every() is true of an empty one. The
        // ids in skus ignore the other choices and name all variants with this value.
        return {
          id,
          name,
          hex,
          selected: chosen[type] === id,
          orderable: stock.length > 0,
          lowStock: stock.length > 0 && stock.every((sku) => sku.state === "lowstock"),
          skus: skusWith(product, { [type]: id }).map((sku) => sku.id),
        };
      }),
    };
  };
  // A tint fills the product's colours without giving its variants one, so the first variant tells
  // whether colour is a real choice.
  const colours = product.skus[0]?.colour ? product.colours : [];
  const attributes = [
    attribute("color", "Color", colours),
    attribute("size", "Corte", product.cuts),
    attribute("size1", scaleOf(product.scale)?.label ?? "Talla", product.sizes),
    attribute("size2", "Largo", product.lengths),
  ].filter(({ values }) => values.length);
  // Without an order every place is 0, and the stable sort keeps the sequence above. With one, a
  // type that it does not list gets -1 and comes first.
  const place = ({ type }: { type: AttributeType }) => product.order?.indexOf(type) ?? 0;
  return attributes.sort((one, other) => place(one) - place(other));
}
