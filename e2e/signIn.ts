import type { TestContext } from "node:test";
import type { Page } from "playwright-core";
import { sampleIds } from "../sandbox/store/catalogue/sampleIds.ts";
import { guestBag } from "./guestBag.ts";
import { frameAtRest, openApp } from "./openApp.ts";

export const PASSWORD = "Marvosa#2027";

/** Fills in the sign-in that stands open. */
export async function signIn(page: Page, customer = "ana") {
  const inFront = page.locator(":not([inert] *)"); // another may stand open below
  const form = page.getByRole("form", { name: "Iniciar sesión" }).and(inFront);
  await form.getByLabel("Correo electrónico").fill(`${customer}@marvosa.test`);
  await form.getByLabel("Contraseña", { exact: true }).fill(PASSWORD);
  await page.keyboard.press("Enter");
}

/** A guest who has something in the bag signs in as Ana on the way to the checkout. */
export async function signInToPay(page: Page) {
  await page.getByRole("button", { name: "Ir a pagar", exact: true }).click();
  await signIn(page);
  await page.waitForURL(/Checkout/);
  await frameAtRest(page);
}

/** Opens the checkout for Ana, who has just signed in. */
export async function openCheckout(t: TestContext, expectedErrors?: RegExp) {
  const { prepare } = guestBag(sampleIds.plain);
  const app = await openApp(t, { path: "/bag", expectedErrors, prepare });
  await signInToPay(app.page);
  return app;
}
