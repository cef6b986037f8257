/*
 * Searches for offers that look like a given picture and shows them on the results screen, with a
 * loading flag for the time between. A failure ends in a toast instead of a new screen.
 */
import { ToastHelper } from "@components/DesignSystem/Toast/ToastHelper";
import { syte } from "@domain/clients/syte";
import { Routes } from "@navigation/RootNavigation";
import type { NavigationProp } from "@react-navigation/native";
import { useState } from "react";
import { useTranslation } from "react-i18next";

type Navigation = Pick<NavigationProp<ReactNavigation.RootParamList>, "navigate" | "isFocused">;
type Picture = { id: string; uri: string };

/** Finds what resembles a picture of the shop, and opens what was found. */
export function useVisualSearch(navigation: Navigation) {
  const { t } = useTranslation();
  const [loading, setLoading] = useState(false);

  // Called with a picture it only returns the handler; the search starts when that handler is
  // called.
  const onHandleVisualSearch =
    (_source: "image-cms", { uri }: Picture) =>
    async () => {
      setLoading(true);
      try {
        const offers = await syte.getVisualSearchOffersByImageLink({ imageUrl: uri });
        // A shopper who has gone on meanwhile isn't called back.
        if (!navigation.isFocused()) return;
        // What goes along as imageBase64 is the picture's link, the same one that was searched
        // with.
        navigation.navigate(Routes.ImageSearchResults, { type: "selected-cms", imageBase64: uri, offers });
      } catch {
        ToastHelper.error(t("error.occurred"));
      } finally {
        // Runs after the early return too, so the flag also falls for a shopper who has left.
        setLoading(false);
      }
    };
  return { loading, onHandleVisualSearch };
}
