import type { VariationAttribute } from "@domain/product/Product";
import type { useProductSelection } from "@domain/product/selection/useProductSelection";
import { useRef, useState } from "react";
import type { VariationAttributeSheetHandle } from "./Variations/VariationAttributeSheet";

export type ProductSelection = ReturnType<typeof useProductSelection>;
export type VariationSheet = Omit<ReturnType<typeof useVariationSheet>, "ref">;

/** What a sheet needs to sink out of sight. */
const CLOSING_MS = 500;

/** Opens the sheet in which an attribute is chosen, and keeps what it shows while it closes. */
export function useVariationSheet(
  selection: Pick<ProductSelection, "setSheetVariationAttribute" | "sheetVariationAttribute">,
) {
  const { sheetVariationAttribute, setSheetVariationAttribute } = selection;
  const ref = useRef<VariationAttributeSheetHandle>(null);
  const [attribute, setAttribute] = useState(sheetVariationAttribute);
  if (sheetVariationAttribute && sheetVariationAttribute !== attribute) setAttribute(sheetVariationAttribute);

  const showIn = (delay: number, next?: VariationAttribute | null) => {
    setSheetVariationAttribute(next ?? undefined);
    setTimeout(() => ref.current?.open(), delay);
  };
  return {
    ref,
    attribute,
    show: (next?: VariationAttribute | null) => showIn(0, next),
    /** For a sheet that has just been closed. */
    showAgain: (next?: VariationAttribute | null) => showIn(CLOSING_MS, next),
    drop: () => setSheetVariationAttribute(undefined),
  };
}
