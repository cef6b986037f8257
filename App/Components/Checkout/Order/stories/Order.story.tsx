/*
 * Stories for the parts of a placed order and for the sheet that joins them. All the filled cases
 * draw on the one `order`, so a change to it shows in each.
 */
import { settings } from "@config/settings";
import { defaultStory, SheetOpener, Story, type StoryFile, UseCase } from "@developer/storyKit";
import type { CurrentOrder } from "@domain/checkout/order";
import { noop } from "@lib/pure/noop";
import { OrderDetailsSheet } from "../OrderDetailsSheet";
import { PaymentSummary } from "../PaymentSummary";
import { ShipmentInfo } from "../ShipmentInfo";

/**
 * Builds an order line with a price per piece. Its `details` have no `type`, so the picture is the
 * first of `allImages`.
 */
const item = (itemId: string, name: string, quantity: number, basePrice: number) => ({
  itemId,
  productId: `${itemId}-1`,
  name,
  brand: "Marvosa",
  quantity,
  basePrice,
  details: { allImages: [`${settings.storefrontProduction}/pictures/product/${itemId}/base/1.png?w=480`] },
});

/**
 * The amounts fit together: 899 + 2 × 349 = 1597 for the items, then 1597 − 100 + 99 = 1596 in
 * total. The tax of 220.14 is not added on top. Keep this in step when changing a line, since the
 * components don't calculate it.
 */
const order: CurrentOrder = {
  orderNo: "00012345",
  items: [item("dress", "Linen Dress", 1, 899), item("backpack", "Backpack", 2, 349)],
  shipments: [
    {
      shipmentId: "me",
      shippingMethod: { id: "standard", name: "Standard", description: "3 to 5 days" },
      shippingAddress: {
        address1: "Cedros 118",
        city: "Ciudad de México",
        stateCode: "CDMX",
        postalCode: "06170",
        countryCode: "MX",
      },
    },
  ],
  paymentInstruments: [{ paymentInstrumentId: "1", paymentMethodId: "CREDIT_CARD" }],
  productSubTotal: 1597,
  coupons: [{ couponCode: "VERANO", price: -100 }],
  shippingTotal: 99,
  taxTotal: 220.14,
  orderTotal: 1596,
};

export default {
  group: "Checkout",
  stories: {
    // The empty object is the least that `PaymentSummary` accepts: it shows the amounts' rows
    // without any amounts given, and no payment method.
    PaymentSummary: () => (
      <Story>
        <UseCase text="Default">
          <PaymentSummary data={{}} />
        </UseCase>
        <UseCase text="With an order">
          <PaymentSummary data={order} />
        </UseCase>
      </Story>
    ),
    // Unlike the payment summary, this one can do without `data` altogether.
    ShipmentInfo: () => (
      <Story>
        <UseCase text="Default">
          <ShipmentInfo />
        </UseCase>
        <UseCase text="With a shipment">
          <ShipmentInfo data={order.shipments?.[0]} />
        </UseCase>
      </Story>
    ),
    OrderDetailsSheet: defaultStory(
      <SheetOpener of={OrderDetailsSheet} data={order} onClose={noop} onTrackDelivery={noop} />,
    ),
  },
} satisfies StoryFile;
