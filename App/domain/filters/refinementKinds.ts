import { AppConstants } from "@lib/AppConstants";
import { formatPriceRangeCurrency } from "@lib/pure/amounts/formatCurrency";
import type { RefinementValue } from "./convertRefinementsToMap";
import type { FilterValue } from "./filtersState";

type RefinementKind = {
  /** Otherwise a chosen value takes the place of the one before. */
  takesSeveral: boolean;
  /** Opens with its first value chosen. */
  startsChosen: boolean;
  /** Has so many values that one is looked for by its name. */
  isSearchable: boolean;
  /** A value as shoppers read it, wherever it stands. */
  wordsOf: (label: string) => string;
};

const ordinary: RefinementKind = {
  takesSeveral: true,
  startsChosen: false,
  isSearchable: false,
  wordsOf: (label) => label,
};

/** By the refinement's id, what sets it apart from all others. */
const special = new Map<string, Partial<RefinementKind>>([
  [AppConstants.REFINEMENT_CATEGORY_ID, { takesSeveral: false }],
  [AppConstants.REFINEMENT_PRICE_ID, { takesSeveral: false, startsChosen: true, wordsOf: priceBand }],
  ["c_brandName", { isSearchable: true }],
]);

export const refinementKind = (id: string): RefinementKind => ({ ...ordinary, ...special.get(id) });

/** "500-1000" in money. A filter that came with a link may say something else. */
function priceBand(label: string) {
  const [low, high] = label.split("-");
  const areNumbers = [low, high].every((bound) => Number.isFinite(Number.parseInt(bound ?? "", 10)));
  return low && high && areNumbers ? formatPriceRangeCurrency(low, high) : label;
}

export const toFilterValue = ({ value, label }: Pick<RefinementValue, "value" | "label">): FilterValue => ({
  id: value ?? "",
  label: label ?? "",
  value: value ?? "",
});
