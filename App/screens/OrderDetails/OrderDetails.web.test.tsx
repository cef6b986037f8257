/*
 * Opens the order screen on orders of a signed-in sandbox customer and checks the text it renders.
 * Each test picks an order by a predicate, edits it in the sandbox, and then lets the screen load
 * it through the app's own client. Faults and edits therefore have to be in place before the
 * answer arrives. Many cases strip or replace fields, to show that the screen copes with
 * incomplete orders and with values it has no text for.
 */
import "../../../scripts/jest/spanish";
import type { ShopOrder, ShopProductItem } from "@domain/clients/ocapi.types";
import { queryClient } from "@domain/queryClient";
import { Routes } from "@routes/RootNavigation";
import { fireEvent, screen } from "@testing-library/react";
import { leftOut } from "../../../scripts/jest/leftOut";
import { openScreens } from "../../../scripts/jest/openScreens";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { OrderDetailsContainer } from "./OrderDetailsContainer";

let sandbox: Sandbox;
let orders: ShopOrder[];

beforeEach(async () => {
  sandbox = openSandbox();
  // The query cache is shared between tests; an order cached earlier would otherwise be shown in
  // place of the edited one.
  queryClient.clear();
  const { customerId } = await signIn(sandbox);
  // The tests count on these being the sandbox's own objects: they are edited in place, and the
  // screen then loads the edits.
  orders = sandbox.world.orders.of(customerId) as ShopOrder[];
});

/** The first order that fits, changed before the shopper opens it. */
function openOrder(fits: (order: ShopOrder) => unknown, changes: Partial<ShopOrder> = {}) {
  const order = orders.find(fits) as ShopOrder;
  // The merge is shallow, so a given `shipments` or `product_items` replaces the whole list. If no
  // order fits, this throws and the test ends here.
  Object.assign(order, changes);
  openScreens({ [Routes.OrderDetails]: OrderDetailsContainer }, { params: { orderNumber: order.order_no } });
  return order;
}

/**
 * An order without shipments or without a shipping method also counts as sent, because the
 * optional chain ends in undefined.
 */
const isSent = ({ shipments }: ShopOrder) => !shipments?.[0]?.shipping_method?.c_storePickupEnabled;
const isCollected = (order: ShopOrder) => !isSent(order);

test("each line stands under the parcel that brings it, the rest below", async () => {
  const { product_items: lines = [] } = openOrder(({ product_items }) => product_items?.length === 4);
  await screen.findByText(/Número de pedido/);
  // Position 0 stands for the tracking button and 1 to 4 for the lines, so page order can be
  // compared as numbers. Elements with other labels give -1 and are filtered out.
  const names = ["Seguir mi pedido", ...lines.map(({ product_name = "" }) => product_name)];
  const shown = [...document.querySelectorAll('[role="group"], [role="button"]')]
    .map((element) => names.indexOf(element.getAttribute("aria-label") ?? ""))
    .filter((position) => position >= 0);
  expect(shown).toEqual([0, 1, 2, 0, 3, 4]);
});

// The expected discount adds the adjustments to what was taken off shipping: 100 + 50 + (150 - 0)
// = 300. Shipping charged above its method's price (150 against 50) takes nothing away from the
// 100. In floating point -0.1 - 0.2 + 0.3 is not quite zero, and such a remainder must not produce
// a row.
test.each([
  ["what was taken off the order and its shipping", [-100, -50], 150, 0, "-$300.00"],
  ["a shipping that cost more than its method", [-100], 50, 150, "-$100.00"],
  ["trifles that make nothing", [-0.1, -0.2, 0.3], 0, 0, undefined],
])("the discount: %s", async (_, adjustments, price, shipping_total, discount) => {
  const shipping_method = { id: "standard", price };
  openOrder(isSent, {
    order_price_adjustments: adjustments.map((amount) => ({ price: amount })),
    shipments: [{ shipment_id: "me", shipping_method, shipping_total }],
  });
  fireEvent.click(await screen.findByTestId("order-details-summary-header"));
  const row = screen.queryByText("Descuento")?.parentElement;
  // Without a discount both sides are undefined, which asserts that there is no such row.
  expect(row?.textContent).toBe(discount && `Descuento${discount}`);
});

// The former price appears when it is above the line's price. `price` covers the whole line while
// `c_originalPrice` is for one piece, so 2700 for three pieces at 900 is no discount.
test.each<[string, Partial<ShopProductItem>, string]>([
  ["a discount", { c_originalPrice: 1200, price: 900 }, "Antes $1,200.00$900.00"],
  ["none", { c_originalPrice: 900, price: 900 }, "$900.00"],
  ["the price of one piece, which is none", { c_originalPrice: 900, price: 2700, quantity: 3 }, "$2,700.00"],
  ["a chosen gift", { c_originalPrice: 900, price: 0, bonus_discount_line_item_id: "offer" }, "GRATIS"],
])("a line with %s", async (_, line, prices) => {
  const item = { item_id: "1", product_id: "2", product_name: "Reloj", quantity: 1, ...line };
  // The offer without an id guards against a false match: a line without an offer id would equal
  // it if undefined were compared with undefined.
  openOrder(isSent, { product_items: [item], bonus_discount_line_items: [{}, { id: "offer" }] });
  const quantity = await screen.findByText(`Cantidad: ${item.quantity}`);
  expect(quantity.nextElementSibling?.textContent).toBe(prices);
});

const ids = ["item_id", "product_id", "shipment_id", "payment_instrument_id", "payment_method_id"];
const amounts = ["price", "product_sub_total", "shipping_total", "tax_total", "order_total"];
const collected = ["Click & Collect", "Lugar de recolección"];

// Each row gives the case, the order to pick, the fields cut from the answer, the texts that must
// remain and a pattern that must not appear.
test.each<[string, (order: ShopOrder) => unknown, string[], string[], RegExp]>([
  [
    "ids, nor the quantity of one piece",
    isSent,
    [...ids, "quantity"],
    ["Elementos (1)Reloj", "Cantidad: 1$900.00", "Envío a domicilio\n$4,447.50", " **** "],
    /SKU/,
  ],
  ["the id of its shipping method", isSent, ["id"], ["Envío a domicilio\n$4,447.50"], /GRATIS/],
  ["that of a collection", isCollected, ["id"], collected, /Enviado a/i],
  ["amounts", isSent, amounts, ["Resumen del pedido: Envío", "Cantidad: 1ENVIADO"], /\$/],
])("an order shows without %s", async (_, fits, names, shown, hidden) => {
  // Added before the screen opens, because opening it starts the request that is to be spoiled.
  sandbox.faults.add({ service: "proxy", only: "/orders/", spoil: leftOut(...names) });
  const item = { item_id: "1", product_id: "2", product_name: "Reloj", quantity: 1, price: 900 };
  const { shipments } = openOrder(fits, { product_items: [item], order_price_adjustments: [] });
  // No await stands between opening and these edits, so they are made before an answer can reach
  // the screen. Charge and method price are equal, which leaves no shipping discount.
  Object.assign(shipments?.[0] ?? {}, { shipping_total: 4447.5 });
  Object.assign(shipments?.[0]?.shipping_method ?? {}, { price: 4447.5 });
  await screen.findByText(/Número de pedido/);
  const text = document.body.textContent;
  for (const part of shown) expect(text).toContain(part);
  expect(text).not.toMatch(hidden);
});

const card = { number_last_digits: "4821" };
const paidWith = (instrument: object) => ({ payment_instruments: [instrument] });
// Each row gives the case, the changes, a text that must appear and a pattern that must not. The
// `account.orderDetails` pattern catches a translation key shown raw, which is what i18next
// returns for a key it doesn't know.
test.each<[string, Partial<ShopOrder>, string, RegExp]>([
  ["bought in a store", { shipments: undefined }, "Estado", /Compra en línea|Método de envío|Recogiendo/i],
  ["in a state of the shop's own", { status: "En camino" }, "EN CAMINO", /account\.orderDetails/i],
  [
    "that comes in a way of the shop's own",
    { shipments: [{ shipping_method: { id: "bike", name: "En bicicleta" } }] },
    "En bicicleta",
    /account\.orderDetails/i,
  ],
  [
    "paid with a gift card",
    paidWith({ payment_method_id: "GIFT_CERTIFICATE" }),
    "Tarjeta de regalo",
    /Tarjeta Marvosa/,
  ],
  [
    "paid with a Visa that only its card names",
    paidWith({ payment_method_id: "CREDIT_CARD", payment_card: { ...card, card_type: "Visa" } }),
    "Visa **** 4821",
    /Tarjeta Marvosa/,
  ],
  [
    "paid with a card of no known type",
    paidWith({ payment_method_id: "CREDIT_CARD", payment_card: card }),
    "Tarjeta **** 4821",
    /Tarjeta Marvosa/,
  ],
  ["paid in a way of the shop's own", paidWith({ payment_method_id: "OXXO" }), "OXXO", /Tarjeta Marvosa/],
  [
    "paid with the store's card",
    paidWith({ payment_method_id: "MARVOSA_CARD", payment_card: card }),
    "Tarjeta Marvosa **** 4821",
    /MARVOSA_CARD/,
  ],
])("an order %s", async (_, changes, shown, hidden) => {
  openOrder(isSent, changes);
  await screen.findByText(/Número de pedido/);
  expect(document.body.textContent).toContain(shown);
  expect(document.body.textContent).not.toMatch(hidden);
});

test("an order that can't be loaded is asked for again", async () => {
  // One failure is enough for the button to appear; a silent second attempt would succeed and the
  // button would never be found.
  sandbox.faults.add({ service: "proxy", only: "/orders/", status: 500, times: 1 });
  const { order_no } = openOrder(isSent);
  fireEvent.click(await screen.findByRole("button", { name: "Reintentar" }));
  await screen.findByText(`Número de pedido: ${order_no}`);
});

test.each<[string, () => unknown]>([
  ["that closed for good", () => sandbox.world.places.all.splice(0)],
  ["that can't be had", () => sandbox.faults.add({ service: "proxy", only: "/stores/", status: 503 })],
])("an order shows without a store %s", async (_, takeAway) => {
  // The store has to be gone before the screen opens and looks for it.
  takeAway();
  openOrder(isCollected);
  const directions = await screen.findByRole("button", { name: "Obtener las direcciones" });
  // The button stays in place but is disabled, and the heading that would introduce the store is
  // left out.
  expect(directions.getAttribute("aria-disabled")).toBe("true");
  expect(screen.queryByText("Recogiendo de")).toBeNull();
});
