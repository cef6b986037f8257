/*
 * Loads the order named by the route and lays it out as a sectioned list, with a summary above the
 * lines and shipping and payment below. The outer component decides between loader, failure and
 * order; the inner one mounts once there is an order, so it can rely on having one. Sections and
 * the item count come ready from `useOrderDetails`. The header can ask the list to scroll to its
 * end, and the lines, tracking buttons and footer lead on to other screens.
 */
import { Button } from "@components/DesignSystem/Button/Button";
import { LoaderContainerComponent } from "@components/DesignSystem/LoaderContainerComponent/LoaderContainerComponent";
import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import { Text } from "@components/DesignSystem/Text/Text";
import { OrderDetailsListFooterComponent } from "@components/Orders/details/OrderDetailsListFooterComponent";
import { OrderDetailsListHeaderComponent } from "@components/Orders/details/OrderDetailsListHeaderComponent";
import { OrderProductItem } from "@components/Orders/details/OrderProductItem";
import type { ShopProductItem } from "@domain/clients/ocapi.types";
import { type OrderRecord, type OrderSection, useOrderDetails } from "@domain/orders/useOrderDetails";
import { noop } from "@lib/pure/noop";
import { tailwind } from "@lib/pure/tailwind";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { SectionList, View } from "react-native";
import type { Edge } from "react-native-safe-area-context";
import { orderLine } from "./orderLine";

/** One order: where it is, what was bought, how it is collected or sent, and how it was paid. */
export function OrderDetailsContainer({ navigation, route }: ScreenProps<"OrderDetails">) {
  // Delivered content may open the screen without saying which order.
  const details = useOrderDetails(route.params?.orderNumber);

  // An order at hand wins over an error: when a later fetch fails, the order stays on screen and
  // the failure view is not shown.
  return (
    <LoaderContainerComponent
      loading={details.isLoading}
      variant="small"
      safeEdges={edges}
      containerClassName="bg-background"
    >
      {details.order && <Order {...details} order={details.order} navigation={navigation} />}
      {details.isError && !details.order && <LoadFailure onRetry={() => void details.refetch()} />}
    </LoaderContainerComponent>
  );
}

const edges: Edge[] = ["left", "right", "bottom"];

type OrderProps = Pick<ScreenProps<"OrderDetails">, "navigation"> & {
  order: OrderRecord;
  sectionData: OrderSection[];
  /**
   * Also sizes the first render, so it must be no smaller than the number of lines in all
   * sections.
   */
  countItems: number;
};

/** How far below the top of the last line the list stops, so that what follows the lines is seen. */
const PAST_LAST_LINE = 280;

function Order({ order, sectionData, countItems, navigation }: OrderProps) {
  const { t } = useTranslation();
  const list = useRef<SectionList<ShopProductItem, OrderSection>>(null);

  // With sections of 2 and 3 lines this asks for section 1, item 3: item 0 is the header, so 3 is
  // the last line. The negative offset moves the stop 280 further down, into the footer.
  const moveToShippingInfo = () =>
    list.current?.scrollToLocation({
      sectionIndex: sectionData.length - 1,
      itemIndex: sectionData.at(-1)?.data.length ?? 0, // the section's header is counted as its first item
      viewOffset: -PAST_LAST_LINE,
    });
  // The footer gets this handler whether or not a store is known; without one a press does
  // nothing.
  const openStore = () => {
    const store = order.storeDetails;
    if (store) navigation.navigate(Routes.StoreDetails, { store, isSetSearchFromLocation: false });
  };

  // The list counts a header and a footer cell for each section, even when they draw nothing,
  // hence the 2 per section: 5 lines in 2 sections make 9 cells. React Native throws on a scroll
  // to a cell it hasn't measured unless a failure handler is given, so the empty handler turns
  // that into no scroll. A section without a tracking address shows neither title nor button.
  return (
    <SectionList
      ref={list}
      sections={sectionData}
      // All at once: only a line that is laid out can be scrolled to.
      initialNumToRender={countItems + 2 * sectionData.length}
      onScrollToIndexFailed={noop}
      stickySectionHeadersEnabled={false}
      contentContainerStyle={tailwind`column`}
      ListHeaderComponent={
        <OrderDetailsListHeaderComponent
          order={order}
          countItems={countItems}
          onMoveToShippingInfo={moveToShippingInfo}
        />
      }
      renderSectionHeader={({ section: { title, trackingUrl } }) =>
        trackingUrl ? (
          <View style={tailwind`flex-row flex-wrap items-center gap-x-4 gap-y-2 px-4 py-2`}>
            <Text fontWeight="medium" className="min-w-24 flex-1">
              {title}
            </Text>
            <Button
              variant="tertiary"
              title={t("account.orderDetails.followMyOrder")}
              onPress={() => navigation.navigate(Routes.OrderTrackingWebView, { url: trackingUrl })}
            />
          </View>
        ) : null
      }
      renderItem={({ item }) => (
        <View style={tailwind`mx-4 mb-2`}>
          <OrderProductItem
            {...orderLine(item, order)}
            onProductPress={(productId) => navigation.navigate(Routes.PDP, { productId })}
          />
        </View>
      )}
      ListFooterComponent={
        <OrderDetailsListFooterComponent order={order} navigateToStoreDetails={openStore} />
      }
    />
  );
}
