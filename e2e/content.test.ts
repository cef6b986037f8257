/*
 * Follows links inside content pages and from a product to its promotions, with double taps where
 * a second tap could do harm. The content is shown in frames, so the locator names the visible one
 * and finds the new frame after each move.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { sampleIds } from "../sandbox/store/catalogue/sampleIds.ts";
import { frameAtRest, openApp } from "./openApp.ts";

test("a page's links lead to its places and to other pages, also by two quick taps, and back", async (t) => {
  const { page, origin } = await openApp(t, { path: "/content/privacy" });
  const text = page.frameLocator("iframe:visible");
  await frameAtRest(page, "iframe:visible");
  await text.getByRole("link", { name: "tus derechos" }).click();
  // The link leads to a place further down the same page, which shows in the scroll position.
  assert((await text.locator("html").evaluate(({ scrollTop }) => scrollTop)) > 0);
  const empty = text.getByRole("link", { name: "tus derechos" });
  // An empty address would normally load the frame anew. The page's heading must still be there
  // after the click.
  await empty.evaluate((link) => link.setAttribute("href", ""));
  await empty.click();
  await text.getByRole("heading", { name: "derechos" }).waitFor();

  await page.goto(`${origin}/content/returns`);
  await frameAtRest(page, "iframe:visible");
  await text.getByRole("link", { name: "términos y condiciones" }).dblclick();
  await page.getByRole("heading", { name: "Términos y condiciones" }).waitFor();
  // One step back is enough only if the two taps opened a single page.
  await page.getByTestId("header_back").last().click();
  await page.getByRole("heading", { name: "Cambios y devoluciones" }).waitFor();
});

test("a product's promotions lead to those of the banks", async (t) => {
  const { page } = await openApp(t, { path: `/products/${sampleIds.preorder}` });
  // The second tap would fall on whatever the new screen has there.
  await page.getByTestId("pdp-promotions-special-sales").dblclick();
  await page.getByRole("heading", { name: "Ventas especiales" }).waitFor();
  await page.getByText("Hasta 12 meses sin intereses").waitFor();
  // A double click usually selects a word; here no text may be left marked.
  assert.equal(await page.evaluate(() => String(getSelection())), "");

  await page.getByRole("link", { name: "Descubre todas las promociones bancarias" }).click();
  await page.frameLocator("iframe[title=web]").getByText("Caja Litoral").waitFor();
});
