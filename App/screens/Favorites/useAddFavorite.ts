import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import type { VariationAttributeSheetHandle } from "@components/PDP/Variations/VariationAttributeSheet";
import { useAddItemsToBasket } from "@domain/bag";
import type { Product } from "@domain/product/Product";
import { asChosen } from "@domain/product/selection/asChosen";
import { attributeToChoose } from "@domain/product/selection/choice";
import { useProductSelection } from "@domain/product/selection/useProductSelection";
import { isSoldOut } from "@domain/product/stock";
import { useOneAtATime } from "@hooks/useOneAtATime";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useRef, useState } from "react";

type Options = {
  navigation: Pick<ScreenProps<"Favorites">["navigation"], "isFocused" | "navigate">;
  onAdded: (productId: string) => void;
};

/** The sheet needs a moment to take the height of what it shows next. */
const OPENING_MS = 300;

/** From the wishlist into the bag: at once, or by way of a sheet in which the variant is chosen. */
export function useAddFavorite({ navigation, onAdded }: Options) {
  const sheet = useRef<VariationAttributeSheetHandle>(null);
  const [product, setProduct] = useState<Product>();
  const selection = useProductSelection({ product });
  const { mutateAsync, isPending, variables } = useAddItemsToBasket();

  const add = useOneAtATime(async (product: Product) => {
    const isAdded = await mutateAsync([{ productId: product.id, quantity: 1, product }]).then(
      () => true,
      () => false, // the shopper has been told
    );
    if (!isAdded) return;
    void analyticsEvents.logInteraction("agregar a la bolsa", AnalyticsScreenNames.Favorites);
    if (navigation.isFocused()) onAdded(product.id);
  });

  // Sheets lie over every screen: who has gone on meanwhile is left alone.
  const openSheet = () => setTimeout(() => navigation.isFocused() && sheet.current?.open(), OPENING_MS);

  function addFromRow(favorite: Product) {
    // What is wanted of a set is chosen on its page.
    if (favorite.productType?.set) return navigation.navigate(Routes.PDP, { productId: favorite.id });
    if (!favorite.productType?.master) return add(favorite);
    setProduct(favorite);
    const initial = selection.resetSelectedVariationAttributes(favorite);
    const chosen = asChosen(favorite, initial);
    // What the shop has chosen beforehand may be the one that has sold out.
    if (!attributeToChoose(favorite, initial) && !isSoldOut(chosen.availability)) return add(chosen);
    selection.setSheetVariationAttribute(favorite.variationAttributes?.[0]);
    openSheet();
  }

  function addFromSheet(chosen: Product) {
    const due = attributeToChoose(chosen, selection.selectedVariationAttributes);
    if (!due) return add(chosen);
    selection.setSheetVariationAttribute(due);
    openSheet();
  }

  return {
    sheet,
    selection,
    isAdding: isPending,
    productIdBeingAdded: isPending ? variables[0]?.productId : undefined,
    addFromRow: (favorite: Product) => void addFromRow(favorite),
    addFromSheet: (chosen: Product) => void addFromSheet(chosen),
  };
}
