/*
 * Opens several pages in one browser context, so that they share cookies and local storage, and
 * checks that they agree on who is signed in and what is in the bag. The sandbox's faults slow
 * down or fail chosen requests, which makes pages overlap that would otherwise take turns. The
 * tests then read both the screens and the sandbox's own records, because a screen alone would not
 * show a second renewal or a lost piece.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { Page } from "playwright-core";
import { sampleIds } from "../sandbox/store/catalogue/sampleIds.ts";
import { guestBag } from "./guestBag.ts";
import { openApp } from "./openApp.ts";
import { signIn } from "./signIn.ts";

test("two pages whose session runs out at the same time both go on as Ana", async (t) => {
  const { page, sandbox, origin } = await openApp(t, { path: "/orders", expectedErrors: /status of 40[14]/ });
  await signIn(page);
  await page.getByRole("button", { name: "Cerrar sesión" }).waitFor();

  await page.goto("about:blank"); // what it still asks for would renew the session by itself
  const pages = [page, await page.context().newPage()];
  const { faults, world } = sandbox;
  world.sessions.expireAll();
  faults.forget();
  // Keeps the renewal open for 1.5 seconds, so that the second page needs a session while the
  // first is still waiting for one. Without the delay the two might simply follow each other.
  faults.add({ service: "graphql", only: "GetToken", delay: 1500 });
  await Promise.all(pages.map((one) => one.goto(`${origin}/orders`)));
  const order = world.orders.of("abAna0001")[0]?.order_no ?? "";
  await Promise.all(pages.map((one) => one.frameLocator("iframe").getByText(order).waitFor()));

  // One renewal has to serve both pages, and neither may fall back to a guest's login.
  assert.equal(faults.requests("graphql", "GetToken").length, 1);
  assert.equal(faults.requests("graphql", "GUEST_LOGIN").length, 0);
  for (const one of pages) assert.equal(await one.getByText("Tu sesión expiró").count(), 0);
});

test("who signs out in one page is gone from the other, and whoever comes next is there", async (t) => {
  const { page, origin } = await openApp(t, { path: "/myaccount" });
  await page.getByTestId("signin-button").click();
  await signIn(page);
  const other = await page.context().newPage();
  await other.goto(`${origin}/myaccount`);
  const greeting = (one: Page, name: string) => one.getByText(`Hola, ${name}`).first().waitFor();
  await greeting(other, "Ana Lucía");
  await other.getByRole("button", { name: "Información personal" }).click();
  await other.getByTestId("first_name").fill("Ana L"); // a form holds nobody who has left

  await page.bringToFront();
  await page.getByRole("button", { name: "Cerrar sesión" }).click();
  await page.getByRole("dialog").getByRole("button", { name: "Cerrar sesión" }).click();
  await other.waitForURL(`${origin}/home`); // nor does its address tell where she was
  await other.getByRole("tab", { name: "Cuenta" }).click();
  await other.getByTestId("signin-button").waitFor();
  const kept = await other.evaluate(() => Object.entries(localStorage));
  assert.deepEqual(
    kept.filter(([, value]) => value.includes("Ana Lucía")),
    [],
  );

  // The other page is not reloaded here: it has to greet Bruno by itself.
  await page.getByTestId("signin-button").click();
  await signIn(page, "bruno");
  await greeting(other, "Bruno");
});

test("who has signed out in the app is a stranger to the storefront, too", async (t) => {
  const { page, sandbox, origin } = await openApp(t, {
    path: "/myaccount",
    expectedErrors: /status of (404|503)/,
  });
  const { faults, world } = sandbox;
  const address = `${world.origin}/ordenes`;
  const order = world.orders.of("abAna0001")[0]?.order_no ?? "";
  const forStrangers = "Inicia sesión para ver esta página.";
  const frame = page.frameLocator("iframe");
  const signOut = page.getByRole("button", { name: "Cerrar sesión" });
  // Ends on the account screen, where `leave` looks for its button. Reading the order in the frame
  // on the way makes sure that the storefront knows Ana before she goes.
  const readOrders = async () => {
    await page.getByTestId("signin-button").click();
    await signIn(page);
    await signOut.waitFor();
    await page.goto(`${origin}/orders`);
    await frame.getByText(order).waitFor();
    await page.goto(`${origin}/myaccount`);
  };
  const leave = async () => {
    await signOut.click();
    // Waits from before the confirming press, so that a quick answer isn't missed. It looks at the
    // address alone, so the 503 further down ends the wait as well.
    const next = page.waitForResponse((answer) => answer.url().endsWith("/sessions"));
    await page.getByRole("dialog").getByRole("button", { name: "Cerrar sesión" }).click();
    await next;
  };

  await readOrders();
  const shop = await page.context().newPage();
  await shop.goto(address);
  await shop.getByText(order).waitFor();
  await page.bringToFront();
  await leave();
  await shop.reload();
  await shop.getByText(forStrangers).waitFor();

  await page.bringToFront();
  await readOrders();
  // This time the request that ends the storefront's session fails, though Ana has left the app.
  faults.add({ service: "proxy", only: "/sessions", status: 503 });
  await leave();
  await page.goto(`${origin}/webview/Pedidos/${encodeURIComponent(address)}`);
  const retry = page.getByRole("button", { name: "Reintentar" });
  await retry.waitFor();
  // As long as that is so, no frame may stand here, for it could still show her orders. Only the
  // retry, with the fault cleared, brings the storefront back.
  assert.equal(await page.locator("iframe").count(), 0);
  faults.clear();
  await retry.click();
  await frame.getByText(forStrangers).waitFor();
});

test("what two pages add to the bag at the same time counts each time", async (t) => {
  const bag = guestBag();
  const { page, sandbox, origin } = await openApp(t, {
    path: `/products/${sampleIds.plain}`,
    prepare: bag.prepare,
  });
  const add = (one: Page) => one.getByRole("button", { name: "Añadir a la bolsa", exact: true });
  await add(page).waitFor();
  const other = await page.context().newPage();
  await other.goto(`${origin}/products/${sampleIds.plain}`);

  const addOn = async (one: Page) => {
    const added = one.getByText("Agregado a la bolsa");
    await add(one).click();
    await added.waitFor();
    await one.keyboard.press("Escape");
    await added.waitFor({ state: "hidden" }); // else it would speak for the next piece
  };
  const units = () => bag.lines().map(({ quantity }) => quantity);

  // The pages take turns, so the single line in the bag has to read 1, 2 and 3. A page that
  // counted on from what it last saw itself would fall behind at the second step.
  for (const [index, one] of [other, page, other].entries()) {
    await addOn(one);
    assert.deepEqual(units(), [index + 1]);
  }
  // Slow answers make the two additions overlap: 3 + 1 + 1 = 5. If both wrote a total worked out
  // from the same 3, the bag would hold 4.
  sandbox.faults.add({ service: "shopper", only: "/items", delay: 1500 });
  await Promise.all([page, other].map(addOn));
  assert.deepEqual(units(), [5]);
});
