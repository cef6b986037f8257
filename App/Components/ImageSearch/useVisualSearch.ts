/*
 * Takes a visual search from the press to the results screen. `onHandleVisualSearch` makes the
 * press handler for a source: a picture of the shop goes straight to `search`, while a photo first
 * passes permission, choice and cropping in `searchPhoto`. `search` then asks the service and
 * opens the results, provided the screen is still focused.
 */
import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import { syte } from "@domain/clients/syte";
import { useOneAtATime } from "@hooks/useOneAtATime";
import { noop } from "@lib/pure/noop";
import { hideError, ToastHelper, tellOnScreen } from "@lib/ToastHelper";
import { photos } from "@platform/photos";
import type { PhotoSource } from "@platform/photos.types";
import type { NavigationProp } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import type { RouteParams } from "@routes/routeParams";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { usePictureCropper } from "./usePictureCropper";

type Navigation = Pick<NavigationProp<RouteParams>, "navigate" | "isFocused">;
type Picture = { id: string; uri: string };
type Results = RouteParams["ImageSearchResults"];

/**
 * A source without a label, such as "file", isn't logged as an interaction.
 */
const pressLabels = { camera: "tomar foto", "image-gallery": "seleccionar foto", file: undefined };

/**
 * Finds what resembles a picture, the shopper's or one of the shop, and opens what was found.
 * A screen that asks for photos draws the `cropper`.
 */
export function useVisualSearch(navigation: Navigation) {
  const { t } = useTranslation();
  const [loading, setLoading] = useState(false);
  const { cropPicture, cropper } = usePictureCropper();

  /** A shopper who has gone on meanwhile isn't called back, nor told of a failure. */
  const search = useOneAtATime(async (type: Results["type"], imageBase64: string) => {
    hideError();
    setLoading(true);
    // For "selected-cms" `imageBase64` holds the picture's link. It travels on to the results
    // under the same name, so `type` has to go with it to tell the two apart.
    const found =
      type === "selected-cms"
        ? syte.getVisualSearchOffersByImageLink({ imageUrl: imageBase64 })
        : syte.getVisualSearchOffers({ imageBase64 });
    // A failure becomes undefined here, so the lines below still run and loading ends. Any other
    // truthy answer, even an empty list, counts as found.
    const offers = await found.catch(noop);
    // Stands before the focus check, or a screen that was left meanwhile would still be loading on
    // return.
    setLoading(false);
    if (!navigation.isFocused()) return;
    if (offers) navigation.navigate(Routes.ImageSearchResults, { type, imageBase64, offers });
    else ToastHelper.error(t("error.occurred"));
  });

  const searchPhoto = async (source: PhotoSource) => {
    const label = pressLabels[source];
    if (label) void analyticsEvents.logInteraction(label, AnalyticsScreenNames.ImageSearch);
    if (!(await photos.mayUse(source))) return tellOnScreen(t("permission.denied"));
    const photo = await photos
      .choose(source, cropPicture)
      .catch(() => ToastHelper.error(t("error.occurred")));
    // Without a photo there is no search. Gallery and file both count as "selected".
    if (photo) await search(source === "camera" ? "take-photo" : "selected", photo);
  };

  const onHandleVisualSearch =
    (source: PhotoSource | "image-cms", { uri }: Picture = { id: "0", uri: "" }) =>
    () =>
      source === "image-cms" ? search("selected-cms", uri) : searchPhoto(source);
  return { loading, onHandleVisualSearch, cropper };
}
