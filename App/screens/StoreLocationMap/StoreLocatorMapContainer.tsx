/*
 * Shows a store on a map with its name and address, and leads from there to the directions. The
 * position comes from the route and is where the place lookup starts; the lookup supplies the
 * address and what the map sheet needs for its search. A press on the button asks for the device's
 * location and passes it on together with the store's position.
 */
import { Button } from "@components/DesignSystem/Legacy/Button";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { Text } from "@components/DesignSystem/Text/Text";
import { MapSheet } from "@components/Map/MapSheet";
import { usePlaceUnderPin } from "@components/Map/usePlaceUnderPin";
import { getLocation } from "@domain/places/getLocation";
import type { LocationRefusal } from "@domain/places/locationPermission";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { useOneAtATime } from "@hooks/useOneAtATime";
import { tailwind } from "@lib/pure/tailwind";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { Images } from "@themes";
import { Image, View } from "react-native";

/**
 * Typed as a full record, so a new kind of refusal won't compile until it has a text here.
 */
const refusals: Record<LocationRefusal, string> = {
  permissionDenied: "Location permission denied",
  permissionDisabled: "Turn on Location Services to allow app to determine your location.",
  permissionDeniedByUser: "Location permission denied by user.",
  permissionRevokedByUser: "Location permission revoked by user.",
};

/** Where a store is, with the way to it. */
export function StoreLocatorMapContainer({ navigation, route }: ScreenProps<"StoreLocationMap">) {
  const { region: store, storeName } = route.params;
  const { address, isFetching, search } = usePlaceUnderPin(store);
  useLogScreenAnalytics("StoreLocationMap");

  const showDirections = useOneAtATime(async () => {
    const origin = await getLocation((refusal) => refusals[refusal]);
    // Without a location there is nowhere to start from, so the shopper stays on this map.
    if (!origin) return;
    // The destination is the store from the route, not a place found by the search. Its lat and
    // lng are renamed to the keys used for the origin.
    navigation.navigate(Routes.MapDirection, {
      origin,
      destination: { latitude: store.lat, longitude: store.lng },
    });
  });

  const { addressLine1 = "", city = "", stateCode = "", postalCode = "" } = address ?? {};
  // The button waits only for the first address. A later fetch doesn't disable it, nor does a
  // failed one, as the directions need just the coordinates.
  return (
    <ScreenView>
      <MapSheet {...search} coversMap searchBarClassName="mx-2.5 h-10 border-b">
        <View style={tailwind`flex-row items-center gap-3`}>
          <Image source={Images.ic_map_marker_alt} tintColor="black" style={tailwind`h-6 w-6`} />
          <View style={tailwind`flex-1`}>
            <Text fontWeight="medium">{storeName}</Text>
            <Text className="text-xs">
              {address && `${addressLine1}, ${city}, ${stateCode} ${postalCode}`}
            </Text>
          </View>
        </View>
        <Button title="OPEN MAPS FOR DIRECTION" disabled={isFetching && !address} onPress={showDirections} />
      </MapSheet>
    </ScreenView>
  );
}
