/*
 * Shows the stores on a map or in a list, one tab each, and falls back to NoStores when none are
 * given. Both scenes share the stores and the location flag; the props that only the map needs
 * pass through to it as the rest. StoreList gets its way of opening external maps from a hook once
 * and hands it to each row.
 */
import { useExternalMapApplications } from "@domain/places/useExternalMapApplications";
import type { StoreRecord } from "@domain/stores";
import { tailwind } from "@lib/pure/tailwind";
import type { MapPoint } from "@platform/MapView.types";
import { useTranslation } from "react-i18next";
import { FlatList, View } from "react-native";
import { Tabs } from "../DesignSystem/Tabs/Tabs";
import { NoStores } from "./NoStores";
import { StoreItem } from "./StoreItem";
import { StoresMap } from "./StoresMap";

/**
 * Positions in tabRoutes, so both have to keep the same order.
 */
export const STORE_TABS = { map: 0, list: 1 };

type StoreLocatorTabsProps = {
  /**
   * Left out, NoStores takes the whole place; an empty array still gets the tabs.
   */
  stores?: StoreRecord[];
  selectedStore?: StoreRecord;
  selected: string;
  setSelected: (id: string) => void;
  searchStoresCoordinates: MapPoint;
  isSetSearchFromLocation?: boolean;
  showAllStores: () => void;
  /**
   * The index that the tabs start with.
   */
  tab: number;
  onTabChange: (tab: number) => void;
};

/** The stores found, on a map and in a list. */
export function StoreLocatorTabs({
  stores,
  isSetSearchFromLocation = false,
  showAllStores,
  tab,
  onTabChange,
  ...map
}: StoreLocatorTabsProps) {
  const { t } = useTranslation();
  if (!stores) return <NoStores showAllStores={showAllStores} />;

  const place = { stores, isSetSearchFromLocation };
  return (
    <Tabs
      isCompact
      defaultIndex={tab}
      onTabChange={onTabChange}
      tabRoutes={[
        { key: "map", title: t("storeLocator.mapTabTitle") },
        { key: "list", title: t("storeLocator.listTabTitle") },
      ]}
      renderScene={({ route }) =>
        route.key === "map" ? <StoresMap {...place} {...map} /> : <StoreList {...place} />
      }
    />
  );
}

type StoreListProps = { stores: StoreRecord[]; isSetSearchFromLocation: boolean };

/**
 * Keeps the given order when the search had a location, and sorts by name otherwise. It sorts a
 * copy, because sort changes its array in place and this one belongs to the owner. A store without
 * an id takes its index as key.
 */
function StoreList({ stores, isSetSearchFromLocation }: StoreListProps) {
  const { openLocationInExternalApp } = useExternalMapApplications();
  return (
    <FlatList
      data={isSetSearchFromLocation ? stores : [...stores].sort(byName)}
      keyExtractor={({ id }, index) => `store-${id ?? index}`}
      renderItem={({ item }) => (
        <StoreItem
          store={item}
          isSetSearchFromLocation={isSetSearchFromLocation}
          openLocationInExternalApp={openLocationInExternalApp}
        />
      )}
      ItemSeparatorComponent={Gap}
      showsVerticalScrollIndicator={false}
      style={tailwind`bg-background`}
      contentContainerStyle={tailwind`column px-4 pb-[50px] pt-4`}
    />
  );
}

/**
 * A store without a name counts as empty text and comes first.
 */
const byName = (one: StoreRecord, other: StoreRecord) => (one.name ?? "").localeCompare(other.name ?? "");

const Gap = () => <View style={tailwind`h-2`} />;
