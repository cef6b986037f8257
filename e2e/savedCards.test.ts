/*
 * Follows one customer's cards between the storefront's payment page, in the web frame, and the
 * app's own list. A card saved on the page must appear in the app and can be deleted there; one
 * entered in the app, mostly by keyboard, must reach the customer's record.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { openCheckout } from "./signIn.ts";

test("a card saved on the storefront's page stands in the app's own list, and a new one joins it", async (t) => {
  const { page, origin, sandbox } = await openCheckout(t);
  const button = (name: string) => page.getByRole("button", { name, exact: true });
  const card = (name: string) => page.getByRole("group", { name, exact: true });

  await page.goto(`${origin}/payment_methods`);
  const wallet = page.frameLocator("iframe[title=web]");
  await wallet.getByLabel("Número de tarjeta").fill("5555555555554444");
  await wallet.getByLabel("Vencimiento").fill("12/40");
  await wallet.getByLabel("Titular").fill("Ana Torres");
  await wallet.getByRole("button", { name: "Guardar tarjeta" }).click();
  await wallet.getByText("•••• 4444").waitFor();

  await page.goto(`${origin}/action/PaymentOptions`);
  await card("Master Card **** 4444").getByRole("button", { name: "Delete" }).click();
  await card("Master Card **** 4444").waitFor({ state: "detached" });

  await button("Agregar").press("Enter");
  await button("Debit/Credit").press("Enter");
  await page.getByLabel("Card Holder Name").fill("Ana Torres");
  // Enter has to move the focus to the card number, as the digits go to whatever field has it.
  await page.keyboard.press("Enter");
  await page.keyboard.type("4111111111111111");
  await page.keyboard.press("Tab");
  await page.keyboard.press("Enter");
  await button("March").press("Enter");
  await page.keyboard.press("Tab");
  await page.keyboard.press("Enter");
  // Reckoned from today, so the card is valid in whichever year this runs.
  await button(String(new Date().getFullYear() + 2)).press("Enter");
  await button("SAVE CARD").press("Enter");
  await card("Visa **** 1111").waitFor();
  const saved = sandbox.world.people.all.get("abAna0001")?.paymentInstruments.at(-1)?.payment_card;
  // March is stored as 3, counted from one.
  assert.equal(saved?.expiration_month, 3);
});
