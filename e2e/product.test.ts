/*
 * Takes shoppers through the product page: sizes, sets, prices, the description, the bag, a later
 * return and failures. The tests steer the sandbox behind the app: faults.add slows or breaks a
 * service, faults.forget starts the count of requests afresh, and the catalogue and clock are
 * changed directly. What the page shows is then compared with what the sandbox was asked or holds.
 * The helpers for the page take the last match, because a product or button can stand in it more
 * than once.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { Page } from "playwright-core";
import { sampleIds } from "../sandbox/store/catalogue/sampleIds.ts";
import { comeBack } from "./comeBack.ts";
import { guestBag } from "./guestBag.ts";
import { openApp } from "./openApp.ts";
import { describeInTrouble, errorsOf, pressIn } from "./troubles.ts";

const DRESSES = "/plp/mujer-ropa-vestidos/Vestidos";
const dress = (page: Page) => page.getByText("Vestido midi Alborada").last();
const add = (page: Page) => page.getByTestId("pdp-add-to-bag").last();
/**
 * The name must match in full, including what the chip says of its stock: "M" alone, but "G,
 * Agotado" for a size that is sold out.
 */
const chip = (page: Page, size: string) => page.getByRole("radio", { name: size, exact: true }).last();
const bagHolds = (page: Page, units: string) =>
  page
    .getByRole("button", { name: `Mi bolsa, ${units}` })
    .last()
    .waitFor();

/** Milliseconds from a tap on "add" until its button shows that it is at work. A second tap follows at once. */
const tapTwice = (page: Page) =>
  add(page).evaluate(async (button: HTMLElement) => {
    // Clock and clicks run within the page, so no trip between test and browser comes between the
    // two taps or adds to the time measured.
    const start = performance.now();
    button.click();
    button.click();
    // Looks once a frame, so the result is exact to about one frame.
    while (button.getAttribute("aria-busy") !== "true") await new Promise(requestAnimationFrame);
    return performance.now() - start;
  });

test("a shopper opens a dress from a list, chooses its size and has it in the bag, once", async (t) => {
  const { page, sandbox } = await openApp(t, { path: DRESSES });
  await dress(page).waitFor();

  // What the tile has told is there before the product is, and stays in its place.
  sandbox.faults.add({ service: "graphql", only: "GetProduct", delay: 3000, times: 1 });
  await dress(page).click();
  const price = page.getByTestId("pdp_discount");
  // The product itself is held back for 3000 ms, so a price that shows within 2500 ms can only be
  // the tile's.
  await price.getByText("$1,032.00").waitFor({ timeout: 2500 });
  // Measured while the product is still due, and compared once the button to add is there. Were it
  // measured later, a jump of the price would go unseen.
  const place = await price.boundingBox();
  await add(page).waitFor();
  assert.deepEqual(await price.boundingBox(), place);

  // With the size still to choose, the button leads there.
  await add(page).click();
  await page.getByText("Selecciona Talla").waitFor();
  await page.keyboard.press("Escape");
  assert(await chip(page, "G, Agotado").isDisabled());
  // Another can be chosen while the shop still answers about the last.
  sandbox.faults.add({ service: "storefront", only: "Product-Variation", delay: 3000, times: 1 });
  await chip(page, "M").click();
  // The answer about M takes 3000 ms, so a click that succeeds within 2000 ms shows that the chips
  // aren't locked meanwhile. The price must then become that of XG and not stay at that of M,
  // $1,032.00.
  await chip(page, "XG, Quedan pocos").click({ timeout: 2000 });
  await price.getByText("$1,192.00").waitFor();

  sandbox.faults.add({ service: "shopper", delay: 600 });
  sandbox.faults.forget();
  // Each answer of the shopper service takes 600 ms longer, so a button that is busy within 300 ms
  // doesn't wait for it.
  assert((await tapTwice(page)) < 300);
  await page.getByText("Agregado a la bolsa").waitFor();
  await page.keyboard.press("Escape");
  await bagHolds(page, "1 artículo");
  // Two taps, one request: the second tap came to nothing.
  assert.equal(sandbox.faults.requests("shopper", "/items").length, 1);

  // Who doesn't wait isn't followed by the sheet that tells of it.
  await add(page).click();
  // The button still says one piece, as the second is on its way for 600 ms. The bag then has to
  // count two.
  await page.getByRole("button", { name: "Mi bolsa, 1 artículo" }).last().click();
  await page.getByText("2 artículos").waitFor();
  // The trial click would fail if the sheet about the added product lay over the button.
  await page.getByRole("button", { name: "Ir a pagar" }).click({ trial: true });
});

test("a scent costs the same in the list, on its page, in the sheet and in the bag", async (t) => {
  const bag = guestBag();
  const { page, sandbox } = await openApp(t, {
    path: "/plp/belleza-fragancias-perfumes-para-mujer/Perfumes",
    prepare: bag.prepare,
  });
  await page.getByText("$649.00 - $1,159.00").first().waitFor();
  await page.getByText("Eau de toilette Bugambilia").last().click();
  await add(page).click();
  // Without a size the range stays, also while the sheet is open. With 50 ml chosen it gives way
  // to one price within it, $909.00.
  await page.getByTestId("pdp_discount").getByText("$649.00 - $1,159.00").waitFor();

  const size = page.getByRole("dialog").getByRole("radio", { name: "50 ml" });
  await size.getByText("$909.00").waitFor();
  await size.click();
  await page.getByTestId("pdp_discount").getByText("$909.00").waitFor();
  await page.getByRole("dialog").getByRole("button", { name: "Añadir a la bolsa" }).click();
  await page.getByRole("dialog", { name: "Agregado a la bolsa" }).getByText("$909.00").waitFor();
  const [line] = bag.lines();
  // The line in the bag names its variant by skuId. Looking up that variant's price ties what the
  // screens showed to what was really added.
  assert.equal(sandbox.world.catalogue.find(line?.skuId ?? "")?.sku?.price, 909);
});

test("of a set the shopper takes what they like; a member without its size holds the rest back", async (t) => {
  const { page, sandbox } = await openApp(t, {
    path: `/products/${sampleIds.set}`,
    // The shop's word on a variant is welcome, not needed.
    prepare: ({ faults }) => faults.add({ service: "storefront", only: "Product-Variation", status: 503 }),
    expectedErrors: /503/,
  });
  await add(page).waitFor();
  // With no member of the set chosen there is nothing to add yet.
  assert(await add(page).isDisabled());

  const select = page.getByTestId("set_select");
  // The members are chosen in the reverse of their order on the page; the button's text counts
  // them, so it says 2.
  await select.nth(1).click();
  await select.first().click();
  await page.getByText("Añadir 2 a la bolsa").click();
  await chip(page, "M").waitFor();
  // The page has gone to what is missing.
  await page.waitForFunction(() => {
    const labels = [...document.querySelectorAll("[role=radio][aria-label=M]")];
    // Without such a chip top is -1, which counts as out of sight like one that is scrolled off
    // above. The wait ends when the chip's upper edge lies within the window.
    const { top = -1 } = labels.at(-1)?.getBoundingClientRect() ?? {};
    return top > 0 && top < innerHeight;
  });
  // Nothing was sent, not even the member that lacks no size: the chosen pieces go into the bag
  // together or not at all.
  assert.equal(sandbox.faults.requests("shopper", "/items").length, 0);

  await chip(page, "M").click();
  await page.getByText("Añadir 2 a la bolsa").click();
  await page.getByText("Agregado a la bolsa").waitFor();
  await page.keyboard.press("Escape");
  await bagHolds(page, "2 artículos");
});

describeInTrouble("what was chosen of a set is added once for each press", async (t, trouble) => {
  const bag = guestBag();
  const app = await openApp(t, {
    path: `/products/${sampleIds.set}`,
    expectedErrors: errorsOf(trouble),
    prepare: bag.prepare,
  });
  const { page } = app;
  const press = pressIn(app, trouble);
  const added = page.getByRole("dialog", { name: "Agregado a la bolsa" }).getByText("Vestido midi Alborada");

  const select = page.getByTestId("set_select");
  await select.nth(1).click();
  await select.first().click();
  await press(chip(page, "M"), page.getByText("Añadir 2 a la bolsa"));
  // Two rounds, each adding both members once: the bag holds [1, 1] after the first and [2, 2]
  // after the second. A request that took effect twice would show as a higher number, a lost one
  // as a lower.
  for (const pieces of [1, 2]) {
    await press(add(page), added, "Algo salió mal");
    await page.keyboard.press("Escape");
    // Were the first sheet still open, its text could pass for the success of the second press.
    await added.waitFor({ state: "hidden" });
    const quantities = bag.lines().map(({ quantity }) => quantity);
    assert.deepEqual(quantities, [pieces, pieces]);
  }
});

test("a description runs no script, shows no stranger's page and leads nowhere by itself, as on phones", async (t) => {
  const elsewhere = "https://elsewhere.example/";
  const leave = `location.replace('${elsewhere}')`;
  const { page } = await openApp(t, {
    path: `/products/${sampleIds.plain}`,
    // The description is replaced before the app asks for the product. It tries to leave by a
    // script, by the error of a broken picture and by a refresh, and brings a foreign page in a
    // frame.
    prepare({ world }) {
      const product = world.catalogue.find(sampleIds.plain)?.product;
      assert(product);
      product.longDescription = `<p>De lino</p><script>${leave}</script><img src="data:," onerror="${leave}">
        <iframe src="data:text/html,<p>Ajeno"></iframe><meta http-equiv="refresh" content="0;url=${elsewhere}">`;
    },
    expectedErrors: /script|frame-src/i,
  });
  const frame = page.locator("iframe[srcdoc*='De lino']");
  await frame.contentFrame().getByText("De lino").waitFor();

  // The same text is loaded as a page of its own, without the frame around it and that frame's
  // limits. What holds scripts and foreign pages back here must therefore be part of the text.
  const phone = await page.context().newPage();
  await phone.setContent((await frame.getAttribute("srcdoc")) ?? "");
  await phone.waitForTimeout(300);
  // The app's own script still finds out how high the text is.
  assert((await phone.evaluate(() => document.documentElement.offsetHeight)) > 20);
  // setContent leaves the address at about:blank, so any other one means that the page was led
  // away within the 300 ms.
  assert.equal(phone.url(), "about:blank");
  assert.equal(await phone.frameLocator("iframe").getByText("Ajeno").count(), 0);
});

test("left open, a product tells today's price and delivery on return, also with a size chosen", async (t) => {
  const { page, sandbox } = await openApp(t, { path: `/products/${sampleIds.master}` });
  const { world } = sandbox;
  await chip(page, "M").click();
  const price = page.getByTestId("pdp_discount");
  await price.getByText("$1,032.00").waitFor();
  const delivery = page.getByText(/^Recíbelo entre/);
  const former = await delivery.textContent();

  // Three days in milliseconds: 3 × 86,400,000 = 259,200,000.
  world.clock.shift(3 * 86_400_000);
  // Every variant gets the same new price, so the check below doesn't depend on the size. If the
  // product weren't found nothing would change, and the wait for $777.00 would fail.
  for (const sku of world.catalogue.products.get(sampleIds.master)?.skus ?? []) sku.price = 777;
  await comeBack(page);
  await price.getByText("$777.00").waitFor();
  assert.notEqual(await delivery.textContent(), former);
  // The fresh data must not undo the shopper's choice.
  assert(await chip(page, "M").isChecked());
});

test("a product that doesn't exist says so and leads back", async (t) => {
  const { page } = await openApp(t, { path: "/products/1" });
  await page.getByText("No encontramos este producto").first().waitFor();
  // The test presses nothing: the app goes home by itself after the message.
  await page.waitForURL("**/home");
});

test("without a network or with a failing server the product can be had again", async (t) => {
  const { page, sandbox, setOffline } = await openApp(t, {
    path: DRESSES,
    expectedErrors: /503|ERR_INTERNET_DISCONNECTED/,
  });
  await dress(page).waitFor();
  // The list has to be there first, as it needs the network too.
  await setOffline(true);
  await dress(page).click();
  await page.getByText("No pudimos conectarnos").waitFor();
  await setOffline(false);
  // When the network is back the product comes without a press, unlike after the server's failure
  // below, where "Reintentar" is needed.
  await add(page).waitFor();
  await page.goBack();

  // Fails one request, so the retry is answered. Another product is opened for it, because the
  // dress has been loaded by now and might not be asked for again.
  sandbox.faults.add({ service: "graphql", only: "GetProduct", status: 503, times: 1 });
  await page.getByTestId("productName1").click();
  await page.getByText("Tuvimos un problema").waitFor();
  await page.getByRole("button", { name: "Reintentar" }).click();
  await add(page).waitFor();
});
