/*
 * Checks what the app keeps of the shop's answers for baskets and shipping methods. Each case
 * gives a small body and the exact record expected from it, so a field too many fails as much as
 * one too few.
 */
import { mapBasketResponse } from "./mapBasketResponse";
import { mapShippingMethodsResponse } from "./mapShippingMethodsResponse";

/**
 * Shared by both tests: a basket passes the method on whole, while the list of methods drops
 * `c_storePickupEnabled`.
 */
const method = { id: "standard", c_storePickupEnabled: false };
/**
 * Has a whole number beside the masked one, to show that only the masked one gets through.
 */
const card = { card_type: "Visa", masked_number: "****1111", number: "4111111111111111" };

test.each([
  ["only what is there", { basket_id: "b1", currency: "MXN" }, { id: "b1", currency: "MXN" }],
  [
    "the shipping method as the shop gives it",
    { shipments: [{ shipment_id: "me", shipping_method: method, shipping_address: { first_name: "Ana" } }] },
    { shipments: [{ shipmentId: "me", shippingMethod: method, shippingAddress: { firstName: "Ana" } }] },
  ],
  [
    "price adjustments, unless there are none",
    {
      product_items: [
        { item_id: "1", product_id: "p1", quantity: 1, price_adjustments: [] },
        { item_id: "2", product_id: "p2", quantity: 1, price_adjustments: [{ price: -5 }, { price: -1 }] },
      ],
    },
    {
      items: [
        { itemId: "1", productId: "p1", quantity: 1 },
        { itemId: "2", productId: "p2", quantity: 1, priceAdjustments: [{ price: -5 }, { price: -1 }] },
      ],
    },
  ],
  [
    "a card without its number",
    {
      payment_instruments: [
        { payment_instrument_id: "i", payment_method_id: "CREDIT_CARD", payment_card: card },
      ],
    },
    {
      paymentInstruments: [
        {
          paymentInstrumentId: "i",
          paymentMethodId: "CREDIT_CARD",
          paymentCard: { cardType: "Visa", cardNumber: "****1111" },
        },
      ],
    },
  ],
])("a basket keeps %s", (_what, body, basket) => {
  // The strict comparison also fails on a key that is there with the value undefined, so absent
  // fields must stay absent.
  expect(mapBasketResponse(body)).toStrictEqual(basket);
});

// The method has no name, description or price, so only its id is left.
test("shipping methods lose what the app doesn't show", () => {
  const body = { applicable_shipping_methods: [method], default_shipping_method_id: "standard" };
  expect(mapShippingMethodsResponse(body)).toStrictEqual({
    deliveryMethods: [{ id: "standard" }],
    defaultDeliveryMethod: "standard",
  });
});
