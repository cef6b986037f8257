import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import { startTrace, TraceName } from "@analytics/traces";
import type { RequestedItem } from "@domain/bag/addToBasket";
import { useAddItemsToBasket } from "@domain/bag/useAddItemsToBasket";
import type { Product } from "@domain/product/Product";
import { useState } from "react";

/** Adds to the bag, and measures it. Failures are told to the shopper where they happen. */
export function useAddToBag() {
  const { mutateAsync } = useAddItemsToBasket();
  const [isAdding, setAdding] = useState(false);

  /** `product` is what the shopper looks at. Resolves with whether the lines are in the bag now. */
  async function addToBag(lines: RequestedItem[], product: Product) {
    setAdding(true);
    const trace = await startTrace(TraceName.ADD_PRODUCT_TO_BAG);
    const isAdded = await mutateAsync(lines).then(
      () => true,
      () => false,
    );
    trace.putAttribute("status", isAdded ? "success" : "error");
    void trace.stop();
    setAdding(false);
    if (isAdded) {
      void analyticsEvents.logInteraction("agregar a la bolsa", AnalyticsScreenNames.PDP);
      analyticsEvents.logAddToCart(product);
    }
    return isAdded;
  }
  return { addToBag, isAdding };
}
