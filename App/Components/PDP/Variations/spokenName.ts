import type { VariationValue } from "@domain/product/Product";
import type { TFunction } from "i18next";

/** What a screen reader says for a value whose state is only drawn. */
export const spokenName = ({ name, orderable, isLowStock }: VariationValue, t: TFunction) =>
  [
    name,
    orderable === false && t("productAvailability.outofstock"),
    orderable && isLowStock && t("productAvailability.lowstock"),
  ]
    .filter(Boolean)
    .join(", ");
