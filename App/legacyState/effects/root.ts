import { generateAppCheckHeader } from "@lib/appCheck";
import { notifyCrashMonitor } from "@platform/notifyCrashMonitor";
import type { Action } from "redux";
import { all, call, race, take, takeLatest, takeLeading } from "redux-saga/effects";
import { CheckoutTypes } from "../checkout";
import { ShopRestApi } from "../clients/ShopRestApi";
import { CustomerTypes } from "../customer";
import { mapSlice } from "../map";
import { PaymentInstrumentsTypes } from "../paymentInstruments";
import { SESSION_ENDED } from "../reducer";
import { SessionTypes } from "../session";
import * as checkout from "./checkout";
import * as customer from "./customer";
import * as map from "./map";
import * as paymentInstruments from "./paymentInstruments";
import { postSessionRequest } from "./session";

// biome-ignore lint/suspicious/noExplicitAny: each effect takes the action of its own type
type Effect = (action: any) => Generator;

/** Its code loads with the first action that it answers. */
type Lazy = () => Effect;

/** An effect that throws ends alone, and one of a former shopper ends with the session. */
const guarded = (effect: Lazy) =>
  function* run(action: Action) {
    try {
      yield race([call(effect(), action), take(SESSION_ENDED)]);
    } catch (error) {
      notifyCrashMonitor(error);
    }
  };

/** Only the last request of a type counts. */
const watch = (type: string, effect: Lazy) => takeLatest(type, guarded(effect));

/** A second tap must not give up an order that may be paid already: until it has ended, only the first counts. */
const watchOrder = (type: string, effect: Lazy) => takeLeading(type, guarded(effect));

export function* root() {
  yield all([
    watch(CheckoutTypes.GET_ORDER_REQUEST, () => checkout.getOrder),
    watch(CheckoutTypes.SAVE_DELIVERY_ADDRESS_REQUEST, () => checkout.saveDeliveryAddress),
    watch(CheckoutTypes.SAVE_BILLING_ADDRESS_REQUEST, () => checkout.saveBillingAddress),
    watch(CheckoutTypes.GET_DELIVERY_METHODS_REQUEST, () => checkout.getDeliveryMethods),
    watch(CheckoutTypes.SAVE_DELIVERY_METHOD_REQUEST, () => checkout.saveDeliveryMethod),
    watchOrder(CheckoutTypes.SAVE_ORDER_REQUEST, () => checkout.saveOrder),
    watchOrder(CheckoutTypes.SAVE_ORDER_AS_A_GUEST_REQUEST, () => checkout.saveOrderAsAGuest),
    watch(CheckoutTypes.SAVE_PAYMENT_METHOD_REQUEST, () => checkout.savePaymentMethod),
    watch(CustomerTypes.GET_CUSTOMER_REQUEST, () => customer.getCustomerRequest),
    watch(CustomerTypes.PATCH_PASSWORD_REQUEST, () => customer.patchPasswordRequest),
    watch(CustomerTypes.RESET_PASSWORD_REQUEST, () => customer.resetPasswordRequest),
    watch(CustomerTypes.FORGOT_PASSWORD_REQUEST, () => customer.forgotPasswordRequest),
    watch(CustomerTypes.PATCH_CUSTOMER_REQUEST, () => customer.patchCustomerRequest),
    watch(
      SessionTypes.POST_SESSION_REQUEST,
      () => (action) => postSessionRequest(generateAppCheckHeader(ShopRestApi.create()), action),
    ),
    watch(mapSlice.types.MAP_ADDRESS_REQUEST, () => map.getMapAddress),
    watch(mapSlice.types.LATLNG_REQUEST, () => map.getReverseGeocode),
    watch(
      PaymentInstrumentsTypes.GET_PAYMENT_INSTRUMENTS_REQUEST,
      () => paymentInstruments.getPaymentInstrumentsRequest,
    ),
    watch(
      PaymentInstrumentsTypes.POST_PAYMENT_INSTRUMENT_REQUEST,
      () => paymentInstruments.postPaymentInstrumentRequest,
    ),
  ]);
}
