/*
 * Shows the stores around the point that the search hook gives, on a map or in a list. A new point
 * changes what useStores is asked for, and its answer goes down to the tabs. The open tab is kept
 * here because the route and the way to all stores change it too. A loader covers the tabs while a
 * request runs, and a request that fails without any data offers another try.
 */
import { AnalyticsScreenNames } from "@analytics";
import { Loader } from "@components/DesignSystem/Loader/Loader";
import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { STORE_TABS, StoreLocatorTabs } from "@components/StoreLocator/StoreLocatorTabs";
import { useStores } from "@domain/stores";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { tailwind } from "@lib/pure/tailwind";
import { outOfReach } from "@platform/focus";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useEffect, useState } from "react";
import { View } from "react-native";
import { SearchArea } from "./SearchArea";
import { defaultStoreSearchCoordinates, useStoreSearch } from "./useStoreSearch";

/** The chain's stores, near the shopper or near an address. */
export function StoreLocatorContainer({ navigation, route }: ScreenProps<"StoreLocator">) {
  // Empty until a store is picked. An id that isn't among the present stores gives no
  // selectedStore.
  const [selected, setSelected] = useState("");
  const [tab, setTab] = useState(STORE_TABS.map);
  const search = useStoreSearch();
  const { searchStoresCoordinates, isSetSearchFromLocation } = search;
  // A search that found nothing has no coordinates. Spreading undefined gives an empty object, so
  // the stores are then asked for without a point.
  const { data, isFetching, isError, refetch } = useStores({ ...searchStoresCoordinates });
  const stores = data?.data;

  useLogScreenAnalytics(AnalyticsScreenNames.Stores);

  const isListAsked = route.params?.screen === Routes.StoreList;
  useEffect(() => {
    // Emptying the parameter below makes the effect run once more and stop here. Left in place, a
    // second request for the list would change nothing in isListAsked, and the shopper would stay
    // on the map.
    if (!isListAsked) return;
    setTab(STORE_TABS.list);
    // Asked for once more, it opens once more.
    navigation.setParams({ screen: undefined });
  }, [isListAsked, navigation]);

  // The hook puts its default point in place of the search, for which isSetSearchFromLocation is
  // false.
  const showAllStores = () => {
    search.showAll();
    setTab(STORE_TABS.list);
  };

  return (
    <ScreenView containerClassName="bg-white">
      <SearchArea {...search} />
      <View style={tailwind`flex-1`}>
        {/* While known stores are asked for again they stay below, with the place in their list. */}
        <View style={tailwind`flex-1`} {...outOfReach(isFetching)}>
          {data && (
            <StoreLocatorTabs
              stores={stores}
              selectedStore={stores?.find(({ id }) => id === selected)}
              selected={selected}
              setSelected={setSelected}
              searchStoresCoordinates={searchStoresCoordinates ?? defaultStoreSearchCoordinates}
              isSetSearchFromLocation={isSetSearchFromLocation}
              showAllStores={showAllStores}
              tab={tab}
              onTabChange={setTab}
            />
          )}
          {isError && !data && <LoadFailure onRetry={() => void refetch()} />}
        </View>
        {isFetching && (
          <View style={tailwind`absolute inset-0 justify-center bg-white`}>
            <Loader />
          </View>
        )}
      </View>
    </ScreenView>
  );
}
