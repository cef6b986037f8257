/*
 * Drives the shop's search in a browser against a sandbox: suggestions while typing, the recent
 * searches, and the jump to a lone hit. Each test opens its own app and moves on once the expected
 * address or text is there. The helpers submit a search from the field and read the recent ones in
 * the order shown, which is what the second test compares.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { Page } from "playwright-core";
import { sampleIds } from "../sandbox/store/catalogue/sampleIds.ts";
import { openApp } from "./openApp.ts";

async function search(page: Page, text: string) {
  // More than one field may carry this test id, and fill() refuses an ambiguous locator, so the
  // last match is taken.
  await page.getByTestId("searchScreen_searchInput").last().fill(text);
  await page.keyboard.press("Enter");
}
const chips = (page: Page) => page.getByTestId("recent-search-item").allTextContents();

test("suggestions come with the third letter and lead to their lists", async (t) => {
  const { page, origin, sandbox } = await openApp(t);
  await page.getByTestId("promoScreen_searchInput").click();
  const field = page.getByTestId("searchScreen_searchInput");
  await field.waitFor();
  await page.keyboard.type("li"); // at once, wherever the focus is
  await page.waitForFunction(() => (document.activeElement as HTMLInputElement).value === "li");
  await field.pressSequentially("r");
  await page.getByRole("button", { name: "Lirio Alto" }).waitFor();
  // One request for three letters: “l” and “li” asked for nothing, “lir” did.
  assert.equal(sandbox.faults.requests("shopper", "search-suggestions").length, 1);

  await field.fill("vestidos");
  await page.getByRole("button", { name: "Vestidos Ropa" }).click();
  await page.waitForURL(`${origin}/plp/mujer-ropa-vestidos/Vestidos`);
  await page.goBack();
  await page.getByRole("link", { name: 'Ver todos los resultados para: "vestidos"' }).click();
  await page.waitForURL(`${origin}/search/vestidos`);
});

test("what was searched for is offered again, also after a reload", async (t) => {
  const { page, origin } = await openApp(t, { path: "/search" });
  await search(page, "bolsa");
  await page.waitForURL(`${origin}/search/bolsa`);
  await page.goBack();
  await search(page, "no hay nada así");
  await page.getByText("No encontramos resultados para “no hay nada así”").waitFor();

  await page.goto(`${origin}/search`);
  await page.getByText("Búsquedas recientes").waitFor();
  // Newest first, and a search without results is kept like one that found something.
  assert.deepEqual(await chips(page), ["no hay nada así", "bolsa"]);
  await page.getByRole("button", { name: "bolsa", exact: true }).click();
  await page.waitForURL(`${origin}/search/bolsa`);
  await page.goBack();
  // Searching again for “bolsa” moves it to the front; it doesn't appear twice.
  assert.deepEqual(await chips(page), ["bolsa", "no hay nada así"]);
  await page.getByRole("button", { name: "Borrar búsquedas" }).click();
  assert.deepEqual(await chips(page), []);
});

test("a search that finds one product opens it; back leads to the search", async (t) => {
  const { page, origin } = await openApp(t, { path: "/search/telescopio" });
  await page.waitForURL(`${origin}/products/${sampleIds.onlyHit}`);
  await page.getByTestId("pdp-header-back-button").click();
  await page.getByRole("heading", { name: "Buscar" }).waitFor();
});
