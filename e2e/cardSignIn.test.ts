/*
 * Walks through the entrance of the store-card section as a visitor and then as a holder. The same
 * page serves for the whole walk, so each way out has to lead to a place from which the door can
 * be reached again.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { openApp } from "./openApp.ts";
import { signIn } from "./signIn.ts";

test("the door of the store-card section leads back to the shop, to the benefits and, for holders, in", async (t) => {
  const { page } = await openApp(t);
  const door = page.getByRole("heading", { name: "Bienvenido a mi Tarjeta Marvosa" });
  const openDoor = async () => {
    await page.getByText("Tarjeta", { exact: true }).click();
    await door.waitFor();
  };
  await openDoor();
  await page.getByRole("button", { name: "VOLVER A TIENDA" }).click();
  await page.waitForURL(/\/home/);

  await openDoor();
  await page.getByRole("button", { name: "Beneficios", exact: true }).click();
  await page.getByText("Hasta 18 meses sin intereses").click();
  await page.getByText("Divide tus compras").waitFor();
  // The last match is taken here and below, as the text can occur more than once.
  await page.getByText("Beneficios", { exact: true }).last().click();
  await page.getByText("Atrás", { exact: true }).last().click();
  await door.waitFor();

  // What is left of a session that ran out must not send the holder back here.
  await page.evaluate(() => localStorage.setItem("mmkv.default\\credit-login-lasts-until", "1"));
  await page.getByRole("button", { name: "Iniciar sesión", exact: true }).first().click();
  await signIn(page);
  await page.waitForURL(/credit\/resume/);
  // The right address alone proves little, since a redirect could still follow. After a second it
  // is looked at again.
  await page.waitForTimeout(1000);
  assert.match(page.url(), /credit\/resume/);
});
