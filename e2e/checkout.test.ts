/*
 * Takes guests and a customer through the checkout, which runs in a frame inside the app, and
 * breaks it at awkward moments. What the app says is compared with the orders in the sandbox's
 * world: a purchase must be taken once, and its bag must be empty afterwards. Guests get their bag
 * through a changed openGuest, and faults or routes have to be in place before the step they
 * disturb.
 */
import assert from "node:assert/strict";
import { describe, type TestContext, test } from "node:test";
import type { Page } from "playwright-core";
import type { Sandbox } from "../sandbox/server.ts";
import { sampleIds } from "../sandbox/store/catalogue/sampleIds.ts";
import { frameAtRest, openApp } from "./openApp.ts";
import { openCheckout as openCheckoutOfAna } from "./signIn.ts";

const home = {
  first_name: "Inés",
  last_name: "Robles",
  phone: "55 1234 5678",
  postal_code: "06700",
  state_code: "roma norte",
  address1: "Calle Orquídea",
  c_outerNumber: "12",
};

/** Opens the checkout for a guest with one thing in the bag. */
async function openCheckout(t: TestContext, prepare?: (sandbox: Sandbox) => void) {
  const guests: string[] = [];
  const { page, sandbox } = await openApp(t, {
    path: "/action/Checkout",
    expectedErrors: /status of (401|404|500)|ERR_FAILED/,
    prepare(sandbox) {
      const { sessions, baskets } = sandbox.world;
      // The original is taken out first, because its replacement under the same name still calls
      // it.
      const { openGuest } = sessions;
      sessions.openGuest = (id) => {
        const guest = openGuest(id);
        const basket = baskets.create(guest.customerId);
        baskets.addItems(basket, [{ productId: sampleIds.plain, quantity: 1 }]);
        // With the address known from the start, pay can pass the first step without typing one.
        Object.assign(basket, { shippingAddress: home });
        guests.push(guest.customerId);
        return guest;
      };
      // The caller's own preparation comes last and finds the guest's bag already arranged.
      prepare?.(sandbox);
    },
  });
  // The frame is looked up at each use, so this still works after a retry has loaded it anew.
  const checkout = page.frameLocator("iframe[title=web]");
  const goOn = () => checkout.getByRole("button", { name: "Continuar" }).click();
  return {
    page,
    sandbox,
    checkout,
    goOn,
    retry: () => page.getByRole("button", { name: "Reintentar" }).click(),
    // Orders are gathered over all the guests that were opened, so a second order under another
    // guest would show in the count.
    orders: () => guests.flatMap((id) => sandbox.world.orders.of(id)),
    async pay() {
      // A click on a frame that is still moving or loading could miss, so the steps begin once it
      // is at rest.
      await frameAtRest(page);
      await goOn();
      await checkout.getByText("¿Cómo lo quieres recibir?").waitFor();
      await goOn();
      await checkout.getByLabel("Correo").fill("ines@correo.test");
      await checkout.getByLabel("Número de tarjeta").fill("4111 1111 1111 1111");
      await checkout.getByLabel("Vencimiento").fill("12/40");
      await checkout.getByLabel("Titular").fill("Inés Robles");
      await checkout.getByLabel("Código de seguridad").fill("123");
      await checkout.getByRole("button", { name: /^Pagar/ }).click();
    },
  };
}

test("a page that can't be had is asked for again, and the browser's back button knows one checkout", async (t) => {
  const { page, sandbox, checkout, goOn, retry, pay, orders } = await openCheckout(t, ({ faults }) =>
    faults.add({ service: "storefront", only: "Checkout-Begin", status: 500, times: 1 }),
  );
  const historyLength = () => page.evaluate(() => history.length);
  await retry();
  await checkout.getByText("¿A dónde lo enviamos?").waitFor();
  const before = await historyLength();

  // The sessions end between two steps of the checkout, so going on fails and the retry has to
  // recover before the payment.
  sandbox.world.sessions.expireAll();
  await goOn();
  await retry();
  await pay();
  await checkout.getByText("¡Gracias por tu compra!").waitFor();
  // Neither the retry nor the steps may add to the history, or the browser's back button would
  // lead through old checkouts.
  assert.equal(await historyLength(), before);
  assert.equal(orders().length, 1);
});

/** Takes the order, but keeps the answer from the page. */
const losePayment = (page: Page, meanwhile?: () => Promise<void>) =>
  page.route("**/Checkout-PlaceOrder", async (route) => {
    // The request does reach the server here, so the order exists before the answer is withheld.
    await route.fetch();
    // The page is still waiting for its answer while this runs.
    await meanwhile?.();
    await route.abort().catch(() => {}); // the page may be gone
  });

/** Nobody can look up a guest's order: only a confirmation proves it. */
const UNPROVEN = "Si alcanzaste a pagar, recibirás la confirmación por correo.";

/**
 * Each row names the loss, what the shopper must be told, and how to cause it. When the
 * confirmation alone fails, the payment was answered and the app can say that the order was
 * received.
 */
const losses: [what: string, told: string, lose: (page: Page, sandbox: Sandbox) => unknown][] = [
  ["the answer to the payment got lost", UNPROVEN, (page) => losePayment(page)],
  [
    "the confirmation got lost",
    "Recibimos tu pedido",
    (_, { faults }) => faults.add({ service: "storefront", only: "confirmar", status: 500 }),
  ],
  [
    "nobody waited for it",
    UNPROVEN,
    (page) => losePayment(page, () => page.getByRole("button", { name: "Atrás" }).click()),
  ],
];

describe("a guest who paid isn't asked to pay again, though", { concurrency: true }, () => {
  for (const [what, told, lose] of losses) {
    test(what, async (t) => {
      const { page, sandbox, pay, orders } = await openCheckout(t);
      // The loss has to be arranged before paying, as it acts on requests that paying sends.
      await lose(page, sandbox);
      await pay();
      await page.getByText(told).waitFor();
      assert.equal(orders().length, 1);

      await page.getByRole("button", { name: "Seguir comprando" }).click();
      await page.getByRole("button", { name: "Mi bolsa", exact: true }).click();
      await page.getByText("Tu bolsa está vacía.").waitFor();
    });
  }
});

test("who left before the shop took the order learns of it with the next look at the bag", async (t) => {
  const { page, sandbox, pay, orders } = await openCheckout(t);
  sandbox.faults.add({ service: "storefront", only: "Checkout-PlaceOrder", delay: 4000 });
  await pay();
  // Leaving before the request is out would cancel the payment itself, and no order would ever
  // come.
  while (!sandbox.faults.requests("storefront", "Checkout-PlaceOrder").length) await page.waitForTimeout(50);
  await page.getByRole("button", { name: "Atrás" }).click();
  // The bag can still be paid here, as the order isn't taken yet. The loop after it waits until it
  // is.
  await page.getByRole("button", { name: "Ir a pagar", exact: true }).waitFor();
  while (!orders().length) await page.waitForTimeout(50);

  await page.getByRole("button", { name: "Ir a pagar", exact: true }).click();
  await page.getByText(UNPROVEN).waitFor();
  await page.getByText("Tu bolsa está vacía.").waitFor();
});

test("a bag that became too old during the checkout is no order, also for a customer who has others", async (t) => {
  const { page, sandbox } = await openCheckoutOfAna(t, /status of 404/);
  const { baskets, orders } = sandbox.world;
  // This customer may have orders from before, so the number is compared at the end rather than
  // expected to be zero.
  const placed = orders.of("abAna0001").length;
  await page.frameLocator("iframe[title=web]").getByText("Tu bolsa (1)").waitFor();
  for (const basket of baskets.of("abAna0001")) baskets.drop(basket);

  await page.getByRole("button", { name: "Atrás" }).click();
  await page.getByText(UNPROVEN).waitFor();
  await page.getByText("Tu bolsa está vacía.").waitFor();
  // An older order must not be mistaken for this purchase, which never took place.
  assert.equal(await page.getByText("Recibimos tu pedido").count(), 0);
  assert.equal(orders.of("abAna0001").length, placed);
});

test("an order that is taken while the app doesn't run is told by the next start", async (t) => {
  const { page, sandbox, origin } = await openCheckoutOfAna(t, /status of 404/);
  const { baskets, orders } = sandbox.world;
  await page.frameLocator("iframe[title=web]").getByText("Tu bolsa (1)").waitFor();
  // Leaving for a blank page unloads the app but keeps what it stored, so the next start can still
  // know of the open checkout.
  await page.goto("about:blank");
  for (const basket of baskets.of("abAna0001")) orders.place(basket, { method: "CREDIT_CARD" });

  await page.goto(`${origin}/bag`);
  await page.getByText("Recibimos tu pedido").waitFor();
  await page.getByText("Tu bolsa está vacía.").waitFor();
});
