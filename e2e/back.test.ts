/*
 * Checks where each way back leads: the app's own back buttons, the browser's history, and the bag
 * when it is opened a second time. Each test opens its own app through openApp and waits for the
 * address or a visible element of the destination before it goes on.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { openApp } from "./openApp.ts";

test('two quick taps on "back" leave one screen', async (t) => {
  const { page, origin } = await openApp(t, { path: "/plp/mujer-ropa-vestidos/Vestidos" });
  await page.getByText("Vestido midi Alborada").first().click();
  await page.waitForURL(/\/products\//);
  // Both clicks arrive before the first step back has settled; if each counted, the second would
  // leave the product list as well.
  await page.getByRole("button", { name: "Atrás" }).last().dblclick();
  await page.waitForURL(`${origin}/plp/mujer-ropa-vestidos/Vestidos`);
  await page.waitForTimeout(500); // the way home would take less
  assert.match(page.url(), /\/plp\//);
  await page.getByTestId("plp-header-back-button").click();
  await page.waitForURL(`${origin}/home`);
});

test("the browser's back button leads from one section to the other", async (t) => {
  const { page, origin } = await openApp(t, { path: "/home" });
  await page.getByRole("tab", { name: "Tarjeta" }).click();
  await page.waitForURL(`${origin}/action/LoginContainer`);
  await page.getByRole("form").first().waitFor();
  await page.goBack();
  await page.waitForURL(`${origin}/home`);
  await page.getByRole("button", { name: "Nueva temporada" }).waitFor();
});

test("the bag shows the way back each time it is opened", async (t) => {
  const { page } = await openApp(t);
  // The second round shows that the first use of the button hasn't taken it away.
  for (let visit = 0; visit < 2; visit++) {
    await page.getByRole("button", { name: "Mi bolsa" }).click();
    await page.getByRole("button", { name: "Atrás" }).click();
    await page.getByRole("button", { name: "Nueva temporada" }).waitFor();
  }
});
