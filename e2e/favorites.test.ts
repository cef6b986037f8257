/*
 * Takes one favourite from the wishlist through the sheet that asks for a colour and then a size,
 * on to the bag, and back again to remove it. The steps wait for texts on the screen, and the last
 * one reads the sandbox's own wishlist.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { openCheckout } from "./signIn.ts";

test("Ana takes a dress from her favourites in another colour and size, and goes to the bag", async (t) => {
  const { page, sandbox, origin } = await openCheckout(t);
  await page.goto(`${origin}/wishlist`);

  const dress = page.getByRole("group", { name: "Vestido midi Alborada" });
  await dress.getByRole("button", { name: "Añadir a la bolsa" }).click();
  const sheet = page.getByRole("dialog");
  const add = sheet.getByRole("button", { name: "Añadir a la bolsa" });
  await sheet.getByText("Selecciona un color").waitFor();

  // The size comes next, however slowly the shop answers about the colour.
  sandbox.faults.add({ service: "storefront", only: "Product-Variation", delay: 600 });
  await sheet.getByRole("radio", { name: /Azul marino/i }).click();
  await sheet.getByText("Selecciona Talla").waitFor();
  // A colour alone isn't enough: with the size still open, the button can't be pressed.
  assert(await add.isDisabled());
  await sheet.getByRole("radio", { name: /^M\b/ }).click();
  await add.click();
  await sheet.getByText("Azul Marino, M").waitFor();
  await sheet.getByRole("button", { name: "Ver bolsa" }).click();
  await page.getByText("2 artículos").waitFor();

  await page.goBack();
  await dress.getByRole("button", { name: "Eliminar" }).click();
  await page.getByText("Eliminado de tus favoritos").waitFor();
  await dress.waitFor({ state: "detached" });
  // Ana's list has seven items at the start in hearts.test.ts, so six means that one went.
  assert.equal(sandbox.world.wishlists.of("abAna0001")?.items.length, 6);
});
