/*
 * Sums up one order as a card: its pictures, a column of labelled values and a button to the
 * details. All comes from the order itself except the name of the pick-up store, which is fetched
 * by the id in the shipping address. The pictures, the order number and the button share one
 * handler, so each way leads to the same order.
 */
import type { ShopOrder } from "@domain/clients/ocapi.types";
import { orderDate } from "@domain/orders/orderDate";
import { useStoreDetails } from "@domain/stores";
import { formatPrice } from "@lib/pure/amounts/formatPrice";
import { tailwind } from "@lib/pure/tailwind";
import { format } from "date-fns/format";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { Button } from "../DesignSystem/Button/Button";
import { MatchKeyValueComponent } from "../DesignSystem/MatchKeyValueComponent/MatchKeyValueComponent";
import { OrderPictures } from "./OrderPictures";

type OrderItemProps = { item: ShopOrder; onViewDetails: (orderNumber: string) => void };

/** One order of the history. */
export function OrderItem({ item, onViewDetails }: OrderItemProps) {
  const { t } = useTranslation();
  // Only the first shipment is looked at. An order without shipments gives an empty object, so
  // both fields are undefined instead of the read throwing.
  const { shipping_method, shipping_address } = item.shipments?.[0] ?? {};
  // Called for every order, even without a store id, because hooks may not be called
  // conditionally. The name is shown only if the shipping method is marked for store pick-up.
  const { data: store } = useStoreDetails(shipping_address?.c_fluentStoreLocatorStoreID);
  // May be missing, and is formatted only when it is there, as format throws on an invalid date.
  const date = orderDate(item);
  const viewDetails = () => onViewDetails(item.order_no);

  return (
    <View role="group" aria-label={item.order_no} style={tailwind`bg-white p-4`}>
      <OrderPictures lines={item.product_items ?? []} onPressMore={viewDetails} />
      <MatchKeyValueComponent
        label={t("account.orders.orderItem.orderNumber")}
        value={item.order_no}
        disableValueUnderline={false}
        onPressValue={viewDetails}
      />
      <MatchKeyValueComponent
        label={t("account.orders.orderItem.placed")}
        value={date && format(date, "dd/MM/yyyy")}
      />
      <MatchKeyValueComponent
        label={t("account.orders.orderItem.pickingUpFrom")}
        value={shipping_method?.c_storePickupEnabled ? store?.name : undefined}
      />
      <MatchKeyValueComponent
        label={t("account.orders.orderItem.ticketNumber")}
        value={item.c_ticketNumber}
      />
      <MatchKeyValueComponent
        label={t("account.orders.orderItem.total")}
        value={formatPrice(item.order_total ?? null)}
      />
      <MatchKeyValueComponent
        label={t("account.orders.orderItem.name")}
        value={item.customer_info?.customer_name}
      />
      <Button
        variant="tertiary"
        title={t("account.orders.orderItem.viewOrderDetails")}
        onPress={viewDetails}
        containerClassName="mt-2"
      />
    </View>
  );
}
