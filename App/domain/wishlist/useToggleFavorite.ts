import { ToastHelper } from "@lib/ToastHelper";
import { useTranslation } from "react-i18next";
import { useToggleWishlistItemMutation } from ".";

/** For hearts: puts a product on the wishlist or takes it off. A heart that turns back by itself is explained. */
export function useToggleFavorite() {
  const { t } = useTranslation();
  const { mutateAsync } = useToggleWishlistItemMutation();
  return (productId: string) => {
    mutateAsync(productId).catch(() => ToastHelper.error(t("something_went_wrong")));
  };
}
