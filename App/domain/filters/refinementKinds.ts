import { AppConstants } from "@lib/AppConstants";
import type { RefinementValue } from "./convertRefinementsToMap";
import type { FilterValue } from "./filtersState";

const { REFINEMENT_CATEGORY_ID, REFINEMENT_PRICE_ID } = AppConstants;

/** A list has one category and one price band; any other refinement takes several values. */
export const takesSeveral = (attributeId: string) =>
  attributeId !== REFINEMENT_CATEGORY_ID && attributeId !== REFINEMENT_PRICE_ID;

export const toFilterValue = ({ value, label }: Pick<RefinementValue, "value" | "label">): FilterValue => ({
  id: value ?? "",
  label: label ?? "",
  value: value ?? "",
});

/** The ends of a price band like "500-1000". A filter that came with a link may say something else. */
export function priceBounds(label?: string | null): [low: string, high: string] | undefined {
  const [low, high] = label?.split("-") ?? [];
  const areNumbers = [low, high].every((bound) => Number.isFinite(Number.parseInt(bound ?? "", 10)));
  return low && high && areNumbers ? [low, high] : undefined;
}
