/*
 * Shows stores as pins on a map and the chosen one in a sheet that opens over it. Pressing a pin
 * reports its id to the parent, which owns the selection, and opens the sheet through its ref; the
 * store to draw there comes back as a prop. Pins are held back for a moment after the centre
 * changes. The sheet's full height is worked out from the screen, the tab bar clearance and the
 * measured map.
 */
import { useExternalMapApplications } from "@domain/places/useExternalMapApplications";
import type { StoreRecord } from "@domain/stores";
import { useLayout } from "@hooks/useLayout";
import { tailwind } from "@lib/pure/tailwind";
import { MapView } from "@platform/MapView";
import type { MapPin, MapPoint } from "@platform/MapView.types";
import { useNavigation } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import { Icons } from "@themes/Icons";
import { useEffect, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { useSafeAreaFrame } from "react-native-safe-area-context";
import { Button } from "../DesignSystem/Button/Button";
import { Link } from "../DesignSystem/Link/Link";
import { useTabBarClearance } from "../DesignSystem/ScreenView/useTabBarClearance";
import { Text } from "../DesignSystem/Text/Text";
import { StoreAddress } from "./StoreAddress";
import { StorePlaceLink } from "./StorePlaceLink";
import { StoreSheet, type StoreSheetHandle } from "./StoreSheet";

/** Degrees that the map shows around its centre. */
const SPAN = 0.15;
/**
 * Counted from the latest change of centre, since each change starts the wait again.
 */
const PINS_AFTER_MS = 1000;
/** What the sheet leaves free of the screen, and what it needs on a low one. */
const FREE_ABOVE_SHEET = 450;
const LEAST_SHEET = 220;

type StoresMapProps = {
  stores: StoreRecord[];
  /**
   * Fills the sheet; while it is undefined the sheet has no content and no label.
   */
  selectedStore?: StoreRecord;
  /**
   * Compared with the stores' ids to mark a pin. The sheet goes by selectedStore instead, so both
   * have to mean the same store.
   */
  selected: string;
  setSelected: (id: string) => void;
  /**
   * Has to stay the same object while the centre stays: a new one with equal numbers counts as a
   * move and hides the pins again.
   */
  searchStoresCoordinates: MapPoint;
  isSetSearchFromLocation: boolean;
};

/** The stores as pins, and the chosen one in a sheet. */
export function StoresMap({
  stores,
  selectedStore,
  selected,
  setSelected,
  searchStoresCoordinates,
  isSetSearchFromLocation,
}: StoresMapProps) {
  const sheet = useRef<StoreSheetHandle>(null);
  const screen = useSafeAreaFrame();
  const clearance = useTabBarClearance();
  const map = useLayout();
  // With a frame 844 high and a clearance of 80 this is 844 - 450 - 80 = 314. On one 640 high it
  // would be 110, so LEAST_SHEET lifts it to 220. Below, the map's own height caps it once that
  // has been measured.
  const wanted = Math.max(LEAST_SHEET, screen.height - FREE_ABOVE_SHEET - clearance);
  const hasPins = useHasArrivedAt(searchStoresCoordinates);

  // An empty list drops a store from the result. Only undefined coordinates are refused, so 0 is a
  // valid one.
  const pins = stores.flatMap(({ id, name = "", latitude, longitude }): MapPin[] => {
    // A pin is pressed by its id; the list shows the store all the same.
    if (!id || latitude === undefined || longitude === undefined) return [];
    const isSelected = id === selected;
    return [{ id, name, latitude, longitude, icon: pinIcon(isSelected), isSelected }];
  });
  const { latitude, longitude } = searchStoresCoordinates;

  return (
    <View onLayout={map.onLayout} style={tailwind`flex-1`}>
      <MapView
        region={{ latitude, longitude, latitudeDelta: SPAN, longitudeDelta: SPAN }}
        showsUserLocation
        pins={hasPins ? pins : []}
        onPinPress={(id) => {
          // The parent hears of the choice first; opening needs no id, because the sheet draws
          // whatever selectedStore is by then.
          setSelected(id);
          sheet.current?.open();
        }}
        style={tailwind`flex-1`}
      />
      <StoreSheet
        ref={sheet}
        aria-label={selectedStore?.name}
        fullHeight={Math.min(wanted, map.height || wanted)}
      >
        {selectedStore && (
          <SelectedStore store={selectedStore} isSetSearchFromLocation={isSetSearchFromLocation} />
        )}
      </StoreSheet>
    </View>
  );
}

const pinIcon = (isSelected: boolean) => (isSelected ? <Icons.MapPinActive /> : <Icons.MapPinNotActive />);

/** The pins come when the map has had time to move there. */
function useHasArrivedAt(centre: MapPoint) {
  // Holds the centre object itself, not a flag, so a new centre makes the old arrival invalid
  // without a reset.
  const [arrivedAt, setArrivedAt] = useState<MapPoint>();
  useEffect(() => {
    const timer = setTimeout(() => setArrivedAt(centre), PINS_AFTER_MS);
    // Drops the pending arrival when the centre changes or the map goes away: two moves within a
    // second end in one arrival, at the second place.
    return () => clearTimeout(timer);
  }, [centre]);
  // Compared by identity. Going from A to B gives false in the very render that brings B, and true
  // about 1000 ms later.
  return arrivedAt === centre;
}

type SelectedStoreProps = { store: StoreRecord; isSetSearchFromLocation: boolean };

/**
 * Mounted only while a store is selected. It hands the whole record on to the details screen, not
 * just its id.
 */
function SelectedStore({ store, isSetSearchFromLocation }: SelectedStoreProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { openLocationInExternalApp, openDirectionInExternalApp } = useExternalMapApplications();
  const { name, latitude = 0, longitude = 0 } = store;
  return (
    <View style={tailwind`gap-3`}>
      <Text fontWeight="medium" className="uppercase">
        {name}
      </Text>
      <StorePlaceLink
        store={store}
        isSetSearchFromLocation={isSetSearchFromLocation}
        openLocationInExternalApp={openLocationInExternalApp}
      />
      <StoreAddress store={store} />
      <Link
        title={t("storeLocator.storeDetails")}
        onPress={() => navigation.navigate(Routes.StoreDetails, { store, isSetSearchFromLocation })}
      />
      <Button
        title={t("storeLocator.getDirections")}
        onPress={() => void openDirectionInExternalApp(latitude, longitude)}
      />
    </View>
  );
}
