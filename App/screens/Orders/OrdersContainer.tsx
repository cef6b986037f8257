/*
 * Lists the customer's orders with a period filter above and a load-more control below.
 * `useOrders` holds the data, the chosen filter and the paging; this component turns them into a
 * loader, a list or one of three empty views. The filter sheet sits beside the list and is opened
 * through a ref, and its choice goes back to the hook.
 */
import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import { RefreshControl } from "@components/DesignSystem/RefreshControl/RefreshControl";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { Text } from "@components/DesignSystem/Text/Text";
import OverlayLoader from "@components/Loader/Loader";
import { EmptyOrders } from "@components/Orders/EmptyOrders";
import { LoadMoreOrders } from "@components/Orders/LoadMoreOrders";
import { OrderItem } from "@components/Orders/OrderItem";
import { OrdersFilterSheet, type OrdersFilterSheetHandle } from "@components/Orders/OrdersFilterSheet";
import { OrdersSortPicker } from "@components/Orders/OrdersSortPicker";
import { refreshOrTell } from "@domain/clients/refreshOrTell";
import { ALL_ORDERS } from "@domain/orders/ordersFilter";
import { useOrders } from "@domain/orders/useOrders";
import { tailwind } from "@lib/pure/tailwind";
import { goHome } from "@routes/linking/actions";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { FlatList, View } from "react-native";

/** What the customer has ordered. */
export function OrdersContainer({ navigation }: ScreenProps<"Orders">) {
  const { t } = useTranslation();
  const filterSheet = useRef<OrdersFilterSheetHandle>(null);
  const { data, isLoading, isLoadingError, selectedFilterId, ...orders } = useOrders();
  const isFiltered = selectedFilterId !== ALL_ORDERS;

  // Shared by the pull gesture and the failure view's button.
  const refresh = () => refreshOrTell(orders.refetch);

  // Has to stay below the hooks, which must run in the same order on each render.
  if (isLoading) {
    return (
      <ScreenView containerClassName="bg-background">
        <OverlayLoader />
      </ScreenView>
    );
  }

  // Used when the list has no rows. Without a filter, a failed load is told apart from an empty
  // history, so a customer with orders isn't invited to place a first one.
  const nothing = isFiltered ? (
    <Text className="my-12 text-center">{t("orders.noneInPeriod")}</Text>
  ) : isLoadingError ? (
    <LoadFailure onRetry={refresh} />
  ) : (
    <EmptyOrders onPressStartShopping={() => navigation.dispatch(goHome())} />
  );

  // The picker stays when a filter matches nothing, or there would be no way back to the other
  // orders. With neither orders nor a filter, both picker and load-more control are left out.
  return (
    <ScreenView containerClassName="bg-background">
      <FlatList
        data={data}
        keyExtractor={({ order_no }) => order_no}
        renderItem={({ item }) => (
          <OrderItem
            item={item}
            onViewDetails={(orderNumber) => navigation.navigate(Routes.OrderDetails, { orderNumber })}
          />
        )}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={
          data.length > 0 || isFiltered ? (
            <OrdersSortPicker
              selectedValue={orders.selectedFilterLabel}
              onPress={() => filterSheet.current?.open()}
            />
          ) : undefined
        }
        ListEmptyComponent={nothing}
        ListFooterComponent={
          data.length > 0 ? (
            <LoadMoreOrders
              loadedQuantity={data.length}
              totalQuantity={orders.totalQuantity}
              onLoadMore={orders.loadMore}
            />
          ) : undefined
        }
        refreshControl={<RefreshControl refreshing={orders.isRefetching} onRefresh={refresh} />}
        contentContainerStyle={tailwind`column grow p-4`}
      />
      <OrdersFilterSheet
        ref={filterSheet}
        data={orders.filterOptions}
        value={selectedFilterId}
        onSelectSortId={orders.onFilterChange}
      />
    </ScreenView>
  );
}

/**
 * Defined outside the component so that its identity is stable; a new function on each render
 * would make React remount the separators.
 */
const Gap = () => <View style={tailwind`h-4`} />;
