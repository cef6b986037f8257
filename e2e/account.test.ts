/*
 * Browser tests of what is left of a shopper after signing out, each in an app that `openApp`
 * opens for it. The first signs out from the card section, then from the account page, and looks
 * at the account after each. The second holds back the requests to `/sessions` until Ana has
 * signed out, lets them go, and checks whose session the browser keeps.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { openApp } from "./openApp.ts";
import { signIn } from "./signIn.ts";

test("Ana saves her card's contract and signs out in the card section: the shop has forgotten her too", async (t) => {
  const { page, origin } = await openApp(t, { path: "/myaccount" });
  const button = (name: string) => page.getByRole("button", { name, exact: true });
  const greeting = page.getByRole("link", { name: "Hola, Ana Lucía" });
  // `options` reach only the confirming click, so that the second sign-out can double it.
  const signOut = async (options = {}) => {
    await button("Cerrar sesión").click();
    const question = page.getByRole("dialog", { name: "Cerrar sesión" });
    await question.getByRole("button", { name: "Cerrar sesión" }).click(options);
  };

  await page.getByTestId("signin-button").click();
  await signIn(page);
  await greeting.waitFor();

  const contracts: string[] = [];
  // Collects every download, while the wait below ends with the first one. The list is compared
  // only after signing out, so a second file from the double press has had time to show up.
  page.on("download", (contract) => contracts.push(contract.suggestedFilename()));
  const contract = page.waitForEvent("download");
  await button("Descargar contrato").click({ clickCount: 2, delay: 50 });
  await contract;

  await button("Tarjeta Marvosa").click();
  await page.getByRole("tab", { name: "Mi Cuenta" }).click();
  await signOut();
  await page.waitForURL(/LoginContainer/);
  assert.deepEqual(contracts, ["file.pdf"]);

  // A fresh load shows that nothing the browser has saved signs her in again.
  await page.goto(`${origin}/myaccount`);
  await page.getByTestId("signin-button").waitFor();
  // `count` doesn't wait: without the wait for the sign-in button before it, it could find 0 on a
  // page still loading.
  assert.equal(await button("Mis pedidos").count(), 0);

  // The second of two taps is for nothing that lies below the question.
  await page.getByTestId("signin-button").click();
  await signIn(page);
  await greeting.waitFor();
  await signOut({ clickCount: 2, delay: 60 });
  await greeting.waitFor({ state: "detached" });
  assert.equal(page.url(), `${origin}/myaccount`);
});

test("whoever comes after Ana finds neither her search nor, when the shop was slow, her orders", async (t) => {
  const { page, sandbox, origin } = await openApp(t, { path: "/search/vestido" });
  const tab = (name: string) => page.getByRole("tab", { name, exact: true });
  // Keeps the promise's `resolve` within the test's reach. Until `answer()` is called, requests to
  // `/sessions` stay in the route handler and don't get to the sandbox.
  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route("**/sessions", async (request) => {
    await isAnswered;
    await request.continue();
  });

  await tab("Cuenta").click();
  await page.getByTestId("signin-button").click();
  await signIn(page);
  const orders = page.getByRole("button", { name: "Mis pedidos" });
  // Begins to wait before the press, so the request can't slip by; awaiting it makes sure that it
  // is under way before Ana leaves.
  const isAsked = page.waitForRequest("**/sessions");
  await orders.click();
  await isAsked;
  await page.goBack();
  await page.getByRole("button", { name: "Cerrar sesión" }).click();
  await page.getByRole("dialog").getByRole("button", { name: "Cerrar sesión" }).click();
  await page.getByTestId("signin-button").waitFor();

  answer();
  // The app was opened on a search. That this tab leads to `/home` shows that the search is gone.
  await tab("Inicio").click();
  await page.waitForURL(`${origin}/home`);
  await page.waitForTimeout(1000); // the browser itself would keep what the answer brings
  const cookies = await page.context().cookies();
  // One session cookie must be left, with a token that the sandbox knows as a guest's. A second
  // cookie, or one of Ana's, would make the list differ from `[true]`.
  const known = cookies.filter(({ name }) => name === "storefront-session");
  assert.deepEqual(
    known.map(({ value }) => sandbox.world.sessions.of(`Bearer ${value}`)?.guest),
    [true],
  );
});
