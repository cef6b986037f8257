/*
 * Turns a short plan into a full product with every variant that can be bought, and keeps the
 * stock state of those variants up to date. makeProduct crosses colours, sizes, lengths and cuts,
 * then gives each combination an id, prices and stock. Variant ids extend the product's id, which
 * lets productIdOf find the way back by length alone. takeStock later changes the variants in
 * place, by the same thresholds that set their first state.
 */
import type { Colour, Product, Size, Sku, StockState } from "../types.ts";
import { type ScaleId, scaleOf } from "./sizes.ts";

/**
 * The highest count that is still low: 5 left is lowstock, 6 is instock.
 */
const FEW = 5;

/**
 * What each plan has to state itself; other fields of a product are optional or have defaults in
 * makeProduct.
 */
type Given = "id" | "name" | "brand" | "department" | "categoryId" | "drawing";

export type Plan = Pick<Product, Given> &
  Partial<Omit<Product, "lengths" | "cuts">> & {
    /** Before any discount, for the first size. */
    price: number;
    /** In percent, before the price is one that a shop would print. */
    discount?: number;
    /** The colours to choose from. */
    colours?: Colour[];
    /** The colour that its pictures show when there is none to choose. */
    tint?: Colour;
    scale?: ScaleId;
    lengths?: string[];
    cuts?: string[];
    /** Not every size comes in every colour, length and cut. */
    isMade?: (sku: Pick<Sku, "colour" | "size" | "length" | "cut">) => boolean;
    /**
     * Asked once for each variant that is made, with undefined when the product has no sizes.
     */
    stock: (size: string | undefined) => number;
    /**
     * Holds for all variants whatever their count, in place of a state derived from stock.
     */
    state?: "preorder" | "backorder";
    inStockDate?: string;
  };

export function makeProduct(plan: Plan): Product {
  const { price, discount = 0, tint, stock, state, inStockDate, isMade = () => true, ...given } = plan;
  const scale = scaleOf(plan.scale);
  const sizes = scale?.sizes.map((name) => ({ id: name, name })) ?? [];
  const lengths = plan.lengths?.map((name) => ({ id: name, name })) ?? [];
  const cuts = plan.cuts?.map((name) => ({ id: name, name })) ?? [];
  const colours = plan.colours ?? [];
  const hasVariants = colours.length + sizes.length + lengths.length + cuts.length > 0;

  const skus: Sku[] = [];
  // A missing dimension is stood in for by a single undefined, so each loop still runs once. Three
  // colours, four sizes and two cuts without lengths give 3 × 4 × 1 × 2 = 24 combinations, and a
  // plan with no dimension gives one sku.
  for (const colour of colours.length ? colours : [undefined]) {
    for (const [index, size] of (sizes.length ? sizes : [undefined]).entries()) {
      // Sizes get dearer by their position in the scale. With a step of 0.1 and a price of 690,
      // the third size has index 2 and costs 828, rounded to 830. The first size keeps the plan's
      // price unrounded.
      const dearer = index * (scale?.step ?? 0);
      const listPrice = dearer ? tens(price * (1 + dearer)) : price;
      const cutsOf = (length?: Size) => (cuts.length ? cuts : [undefined]).map((cut) => ({ length, cut }));
      for (const { length, cut } of (lengths.length ? lengths : [undefined]).flatMap(cutsOf)) {
        // Absent dimensions leave out their key altogether, so isMade and the sku see only what
        // applies.
        const values = {
          ...(colour && { colour: colour.id }),
          ...(size && { size: size.id }),
          ...(length && { length: length.id }),
          ...(cut && { cut: cut.id }),
        };
        if (!isMade(values)) continue;
        const count = stock(size?.id);
        // The number follows the variants made so far, so skipped combinations leave no gaps.
        // Reordering colours or sizes, or changing isMade, therefore gives existing ids to other
        // variants.
        skus.push({
          id: hasVariants ? variantId(plan.id, skus.length + 1) : plan.id,
          productId: plan.id,
          ...values,
          listPrice,
          price: discount ? salePrice(listPrice, discount) : listPrice,
          stock: count,
          state: state ?? stockState(count),
          ...(inStockDate && { inStockDate }),
        });
      }
    }
  }
  // Order matters: the plan's fields override the defaults above them, and the computed fields
  // below override the plan's, whose lengths and cuts are still bare strings. Sizes that no
  // variant has are dropped.
  return {
    kind: hasVariants ? "master" : "item",
    line: "",
    pictures: 4,
    shortDescription: "",
    longDescription: "",
    model: "",
    specifications: [],
    promotions: [],
    showsUnits: false,
    members: [],
    rank: 0,
    createdAt: "",
    ...given,
    colours: colours.length || !tint ? colours : [tint],
    sizes: sizes.filter(({ id }) => skus.some(({ size }) => size === id)),
    lengths,
    cuts,
    skus,
  };
}

/**
 * Every product id must have exactly this length, or productIdOf would cut a variant's id in the
 * wrong place.
 */
const ID_LENGTH = 10;
const variantId = (productId: string, number: number) => productId + String(number).padStart(2, "0");
/** A variant's id begins with its product's. */
export const productIdOf = (id: string) => id.slice(0, ID_LENGTH);

/**
 * To the nearest ten: 694 gives 690 and 695 gives 700.
 */
export const tens = (amount: number) => Math.round(amount / 10) * 10;

/** Ends in 9, as in any shop: a percentage that is told beside it is a rounded one. */
const salePrice = (listPrice: number, discount: number) => tens((listPrice * (100 - discount)) / 100) - 1;

const stockState = (count: number): StockState =>
  count > FEW ? "instock" : count > 0 ? "lowstock" : "outofstock";

/**
 * All or nothing: asking for more than is left changes nothing and returns false. Taking 3 of 8
 * leaves 5 and turns instock into lowstock.
 */
export function takeStock(sku: Sku, count: number): boolean {
  if (count > sku.stock) return false;
  sku.stock -= count;
  // Preorder and backorder describe how the variant is sold, so they stay even when the count
  // reaches 0.
  if (sku.state !== "preorder" && sku.state !== "backorder") sku.state = stockState(sku.stock);
  return true;
}
