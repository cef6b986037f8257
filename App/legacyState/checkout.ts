/*
 * Keeps the progress of a checkout and reads it back through selectors. A request action raises
 * its flag and carries the values to send, and the success or failure that follows lowers the
 * flag. The last order read, the delivery methods and the contact info are stored here, while
 * addresses and the payment come from the basket in the bag, so their selectors need that part of
 * the state. A missing address or list of delivery methods comes back as a shared empty one.
 */
import type { OrderAddress } from "@domain/checkout/addresses";
import type { GuestCard } from "@domain/checkout/guestCard";
import { hashKey } from "@tanstack/react-query";
import type { BagState } from "./bag";
import { createSlice, nothing } from "./createSlice";

export type DeliveryMethod = { id?: string; description?: string; name?: string; price?: number };

/** The last order read, under the shop API's own names. */
type Order = { total?: number; totalItems?: number; orderDetail?: object };

export type CheckoutState = {
  order: Order | undefined;
  fetching: boolean;
  /**
   * Set by a failed read of the order alone; the other failures only lower their flag. A placed
   * order sets it back to null.
   */
  error: unknown;
  savingDeliveryAddress: boolean;
  savingBillingAddress: boolean;
  /**
   * Undefined after an answer without a list, which is why getDeliveryMethods checks for an array.
   */
  deliveryMethods: DeliveryMethod[] | undefined;
  fetchingDeliveryMethods: boolean;
  deliveryMethod: DeliveryMethod | undefined;
  savingDeliveryMethod: boolean;
  savingPaymentMethod: boolean;
  contactInfo: object | undefined;
  savingContactInfo: boolean;
  savingOrder: boolean;
};

/**
 * Also what a placed order leaves behind: both successes of saving an order put these values back.
 * A field added to the state needs its start value here, or it would outlast the order.
 */
const INITIAL_STATE: CheckoutState = {
  order: { total: 0, totalItems: 0, orderDetail: {} },
  fetching: false,
  error: null,
  savingDeliveryAddress: false,
  savingBillingAddress: false,
  deliveryMethods: [],
  fetchingDeliveryMethods: false,
  deliveryMethod: {},
  savingDeliveryMethod: false,
  savingPaymentMethod: false,
  contactInfo: {},
  savingContactInfo: false,
  savingOrder: false,
};

/** Whatever the `method` beside them needs. */
type PaymentValues = GuestCard & { cvv?: string; code?: string; paymentInstrumentId?: string };

type Callback = () => void;
/**
 * The callbacks travel inside the action and the reducer doesn't call them; that is up to whoever
 * handles the request. The type of the values is fixed where an action is declared, as in
 * withValues with an OrderAddress.
 */
const withValues = <Values extends object>(values: Values, onSuccess?: Callback, onError?: Callback) => ({
  values,
  onSuccess,
  onError,
});
const withAddress = (data?: object, values?: object) => ({ data, values });
/**
 * The cvv is carried by the action only: the request's change to the state is the flag, and no
 * field keeps the code.
 */
const withCvv = (cvv?: string, onSuccess?: Callback) => ({ cvv, onSuccess });

/**
 * What an action carries is stored only where the second argument is a function that reads it. The
 * successes of the two addresses and of the payment carry data but just lower their flags, so what
 * was saved shows up in the selectors once the bag holds a basket with it.
 */
const slice = createSlice(INITIAL_STATE, (on) => ({
  getOrderRequest: on(nothing, { fetching: true }),
  getOrderSuccess: on(
    (data?: object) => ({ data }),
    ({ data }) => ({ fetching: false, order: data }),
  ),
  getOrderFailure: on(
    (error?: unknown) => ({ error }),
    ({ error }) => ({ fetching: false, error }),
  ),
  saveDeliveryAddressRequest: on(withValues<OrderAddress>, { savingDeliveryAddress: true }),
  saveDeliveryAddressSuccess: on(withAddress, { savingDeliveryAddress: false }),
  saveDeliveryAddressFailure: on(nothing, { savingDeliveryAddress: false }),
  saveBillingAddressRequest: on(withValues<OrderAddress>, { savingBillingAddress: true }),
  saveBillingAddressSuccess: on(withAddress, { savingBillingAddress: false }),
  saveBillingAddressFailure: on(nothing, { savingBillingAddress: false }),
  getDeliveryMethodsRequest: on(nothing, { fetchingDeliveryMethods: true }),
  getDeliveryMethodsSuccess: on(
    (data?: { deliveryMethods?: DeliveryMethod[] }) => ({ data }),
    ({ data }) => ({ fetchingDeliveryMethods: false, deliveryMethods: data?.deliveryMethods }),
  ),
  getDeliveryMethodsFailure: on(nothing, { fetchingDeliveryMethods: false }),
  saveDeliveryMethodRequest: on((id: string) => ({ id }), { savingDeliveryMethod: true }),
  saveDeliveryMethodSuccess: on(
    (data?: DeliveryMethod) => ({ data }),
    ({ data }) => ({ savingDeliveryMethod: false, deliveryMethod: data }),
  ),
  saveDeliveryMethodFailure: on(nothing, { savingDeliveryMethod: false }),
  saveContactInfoRequest: on(withValues, { savingContactInfo: true }),
  saveContactInfoSuccess: on(
    (data?: object) => ({ data }),
    ({ data }) => ({ savingContactInfo: false, contactInfo: data }),
  ),
  saveContactInfoFailure: on(nothing, { savingContactInfo: false }),
  saveOrderRequest: on(withCvv, { savingOrder: true }),
  saveOrderSuccess: on(nothing, INITIAL_STATE),
  saveOrderFailure: on(nothing, { savingOrder: false }),
  saveOrderAsAGuestRequest: on(withCvv, { savingOrder: true }),
  saveOrderAsAGuestSuccess: on(nothing, INITIAL_STATE),
  saveOrderAsAGuestFailure: on(nothing, { savingOrder: false }),
  savePaymentMethodRequest: on(
    (method: string, values: PaymentValues, onSuccess?: Callback, onError?: Callback) => ({
      method,
      values,
      onSuccess,
      onError,
    }),
    { savingPaymentMethod: true },
  ),
  savePaymentMethodSuccess: on((data?: object) => ({ data }), { savingPaymentMethod: false }),
  savePaymentMethodFailure: on(nothing, { savingPaymentMethod: false }),
}));

export const CheckoutTypes = slice.types;
export const CheckoutCreators = slice.creators;
export const checkoutReducer = slice.reducer;
export default CheckoutCreators;

type State = { checkout: CheckoutState };
type WithBag = { bag: BagState };

/** Always the same empty ones, so that their readers aren't drawn again for nothing. */
const emptyRecord = {};
const emptyList: never[] = [];
/**
 * Gives an object back as it is, and the shared empty record for null, undefined or a plain value
 * such as a text. The cast hides that the empty record lacks the fields of Value, so a reader must
 * still expect each of them to be undefined.
 */
const recordOr = <Value>(value: Value) =>
  (typeof value === "object" && value !== null ? value : emptyRecord) as NonNullable<Value>;

/**
 * The first shipment's address stands for the whole basket; undefined without a basket or a
 * shipment.
 */
const deliveryAddressOf = ({ bag }: WithBag) => bag.data?.shipments?.[0]?.shippingAddress;

export const CheckoutSelectors = {
  // The order itself can be undefined, after a read that succeeded without data; the count is then
  // 0.
  getTotalItems: ({ checkout }: State) => checkout.order?.totalItems ?? 0,
  getOrderTotal: ({ checkout }: State) => checkout.order?.total ?? 0,
  getOrderDetail: ({ checkout }: State) => recordOr(checkout.order?.orderDetail),
  isFetching: ({ checkout }: State) => checkout.fetching,
  getError: ({ checkout }: State) => checkout.error,
  getDeliveryAddress: (state: WithBag) => recordOr(deliveryAddressOf(state)),
  // Compares contents, not references: hashKey sorts the keys of objects, so the same address with
  // its fields in another order is still the same. Two missing addresses hash alike as well and
  // count as the same.
  isBillingAddressSame: (state: WithBag) =>
    hashKey([deliveryAddressOf(state)]) === hashKey([state.bag.data?.billingAddress]),
  isSavingDeliveryAddress: ({ checkout }: State) => checkout.savingDeliveryAddress,
  getBillingAddress: ({ bag }: WithBag) => recordOr(bag.data?.billingAddress),
  isSavingBillingAddress: ({ checkout }: State) => checkout.savingBillingAddress,
  // The stored list itself is returned, so its reference changes only when a new answer is stored.
  getDeliveryMethods: ({ checkout }: State) =>
    Array.isArray(checkout.deliveryMethods) ? checkout.deliveryMethods : emptyList,
  isFetchingDeliveryMethods: ({ checkout }: State) => checkout.fetchingDeliveryMethods,
  getDeliveryMethod: ({ checkout }: State) => recordOr(checkout.deliveryMethod),
  isSavingDeliveryMethod: ({ checkout }: State) => checkout.savingDeliveryMethod,
  getContactInfo: ({ checkout }: State) => recordOr(checkout.contactInfo),
  isSavingContactInfo: ({ checkout }: State) => checkout.savingContactInfo,
  isSavingOrder: ({ checkout }: State) => checkout.savingOrder,
  isSavingPaymentMethod: ({ checkout }: State) => checkout.savingPaymentMethod,
  // The last instrument in the basket counts. A basket without a list gives null, an empty list
  // gives undefined, so a reader has to expect both.
  getPaymentMethod: ({ bag }: WithBag) =>
    bag.data?.paymentInstruments ? bag.data.paymentInstruments.at(-1) : null,
  // Looks in the methods last fetched, so it finds nothing before they have arrived or after a
  // placed order has emptied them.
  getDeliveryMethodFromId: ({ checkout }: State, id: string) =>
    checkout.deliveryMethods?.find((method) => method.id === id),
};
