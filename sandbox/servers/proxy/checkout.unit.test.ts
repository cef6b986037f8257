/*
 * Drives the checkout from end to end, partly over requests to the app and partly on the sandbox's
 * `world` itself. Each test gets a fresh sandbox and new tokens for two customers, so changes to
 * stock, balances and baskets do not carry over. The tests follow a basket across two APIs to a
 * paid order, hold a store card to its limit, keep customers apart, carry a guest's bag through
 * sign-in and check the sample orders.
 */
import { createSandbox, type Sandbox } from "../../server.ts";

const ANA = "abAna0001";
const PASSWORD = "Marvosa#2027";
const BASKETS = "/shopper/checkout/shopper-baskets/v1/organizations/sandbox/baskets";
const CHECKOUT = "/api/ocapi-checkout/app1";

type Json = Awaited<ReturnType<Response["json"]>>;
type Answer = { status: number; body: Json };

let sandbox: Sandbox;
let tokens: Record<"ana" | "bruno", string>;
beforeEach(() => {
  sandbox = createSandbox("http://sandbox.test");
  const { sessions } = sandbox.world;
  // A failed login gives an empty token, which `send` takes as no session, so the requests made
  // with it go out without one.
  const tokenOf = (name: string) => sessions.login(`${name}@marvosa.test`, PASSWORD)?.token ?? "";
  tokens = { ana: tokenOf("ana"), bruno: tokenOf("bruno") };
});

async function send(token: string, method: string, path: string, body?: unknown): Promise<Answer> {
  // Paths of the shopper API get the site as a query; the others go out as they are and may bring
  // a query of their own.
  const address = path.startsWith("/shopper") ? `${path}?siteId=marvosa-MX` : path;
  const answer = await sandbox.app.request(address, {
    method,
    headers: { "content-type": "application/json", ...(token && { authorization: `Bearer ${token}` }) },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  // An answer without readable JSON becomes an empty object, so that the status can still be
  // checked.
  return { status: answer.status, body: await answer.json().catch(() => ({})) };
}

const plenty = () =>
  [...sandbox.world.catalogue.products.values()]
    .flatMap((product) => (product.promotions.length ? [] : product.skus))
    .find((sku) => sku.stock > 3 && sku.price > 200) ?? { id: "", stock: 0, price: 0 };

const address = { first_name: "Ana", last_name: "Torres", address1: "Cedros 118", postal_code: "06170" };
/**
 * The year is counted from today, so the card does not run out as time passes. The spaces in the
 * number are on purpose: a number typed in groups has to be accepted.
 */
const card = {
  number: "4111 1111 1111 1111",
  holder: "Ana Torres",
  expiration_month: 12,
  expiration_year: new Date().getUTCFullYear() + 2,
  security_code: "123",
};

test("a basket filled by one API is paid through the other and becomes an order", async () => {
  const ana = (method: string, path: string, body?: unknown) => send(tokens.ana, method, path, body);
  const sku = plenty();
  // Kept as a number before the order, because the sku object may be the very one whose stock goes
  // down.
  const stock = sku.stock;

  const { basketId } = (await ana("POST", BASKETS, {})).body;
  const filled = await ana("POST", `${BASKETS}/${basketId}/items`, [{ productId: sku.id, quantity: 2 }]);
  expect(filled.body).toMatchObject({
    productItems: [{ productId: sku.id, quantity: 2, priceAfterOrderDiscount: sku.price * 2 }],
    productTotal: sku.price * 2,
  });

  const steps = `${CHECKOUT}/baskets/${basketId}`;
  // Ordering too early must be refused and leave the basket usable, since the same one is ordered
  // further down.
  const early = await ana("POST", `${CHECKOUT}/orders`, { basket_id: basketId });
  expect(early.body.fault.type).toBe("ShippingAddressRequiredException");
  await ana("PUT", `${steps}/shipments/me/shipping_address?use_as_billing=true`, address);
  await ana("PUT", `${steps}/shipments/me/shipping_method`, { id: "standard" });
  // Differs from the good number in the last digit alone, so a check of the length would not catch
  // it.
  const wrongCard = {
    payment_method_id: "CREDIT_CARD",
    payment_card: { ...card, number: "4111111111111112" },
  };
  const refused = await ana("POST", `${steps}/payment_instruments`, wrongCard);
  expect(refused).toMatchObject({
    status: 400,
    body: { fault: { type: "InvalidPaymentMethodIdException" } },
  });
  const ready = await ana("POST", `${steps}/payment_instruments`, {
    payment_method_id: "CREDIT_CARD",
    payment_card: card,
  });
  // The answer must not repeat the card number; its first four digits stand for the whole here.
  expect(JSON.stringify(ready.body)).not.toContain("4111");

  const order = (await ana("POST", `${CHECKOUT}/orders`, { basket_id: basketId })).body;
  expect(order).toMatchObject({ status: "created", order_total: ready.body.order_total });
  const [instrument] = order.payment_instruments;
  const paid = await ana(
    "PATCH",
    `${CHECKOUT}/orders/${order.order_no}/payment_instruments/${instrument.payment_instrument_id}`,
    { amount: order.order_total, payment_card: card },
  );
  expect(paid.body.status).toBe("new");

  // Placing the order uses up the basket, and the two pieces leave the stock: with 10 before, 8
  // remain.
  expect((await ana("GET", `${BASKETS}/${basketId}`)).status).toBe(404);
  expect(sandbox.world.catalogue.find(sku.id)?.sku?.stock).toBe(stock - 2);
  const history = await ana("GET", `/api/ocapi-account/app1/customers/${ANA}/orders?count=200`);
  expect(history.body.data[0].order_no).toBe(order.order_no);
});

test("an order on the store card raises its balance, and one beyond its credit is refused whole", () => {
  const { baskets, cards, catalogue, orders } = sandbox.world;
  const own = cards.of(ANA).find((candidate) => candidate.status === "ACTIVE");
  if (!own) throw new Error("Ana has no active card");
  const sku = plenty();
  // Works on the `world` directly, so no addresses or shipping method are needed: those are
  // demanded by the order route and not by `orders.place`.
  const pay = () => {
    const basket = baskets.create(ANA);
    baskets.addItems(basket, [{ productId: sku.id, quantity: 1 }]);
    return orders.place(basket, { method: "MARVOSA_CARD", lastDigits: own.number.slice(-4) });
  };
  // With a price of 300 the limit is 300 as well. The first order uses up that credit, and a
  // second of the same size would take the balance to 600, so it has to be refused.
  own.balance = 0;
  own.limit = sku.price;

  const order = pay();
  expect(own.balance).toBeGreaterThan(0);
  expect(order).toMatchObject({ order_total: own.balance });
  const stock = catalogue.find(sku.id)?.sku?.stock;
  expect(pay()).toMatchObject({ refused: "bad-request" });
  // Refused whole means that the stock is as it was before the second try.
  expect(catalogue.find(sku.id)?.sku?.stock).toBe(stock);
});

// The paths are functions because the table is built before `beforeEach` has made a sandbox; the
// last row reads an order number from it and has to wait for the test to run.
test.each([
  ["GET", (basket: string) => `${BASKETS}/${basket}`],
  ["POST", (basket: string) => `${BASKETS}/${basket}/items`],
  ["GET", (basket: string) => `/api/ocapi-bag/app1/baskets/${basket}`],
  ["PUT", (basket: string) => `${CHECKOUT}/baskets/${basket}/billing_address`],
  ["GET", () => `/api/ocapi-account/app1/customers/${ANA}`],
  ["PATCH", () => `/api/ocapi-account/app1/customers/${ANA}`],
  ["GET", () => `/api/ocapi-account/app1/customers/${ANA}/orders`],
  ["GET", () => `${CHECKOUT}/orders/${sandbox.world.orders.of(ANA)[0]?.order_no}`],
])("%s of somebody else's things is not found, and refused without a session: %p", async (method, path) => {
  const { id } = sandbox.world.baskets.create(ANA);
  // A GET request may not carry a body, so one is sent with the other methods alone.
  const body = method === "GET" ? undefined : {};
  // With a session of his own Bruno gets a 404, as if the thing did not exist; without a session
  // the same request ends at 401.
  expect((await send(tokens.bruno, method, path(id), body)).status).toBe(404);
  expect((await send("", method, path(id), body)).status).toBe(401);
});

test("the guest's bag follows them through the sign-in", async () => {
  const { sessions, baskets } = sandbox.world;
  const guest = sessions.openGuest("11111111-2222-4333-8444-555555555555");
  const sku = plenty();
  baskets.addItems(baskets.create(guest.customerId), [{ productId: sku.id, quantity: 1 }]);
  // The guest session's id is passed to the login, which ties the new session to that guest. The
  // merge names no source basket, so the server has to find the guest's by this link.
  const signedIn = sessions.login("carla@marvosa.test", PASSWORD, guest.id);
  // Creating the target is allowed because the customer may have no basket yet. The single piece
  // in the answer shows that the guest's line came over once.
  const merged = await send(signedIn?.token ?? "", "POST", `${BASKETS}/actions/merge`, {
    createDestinationBasket: true,
    productItemMergeMode: "sum_quantities",
  });
  expect(merged.body.productItems).toMatchObject([{ productId: sku.id, quantity: 1 }]);
});

test("the sample history has every kind of order", () => {
  const orders: Json[] = sandbox.world.orders.of(ANA);
  // Reads the shipping method of each order's first shipment. Comparing sets asks for exactly
  // these three kinds, whatever their number or order.
  const kinds = orders.map(({ shipments: [first] }) => first.shipping_method.id);
  expect(orders.length).toBeGreaterThanOrEqual(10);
  expect(new Set(kinds)).toEqual(new Set(["standard", "pickup", "curbside"]));
  expect(orders.filter((order) => order.status === "failed")).toHaveLength(1);
  expect(orders.some((order) => order.product_items.length === 5)).toBe(true);
  expect(orders.some((order) => order.c_trackingData?.length === 2)).toBe(true);
  expect(orders.some((order) => order.bonus_discount_line_items?.length)).toBe(true);
});
