/*
 * Wraps one axios client and gives the shop's operations methods of their own. Apart from signing
 * in and opening a session, an operation goes through `read`, `ask`, `change` or `send`, which end
 * in `request`, where `buildUrl` puts the right prefix before the path. `ask`, `change` and `send`
 * judge the body against a shape, while `read` hands it on as it came. The token is shared state:
 * it lives in the client's default headers, is set by a sign-in and goes along with later
 * requests.
 */
import { basicAuthorization } from "@lib/pure/basicAuthorization";
import { anything, judge, listOf, number, record, type Shape } from "@lib/pure/shapes";
import axios, {
  type AxiosInstance,
  type AxiosRequestConfig,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
} from "axios";
import { getFirebaseServicePrefix } from "./getFirebaseServicePrefix";
import type { ShopCustomer, ShopProduct } from "./ocapi.types";
import {
  type AddressRecord,
  addressBody,
  type CardPaymentRecord,
  type CustomerAddressRecord,
  cardPaymentBody,
  customerAddressBody,
  type Fields,
  type GiftCertificateRecord,
  giftCardBody,
  giftCertificateBody,
  paymentMethod,
} from "./ocapiBodies";
import {
  customerAddress,
  customerPaymentInstrument,
  productAnswer,
  shippingMethods,
  shopBasket,
  shopCategory,
  shopCustomer,
  shopList,
  shopOrder,
  shopStore,
} from "./ocapiShapes";

/**
 * `reconfigureClient` builds the axios client from one part of these, and `buildUrl` reads the
 * other part anew for each request.
 */
export type OcapiConnectorOptions = {
  baseURL?: string;
  /**
   * In milliseconds; 30,000 when left out. `postSession` sets its own.
   */
  timeout?: number;
  /**
   * Goes out as the X-Firebase-AppCheck header, which is left off when there is no token.
   */
  appCheckToken?: string;
  /**
   * Sent as a query parameter by default, next to whatever parameters a call brings.
   */
  client_id?: string;
  /** Runs before every request that carries the token. */
  onRequest?: (config: InternalAxiosRequestConfig) => Promise<InternalAxiosRequestConfig>;
  /**
   * Must return the response, as the methods here read `data` and `headers` from whatever comes
   * back.
   */
  onResponseFulfilled?: (response: AxiosResponse) => AxiosResponse | Promise<AxiosResponse>;
  /**
   * What this returns counts as a successful answer. To let a failure go on to the caller it has
   * to throw or return a rejected promise.
   */
  onResponseRejected?: (failure: unknown) => unknown;
  /**
   * The first segment of a proxy path; it plays no part when `appId` is left out.
   */
  apiVersion?: string;
  /** With an app id requests go through the proxy; without, `site` and `version` name the shop API itself. */
  appId?: string;
  /**
   * Needed when `appId` is left out, since it then becomes part of the path.
   */
  site?: string;
  version?: string;
};

/**
 * What a caller may set for one request. The method and the body are left out because `get`,
 * `post` and the others fill them in themselves.
 */
type Options = Pick<AxiosRequestConfig, "headers" | "params" | "signal" | "timeout" | "withCredentials">;
type Method = "GET" | "POST" | "PATCH" | "PUT" | "DELETE";
/**
 * String ids by name: Id<"basketId" | "id"> is { basketId: string; id: string }.
 */
type Id<Names extends string> = Record<Names, string>;
/**
 * Bodies that are passed on untouched, so the caller must already use the shop's field names.
 */
type Document<Names extends string> = Record<Names, unknown>;

/** Fills ids into a path, so that no id can lead to another resource. */
const path = (parts: TemplateStringsArray, ...ids: (string | number | boolean)[]) =>
  String.raw({ raw: parts }, ...ids.map((id) => encodeURIComponent(id)));

/** One id, or several as "(a,b)": the brackets and commas stay. */
const idList = (ids: string) => ids.split(",").map(encodeURIComponent).join(",");
/**
 * For ["a", "b c"] this gives "(a,b%20c)". Each id is encoded before the joining, so a comma
 * inside an id becomes %2C and cannot split it in two. No ids give "()".
 */
const several = (ids: string[] = []) => `(${ids.map(encodeURIComponent).join(",")})`;

/** A change that is done, whatever the shop says of it. A page in the place of its answer proves nothing. */
const accepted = record({});

/** The commerce platform's shop API behind the maker's proxy. Operations resolve to the answer's body. */
export class OcapiConnector {
  /**
   * The `!` is needed here and below because TypeScript does not see that the constructor fills
   * both fields through `reconfigureClient`.
   */
  private options!: OcapiConnectorOptions;
  /**
   * Looked up anew at each call, so methods that were handed out earlier use the new client after
   * a reconfiguration. Requests already under way end on the old one.
   */
  private client!: AxiosInstance;

  constructor(options: OcapiConnectorOptions) {
    this.reconfigureClient(options);
  }

  /** The former client goes, and the token with it. */
  reconfigureClient(options: OcapiConnectorOptions) {
    const { baseURL, timeout = 30_000, appCheckToken, client_id } = options;
    // `buildUrl` reads these, so they must change together with the client: its base URL and the
    // path's prefix belong to the same setup.
    this.options = options;
    this.client = axios.create({
      baseURL,
      timeout,
      headers: {
        "content-type": "application/json",
        ...(appCheckToken && { "X-Firebase-AppCheck": appCheckToken }),
      },
      ...(client_id && { params: { client_id } }),
    });
    // Runs on the finished URL, after `buildUrl`, and after the default headers were merged in, so
    // the token is already there to be removed.
    this.client.interceptors.request.use((config) => {
      // Catalogue requests through the proxy skip the hook altogether. For the others `??` only
      // covers a missing hook: it looks at the promise, not at its result, so a hook has to
      // resolve to a config.
      if (!config.url?.includes("ocapi-catalog")) return options.onRequest?.(config) ?? config;
      // Takes the token off this one request; the client's default header stays, and with it the
      // login.
      config.headers.delete("authorization");
      return config;
    });
    // Either handler may be undefined; axios then lets the response or the failure pass unchanged.
    this.client.interceptors.response.use(options.onResponseFulfilled, options.onResponseRejected);
  }

  /**
   * `url` comes after the spread, so options cannot bypass `buildUrl`. It resolves to the whole
   * response, because signing in and opening a session need its headers.
   */
  request = <Answer>(url: string, options?: AxiosRequestConfig): Promise<AxiosResponse<Answer>> =>
    this.client.request({ ...options, url: this.buildUrl(url) });
  /**
   * `method` comes after the options here and in the four below, so the method's name holds
   * whatever is passed.
   */
  get = <Answer>(url: string, options?: Options) => this.request<Answer>(url, { ...options, method: "GET" });
  post = <Answer>(url: string, data?: unknown, options?: Options) =>
    this.request<Answer>(url, { ...options, method: "POST", data });
  patch = <Answer>(url: string, data?: unknown, options?: Options) =>
    this.request<Answer>(url, { ...options, method: "PATCH", data });
  put = <Answer>(url: string, data?: unknown, options?: Options) =>
    this.request<Answer>(url, { ...options, method: "PUT", data });
  delete = <Answer>(url: string, options?: Options) =>
    this.request<Answer>(url, { ...options, method: "DELETE" });

  /**
   * Acts on all later requests of the present client. An absent value deletes the header instead
   * of sending it empty, which is how `setToken()` signs out.
   */
  setHeader(name: string, value?: string) {
    const { common } = this.client.defaults.headers;
    if (value) common[name] = value;
    else delete common[name];
  }
  /**
   * Sees only the common defaults that `setHeader` writes, in the same spelling. The app check
   * token is set beside them when the client is created and is not found here.
   */
  getHeader = (name: string) => this.client.defaults.headers.common[name];

  buildUrl(url: string) {
    const { apiVersion, appId, site, version = "v21_2" } = this.options;
    // Straight to the shop: site "Demo" and "/baskets" give
    // "/s/Sites-Demo-Site/dw/shop/v21_2/baskets" when no version is set. The URL must begin with a
    // slash, as nothing is put between.
    if (appId === undefined) return `/s/Sites-${site}-Site/dw/shop/${version}${url}`;
    // Through the proxy: with `apiVersion` "v1", `appId` "app" and a service prefix "x",
    // "/baskets" becomes "/v1/ocapi-x/app/baskets".
    return `${this.getServicePrefix(url, apiVersion)}/${appId}${url}`;
  }
  /**
   * The service is chosen from the bare path, before any prefix is added. Without an `apiVersion`
   * its segment and slash both fall away.
   */
  getServicePrefix = (url: string, apiVersion?: string) =>
    `${apiVersion ? `/${apiVersion}` : ""}/ocapi-${getFirebaseServicePrefix(url)}`;

  /**
   * The body is unchecked and typed as unknown or any-like data, so callers must test it before
   * they rely on a field.
   */
  private async read(url: string, params?: Fields) {
    return (await this.get(url, { params })).data;
  }
  /**
   * For reading: the answer has to pass `judge` before a caller sees it.
   */
  private async ask<Answer>(shape: Shape<Answer>, url: string, params?: Fields) {
    return judge(await this.read(url, params), shape);
  }
  /**
   * For writing. It takes no query parameters, so operations that need some write them into the
   * URL.
   */
  private async change<Answer>(shape: Shape<Answer>, method: Method, url: string, data?: unknown) {
    return judge((await this.request(url, { method, data })).data, shape);
  }
  /** A change of a basket. */
  private send = (method: Method, url: string, data?: unknown) => this.change(shopBasket, method, url, data);

  // The token

  hasToken = () => Boolean(this.getHeader("authorization"));
  /**
   * The value goes out as it stands, so it has to include its scheme, such as "Bearer ".
   */
  setToken = (value?: string) => this.setHeader("authorization", value);

  async login({ username, password }: Id<"username" | "password">) {
    // Given as a header of this request alone, it takes the place of a former token there; the
    // password is never put into the defaults.
    const authorization = basicAuthorization({ username, password });
    const { token, data } = await this.authenticate("credentials", { authorization });
    return { token, customer: data };
  }
  /**
   * Brings no header of its own: the present token goes along by default and is what the shop
   * renews.
   */
  refreshToken = () => this.authenticate("refresh");
  async guestLogin() {
    const { token, data } = await this.authenticate("guest");
    return { token, customer: data };
  }
  /**
   * The same exchange as `refreshToken`, with the customer returned as `user`.
   */
  async postRefresh() {
    const { token, data } = await this.authenticate("refresh");
    return { token, user: data };
  }
  async currentUser() {
    // Without a token there is nobody to ask about, so no request is sent.
    if (!this.hasToken()) return null;
    // Any failure, be it a refusal, a lost connection or a body of the wrong shape, gives null.
    // Null therefore does not prove that the shopper is signed out.
    return this.change(shopCustomer, "POST", "/customers/auth", { type: "refresh" }).catch(() => null);
  }

  /**
   * The one way by which the sign-ins store a token; the type tells the shop which kind is wanted.
   */
  private async authenticate(type: "credentials" | "guest" | "refresh", headers?: Record<string, string>) {
    const answer = await this.post("/customers/auth", { type }, { headers });
    // The shop hands the token out in a response header, not in the body.
    const token = answer.headers.authorization as string | undefined;
    // Happens before the body is judged, so the new token is kept even if that check fails. An
    // answer without a token removes the former one.
    this.setToken(token);
    return { token, data: judge(answer.data, shopCustomer) };
  }

  /**
   * Opens the session by which the storefront's own pages know the shopper. A browser shows its cookies to
   * no script, but keeps them itself when they were asked for with credentials. Until it ends no page opens.
   */
  async postSession(signal?: AbortSignal) {
    // Overrides the client's timeout with 15 seconds, because pages wait for this request;
    // `signal` lets the caller give up sooner.
    const options = { withCredentials: true, timeout: 15_000, signal };
    const res = await this.post<unknown>("/sessions", undefined, options);
    // Undefined where the platform hides this header from code; that alone does not mean that the
    // session failed.
    const cookies = res.headers["set-cookie"] as string | string[] | undefined;
    return { cookies, data: res.data, res };
  }

  // Customers

  register = (record: { password: string; customer: Partial<ShopCustomer> }) =>
    this.change(shopCustomer, "POST", "/customers", record);
  getCustomer = (customerId: string) => this.ask(shopCustomer, path`/customers/${customerId}`);
  /**
   * The id goes into the path and is taken out of the body, which holds just the changes.
   */
  updateCustomer = ({ customer_id, ...changes }: Id<"customer_id"> & Fields) =>
    this.change(accepted, "PATCH", path`/customers/${customer_id}`, changes);
  /**
   * Without a customer id the record itself is the body and has to say whose password it is. With
   * one, the path names the customer and no body is sent.
   */
  resetPassword = (record: { customerId?: string } & Fields) =>
    record.customerId === undefined
      ? this.change(anything, "POST", "/customers/password_reset", record)
      : this.change(anything, "POST", path`/customers/${record.customerId}/password_reset`);
  /**
   * Everything besides the customer id becomes the query, under the names that the caller used.
   */
  getCustomerOrderHistory = ({ customerId, ...query }: Id<"customerId"> & Fields) =>
    this.ask(shopList(shopOrder), path`/customers/${customerId}/orders`, query);

  /**
   * `path` encodes only the values, so the query's own signs survive: start 0 and count 10 for
   * "c1" give "/customers/c1/addresses?start=0&count=10". Axios joins further parameters with "&".
   */
  getCustomerAddresses = (it: Id<"customerId"> & { start: number; count: number }) =>
    this.ask(
      shopList(customerAddress),
      path`/customers/${it.customerId}/addresses?start=${it.start}&count=${it.count}`,
    );
  /**
   * A new address gets its name from the body, as `address_id`; changing or deleting one names it
   * in the path.
   */
  postCustomerAddress = (it: Id<"customerId"> & { addressLabel: string } & CustomerAddressRecord) =>
    this.change(accepted, "POST", path`/customers/${it.customerId}/addresses`, {
      address_id: it.addressLabel,
      ...customerAddressBody(it),
    });
  patchCustomerAddress = (it: Id<"customerId" | "addressName"> & CustomerAddressRecord) =>
    this.change(
      accepted,
      "PATCH",
      path`/customers/${it.customerId}/addresses/${it.addressName}`,
      customerAddressBody(it),
    );
  deleteCustomerAddress = (it: Id<"customerId" | "addressName">) =>
    this.change(anything, "DELETE", path`/customers/${it.customerId}/addresses/${it.addressName}`);

  getCustomerPaymentInstrument = (customerId: string, query?: Fields) =>
    this.ask(shopList(customerPaymentInstrument), path`/customers/${customerId}/payment_instruments`, query);
  savePaymentInstrument = ({ customerId, data }: Id<"customerId"> & Document<"data">) =>
    this.change(customerPaymentInstrument, "POST", path`/customers/${customerId}/payment_instruments`, data);
  /**
   * An alias has to stand below `savePaymentInstrument`: fields are filled from top to bottom, and
   * above it this would be undefined.
   */
  savePaymentIstrument = this.savePaymentInstrument;
  addCustomerPaymentInstrument = this.savePaymentInstrument;
  /** Kept for later payments, so without its security code. */
  postCreditCard = ({ customerId, ...card }: Id<"customerId"> & Omit<CardPaymentRecord, "amount" | "cvv">) =>
    this.savePaymentInstrument({ customerId, data: cardPaymentBody({ ...card, cvv: undefined }) });
  deleteCustomerPaymentInstrument = (it: Id<"customerId" | "paymentInstrumentId">) =>
    this.change(
      anything,
      "DELETE",
      path`/customers/${it.customerId}/payment_instruments/${it.paymentInstrumentId}`,
    );

  // Catalogue, contents and stores

  /** One product for an id, a list for "(a,b)". */
  productDetails = <Answer = ShopProduct>(ids: string, query?: Fields) =>
    this.ask(productAnswer as Shape<Answer>, `/products/${idList(ids)}`, query);
  /**
   * This and the other `read` operations resolve to unjudged bodies.
   */
  productSearch = (query?: Fields) => this.read("/product_search", query);
  productImages = (id: string, query?: Fields) => this.read(path`/products/${id}/images`, query);
  productRecommendations = (id: string, query?: Fields) =>
    this.read(path`/products/${id}/recommendations`, query);
  productLists = (query?: Fields) => this.read("/product_lists", query);
  productListDetails = (id: string, query?: Fields) => this.read(path`/product_lists/${id}`, query);
  productListItems = (id: string, query?: Fields) => this.read(path`/product_lists/${id}/items`, query);
  productListItemDetails = (listId: string, itemId: string, query?: Fields) =>
    this.read(path`/product_lists/${listId}/items/${itemId}`, query);

  /**
   * With `levels` 2 the path is "/categories/root?levels=2".
   */
  getCategories = ({ levels }: { levels: number }) =>
    this.ask(shopCategory, path`/categories/root?levels=${levels}`);
  /**
   * `ids` is taken out of the query because it already stands in the path as a bracketed list.
   */
  getMultipleCategories = ({ ids, ...query }: { ids?: string[] } & Fields) =>
    this.ask(shopList(shopCategory), `/categories/${several(ids)}`, query);
  getCategory = ({ id, ...query }: Id<"id"> & Fields) =>
    this.ask(shopCategory, path`/categories/${id}`, query);

  /**
   * Axios leaves an undefined `locale` out of the query.
   */
  getMultipleContents = ({ ids, locale }: { ids?: string[]; locale?: string }) =>
    this.read(`/content/${several(ids)}`, { locale });
  getContent = ({ id, locale }: { id: string; locale?: string }) =>
    this.read(path`/content/${id}`, { locale });

  getStores = (query?: Fields) => this.ask(shopList(shopStore), "/stores", query);
  getStoreDetail = (id: string) => this.ask(shopStore, path`/stores/${id}`);

  // The bag

  postCreateBag = () => this.send("POST", "/baskets");
  /**
   * Both ids travel in the body, as the path names no basket: a new one is made from the one
   * referred to.
   */
  postCreateBagFromRef = ({ basketId, customerId }: Id<"basketId" | "customerId">) =>
    this.send("POST", "/baskets/reference", { basket_id: basketId, customer_id: customerId });
  getAllCustomerBags = ({ customerId }: Id<"customerId">) =>
    this.ask(
      record({}, { baskets: listOf(shopBasket), total: number }),
      path`/customers/${customerId}/baskets`,
    );
  getBag = ({ basketId }: Id<"basketId">) => this.ask(shopBasket, path`/baskets/${basketId}`);

  /**
   * The shop takes a list of items here, so even a single product is wrapped in an array.
   */
  postAddToBag = (it: Id<"basketId" | "productId"> & { quantity: number }) =>
    this.send("POST", path`/baskets/${it.basketId}/items`, [
      { product_id: it.productId, quantity: it.quantity },
    ]);
  /**
   * An undefined `productId` disappears when the body becomes JSON, so a change of quantity alone
   * does not mention the product.
   */
  patchBagItem = (it: Id<"basketId" | "itemId"> & { productId?: string; quantity: number }) =>
    this.send("PATCH", path`/baskets/${it.basketId}/items/${it.itemId}`, {
      product_id: it.productId,
      quantity: it.quantity,
    });
  /**
   * The answer is the basket without the item, so it is judged as a basket like any other change
   * of one.
   */
  deleteBagItem = (it: Id<"basketId" | "itemId">) =>
    this.send("DELETE", path`/baskets/${it.basketId}/items/${it.itemId}`);
  /**
   * `couponId` and `valid` are left out of the JSON when they are undefined.
   */
  postCouponToBag = (it: Id<"basketId" | "couponCode"> & { couponId?: string; valid?: boolean }) =>
    this.send("POST", path`/baskets/${it.basketId}/coupons`, {
      code: it.couponCode,
      coupon_item_id: it.couponId,
      valid: it.valid,
    });

  /**
   * The app's own methods name the shipment "me" throughout; the ones in the shop's words further
   * down take any shipment id.
   */
  getShippingMethods = ({ basketId }: Id<"basketId">) =>
    this.getBasketShipmentShippingMethods({ basket_id: basketId, shipment_id: "me" });
  /**
   * A PUT replaces the method, so sending it again leaves the same choice. `saveDeliveryMethod`
   * relies on that for its second try.
   */
  putShippingMethod = ({ basketId, id }: Id<"basketId" | "id">) =>
    this.send("PUT", path`/baskets/${basketId}/shipments/me/shipping_method`, { id });
  /**
   * An undefined `billingAddressSame` ends up as use_as_billing=false, so the billing address is
   * changed only on request.
   */
  putShippingAddressToBag = (it: Id<"basketId"> & { billingAddressSame?: boolean } & AddressRecord) =>
    this.putBasketShipmentShippingAddress({
      basket_id: it.basketId,
      shipment_id: "me",
      order_address: addressBody(it),
      use_as_billing: it.billingAddressSame,
    });
  putBillingAddressToBag = (it: Id<"basketId"> & AddressRecord) =>
    this.send("PUT", path`/baskets/${it.basketId}/billing_address`, addressBody(it));

  getPaymentMethods = ({ basketId }: Id<"basketId">) => this.read(path`/baskets/${basketId}/payment_methods`);
  postAddExistingPaymentInstrumentToBag = (
    it: Id<"basketId" | "customerPaymentInstrumentId"> &
      Pick<CardPaymentRecord, "amount" | "paymentMethodId" | "customParams">,
  ) =>
    this.send("POST", path`/baskets/${it.basketId}/payment_instruments`, {
      amount: it.amount,
      customer_payment_instrument_id: it.customerPaymentInstrumentId,
      payment_method_id: paymentMethod(it.paymentMethodId),
      ...it.customParams,
    });
  /**
   * Each POST adds a payment, so repeating it blindly could pay twice. `addCard` therefore looks
   * into the basket before it counts a lost answer as a failure.
   */
  postCreditCardToBag = ({ basketId, ...payment }: Id<"basketId"> & CardPaymentRecord) =>
    this.send("POST", path`/baskets/${basketId}/payment_instruments`, cardPaymentBody(payment));
  /**
   * Changes the payment that `paymentInstrumentId` names, so unlike the POST it can be repeated
   * without adding another.
   */
  patchCreditCardToBag = ({
    basketId,
    paymentInstrumentId,
    ...payment
  }: Id<"basketId" | "paymentInstrumentId"> & Omit<CardPaymentRecord, "customParams">) =>
    this.send(
      "PATCH",
      path`/baskets/${basketId}/payment_instruments/${paymentInstrumentId}`,
      cardPaymentBody(payment),
    );
  postGiftCardToBag = (it: Id<"basketId" | "code"> & { amount?: number }) =>
    this.send("POST", path`/baskets/${it.basketId}/payment_instruments`, giftCardBody(it));
  /**
   * `savePayment` uses this when the basket's last payment is a gift card already, so that a new
   * code replaces it instead of standing next to it.
   */
  patchGiftCardToBag = (it: Id<"basketId" | "code" | "paymentInstrumentId"> & { amount?: number }) =>
    this.send(
      "PATCH",
      path`/baskets/${it.basketId}/payment_instruments/${it.paymentInstrumentId}`,
      giftCardBody(it),
    );
  /**
   * `amount` may be undefined and is then left out of the JSON.
   */
  savePayPalInstrumentToBag = ({ basketId, email, amount }: Id<"basketId" | "email"> & { amount?: number }) =>
    this.send("POST", path`/baskets/${basketId}/payment_instruments`, {
      payment_method_id: "PayPal",
      c_payPalEmail: email,
      amount,
    });

  /**
   * Names no basket and so changes none; the answer is taken in whatever form it has.
   */
  postGiftCertificate = ({ code }: Id<"code">) =>
    this.change(anything, "POST", "/gift_certificate", { gift_certificate_code: code });
  postGiftCertificateToBag = (it: Id<"basketId"> & GiftCertificateRecord) =>
    this.send("POST", path`/baskets/${it.basketId}/gift_certificate_items`, giftCertificateBody(it));
  patchGiftCertificateToBag = (it: Id<"basketId" | "giftCertificateItemId"> & GiftCertificateRecord) =>
    this.send(
      "PATCH",
      path`/baskets/${it.basketId}/gift_certificate_items/${it.giftCertificateItemId}`,
      giftCertificateBody(it),
    );
  deleteGiftCertificateToBag = (it: Id<"basketId" | "giftCertificateItemId">) =>
    this.send("DELETE", path`/baskets/${it.basketId}/gift_certificate_items/${it.giftCertificateItemId}`);

  // Baskets, in the shop API's own words

  createBasket = (it?: { basket?: unknown }) => this.send("POST", "/baskets", it?.basket);
  createBasketFromReference = (it: Document<"basket_reference">) =>
    this.send("POST", "/baskets/reference", it.basket_reference);
  getBasket = (it: Id<"basket_id">) => this.ask(shopBasket, path`/baskets/${it.basket_id}`);
  patchBasket = (it: Id<"basket_id"> & Document<"basket">) =>
    this.send("PATCH", path`/baskets/${it.basket_id}`, it.basket);
  /**
   * Not judged as a basket, because none is left to answer with.
   */
  deleteBasket = (it: Id<"basket_id">) => this.change(anything, "DELETE", path`/baskets/${it.basket_id}`);
  markBasketAsAgent = (it: Id<"basket_id">) => this.send("PUT", path`/baskets/${it.basket_id}/agent`);
  putBasketAsStoreFront = ({ basket_id, ...rest }: Id<"basket_id"> & Fields) =>
    this.send("PUT", path`/baskets/${basket_id}/storefront`, rest);
  /**
   * Sent as a POST in spite of its name.
   */
  putBasketCustomer = (it: Id<"basket_id"> & Document<"customer">) =>
    this.send("POST", path`/baskets/${it.basket_id}/customer`, it.customer);
  getBasketApproachingDiscounts = (it: Id<"basket_id">) =>
    this.read(path`/baskets/${it.basket_id}/approaching_discounts`);

  addBasketProductItem = (it: Id<"basket_id"> & Document<"items">) =>
    this.send("POST", path`/baskets/${it.basket_id}/items`, it.items);
  /**
   * `item_id` is used in the path and also stays in the body, since the whole item is sent.
   */
  patchBasketProductItem = ({ basket_id, item }: Id<"basket_id"> & { item: Id<"item_id"> & Fields }) =>
    this.send("PATCH", path`/baskets/${basket_id}/items/${item.item_id}`, item);
  deleteBasketProductItem = (it: Id<"basket_id" | "item_id">) =>
    this.send("DELETE", path`/baskets/${it.basket_id}/items/${it.item_id}`);
  postBasketCouponItem = (it: Id<"basket_id"> & Document<"coupon_item">) =>
    this.send("POST", path`/baskets/${it.basket_id}/coupons`, it.coupon_item);
  deleteBasketCouponItem = (it: Id<"basket_id" | "coupon_item_id">) =>
    this.send("DELETE", path`/baskets/${it.basket_id}/coupons/${it.coupon_item_id}`);

  addBasketGiftCertificate = (it: Id<"basket_id"> & Document<"gift_certificate">) =>
    this.send("POST", path`/baskets/${it.basket_id}/gift_certificates`, it.gift_certificate);
  patchBasketGiftCertificate = (
    it: Id<"basket_id" | "gift_certificate_item_id"> & Document<"gift_certificate">,
  ) =>
    this.send(
      "PATCH",
      path`/baskets/${it.basket_id}/gift_certificates/${it.gift_certificate_item_id}`,
      it.gift_certificate,
    );
  deleteBasketGiftCertificate = (it: Id<"basket_id" | "gift_certificate_item_id">) =>
    this.send("DELETE", path`/baskets/${it.basket_id}/gift_certificates/${it.gift_certificate_item_id}`);

  getBasketNotes = (it: Id<"basket_id">) => this.read(path`/baskets/${it.basket_id}/notes`);
  addBasketNote = (it: Id<"basket_id">) =>
    this.change(anything, "POST", path`/baskets/${it.basket_id}/notes`);
  deleteBasketNote = (it: Id<"basket_id" | "note_id">) =>
    this.change(anything, "DELETE", path`/baskets/${it.basket_id}/notes/${it.note_id}`);

  getBasketPaymentMethods = (it: Id<"basket_id">) =>
    this.read(path`/baskets/${it.basket_id}/payment_methods`);
  addBasketPaymentInstrument = (it: Id<"basket_id"> & Document<"payment_instrument">) =>
    this.send("POST", path`/baskets/${it.basket_id}/payment_instruments`, it.payment_instrument);
  patchBasketPaymentInstrument = (
    it: Id<"basket_id" | "payment_instrument_id"> & Document<"payment_instrument">,
  ) =>
    this.send(
      "PATCH",
      path`/baskets/${it.basket_id}/payment_instruments/${it.payment_instrument_id}`,
      it.payment_instrument,
    );
  deleteBasketPaymentInstrument = (it: Id<"basket_id" | "payment_instrument_id">) =>
    this.send("DELETE", path`/baskets/${it.basket_id}/payment_instruments/${it.payment_instrument_id}`);

  patchBasketPriceAdjustment = (it: Id<"basket_id"> & Document<"price_adjustment">) =>
    this.send("PATCH", path`/baskets/${it.basket_id}/price_adjustments`, it.price_adjustment);
  updateBasketPriceAdjustment = (
    it: Id<"basket_id" | "price_adjustment_id"> & Document<"price_adjustment">,
  ) =>
    this.send(
      "POST",
      path`/baskets/${it.basket_id}/price_adjustments/${it.price_adjustment_id}`,
      it.price_adjustment,
    );
  deleteBasketPriceAdjustment = (it: Id<"basket_id" | "price_adjustment_id">) =>
    this.send("DELETE", path`/baskets/${it.basket_id}/price_adjustments/${it.price_adjustment_id}`);

  /**
   * The flag is always written out: leaving out `use_as_shipping` gives "?use_as_shipping=false".
   */
  putBasketBillingAddress = (it: Id<"basket_id"> & Document<"address"> & { use_as_shipping?: boolean }) =>
    this.send(
      "PUT",
      path`/baskets/${it.basket_id}/billing_address?use_as_shipping=${it.use_as_shipping ?? false}`,
      it.address,
    );
  /**
   * Sends no body: the saved address is named in the query. For basket "b1" and address "home"
   * that is "/baskets/b1/billing_address?use_as_shipping=false&customer_address_id=home".
   */
  putBasketBillingExistingAddress = (
    it: Id<"basket_id" | "customer_address_id"> & { use_as_shipping?: boolean },
  ) =>
    this.send(
      "PUT",
      path`/baskets/${it.basket_id}/billing_address?use_as_shipping=${it.use_as_shipping ?? false}&customer_address_id=${it.customer_address_id}`,
    );

  createBasketShipment = (it: Id<"basket_id"> & Document<"shipment">) =>
    this.send("POST", path`/baskets/${it.basket_id}/shipments`, it.shipment);
  patchBasketShipment = (it: Id<"basket_id" | "shipment_id"> & Document<"shipment">) =>
    this.send("PATCH", path`/baskets/${it.basket_id}/shipments/${it.shipment_id}`, it.shipment);
  deleteBasketShipment = (it: Id<"basket_id" | "shipment_id">) =>
    this.send("DELETE", path`/baskets/${it.basket_id}/shipments/${it.shipment_id}`);
  /**
   * `putShippingAddressToBag` ends here too, so a change to this path or its default also affects
   * the app's checkout.
   */
  putBasketShipmentShippingAddress = (
    it: Id<"basket_id" | "shipment_id"> & Document<"order_address"> & { use_as_billing?: boolean },
  ) =>
    this.send(
      "PUT",
      path`/baskets/${it.basket_id}/shipments/${it.shipment_id}/shipping_address?use_as_billing=${it.use_as_billing ?? false}`,
      it.order_address,
    );
  /**
   * As with billing, a saved address is named in the query and the body stays empty.
   */
  putBasketShipmentExistingShippingAddress = (
    it: Id<"basket_id" | "shipment_id" | "customer_address_id"> & { use_as_billing?: boolean },
  ) =>
    this.send(
      "PUT",
      path`/baskets/${it.basket_id}/shipments/${it.shipment_id}/shipping_address?use_as_billing=${it.use_as_billing ?? false}&customer_address_id=${it.customer_address_id}`,
    );
  putBasketShipmentShippingMethod = (it: Id<"basket_id" | "shipment_id"> & Document<"shipping_method">) =>
    this.send(
      "PUT",
      path`/baskets/${it.basket_id}/shipments/${it.shipment_id}/shipping_method`,
      it.shipping_method,
    );
  /**
   * `getShippingMethods` calls this with the shipment "me", so both get the same judged list.
   */
  getBasketShipmentShippingMethods = (it: Id<"basket_id" | "shipment_id">) =>
    this.ask(shippingMethods, path`/baskets/${it.basket_id}/shipments/${it.shipment_id}/shipping_methods`);

  // Orders

  postCreateOrder = ({ basketId }: Id<"basketId">) =>
    this.change(shopOrder, "POST", "/orders", { basket_id: basketId });
  getOrder = ({ orderNumber }: Id<"orderNumber">) => this.ask(shopOrder, path`/orders/${orderNumber}`);
  /**
   * Pays an order with a saved card: the card is named by its id, and only the security code comes
   * from the shopper.
   */
  patchOrderPaymentInstrument = (
    it: Id<"orderNumber" | "orderPaymentInstrumentId" | "customerPaymentInstrumentId" | "cvv"> & {
      amount?: number;
    },
  ) =>
    this.change(
      accepted,
      "PATCH",
      path`/orders/${it.orderNumber}/payment_instruments/${it.orderPaymentInstrumentId}`,
      {
        customer_payment_instrument_id: it.customerPaymentInstrumentId,
        amount: it.amount,
        payment_card: { security_code: it.cvv },
      },
    );
  /**
   * A guest has no saved card to refer to, so the card's details go along. The two ids are taken
   * out first because they belong in the path, not in the card's body.
   */
  patchOrderPaymentInstrumentAsAGuest = ({
    orderNumber,
    orderPaymentInstrumentId,
    ...payment
  }: Id<"orderNumber" | "orderPaymentInstrumentId"> & Omit<CardPaymentRecord, "customParams">) =>
    this.change(
      accepted,
      "PATCH",
      path`/orders/${orderNumber}/payment_instruments/${orderPaymentInstrumentId}`,
      cardPaymentBody(payment),
    );
  addOrderPaymentInstrument = (it: Id<"order_no"> & Document<"payment_instrument">) =>
    this.change(accepted, "POST", path`/orders/${it.order_no}/payment_instruments`, it.payment_instrument);
  /**
   * Judged by `accepted`, so the answer must be an object, whereas deleting a customer's saved
   * card takes whatever comes.
   */
  deleteOrderPaymentInstrument = (it: Id<"order_no" | "payment_instrument_id">) =>
    this.change(
      accepted,
      "DELETE",
      path`/orders/${it.order_no}/payment_instruments/${it.payment_instrument_id}`,
    );
}
