import { appendProductDetailsToBag } from "@domain/bag/appendProductDetailsToBag";
import { forgetGuestCard, keepGuestCard, keptGuestCard } from "@domain/checkout/guestCard";
import { type MappedBasket, mapBasketResponse } from "@domain/checkout/mapBasketResponse";
import { mapShippingMethodsResponse } from "@domain/checkout/mapShippingMethodsResponse";
import { readSecureEntry, SecureEntries, writeSecureEntry } from "@domain/checkout/secureEntries";
import type { Answer } from "@domain/clients/answer";
import type { ShopBasket, ShopOrder } from "@domain/clients/ocapi.types";
import { shippingMethods, shopBasket, shopOrder } from "@domain/clients/ocapiShapes";
import { noop } from "@lib/noop";
import ToastHelper from "@lib/ToastHelper";
import type { Action } from "redux";
import { call, put, select } from "redux-saga/effects";
import type { Customer } from "../answers/mapCustomerResponse";
import BagCreators, { BagSelectors } from "../bag";
import CheckoutCreators, { CheckoutSelectors, type DeliveryMethod } from "../checkout";
import type { ShopArguments } from "../clients/ShopRestApi";
import { CustomerSelectors } from "../customer";
import { askForBasket, askShop } from "./shop";

type Request<Name extends keyof typeof CheckoutCreators> = ReturnType<(typeof CheckoutCreators)[Name]>;

type Ending = {
  success: Action;
  failure: Action;
  problem: string;
  onSuccess?: () => void;
  onError?: () => void;
};

/** Ends a step that changes the basket: the bag slice gets the basket that the shop answered with. */
function* endBasketStep({ ok, data }: Answer, { success, failure, problem, onSuccess, onError }: Ending) {
  if (!ok) {
    yield put(failure);
    onError?.();
    ToastHelper.error(problem);
    return;
  }
  const basket = mapBasketResponse(shopBasket(data));
  yield call(appendDetails, basket);
  yield put(success);
  yield put(BagCreators.getBagSuccess(basket));
  onSuccess?.();
}

/** A step has worked, whether or not its products can be shown. */
const appendDetails = ({ items }: MappedBasket) =>
  appendProductDetailsToBag({ productItems: items }).catch(noop);

export function* getDeliveryMethods() {
  const { ok, data }: Answer = yield call(askForBasket, "getShippingMethods");
  if (ok) {
    yield put(CheckoutCreators.getDeliveryMethodsSuccess(mapShippingMethodsResponse(shippingMethods(data))));
    return;
  }
  yield put(CheckoutCreators.getDeliveryMethodsFailure());
  ToastHelper.error("Error fetching delivery methods");
}

export function* getOrder() {
  const orderNumber: string | undefined = yield call(readSecureEntry, SecureEntries.orderNumber);
  const { ok, data }: Answer<ShopOrder> = yield call(askShop, "getOrder", { orderNumber });
  yield put(ok ? CheckoutCreators.getOrderSuccess(data) : CheckoutCreators.getOrderFailure("Error Found"));
}

export function* saveDeliveryAddress({ values, ...callbacks }: Request<"saveDeliveryAddressRequest">) {
  const answer: Answer<ShopBasket> = yield call(askForBasket, "setShippingAddressToBag", values);
  yield* endBasketStep(answer, {
    success: CheckoutCreators.saveDeliveryAddressSuccess(answer.data, values),
    failure: CheckoutCreators.saveDeliveryAddressFailure(),
    problem: "Error saving delivery address",
    ...callbacks,
  });
}

export function* saveBillingAddress({ values, ...callbacks }: Request<"saveBillingAddressRequest">) {
  const answer: Answer<ShopBasket> = yield call(askForBasket, "setBillingAddressToBag", values);
  yield* endBasketStep(answer, {
    success: CheckoutCreators.saveBillingAddressSuccess(answer.data, values),
    failure: CheckoutCreators.saveBillingAddressFailure(),
    problem: "Error saving billing address",
    ...callbacks,
  });
}

export function* saveDeliveryMethod({ id }: Request<"saveDeliveryMethodRequest">) {
  const answer: Answer = yield call(askForBasket, "setShippingMethod", { id });
  const method: DeliveryMethod | undefined = yield select(CheckoutSelectors.getDeliveryMethodFromId, id);
  yield* endBasketStep(answer, {
    success: CheckoutCreators.saveDeliveryMethodSuccess(method),
    failure: CheckoutCreators.saveDeliveryMethodFailure(),
    problem: "Error selecting delivery method",
  });
}

export function* savePaymentMethod({ method, values, ...callbacks }: Request<"savePaymentMethodRequest">) {
  const amount: number = yield select(BagSelectors.getEstimatedTotal);
  const current: ReturnType<typeof CheckoutSelectors.getPaymentMethod> = yield select(
    CheckoutSelectors.getPaymentMethod,
  );
  const answer: Answer = yield call(pay, method, { ...values, amount }, current?.paymentMethodId);
  yield* endBasketStep(answer, {
    success: CheckoutCreators.savePaymentMethodSuccess(),
    failure: CheckoutCreators.savePaymentMethodFailure(),
    problem: "Error saving payment method",
    ...callbacks,
  });
}

function* pay(method: string, values: ShopArguments, currentMethod?: string) {
  if (method === "credit-debit-card") {
    keepGuestCard(values);
    return yield* askForBasket("postCreditCardToBag", values);
  }
  if (method === "gift-card") {
    const replaces = currentMethod === "GIFT_CERTIFICATE";
    return yield* askForBasket(replaces ? "patchGiftCardToBag" : "postGiftCardToBag", values);
  }
  return { ok: false, headers: {} } satisfies Answer;
}

const savedCard = async () => ({
  customerPaymentInstrumentId: await readSecureEntry(SecureEntries.customerPaymentInstrumentId),
});

export function saveOrder(request: Request<"saveOrderRequest">) {
  return placeOrder(request, "patchOrderPaymentInstrument", savedCard);
}

export function saveOrderAsAGuest(request: Request<"saveOrderAsAGuestRequest">) {
  return placeOrder(request, "patchOrderPaymentInstrumentAsAGuest", keptGuestCard);
}

function* placeOrder(
  { cvv, onSuccess }: Request<"saveOrderRequest" | "saveOrderAsAGuestRequest">,
  payOrder: "patchOrderPaymentInstrument" | "patchOrderPaymentInstrumentAsAGuest",
  readCard: () => Promise<ShopArguments>,
) {
  const created: Answer = yield call(askForBasket, "createOrder");
  const order = shopOrder(created.data);
  const instrument = order?.payment_instruments?.find((one) => one.payment_method_id === "CREDIT_CARD");
  if (!created.ok || !order || !instrument) {
    yield* refuseOrder();
    return;
  }
  const { order_no: orderNumber, order_total: amount } = order;
  writeSecureEntry(SecureEntries.orderNumber, orderNumber);

  const card: ShopArguments = yield call(readCard);
  const paid: Answer = yield call(askShop, payOrder, {
    ...card,
    orderNumber,
    orderPaymentInstrumentId: instrument.payment_instrument_id,
    cvv,
    amount,
  });
  if (!paid.ok) {
    yield* refuseOrder();
    return;
  }
  forgetGuestCard();
  const customer: Customer | null | undefined = yield select(CustomerSelectors.getCustomer);
  yield put(CheckoutCreators.saveOrderSuccess());
  yield put(
    BagCreators.getAllCustomerBagsRequest({ customerId: customer?.id, authType: customer?.authType }),
  );
  onSuccess?.();
}

function* refuseOrder() {
  yield put(CheckoutCreators.saveOrderFailure());
  ToastHelper.error("Error saving order");
}
