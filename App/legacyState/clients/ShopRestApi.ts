/*
 * Builds a client that turns flat records of named arguments into HTTP requests for the shop API.
 * Each operation picks a method, a path, a query and a body, and hands them to a sender bound to
 * one API group. The sender adds the client id, the extra query parameters and the authorization,
 * and passes the axios promise through answerOf, so callers get an answer record for refusals and
 * lost connections too. Default headers belong to the single client that create returns.
 */
import { settings } from "@config/settings";
import { type Answer, answerOf } from "@domain/clients/answer";
import { onResponseRejected } from "@domain/clients/onResponseRejected";
import { GetCardType } from "@domain/paymentInstruments/cardBrands";
import { basicAuthorization } from "@lib/pure/basicAuthorization";
import { queryOf } from "@lib/pure/links/queryOf";
import { monthNumber } from "@lib/pure/monthNames";
import { noop } from "@lib/pure/noop";
import axios from "axios";

type Group = "account" | "catalog" | "bag" | "checkout";
type Pair = { key: string; value: string | number | boolean };

type Card = {
  cardNumber?: string;
  cardHolderName?: string;
  /** In English, whole or its first three letters. */
  expMonth?: string;
  expYear?: string | number;
  cvv?: string;
};

type Address = {
  addressLabel?: string;
  addressLine1?: string;
  addressLine2?: string;
  address1?: string;
  city?: string;
  state?: string;
  stateCode?: string;
  postalCode?: string;
  countryCode?: string;
  phone?: string;
  recipientName?: string;
  latitude?: number;
  longitude?: number;
  preferred?: boolean;
  primary?: boolean;
  billingAddress?: boolean;
  deliveryAddress?: boolean;
};

type Person = {
  firstName?: string;
  lastName?: string;
  email?: string;
  login?: string;
  phoneHome?: string;
  username?: string;
  password?: string;
  currentPassword?: string;
  newPassword?: string;
  identification?: string;
};

/** All named arguments. Each operation takes those it needs and leaves an absent one out of its request. */
export type ShopArguments = Card &
  Address &
  Person & {
    token?: string;
    /** More query parameters. */
    other?: Pair[];
    addressName?: string;
    all_images?: boolean;
    allImages?: boolean;
    amount?: number;
    bagId?: string;
    basketId?: string;
    billingAddressSame?: boolean;
    code?: string;
    count?: number;
    customerId?: string;
    customerPaymentInstrumentId?: string;
    expand?: string;
    id?: string;
    itemId?: string;
    maxDistance?: number;
    orderNumber?: string;
    orderPaymentInstrumentId?: string;
    paymentInstrumentId?: string;
    productId?: string;
    quantity?: number;
    query?: string;
    refinements?: Pair[];
    sort?: string;
    start?: number;
    type?: string;
  };

/**
 * What an operation adds to its method and path. Query values are laid over the client id; fields
 * left undefined drop out of both the query and the JSON body.
 */
type Request = {
  query?: Record<string, unknown>;
  body?: unknown;
  /** In place of the token. */
  authorization?: string;
};

const TIMEOUT = 30_000;
const client_id = settings.legacyCommerceClientId;
/**
 * Spread over the default query, the undefined value replaces the client id, and the query then
 * leaves the parameter out.
 */
const withoutClientId = { client_id: undefined };

/**
 * The group selects the API: "/baskets/b1" in group "bag" becomes
 * "/ocapi-bag/development/baskets/b1".
 */
export const addFirebaseURL = (path: string, group: Group) => `/ocapi-${group}/development${path}`;

/** A path with each id escaped; lists of ids, "(a,b)", stay lists. */
const at = (texts: TemplateStringsArray, ...ids: (string | undefined)[]) =>
  String.raw({ raw: texts }, ...ids.map((id = "") => encodeURIComponent(id).replaceAll("%2C", ",")));

/**
 * Converts form values to API fields: "March" or "Mar" becomes 3, and "2031" becomes 2031. A month
 * or year that yields no usable number turns into undefined, so JSON omits it. The security code
 * is left out on purpose of this shape; callers that need it add it themselves.
 */
const card = ({ cardNumber, cardHolderName, expMonth = "", expYear }: Card) => ({
  number: cardNumber,
  holder: cardHolderName,
  expiration_month: monthNumber(expMonth) || undefined,
  expiration_year: Number(expYear) || undefined,
  card_type: GetCardType(cardNumber ?? ""),
});

/**
 * Reads addressLine1, addressLine2 and state, whereas basketAddress reads address1 and stateCode.
 * Both take the same argument type, so the compiler won't notice a caller who fills in the other
 * spelling; the value is just missing from the request.
 */
const customerAddress = (a: ShopArguments) => ({
  first_name: a.firstName,
  last_name: a.lastName,
  address1: a.addressLine1,
  address2: a.addressLine2,
  city: a.city,
  state_code: a.state,
  postal_code: a.postalCode,
  preferred: a.preferred,
  phone: a.phone,
  c_billingAddress: a.billingAddress,
  c_deliveryAddress: a.deliveryAddress,
  c_latitude: a.latitude,
  c_longitude: a.longitude,
  c_primary: a.primary,
  c_recipientName: a.recipientName,
});

const basketAddress = (a: ShopArguments) => ({
  first_name: a.firstName,
  last_name: a.lastName,
  address1: a.address1,
  city: a.city,
  state_code: a.stateCode,
  postal_code: a.postalCode,
  country_code: a.countryCode,
  phone: a.phone,
});

const giftCardPayment = ({ code, amount }: ShopArguments) => ({
  payment_method_id: "GIFT_CERTIFICATE",
  gift_certificate_code: code,
  amount,
});

/**
 * Taking cvv out first keeps it away from card() and puts it under the API's own name for it.
 */
const creditCardPayment = ({ amount, cvv, ...values }: ShopArguments) => ({
  amount,
  payment_card: { ...card(values), security_code: cvv },
  payment_method_id: "CREDIT_CARD",
});

/**
 * Refinements are numbered from 1 in the order given: the pair price and (0..100) in second place
 * becomes refine_2 with the value "price=(0..100)". The list defaults to empty, which adds no
 * parameters.
 */
const searchQuery = ({ query, count, start, expand, refinements = [], allImages, sort }: ShopArguments) => ({
  q: query,
  count,
  start,
  expand,
  ...Object.fromEntries(
    refinements.map(({ key, value }, index) => [`refine_${index + 1}`, `${key}=${value}`]),
  ),
  all_images: allImages,
  sort,
});

/**
 * Called in two stages: first with the group, then per request. Of the arguments record, the
 * sender itself reads just token and other; anything else reaches the server only if the operation
 * puts it in the path, query or body.
 */
type Send = (
  group: Group,
) => (a: ShopArguments, method: string, path: string, request?: Request) => Promise<Answer>;

/**
 * Kept apart from the axios setup, so the operations depend on nothing but the sender they are
 * given. Many of them destructure the fields they use and pass on the rest as a, which still
 * carries token and other.
 */
function createOperations(send: Send) {
  const [catalog, account, bag, checkout] = [send("catalog"), send("account"), send("bag"), send("checkout")];

  // Also serves as getRefinements, so both names send the same request for the same arguments.
  const getProducts = (a: ShopArguments) => catalog(a, "GET", "/product_search", { query: searchQuery(a) });
  return {
    getProducts,
    getRefinements: getProducts,
    // Searches the same path but ignores the search arguments; only the client id and the extra
    // parameters go along.
    getSortOptions: (a: ShopArguments) => catalog(a, "GET", "/product_search"),
    getProductDetails: ({ productId, expand, all_images, ...a }: ShopArguments) =>
      catalog(a, "GET", at`/products/${productId}`, { query: { expand, all_images } }),
    getRootCategories: () => catalog({}, "GET", "/categories/root"),
    getSubCategories: (a: ShopArguments) => catalog(a, "GET", "/categories/root", { query: { levels: 2 } }),
    getRecommendedProducts: ({ productId, type, ...a }: ShopArguments) =>
      catalog(a, "GET", at`/products/${productId}/recommendations`, { query: { recommendation_type: type } }),
    getStores: ({ postalCode, countryCode, latitude, longitude, maxDistance, ...a }: ShopArguments) =>
      catalog(a, "GET", "/stores", {
        query: {
          postal_code: postalCode,
          country_code: countryCode,
          latitude,
          longitude,
          max_distance: maxDistance,
        },
      }),

    // Passes on nothing but other, so a token given by the caller isn't sent when a guest session
    // is requested.
    postGuest: ({ other }: ShopArguments) =>
      account({ other }, "POST", "/customers/auth", { body: { type: "guest" } }),
    // Unlike the guest and login calls, this keeps the whole record, so the current token travels
    // in the Authorization header.
    postRefresh: (a: ShopArguments) => account(a, "POST", "/customers/auth", { body: { type: "refresh" } }),
    // The pair replaces any token. Missing values become empty strings, so a pair is sent even
    // then, and the Basic prefix later tells the response interceptor that this was a login.
    postLogin: ({ username = "", password = "", other }: ShopArguments) =>
      account({ other }, "POST", "/customers/auth", {
        body: { type: "credentials" },
        authorization: basicAuthorization({ username, password }),
      }),
    postSession: (a: ShopArguments) => account(a, "POST", "/sessions", { body: {} }),
    postRegister: ({ password, firstName, lastName, email, login, ...a }: ShopArguments) =>
      account(a, "POST", "/customers", {
        body: { password, customer: { first_name: firstName, last_name: lastName, email, login } },
      }),
    // An absent id becomes an empty path segment, not the word "undefined".
    getCustomer: (a: ShopArguments) => account(a, "GET", at`/customers/${a.customerId}`),
    patchCustomer: ({ firstName, lastName, phoneHome, email, ...a }: ShopArguments) =>
      account(a, "PATCH", at`/customers/${a.customerId}`, {
        body: { first_name: firstName, last_name: lastName, phone_home: phoneHome, email },
      }),
    getCustomerOrderHistory: (a: ShopArguments) => account(a, "GET", at`/customers/${a.customerId}/orders`),
    getCustomerAddresses: ({ start, count, ...a }: ShopArguments) =>
      account(a, "GET", at`/customers/${a.customerId}/addresses`, { query: { start, count } }),
    // The label becomes the address id here; the update and delete calls find the address by
    // addressName in their path instead.
    postCustomerAddress: (a: ShopArguments) =>
      account(a, "POST", at`/customers/${a.customerId}/addresses`, {
        body: { address_id: a.addressLabel, ...customerAddress(a) },
      }),
    patchCustomerAddress: (a: ShopArguments) =>
      account(a, "PATCH", at`/customers/${a.customerId}/addresses/${a.addressName}`, {
        body: customerAddress(a),
      }),
    delCustomerAddress: (a: ShopArguments) =>
      account(a, "DELETE", at`/customers/${a.customerId}/addresses/${a.addressName}`),
    // Uses card() alone, so a cvv in the arguments is not sent when a card is stored.
    saveCreditCard: (a: ShopArguments) =>
      account(a, "POST", at`/customers/${a.customerId}/payment_instruments`, {
        body: { payment_card: card(a), payment_method_id: "CREDIT_CARD" },
      }),
    getCustomerPaymentInstruments: (a: ShopArguments) =>
      account(a, "GET", at`/customers/${a.customerId}/payment_instruments`),
    // The client id moves from the query to the body for this call.
    resetPassword: (a: ShopArguments) =>
      account(a, "POST", at`/customers/${a.customerId}/password_reset`, {
        query: withoutClientId,
        body: { client_id },
      }),
    // Goes without the client id in both query and body, as does the password change below.
    forgotPassword: ({ identification, type, ...a }: ShopArguments) =>
      account(a, "POST", "/customers/password_reset", {
        query: withoutClientId,
        body: { identification, type },
      }),
    // Sent as PUT, despite the name. The new password travels as "password", next to the current
    // one.
    patchPassword: ({ currentPassword, newPassword, ...a }: ShopArguments) =>
      account(a, "PUT", at`/customers/${a.customerId}/password`, {
        query: withoutClientId,
        body: { current_password: currentPassword, password: newPassword },
      }),

    getAllCustomerBags: (a: ShopArguments) => bag(a, "GET", at`/customers/${a.customerId}/baskets`),
    getBag: (a: ShopArguments) => bag(a, "GET", at`/baskets/${a.basketId}`),
    postCreateBag: (a: ShopArguments) => bag(a, "POST", "/baskets", { body: {} }),
    postCreateBagFromRef: ({ basketId, customerId, ...a }: ShopArguments) =>
      bag(a, "POST", "/baskets/reference", { body: { basket_id: basketId, customer_id: customerId } }),
    // The body is a list, even for a single product.
    postAddToBag: ({ productId, quantity, ...a }: ShopArguments) =>
      bag(a, "POST", at`/baskets/${a.basketId}/items`, { body: [{ product_id: productId, quantity }] }),
    // Whichever of product and quantity is undefined is missing from the JSON body.
    patchBagItem: ({ productId, quantity, ...a }: ShopArguments) =>
      bag(a, "PATCH", at`/baskets/${a.basketId}/items/${a.itemId}`, {
        body: { product_id: productId, quantity },
      }),
    delBagItem: (a: ShopArguments) => bag(a, "DELETE", at`/baskets/${a.basketId}/items/${a.itemId}`),
    postCouponToBag: ({ bagId, code, ...a }: ShopArguments) =>
      bag(a, "POST", at`/baskets/${bagId}/coupons`, { body: { code } }),

    // Whether the address also serves for billing is told in the query, not in the body; when
    // undefined, the parameter is left out.
    setShippingAddressToBag: (a: ShopArguments) =>
      checkout(a, "PUT", at`/baskets/${a.basketId}/shipments/me/shipping_address`, {
        query: { use_as_billing: a.billingAddressSame },
        body: basketAddress(a),
      }),
    setBillingAddressToBag: (a: ShopArguments) =>
      checkout(a, "PUT", at`/baskets/${a.basketId}/billing_address`, { body: basketAddress(a) }),
    getShippingMethods: (a: ShopArguments) =>
      checkout(a, "GET", at`/baskets/${a.basketId}/shipments/me/shipping_methods`),
    setShippingMethod: ({ id, ...a }: ShopArguments) =>
      checkout(a, "PUT", at`/baskets/${a.basketId}/shipments/me/shipping_method`, { body: { id } }),
    postGiftCardToBag: (a: ShopArguments) =>
      checkout(a, "POST", at`/baskets/${a.basketId}/payment_instruments`, { body: giftCardPayment(a) }),
    patchGiftCardToBag: (a: ShopArguments) =>
      checkout(a, "PATCH", at`/baskets/${a.basketId}/payment_instruments/${a.paymentInstrumentId}`, {
        body: giftCardPayment(a),
      }),
    postCreditCardToBag: (a: ShopArguments) =>
      checkout(a, "POST", at`/baskets/${a.basketId}/payment_instruments`, { body: creditCardPayment(a) }),
    patchCreditCardToBag: (a: ShopArguments) =>
      checkout(a, "PATCH", at`/baskets/${a.basketId}/payment_instruments/${a.paymentInstrumentId}`, {
        body: creditCardPayment(a),
      }),
    // Refers to a card the customer has stored by its id, so no card details are sent.
    postAddExistingPaymentInstrumentToBag: ({ amount, customerPaymentInstrumentId, ...a }: ShopArguments) =>
      checkout(a, "POST", at`/baskets/${a.basketId}/payment_instruments`, {
        body: {
          amount,
          customer_payment_instrument_id: customerPaymentInstrumentId,
          payment_method_id: "CREDIT_CARD",
        },
      }),
    createOrder: ({ basketId, ...a }: ShopArguments) =>
      checkout(a, "POST", "/orders", { body: { basket_id: basketId } }),
    getOrder: (a: ShopArguments) => checkout(a, "GET", at`/orders/${a.orderNumber}`),
    // Pays an order with a stored card: its id, the amount and the security code, which is the
    // only card detail here.
    patchOrderPaymentInstrument: (a: ShopArguments) =>
      checkout(a, "PATCH", at`/orders/${a.orderNumber}/payment_instruments/${a.orderPaymentInstrumentId}`, {
        body: {
          customer_payment_instrument_id: a.customerPaymentInstrumentId,
          amount: a.amount,
          payment_card: { security_code: a.cvv },
        },
      }),
    // Same path as the call above, but sends the complete card, since this one doesn't refer to a
    // stored instrument.
    patchOrderPaymentInstrumentAsAGuest: (a: ShopArguments) =>
      checkout(a, "PATCH", at`/orders/${a.orderNumber}/payment_instruments/${a.orderPaymentInstrumentId}`, {
        body: creditCardPayment(a),
      }),

    // Names that older callers know; they never did anything.
    postAddShipmentToBag: noop,
    getPaymentMethodsFromBag: noop,
    delPaymentInstrumentFromBag: noop,
    delShipmentFromBag: noop,
    delPaymentInstrumentFromOrder: noop,
    postPaymentInstrumentToOrder: noop,
    appendProductDetailsToBag: noop,
  };
}

/**
 * Each call makes a separate axios instance, so headers and interceptors of one client don't
 * affect another.
 */
function create() {
  const client = axios.create({
    baseURL: settings.legacyCommerceApi,
    timeout: TIMEOUT,
    headers: { "Cache-Control": "no-cache" },
  });
  // A refused password is an answer; a refused token is renewed as everywhere.
  client.interceptors.response.use(undefined, (failure) => {
    // Rethrowing leaves a failed login to answerOf, which makes it an answer with ok false, and no
    // renewal starts for a mistyped password. A failure without config or header reads as
    // "undefined" or "null" here, doesn't match the prefix, and goes to the shared handler.
    if (String(failure.config?.headers.get("authorization")).startsWith("Basic ")) throw failure;
    return onResponseRejected(failure);
  });

  // An explicit authorization, as the login gives, comes before the token; the token is only the
  // default.
  const send: Send =
    (group) =>
    ({ token, other = [] }, method, path, { query, body, authorization = token } = {}) => {
      // The client id comes first, so a query with its own client_id key overrides it, which
      // withoutClientId relies on. The extra pairs are appended as a list instead of being merged
      // in by key.
      const own = Object.entries({ client_id, ...query });
      const search = queryOf([...own, ...other.map(({ key, value }) => [key, value] as const)]);
      // An empty query adds no question mark to the URL. Catalog requests go out without
      // Authorization even when the caller supplies a token.
      return answerOf(
        client.request({
          method,
          url: addFirebaseURL(path, group) + (search && `?${search}`),
          data: body,
          headers: authorization && group !== "catalog" ? { Authorization: authorization } : {},
        }),
      );
    };

  // Changes the instance's shared defaults, so the headers apply to all later requests of this
  // client until overwritten.
  const setHeaders = (headers: Record<string, string>) => {
    Object.assign(client.defaults.headers.common, headers);
  };
  return {
    ...createOperations(send),
    setHeader: (name: string, value: string) => setHeaders({ [name]: value }),
    setHeaders,
  };
}

/** The older client of the commerce shop API: one record of named arguments in, one answer record out. */
export const ShopRestApi = { create };

/**
 * Derived from create, so a replacement client has to offer the same operations to satisfy the
 * compiler.
 */
export type ShopClient = ReturnType<typeof create>;
