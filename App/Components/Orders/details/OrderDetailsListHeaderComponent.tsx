/*
 * Opens the order details with the order's status, its sums and a heading that counts the items.
 * The sums are passed on as the shop gives them, except for the discount, which is worked out here
 * from the price adjustments and the shipments.
 */
import type { ShopOrder, ShopShipment } from "@domain/clients/ocapi.types";
import { orderDate } from "@domain/orders/orderDate";
import type { OrderRecord } from "@domain/orders/useOrderDetails";
import { tailwind } from "@lib/pure/tailwind";
import { format } from "date-fns/format";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { Text } from "../../DesignSystem/Text/Text";
import { OrderStatusInfo } from "./OrderStatusInfo";
import { OrderSummaryDetails } from "./OrderSummaryDetails";

type OrderDetailsListHeaderComponentProps = {
  order: OrderRecord;
  countItems: number;
  onMoveToShippingInfo: () => void;
};

export function OrderDetailsListHeaderComponent({
  order,
  countItems,
  onMoveToShippingInfo,
}: OrderDetailsListHeaderComponentProps) {
  // Also translates the status, by its name in small letters; one without a translation is shown
  // as it came.
  const { t } = useTranslation();
  const date = orderDate(order);
  return (
    <View style={tailwind`gap-2`}>
      <OrderStatusInfo
        orderNumber={order.order_no}
        type={order.orderType}
        storeName={order.storeDetails?.name}
        status={t(`account.orderDetails.status.${order.status?.toLowerCase()}`, {
          defaultValue: order.status ?? "",
        })}
        placed={date ? format(date, "dd/MM/yyyy") : ""} // as in the list, where the shopper has just read it
        ticketNumber={order.c_ticketNumber ?? ""}
        onPressSeeDetails={onMoveToShippingInfo}
      />
      <OrderSummaryDetails
        data={{
          subtotal: order.product_sub_total,
          discount: discountOf(order),
          shipping: order.shipping_total,
          tax: order.tax_total,
          estimatedTotal: order.order_total,
        }}
      />
      <Text role="heading" fontWeight="medium" className="mx-4 my-2 uppercase">
        {t("account.orderDetails.items", { count: countItems })}
      </Text>
    </View>
  );
}

/** Below zero when something was taken off, be it from the order or from its shipping. */
function discountOf({ order_price_adjustments = [], shipments = [] }: ShopOrder) {
  // Adjustments carry their own sign, so -5 and -2.50 add up to -7.50. One without a price counts
  // as 0.
  const adjustments = order_price_adjustments.reduce((sum, { price = 0 }) => sum + price, 0);
  // Goes on from that sum and takes off what each shipment saved: -7.50 with 6 saved on shipping
  // gives -13.50.
  const discount = shipments.reduce((sum, shipment) => sum - shippingDiscount(shipment), adjustments);
  return Math.round(discount * 100) / 100; // in whole cents: a trifle would show as a discount of nothing
}

/**
 * The saving is the method's price less what was charged: 10 and 4 give 6. A missing charge counts
 * as the full price, and a charge above the price as no saving, so the result is never below zero.
 */
function shippingDiscount({ shipping_method, shipping_total }: ShopShipment) {
  const price = shipping_method?.price ?? 0;
  return Math.max(0, price - (shipping_total ?? price));
}
