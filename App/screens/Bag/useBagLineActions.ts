/*
 * Gathers the handlers for a line of the bag: change its quantity, remove it, mark it as a
 * favorite, open its product or choose its gifts. Changes to the basket go through mutations,
 * whose pending state is returned along with the handlers so that the caller can lock the lines
 * and show the chosen quantity early.
 */
import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import { useBag, useRemoveItemFromBasket, useUpdateItemInBasket } from "@domain/bag";
import { useSignedInCustomer } from "@domain/clients/asker";
import { useToggleFavorite } from "@domain/wishlist/useToggleFavorite";
import { ToastHelper } from "@lib/ToastHelper";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useTranslation } from "react-i18next";

/** What the shopper can do with a line of the bag. */
export function useBagLineActions(navigation: ScreenProps<"Bag">["navigation"]) {
  const { t } = useTranslation();
  const isGuest = !useSignedInCustomer();
  const { productDetailsById, inventoryByProductId } = useBag();
  const updateItem = useUpdateItemInBasket();
  const removeItem = useRemoveItemFromBasket();
  const toggleFavorite = useToggleFavorite();

  // Later spreads win, so inventory overrides details, and productId is set even if neither lookup
  // finds anything.
  const onRemovePress = (itemId: string, productId: string) => {
    // Taken now: with the line its product goes too.
    const product = { ...productDetailsById[productId], ...inventoryByProductId[productId], productId };
    removeItem.mutate(
      { itemId },
      {
        // Analytics hear of the removal once it has succeeded; a failed one logs nothing.
        onSuccess: () => {
          void analyticsEvents.logInteraction("eliminar de la bolsa", AnalyticsScreenNames.Bag);
          analyticsEvents.logRemoveFromCart(product);
        },
      },
    );
  };

  // A guest gets a message instead, and the wishlist isn't touched.
  const onFavoritePress = (productId: string) =>
    isGuest ? ToastHelper.error(t("favorites.error.unauthenticated")) : toggleFavorite(productId);

  return {
    /** One change at a time. */
    isChanging: updateItem.isPending || removeItem.isPending,
    /** On its way to the shop. */
    quantityChange: updateItem.isPending ? updateItem.variables : undefined,
    actions: {
      onRemovePress,
      onFavoritePress,
      onQuantityChange: (itemId: string, quantity: number) => updateItem.mutate({ itemId, quantity }),
      onItemPress: (productId: string) => navigation.navigate(Routes.PDP, { productId, mapToMaster: false }),
      onSelectGiftPress: (bonusDiscountLineItemId: string) =>
        navigation.navigate(Routes.SelectGift, { bonusDiscountLineItemId }),
      // Goes to the same screen as onSelectGiftPress, but takes the gifts already chosen along.
      onEditGiftPress: (bonusDiscountLineItemId: string, appliedBonusProducts: string[]) =>
        navigation.navigate(Routes.SelectGift, { bonusDiscountLineItemId, appliedBonusProducts }),
    },
  };
}
