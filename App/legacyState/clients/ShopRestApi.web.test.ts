/*
 * Checks the client from outside: a fake fetch records each outgoing request and gives a reply the
 * test can choose. The table compares method, URL and body of typical operations, while the later
 * tests cover authorization, session renewal and failures. One client is shared by all tests; the
 * recorded requests and the reply are reset before each.
 */
import { registerUnauthorizedHandler } from "@domain/clients/unauthorized";
import { ShopRestApi } from "./ShopRestApi";

const client_id = process.env.EXPO_PUBLIC_LEGACY_COMMERCE_CLIENT_ID;
/**
 * Cut off the recorded URLs, so that expectations start with the group, as in "GET
 * catalog/development/...".
 */
const base = `${process.env.EXPO_PUBLIC_LEGACY_COMMERCE_API}/ocapi-`;
const client = ShopRestApi.create();
let sent: Request[];
let answer: () => Promise<Response>;

beforeEach(() => {
  sent = [];
  answer = async () => Response.json({});
  // The client's requests end in the global fetch here. The reply function is looked up per call,
  // so a test can replace it midway.
  globalThis.fetch = (input, init) => {
    sent.push(new Request(input, init));
    return answer();
  };
});

const card = { cardNumber: "4111111111111111", cardHolderName: "Ana", expMonth: "March", expYear: "2031" };
/**
 * What the form card above must become: the month name as 3, the year as a number, and the brand
 * worked out from the card number.
 */
const sentCard = {
  number: "4111111111111111",
  holder: "Ana",
  expiration_month: 3,
  expiration_year: 2031,
  card_type: "Visa",
};
/**
 * The ampersand and spaces prove that values are escaped: an unescaped "&" would end the parameter
 * early.
 */
const refinements = [
  { key: "c_brand", value: "Alba & Co" },
  { key: "price", value: "(0..100)" },
];
const other = [{ key: "locale", value: "es-MX" }];

test.each([
  [
    "the position of each refinement, and no sort",
    () => client.getProducts({ query: "vestido", count: 5, refinements }),
    `GET catalog/development/product_search?client_id=${client_id}&q=vestido&count=5&refine_1=c_brand%3DAlba%20%26%20Co&refine_2=price%3D(0..100)`,
    undefined,
  ],
  [
    "a list of products as one",
    () => client.getProductDetails({ productId: "(a/1,b)", all_images: true }),
    `GET catalog/development/products/(a%2F1,b)?client_id=${client_id}&all_images=true`,
    undefined,
  ],
  [
    "two levels of categories",
    () => client.getSubCategories({}),
    `GET catalog/development/categories/root?client_id=${client_id}&levels=2`,
    undefined,
  ],
  [
    "an address whose name would lead elsewhere",
    () => client.delCustomerAddress({ customerId: "ana", addressName: "../baskets?x#1" }),
    `DELETE account/development/customers/ana/addresses/..%2Fbaskets%3Fx%231?client_id=${client_id}`,
    undefined,
  ],
  [
    "a card to keep, without its security code",
    () => client.saveCreditCard({ customerId: "ana", ...card, cvv: "123" }),
    `POST account/development/customers/ana/payment_instruments?client_id=${client_id}`,
    { payment_card: sentCard, payment_method_id: "CREDIT_CARD" },
  ],
  [
    "a card to pay with, by the first letters of its month",
    () => client.postCreditCardToBag({ basketId: "b1", ...card, expMonth: "Mar", cvv: "123", amount: 10 }),
    `POST checkout/development/baskets/b1/payment_instruments?client_id=${client_id}`,
    { amount: 10, payment_card: { ...sentCard, security_code: "123" }, payment_method_id: "CREDIT_CARD" },
  ],
  [
    "more parameters in the query, never in the body",
    () => client.patchBagItem({ basketId: "b1", itemId: "i1", productId: "p1", quantity: 2, other }),
    `PATCH bag/development/baskets/b1/items/i1?client_id=${client_id}&locale=es-MX`,
    { product_id: "p1", quantity: 2 },
  ],
  [
    "the client id in the body alone",
    () => client.resetPassword({ customerId: "ana" }),
    "POST account/development/customers/ana/password_reset",
    { client_id },
  ],
  [
    "no client id at all",
    () => client.patchPassword({ customerId: "ana", currentPassword: "old", newPassword: "new" }),
    "PUT account/development/customers/ana/password",
    { current_password: "old", password: "new" },
  ],
])("sends %s", async (_what, call, request, body) => {
  // The default reply is an empty JSON object with status 200, hence ok and empty data.
  expect(await call()).toMatchObject({ ok: true, data: {} });
  // Comparing the whole list also fails the test if a call sends more than one request.
  expect(sent.map(({ method, url }) => `${method} ${url.replace(base, "")}`)).toEqual([request]);
  // A request without a body gives empty text, which JSON.parse would reject, so it counts as
  // undefined.
  const text = await sent[0]?.text();
  expect(text ? JSON.parse(text) : undefined).toEqual(body);
});

test("the token goes as it is, a login as its pair", async () => {
  await client.getBag({ basketId: "b1", token: "Bearer t" });
  // The token is passed to show that the login ignores it. The empty password still produces a
  // pair, ending in the colon.
  await client.postLogin({ username: "ana@marvosa.test", password: "", token: "Bearer t" });
  expect(sent.map(({ headers }) => headers.get("authorization"))).toEqual([
    "Bearer t",
    `Basic ${btoa("ana@marvosa.test:")}`,
  ]);
});

test("a refused token is renewed, a refused password is an answer", async () => {
  const renewSession = jest.fn(async () => {});
  registerUnauthorizedHandler(renewSession);
  // Each request is refused from here on, also after the renewal, so the single call counted below
  // shows that renewal isn't repeated.
  answer = async () => Response.json({}, { status: 401 });
  expect(await client.postLogin({ username: "ana@marvosa.test", password: "wrong" })).toMatchObject({
    ok: false,
  });
  // Has to be checked before the token request, which does trigger the handler.
  expect(renewSession).not.toHaveBeenCalled();
  await client.getBag({ basketId: "b1", token: "Bearer old" });
  expect(renewSession).toHaveBeenCalledTimes(1);
});

test("a refusal and a dead line are answers too", async () => {
  answer = async () => Response.json({ fault: { message: "No" } }, { status: 404 });
  expect(await client.getBag({})).toMatchObject({ ok: false, data: { fault: { message: "No" } } });
  // Fetch rejects with a TypeError when the network fails. There is no response then, so the
  // answer has undefined data and empty headers.
  answer = () => Promise.reject(new TypeError("offline"));
  expect(await client.getBag({})).toEqual({ ok: false, data: undefined, headers: {} });
});
