/*
 * Runs the bag screen in a browser and compares what it shows with the basket that the sandbox's
 * shop keeps. openBag fills a basket as it is created and hands out both sides: locators for the
 * page, bag() and the world for the shop. Reading the basket doesn't wait for anything, so the
 * tests first wait for the page to show an outcome and then check the shop's side. Later tests put
 * faults between the two, to see that a failed, slow or incomplete answer isn't shown as an empty
 * or sold-out bag or a wrong total.
 */
import assert from "node:assert/strict";
import { type TestContext, test } from "node:test";
import type { Fault } from "../sandbox/faults.ts";
import { sampleIds } from "../sandbox/store/catalogue/sampleIds.ts";
import { guestBag } from "./guestBag.ts";
import { openApp } from "./openApp.ts";
import { describeInTrouble, errorsOf, pressIn } from "./troubles.ts";

type Sample = keyof typeof sampleIds;

/** The bag of a guest who has put these products into it. */
async function openBag(t: TestContext, samples: Sample[], expectedErrors?: RegExp) {
  let bagId = "";
  let guest = "";
  const app = await openApp(t, {
    path: "/bag",
    expectedErrors,
    prepare({ world }) {
      const { create, addItems } = world.baskets;
      // Wraps the shop's own create, so the products are in the basket before the app receives it.
      // The page has no part in adding them.
      world.baskets.create = (customerId) => {
        const basket = create(customerId);
        const products = samples.map((name) => world.catalogue.find(sampleIds[name])?.product.skus[0]);
        addItems(
          basket,
          products.map((sku) => ({ productId: sku?.id ?? "", quantity: 1 })),
        );
        // Overwritten at each creation, so bag() reads the basket that was created last.
        [bagId, guest] = [basket.id, customerId];
        return basket;
      };
    },
  });
  const { page, sandbox } = app;
  const { world } = sandbox;
  const button = (name: string | RegExp) => page.getByRole("button", { name, exact: true });
  const sheet = page.getByRole("dialog");

  const bag = () => {
    const basket = world.baskets.get(bagId, guest);
    assert(basket);
    return basket;
  };
  /** What the shop asks for this bag stands above the button that leads to paying it. */
  const showsTheShopsTotal = async () => {
    // Asked of the shop at each call and not worked out here, so the check holds after any change
    // of quantity, coupon or stock.
    const { productTotal } = world.baskets.totals(bag());
    const total = productTotal.toLocaleString("en", { style: "currency", currency: "USD" });
    await page.getByTestId("cart-level-action.estimated-total-value").getByText(total).waitFor();
  };
  await button("Ir a pagar").waitFor();

  return {
    ...app,
    world,
    button,
    sheet,
    bag,
    showsTheShopsTotal,
    async chooseQuantity(quantity: number) {
      await page.getByTestId("bag-product-quantity-dropdown").first().click();
      await sheet.getByRole("radio", { name: String(quantity), exact: true }).click();
      await sheet.getByRole("button", { name: "Selecciona" }).click();
    },
  };
}

test("a line changes its quantity and leaves after a question; then the bag is empty", async (t) => {
  const { page, sheet, bag, button, showsTheShopsTotal, chooseQuantity } = await openBag(t, ["plain"]);
  await chooseQuantity(3);
  await page.getByText("3 artículos").waitFor();
  await showsTheShopsTotal();

  await button("Eliminar").click();
  await sheet.getByRole("button", { name: "Cancelar" }).click();
  // Without this wait the count of lines could be read before a wrongly sent removal had any
  // chance to show.
  await sheet.waitFor({ state: "hidden" });
  assert.equal(bag().lines.length, 1);

  await button("Eliminar").click();
  await sheet.getByRole("button", { name: "Confirmar" }).click();
  await page.getByText("Tu bolsa está vacía.").waitFor();
  assert.equal(bag().lines.length, 0);
  // count() answers at once; the wait for the empty bag's text above makes a zero meaningful.
  assert.equal(await button("Ir a pagar").count(), 0);
});

test("coupons: refused, accepted, taken out again, and one that stops working in the bag", async (t) => {
  const app = await openBag(t, ["plain"], /status of 400/);
  const { page, world, sheet, button, bag, showsTheShopsTotal } = app;
  const apply = async (code: string) => {
    await sheet.getByLabel("Agrega un código promocional").fill(code);
    await sheet.getByRole("button", { name: "Aplicar" }).click();
  };
  // The second tap must not close what the first one opens.
  await button("Agregar código promocional").dblclick();
  // No two neighbours in this list share an answer, so a message left over from one code can't
  // satisfy the wait for the next. After each refusal the shop's basket must still hold no coupon.
  for (const [code, answer] of [
    ["", "Ingresa un código promocional"],
    ["nada", "No reconocemos este código promocional"],
    ["canjeado", "CANJEADO ya canjeado"],
    ["verano25", "No reconocemos este código promocional"],
  ] as const) {
    await apply(code);
    await sheet.getByText(answer).waitFor();
    assert.deepEqual(bag().coupons, []);
  }

  await apply("marvosa10");
  await sheet.getByText("Código promocional aplicado").waitFor();
  await page.getByTestId("bag.summary.discount").getByText("-$49.00").waitFor();
  await showsTheShopsTotal();
  await sheet.getByText("Eliminar", { exact: true }).click();
  await page.getByTestId("bag.summary.discount").waitFor({ state: "detached" });
  await showsTheShopsTotal();

  await apply("RELAMPAGO");
  await sheet.getByText("Código promocional aplicado").waitFor();
  await page.keyboard.press("Escape");
  // The code was accepted before the clock moved. Two minutes on it no longer counts, which the
  // page learns when payment is asked for; the total must then be the one without it.
  world.clock.shift(2 * 60_000);
  await button("Ir a pagar").click();
  await page.getByText("Tu código promocional ya no es válido").waitFor();
  await page.getByText("RELAMPAGO añadido, pero no aplicado").first().waitFor();
  await showsTheShopsTotal();
});

describeInTrouble(
  "who asks to pay for what has sold out is let through once it is out",
  async (t, trouble) => {
    const app = await openBag(t, ["plain", "oneVariant"], errorsOf(trouble));
    const { page, world, sheet, bag, button, showsTheShopsTotal } = app;
    const press = pressIn(app, trouble);
    const sku = world.catalogue.find(sampleIds.plain)?.product.skus[0];
    assert(sku);
    await button("Ir a pagar").click({ trial: true }); // waits for the bag to be complete
    // Set only after the page has loaded the bag, so the page still takes the product to be in
    // stock when the button is pressed.
    sku.stock = 0;

    const unavailable = page.getByText("Algunos productos de tu bolsa ya no están disponibles");
    await press(button("Ir a pagar"), unavailable, "Algo salió mal");
    await page.getByText("Lo sentimos, este producto ya no está disponible").waitFor();
    // Nobody is asked to sign in while something sold out is in the bag.
    assert.equal(await sheet.count(), 0);

    await button("Eliminar").first().click();
    // A guest signs in before paying.
    await press(
      sheet.getByRole("button", { name: "Confirmar" }),
      sheet.getByLabel("Correo electrónico").first(),
    );
    // Two products went in and the sold-out one was taken out, so the other must be left.
    assert.equal(bag().lines.length, 1);
    await showsTheShopsTotal();
  },
);

test("a bag that can't be read looks neither empty nor sold out", async (t) => {
  const { page, sandbox } = await openApp(t, {
    path: "/bag",
    expectedErrors: /status of 503/,
    // The basket does hold a product; the fault only keeps the page from reading it. An "empty"
    // message would therefore be untrue.
    prepare(sandbox) {
      guestBag(sampleIds.plain).prepare(sandbox);
      sandbox.faults.add({ service: "shopper", status: 503 });
    },
  });
  const retry = page.getByRole("button", { name: "Reintentar" });
  await retry.waitFor();
  assert.equal(await page.getByText("Tu bolsa está vacía.").count(), 0);

  // Whoever comes back later needn't ask.
  await page.getByRole("tab", { name: "Inicio" }).click();
  // The retry button is never pressed: opening the bag again has to bring the products by itself.
  sandbox.faults.clear();
  await page.getByRole("button", { name: /Mi bolsa/ }).click();
  await page.getByText("Velmira").waitFor();
  assert.equal(await retry.count(), 0);

  // The fault of the round before is cleared first, so just one of the two queries fails at a
  // time. The bag's lines still appear, but the press on the pay button must report a general
  // failure and not that a product is gone.
  for (const only of ["GetProductsInventory", "GetProductsEssentials"]) {
    sandbox.faults.clear();
    sandbox.faults.add({ service: "graphql", only, status: 503 });
    await page.reload();
    await page.getByText("Abanico de sándalo").waitFor();
    await page.getByRole("button", { name: "Ir a pagar" }).click();
    await page.getByText("Algo salió mal").waitFor();
    assert.equal(await page.getByText(/ya no está/).count(), 0);
  }
});

test("a bag that an answer called empty shows its products as soon as it is opened", async (t) => {
  const { page, sandbox } = await openApp(t, {
    prepare(sandbox) {
      guestBag(sampleIds.plain).prepare(sandbox);
      // The request succeeds, but the first "productItems" in its text is renamed, so the list of
      // products is missing from where the page looks for it.
      sandbox.faults.add({ service: "shopper", spoil: (answer) => answer.replace("productItems", "lost") });
    },
  });
  // The stored basket id and the quiet network together show that the spoiled answers have come
  // in. Clearing the fault earlier could let the page read a good one, and the test would prove
  // nothing.
  await page.waitForFunction(() => localStorage.getItem("mmkv.default\\basket-id"));
  await page.waitForLoadState("networkidle");
  sandbox.faults.clear();
  await page.getByRole("button", { name: /Mi bolsa/ }).click();
  await page.getByText("Velmira").waitFor();
});

// The number is the quantity the basket must end with when 2 is chosen. A single 503 leaves it at
// 1; a delay or a single 401 must not lose the change.
for (const [trouble, fault, quantity] of [
  ["is slow", { delay: 400 }, 2],
  ["fails", { status: 503, times: 1 }, 1],
  ["ends the session", { status: 401, times: 1 }, 2],
] satisfies [string, Omit<Fault, "service">, number][]) {
  test(`the total is the shop's, also when it ${trouble} while a quantity changes`, async (t) => {
    const app = await openBag(t, ["plain"], /status of (401|503)/);
    const { page, sandbox, bag, button, showsTheShopsTotal, chooseQuantity } = app;
    // Added only now, so opening and filling the bag isn't disturbed.
    sandbox.faults.add({ service: "shopper", only: "/items/", ...fault });

    // Listens before the click, since a quick answer could otherwise pass unnoticed.
    const answer = page.waitForResponse((response) => response.request().method() === "PATCH");
    await chooseQuantity(2);
    await answer;
    await button("Ir a pagar").click({ trial: true });
    assert.equal(bag().lines[0]?.quantity, quantity);
    // Text is matched in part, so "2 artículo" also finds "2 artículos" and one pattern serves
    // both quantities.
    await page.getByText(`${quantity} artículo`).waitFor();
    await showsTheShopsTotal();
  });
}
