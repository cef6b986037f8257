/*
 * Checks which HTTP requests the connector makes and how it judges the answers, with no network in
 * between. Each test gets a connector from `connect`, which puts a recording function in place of
 * the global `fetch`, calls some methods, and compares the recorded methods, paths, bodies and
 * tokens with the expected ones. The replacement is global and isn't put back, so the latest
 * `connect` decides where requests are listed and what answers them: a test awaits one connector's
 * calls before it makes the next.
 */
import { OcapiConnector, type OcapiConnectorOptions } from "./OcapiConnector";

/**
 * `body` is the parsed JSON, or an empty text for a request without one; `token` is null when no
 * authorization header was sent.
 */
type Sent = { method: string; path: string; body: unknown; token: string | null };

/**
 * One document answers every row of the address table, so it carries ids under several names at
 * once.
 */
const anyDocument = { id: "1", customer_id: "42", basket_id: "B1", order_no: "7" };

/** A connector whose requests are listed, and answered with a document of any kind unless told otherwise. */
function connect(options: Partial<OcapiConnectorOptions> = { appId: "app" }, answer: unknown = anyDocument) {
  const sent: Sent[] = [];
  globalThis.fetch = async (input, init) => {
    // A Request evens out the forms that `fetch` accepts: a text, a URL or a Request, with or
    // without `init`, all give a method, a full address and headers.
    const request = new Request(input, init);
    // A request without a body reads as an empty text. The `&&` below keeps that as it is, because
    // JSON.parse would throw on it.
    const body = await request.text();
    // The cut text has no slash at its end while the connector's base address has one, so a
    // doubled slash would show in the listed path.
    sent.push({
      method: request.method,
      path: request.url.replace("https://proxy.test/api", ""),
      body: body && JSON.parse(body),
      token: request.headers.get("authorization"),
    });
    // Made anew for each request, since the body of a Response can be read only once.
    return Response.json(answer);
  };
  // Given options replace the default `{ appId: "app" }` as a whole, so leaving out `appId` gives
  // a connector without one. Passing undefined keeps the default.
  return { ocapi: new OcapiConnector({ baseURL: "https://proxy.test/api/", ...options }), sent };
}

type Ask = (ocapi: OcapiConnector) => Promise<unknown>;

// The first field of a row is both the test's name and the one request expected, query included
// and in that order.
test.each<[string, Ask]>([
  ["GET /ocapi-bag/app/customers/42/baskets", (o) => o.getAllCustomerBags({ customerId: "42" })],
  [
    "GET /ocapi-account/app/customers/42/addresses?start=0&count=10",
    (o) => o.getCustomerAddresses({ customerId: "42", start: 0, count: 10 }),
  ],
  [
    "GET /ocapi-account/app/customers/42/orders?count=200",
    (o) => o.getCustomerOrderHistory({ customerId: "42", count: 200 }),
  ],
  ["GET /ocapi-bag/app/baskets/B1/payment_methods", (o) => o.getPaymentMethods({ basketId: "B1" })],
  [
    "GET /ocapi-checkout/app/baskets/B1/shipments/me/shipping_methods",
    (o) => o.getShippingMethods({ basketId: "B1" }),
  ],
  [
    "PUT /ocapi-checkout/app/baskets/B1/billing_address?use_as_shipping=false",
    (o) => o.putBasketBillingAddress({ basket_id: "B1", address: {} }),
  ],
  [
    "PUT /ocapi-checkout/app/baskets/B1/shipments/me/shipping_address?use_as_billing=true",
    (o) => o.putShippingAddressToBag({ basketId: "B1", billingAddressSame: true }),
  ],
  ["GET /ocapi-checkout/app/orders/7", (o) => o.getOrder({ orderNumber: "7" })],
  ["POST /ocapi-controller/app/gift_certificate", (o) => o.postGiftCertificate({ code: "x" })],
  ["GET /ocapi-account/app/stores/3", (o) => o.getStoreDetail("3")],
  [
    "GET /ocapi-catalog/app/products/(a,b)?all_images=true",
    (o) => o.productDetails("(a,b)", { all_images: true, expand: undefined }),
  ],
  ["GET /ocapi-catalog/app/categories/()", (o) => o.getMultipleCategories({})],
])("%s", async (request, ask) => {
  const { ocapi, sent } = connect();
  await ask(ocapi);
  // The whole list is compared, so a second request would fail the test as well as a wrong one.
  expect(sent.map(({ method, path }) => `${method} ${path}`)).toEqual([request]);
});

// Unescaped, a slash would add a path segment, a question mark would start the query and a hash
// would cut off the rest: "x/baskets" would then point below the address "x".
test.each([
  ["Casa/Oficina?", "Casa%2FOficina%3F"],
  ["mi casa #2", "mi%20casa%20%232"],
  ["x/baskets", "x%2Fbaskets"],
])("an address named %p is changed itself, and nothing else", async (addressName, inPath) => {
  const { ocapi, sent } = connect();
  await ocapi.deleteCustomerAddress({ customerId: "42", addressName });
  expect(sent[0]?.path).toBe(`/ocapi-account/app/customers/42/addresses/${inPath}`);
});

test("the token goes with every request but those for the catalogue, and leaves with the client", async () => {
  const { ocapi, sent } = connect();
  ocapi.setToken("Bearer t");

  await ocapi.getCustomer("42");
  await ocapi.getCategories({ levels: 4 });
  await ocapi.getCustomer("42");
  // The customer is asked for before and after the categories, which shows that the request
  // without a token doesn't drop it for later ones.
  expect(sent.map(({ token }) => token)).toEqual(["Bearer t", null, "Bearer t"]);

  // The address leads to the same place as before and only the app id differs; that is enough for
  // the token to go.
  ocapi.reconfigureClient({ baseURL: "https://proxy.test/api", appId: "other" });
  expect(ocapi.hasToken()).toBe(false);
  expect(await ocapi.currentUser()).toBeNull();
  // Still the three requests from above: without a token, the current user is null and nobody is
  // asked.
  expect(sent).toHaveLength(3);
});

test("without an app id the shop API is asked directly, with the client's id first", async () => {
  const { ocapi, sent } = connect({ site: "MX", client_id: "me" });
  await ocapi.getStores({ count: 100 });
  expect(sent[0]?.path).toBe("/s/Sites-MX-Site/dw/shop/v21_2/stores?client_id=me&count=100");
});

test("a card pays as a credit card unless told otherwise; own fields replace those of the same name", async () => {
  const { ocapi, sent } = connect();
  const card = {
    basketId: "B1",
    cardNumber: "4111",
    cvv: "123",
    expiryMonth: 3,
    expiryYear: 2030,
    amount: 5,
  };

  await ocapi.postCreditCardToBag(card);
  // `amount` is in both the card and the own fields, and 7 must win over 5; `c_installments` has
  // no counterpart and is simply added.
  await ocapi.postCreditCardToBag({ ...card, customParams: { amount: 7, c_installments: 6 } });

  // The card's fields travel under other names than the caller uses, such as `cvv` as
  // `security_code`, and the month stays the number 3.
  const payment_card = { number: "4111", security_code: "123", expiration_month: 3, expiration_year: 2030 };
  const body = { amount: 5, payment_card, payment_method_id: "CREDIT_CARD" };
  expect(sent.map((request) => request.body)).toEqual([body, { ...body, amount: 7, c_installments: 6 }]);
});

const customerId = "42";
/**
 * Shared by two rows below: the customer's adds the id of a stored payment instrument, the guest's
 * sends it as it is.
 */
const payment = { orderNumber: "7", orderPaymentInstrumentId: "1", cvv: "123" };

test.each<[string, Ask]>([
  ["another name", (o) => o.updateCustomer({ customer_id: customerId, first_name: "Ana" })],
  ["a new address", (o) => o.postCustomerAddress({ customerId, addressLabel: "1" })],
  ["a changed address", (o) => o.patchCustomerAddress({ customerId, addressName: "1" })],
  ["a way to ship", (o) => o.putShippingMethod({ basketId: "B1", id: "standard" })],
  ["a paid order", (o) => o.patchOrderPaymentInstrument({ ...payment, customerPaymentInstrumentId: "1" })],
  ["a guest's paid order", (o) => o.patchOrderPaymentInstrumentAsAGuest(payment)],
])(
  "%s is done though the shop says nothing of it; a page in place of its answer proves nothing",
  async (_, ask) => {
    // An empty object lacks every id, yet it has to pass. The undefined options keep the default
    // app id.
    await expect(ask(connect(undefined, {}).ocapi)).resolves.toEqual({});
    // Response.json writes the page as a JSON string, which parses without trouble, so it is the
    // kind of value that must be refused here.
    await expect(ask(connect(undefined, "<html>").ocapi)).rejects.toThrow("Invalid api response");
  },
);

test("the shop's categories hang from a root that needs no id", async () => {
  const { ocapi } = connect(undefined, { categories: [{ id: "el-marvosa" }] });
  // The answer has no id beside its categories and has to come through unchanged.
  expect(await ocapi.getCategories({ levels: 4 })).toEqual({ categories: [{ id: "el-marvosa" }] });
});
