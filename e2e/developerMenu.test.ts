/*
 * Opens the hidden menu by repeated taps on the home tab, picks another content environment and
 * follows the restart. The user id turns to none before the page loads again, and a new one of 36
 * characters stands there afterwards.
 */
import { test } from "node:test";
import { openApp } from "./openApp.ts";

test("the menu behind the home tab changes the servers, and the app starts anew with them", async (t) => {
  const { page } = await openApp(t);
  const home = page.getByRole("tab", { name: "Inicio" });
  for (let taps = 0; taps < 16; taps++) await home.click();

  await page.getByRole("button", { name: "Ambiente CMS" }).click();
  await page.getByRole("radio", { name: "staging_development" }).click();
  await page.getByRole("button", { name: "Confirm" }).click();
  await page.getByText("Cache cleared. Restarting app...").waitFor();
  await page.getByText("User ID: none").waitFor();

  await page.waitForEvent("load");
  await page.getByText("STAGING_DEVELOPMENT").waitFor();
  await page.getByText(/^User ID: [\w-]{36}$/).waitFor();
});
