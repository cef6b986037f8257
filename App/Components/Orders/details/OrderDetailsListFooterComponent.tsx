/*
 * Closes the order details with cards on delivery and payment, chosen by the type of the order. An
 * online purchase gets the shipping card, while store pick-up and click and collect share the
 * pick-up card. The payment card is there for each type, and is the only one for a type not named
 * here.
 */
import { ORDER_TYPE } from "@domain/orders/orderType";
import type { OrderRecord } from "@domain/orders/useOrderDetails";
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import { OrderPaymentInfo } from "./OrderPaymentInfo";
import { OrderPickUpInfo } from "./OrderPickUpInfo";
import { OrderShippingInfo } from "./OrderShippingInfo";

type OrderDetailsListFooterComponentProps = { order: OrderRecord; navigateToStoreDetails: () => void };

export function OrderDetailsListFooterComponent({
  order,
  navigateToStoreDetails,
}: OrderDetailsListFooterComponentProps) {
  // Address and method come from the first shipment alone, just as only the first payment
  // instrument is passed on.
  const shipment = order.shipments?.[0];
  const { orderType } = order;
  return (
    <View style={tailwind`mt-4 gap-2`}>
      {orderType === ORDER_TYPE.ONLINE_PURCHASE && (
        <OrderShippingInfo
          shippingAddress={shipment?.shipping_address}
          shippingMethod={shipment?.shipping_method}
        />
      )}
      {(orderType === ORDER_TYPE.STORE_PICK_UP || orderType === ORDER_TYPE.CLICK_AND_COLLECT) && (
        <OrderPickUpInfo
          orderType={orderType}
          storeDetails={order.storeDetails}
          shippingAddress={shipment?.shipping_address}
          navigateToStoreDetails={navigateToStoreDetails}
        />
      )}
      <OrderPaymentInfo
        email={order.customer_info?.email ?? ""}
        billingAddress={order.billing_address}
        paymentInstruments={order.payment_instruments?.[0]}
      />
    </View>
  );
}
