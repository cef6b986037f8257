import type { useExternalMapApplications } from "@domain/places/useExternalMapApplications";
import type { StoreRecord } from "@domain/stores";
import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { Icons } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { Pressable } from "../DesignSystem/Pressable/Pressable";

import { Text } from "../DesignSystem/Text/Text";

export type OpenLocation = ReturnType<typeof useExternalMapApplications>["openLocationInExternalApp"];

type StorePlaceLinkProps = {
  store: StoreRecord;
  /** Whether the distance is one from a place that the shopper chose. */
  isSetSearchFromLocation?: boolean;
  /** The store that the distance is measured from. */
  fromStoreName?: string;
  iconColor?: string;
  openLocationInExternalApp: OpenLocation;
};

/** How far the store is, or just that there is a map: opens the place in the phone's maps. */
export function StorePlaceLink({
  store,
  isSetSearchFromLocation = false,
  fromStoreName,
  iconColor = Colors.gold,
  openLocationInExternalApp,
}: StorePlaceLinkProps) {
  const { t } = useTranslation();
  const { name = "", latitude, longitude, distance, distance_unit } = store;
  if (latitude === undefined || longitude === undefined) return null;

  const isDistance = isSetSearchFromLocation && distance !== undefined;
  const from = fromStoreName && t("storeLocator.distanceFromStore", { storeName: fromStoreName });
  return (
    <Pressable
      activeOpacity={1}
      onPress={() => void openLocationInExternalApp(latitude, longitude, name)}
      style={tailwind`flex-row items-center gap-1 self-start`}
    >
      {isDistance ? (
        <Icons.StorLocator color={iconColor} width={20} height={20} />
      ) : (
        <Icons.MapPinNotActive width={25} height={25} />
      )}
      <Text className="shrink text-sm">
        {isDistance
          ? [distance, distance_unit, from].filter((part) => part !== undefined).join(" ")
          : t("storeLocator.mapTabTitle")}
      </Text>
    </Pressable>
  );
}
