/*
 * Shows the last screens of the checkout in the developer's story book. A real store is built with
 * the legacy reducer and filled by dispatching the same success actions the app's state
 * understands, so the review section reads it through its usual selectors. The items are shared by
 * that store and by the section's own property, which keeps the carousel and the stored bag alike.
 * The confirmation and the order detail are drawn without this store.
 */
import { settings } from "@config/settings";
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { BagCreators } from "@legacyState/bag";
import { CheckoutCreators } from "@legacyState/checkout";
import { reducer } from "@legacyState/reducer";
import { noop } from "@lib/pure/noop";
import { Provider } from "react-redux";
import { legacy_createStore as createStore } from "redux";
import { OrderConfirmation } from "../OrderConfirmation";
import { OrderDetail } from "../OrderDetail";
import { ReviewOrderSection } from "../ReviewOrderSection";

/**
 * `suite` carries the e-mail because the review section reads it from there. With `address2`
 * present, the street is put together as "Cedros 118, 4B".
 */
const shippingAddress = {
  firstName: "Ana",
  lastName: "Torres",
  phone: "5512345678",
  address1: "Cedros 118",
  address2: "4B",
  city: "Ciudad de México",
  stateCode: "CDMX",
  postalCode: "06170",
  countryCode: "MX",
  suite: "ana@marvosa.test",
};
const paymentCard = { cardType: "Visa", numberLastDigits: "1111", expirationMonth: 3, expirationYear: 2031 };
/**
 * The picture's address is built from the configured storefront and the item's id, so an id has to
 * be one for which the shop has a picture.
 */
const item = (itemId: string, productName: string, quantity: number) => ({
  itemId,
  productName,
  quantity,
  details: { allImages: [`${settings.storefrontProduction}/pictures/product/${itemId}/base/1.png?w=480`] },
});
const items = [item("dress", "Linen Dress", 1), item("backpack", "Backpack", 2)];

/** A bag that is ready to be ordered. */
const filled = createStore(reducer);
// The address and the card are nested in lists, as the bag's answer has them, and not set directly
// on the checkout's state.
filled.dispatch(
  BagCreators.getBagSuccess({
    productItems: items,
    shipments: [{ shippingAddress }],
    paymentInstruments: [{ paymentMethodId: "CREDIT_CARD", paymentCard }],
    productSubTotal: 1597,
    shippingTotal: 99,
    orderTotal: 1596,
  }),
);
// The method has its own action, since the bag's answer above does not name one. Its price repeats
// the bag's `shippingTotal` of 99 so that the "Shipping" block and the summary show the same
// amount.
filled.dispatch(CheckoutCreators.saveDeliveryMethodSuccess({ id: "002", name: "Standard", price: 99 }));

const callbacks = {
  onEditDeliveryAddress: noop,
  onEditShipping: noop,
  onEditPaymentMethod: noop,
  onPlaceOrder: noop,
};

export default {
  group: "Checkout",
  stories: {
    // The second case has no `Provider` of its own, so it takes its state from whatever store
    // encloses the stories, and it has no items and no callbacks.
    ReviewOrderSection: () => (
      <Story>
        <UseCase text="With a bag" noPad>
          <Provider store={filled}>
            <ReviewOrderSection bagItems={items} {...callbacks} />
          </Provider>
        </UseCase>
        <UseCase text="Default" noPad>
          <ReviewOrderSection />
        </UseCase>
      </Story>
    ),
    OrderConfirmation: () => (
      <Story>
        <UseCase text="Default" noPad style={{ height: 700 }}>
          <OrderConfirmation />
        </UseCase>
      </Story>
    ),
    // The amounts add up: 100 - 10 + 5 + 16 = 111, with the coupon of 10 as the total saving.
    OrderDetail: () => (
      <Story>
        <UseCase text="Default">
          <OrderDetail />
        </UseCase>
        <UseCase text="With amounts">
          <OrderDetail subTotal={100} coupon={10} shipping={5} tax={16} total={111} totalSaving={10} />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
