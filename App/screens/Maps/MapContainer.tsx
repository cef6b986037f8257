import { Button } from "@components/DesignSystem/Legacy/Button";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { Address } from "@components/Map/Address";
import { MapSheet } from "@components/Map/MapSheet";
import { usePlaceUnderPin } from "@components/Map/usePlaceUnderPin";
import { CommonActions } from "@react-navigation/native";
import { goHome } from "@routes/linking/actions";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useEffect } from "react";
import { useTranslation } from "react-i18next";

/** A place chosen on the map, for an address. */
export function MapContainer({ navigation, route }: ScreenProps<"Maps">) {
  const { t } = useTranslation();
  const { address, latlng, region, isFetching, search } = usePlaceUnderPin(route.params?.region);
  const { addressType } = route.params ?? {};
  const hasNoPlace = !route.params; // a link has opened it
  useEffect(() => {
    if (hasNoPlace) navigation.dispatch(goHome());
  }, [navigation, hasNoPlace]);

  // No screen of the app takes the place yet: until one does, the map stays.
  const handleSaveAddress = () =>
    navigation.dispatch(CommonActions.navigate(Routes.SaveAddress, { latlng, region, addressType }));

  return (
    <ScreenView>
      <MapSheet {...search} searchBarClassName="mx-5 h-9 border">
        <Address address={address} borderBottom />
        <Button title={t("maps.confirm")} disabled={isFetching} onPress={handleSaveAddress} />
      </MapSheet>
    </ScreenView>
  );
}
