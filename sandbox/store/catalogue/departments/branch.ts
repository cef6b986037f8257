import type { Colour } from "../../types.ts";
import type { ScaleId } from "../sizes.ts";

/** Kinds of goods that share a drawing: every name is made in every style. */
export type Goods = {
  drawing: string;
  names: string[];
  /** From the cheapest to the dearest. */
  styles: string[];
  /** Pesos, for the first style and for the last. */
  price: [from: number, to: number];
  /** What shoppers choose from: each product comes in some of them. */
  colours?: Colour[];
  /** For goods without a choice of colour: each product shows one of them. */
  tints?: Colour[];
  /** For screens: what they show, one after the other. */
  scenes?: Colour[];
  sizes?: ScaleId;
  /** When not every brand of the category makes them. */
  brands?: string[];
};

/** A category. What it doesn't say itself, it has from the one above. */
export type Branch = {
  name: string;
  /** When it isn't made of the names on the way down. */
  id?: string;
  hidden?: boolean;
  brands?: string[];
  /** What the descriptions say, one of them for each product. */
  praise?: string[];
  /** Specifications: for each label the values that occur. */
  details?: Record<string, string[]>;
  children?: Branch[];
  goods?: Goods[];
};
