/*
 * Builds links to a place or a route and opens one of them. Both returned functions prepare an
 * Apple link and a Google link and leave the choice to open: off iOS it opens the second at once,
 * on iOS it shows a sheet and opens what is picked there.
 */
import { settings } from "@config/settings";
import { useActionSheet } from "@expo/react-native-action-sheet";
import { openUrl } from "@lib/links/openUrl";
import { useTranslation } from "react-i18next";
import { Linking, Platform } from "react-native";

type Coordinate = number | string;

/** Shows a place, or the way to it, outside the app. iPhones have two maps, so the shopper chooses there. */
export function useExternalMapApplications() {
  const { t } = useTranslation();
  const { showActionSheetWithOptions } = useActionSheet();

  async function open(apple: string, google: string) {
    if (Platform.OS !== "ios") return openUrl(google);
    // A check that fails counts as no Google, so the sheet still comes up with Apple's map.
    const hasGoogle = await Linking.canOpenURL(google).catch(() => false);
    const maps = [{ title: t("storeLocator.openInMaps"), url: apple }];
    // The order of maps is the order of the options, since the chosen index is looked up in the
    // same array.
    if (hasGoogle) maps.push({ title: t("storeLocator.openInGoogleMaps"), url: google });
    showActionSheetWithOptions(
      { options: [...maps.map(({ title }) => title), t("cancel")], cancelButtonIndex: maps.length },
      (choice) => {
        // Cancel has the index maps.length, one past the last map, and a missing choice is turned
        // into the same; both find undefined and open nothing.
        const map = maps[choice ?? maps.length];
        if (map) void openUrl(map.url);
      },
    );
  }

  return {
    openLocationInExternalApp(latitude: Coordinate, longitude: Coordinate, name: string) {
      // Unencoded, an "&" in the name would end the q parameter early.
      const label = encodeURIComponent(name);
      const place = `0,0?q=${latitude},${longitude}(${label})`;
      const inBrowser = `${settings.googleMapsWebDirectionsUrl}?api=1&destination=${latitude}+${longitude}`;
      // Google's own scheme exists on iPhones alone.
      const google = { ios: `comgooglemaps://${place}`, android: `geo:${place}` } as Record<string, string>;
      // A platform without an entry, such as the web, gets the browser link, which carries the
      // coordinates but not the name.
      return open(`maps://0,0?q=${label}@${latitude},${longitude}`, google[Platform.OS] ?? inBrowser);
    },

    openDirectionInExternalApp(latitude: Coordinate, longitude: Coordinate) {
      const query = `api=1&travelmode=driving&dir_action=navigate&destination=${latitude}+${longitude}`;
      return open(
        `maps://app?daddr=${latitude},${longitude}`,
        `${settings.googleMapsWebDirectionsUrl}?${query}`,
      );
    },
  };
}
