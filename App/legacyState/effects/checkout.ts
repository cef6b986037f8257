/*
 * Carries out the checkout: it saves the steps, loads delivery methods and the last order, and
 * places and pays an order. The saving effects differ only in the step and input that they hand to
 * `takeStep`. Both ways of ordering go through `orderAndPay` and differ in where the card is read.
 * Errors are caught inside the effects and end in a failure action, so the state doesn't stay
 * busy.
 */
import { keptGuestCard } from "@domain/checkout/guestCard";
import {
  type CurrentOrder,
  leaveOrderedBasket,
  loadLastOrder,
  type OrderPayment,
  payOrder,
  placeOrder,
  tellOrderFailure,
} from "@domain/checkout/order";
import type { OwnBasket } from "@domain/checkout/ownBasket";
import { type BasketPayment, cardRecord } from "@domain/checkout/payment";
import { readSecureEntry, SecureEntries } from "@domain/checkout/secureEntries";
import { loadDeliveryMethods } from "@domain/checkout/shipping";
import { tellAsker } from "@domain/clients/forAsker";
import type { ShopOrder } from "@domain/clients/ocapi.types";
import { call, put, select } from "redux-saga/effects";
import type { Customer } from "../answers/mapCustomerResponse";
import BagCreators from "../bag";
import CheckoutCreators from "../checkout";
import { type CheckoutStep, checkoutSteps } from "../checkoutSteps";
import { CustomerSelectors } from "../customer";
import type { StoreState } from "../reducer";

type Request<Name extends keyof typeof CheckoutCreators> = ReturnType<(typeof CheckoutCreators)[Name]>;
type Callbacks = { onSuccess?: () => void; onError?: () => void };

/**
 * Sends one step, then puts its outcome into the state before it runs the caller's callback. On
 * success the order is step, bag, callback, so a screen that moves on in `onSuccess` finds both up
 * to date.
 */
function* takeStep<Input>(
  { send, success, failure, problem }: CheckoutStep<Input>,
  input: Input,
  { onSuccess, onError }: Callbacks = {},
) {
  let bag: OwnBasket | undefined;
  try {
    // Read at the moment of sending, so the step works on the current state and not on what a form
    // saw when it opened.
    const state: StoreState = yield select();
    bag = yield call(send, input, state);
  } catch (error) {
    yield put(failure());
    onError?.();
    tellAsker(error, problem);
    return;
  }
  // Stands outside the try, so an `onSuccess` that throws doesn't turn a saved step into a failed
  // one. A step may answer without a basket: the bag in the store is then left alone.
  yield put(success(bag ?? {}));
  if (bag) yield put(BagCreators.getBagSuccess(bag));
  onSuccess?.();
}

export const saveDeliveryAddress = ({ values, ...callbacks }: Request<"saveDeliveryAddressRequest">) =>
  takeStep(checkoutSteps.deliveryAddress, values, callbacks);

export const saveBillingAddress = ({ values, ...callbacks }: Request<"saveBillingAddressRequest">) =>
  takeStep(checkoutSteps.billingAddress, values, callbacks);

export const saveDeliveryMethod = ({ id }: Request<"saveDeliveryMethodRequest">) =>
  takeStep(checkoutSteps.deliveryMethod, { id });

/**
 * `method` comes last and wins over a field of that name in `values`. A method without a known way
 * to pay ends as a failure like any other.
 */
export const savePaymentMethod = ({ method, values, ...callbacks }: Request<"savePaymentMethodRequest">) =>
  takeStep(checkoutSteps.payment, { ...values, method } as BasketPayment, callbacks);

export function* getDeliveryMethods() {
  try {
    const methods: Awaited<ReturnType<typeof loadDeliveryMethods>> = yield call(loadDeliveryMethods);
    yield put(CheckoutCreators.getDeliveryMethodsSuccess(methods));
  } catch (failure) {
    yield put(CheckoutCreators.getDeliveryMethodsFailure());
    tellAsker(failure, "Error fetching delivery methods");
  }
}

export function* getOrder() {
  try {
    const order: ShopOrder | undefined = yield call(loadLastOrder);
    // Having no order takes the same way out as a failed request, through the catch below.
    if (!order) throw new Error("Nothing was ordered");
    yield put(CheckoutCreators.getOrderSuccess(order));
  } catch {
    yield put(CheckoutCreators.getOrderFailure("Error Found"));
  }
}

/**
 * A signed-in customer pays with an instrument stored under an id, a guest with the card record
 * kept on the device. Both are passed as functions, so the card is read only when the order
 * stands.
 */
export const saveOrder = (request: Request<"saveOrderRequest">) =>
  orderAndPay(request, async () => ({
    customerPaymentInstrumentId: await readSecureEntry(SecureEntries.customerPaymentInstrumentId),
  }));

export const saveOrderAsAGuest = (request: Request<"saveOrderAsAGuestRequest">) =>
  orderAndPay(request, async () => cardRecord(await keptGuestCard()));

/**
 * Places the order, finds its card instrument, reads the card and pays, in that order. A throw at
 * any of these steps skips the rest and leaves the bag in the store as it was.
 */
function* orderAndPay(
  { cvv = "", onSuccess }: Request<"saveOrderRequest" | "saveOrderAsAGuestRequest">,
  readCard: () => Promise<Partial<OrderPayment>>,
) {
  try {
    const { bag }: StoreState = yield select();
    // After a payment that failed it is the same order: only the payment is made again.
    const order: CurrentOrder = yield call(placeOrder, bag.data);
    // The payment must name the instrument as the order knows it, so an order without one stops
    // here, before the card is read.
    const instrument = order.paymentInstruments?.find((one) => one.paymentMethodId === "CREDIT_CARD");
    const orderPaymentInstrumentId = instrument?.paymentInstrumentId;
    if (!orderPaymentInstrumentId) throw new Error("The order has no card to pay it with");
    const card: Partial<OrderPayment> = yield call(readCard);
    const { orderNo: orderNumber, orderTotal: amount } = order;
    // `card` is spread first, so the order's own number, instrument and total win over fields of
    // the same name.
    yield call(payOrder, { ...card, orderNumber, orderPaymentInstrumentId, cvv, amount });
  } catch (failure) {
    yield put(CheckoutCreators.saveOrderFailure());
    tellOrderFailure(failure);
    return;
  }
  // Reached only after the payment went through: until then the basket is needed for another try.
  leaveOrderedBasket();
  const customer: Customer | null | undefined = yield select(CustomerSelectors.getCustomer);
  yield put(CheckoutCreators.saveOrderSuccess());
  // Empties the bag in the store at once, then asks for the bags anew. For a guest without a
  // customer record both arguments are undefined.
  yield put(BagCreators.getBagSuccess({}));
  yield put(
    BagCreators.getAllCustomerBagsRequest({ customerId: customer?.id, authType: customer?.authType }),
  );
  onSuccess?.();
}
