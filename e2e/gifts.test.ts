/*
 * Follows a product that brings a gift, where the same candle can be a gift and a bought item at
 * once. After a step in the page, the sandbox's bag is compared line by line, so a gift that
 * merges with a bought piece, or goes with it, shows up. The journey runs under the troubles that
 * the shared helper hands in.
 */
import assert from "node:assert/strict";
import { sampleIds } from "../sandbox/store/catalogue/sampleIds.ts";
import { guestBag } from "./guestBag.ts";
import { openApp } from "./openApp.ts";
import { describeInTrouble, errorsOf, pressIn } from "./troubles.ts";

const { withGift, giftOnly: purse, giftAlsoSold: candle } = sampleIds;
const FAILED = "Algo salió mal";

describeInTrouble("a gift that is also bought: neither gets in the other's way", async (t, trouble) => {
  const bag = guestBag();
  const app = await openApp(t, {
    path: `/products/${withGift}`,
    expectedErrors: errorsOf(trouble),
    prepare: bag.prepare,
  });
  const { page } = app;
  const press = pressIn(app, trouble);
  const button = (name: string | RegExp) => page.getByRole("button", { name, exact: true }).last();
  const gift = (name: string, action: string) =>
    page.getByRole("group", { name }).getByRole("button", { name: action });
  const added = page.getByRole("dialog", { name: "Agregado a la bolsa" });
  // Compares the whole bag, order included. A line counts as a gift if it carries a
  // bonusDiscountLineItemId.
  const holds = (...lines: [id: string, quantity: number, isGift: boolean][]) =>
    assert.deepEqual(
      bag.lines().map((line) => [line.skuId, line.quantity, Boolean(line.bonusDiscountLineItemId)]),
      lines,
    );

  const addToBag = page.getByTestId("pdp-add-to-bag");
  const chooseGift = added.getByText("Elegir mi regalo");
  await press(addToBag, chooseGift, FAILED);
  await press(chooseGift, gift("Vela de viaje", "Agregar"));
  await gift("Vela de viaje", "Agregar").click();
  await press(button("Añadir a la bolsa"), page.getByText("Agregamos tu regalo a la bolsa"), FAILED);
  holds([withGift, 1, false], [candle, 1, true]);

  // Its brand leads to its own page, where it has a price.
  await button("Mi bolsa, 2 artículos").click();
  await page.getByText("Ocote & Lino").click();
  for (const pieces of [1, 2]) {
    // The price tells the bought candle from the free one. The second round has to raise the same
    // line from 1 to 2 pieces and leave the gift's line as it is.
    await press(addToBag.nth(1), added.getByText("$190.00"), FAILED);
    await page.keyboard.press("Escape");
    await added.waitFor({ state: "hidden" });
    holds([withGift, 1, false], [candle, 1, true], [candle, pieces, false]);
  }

  await button("Atrás").click();
  await press(button("Editar"), gift("Vela de viaje", "Quitar"));
  // Cancelling leaves the gift chosen: when the sheet opens again, its button still says "Quitar".
  await button("Cancelar").click();
  await button("Editar").click();
  await gift("Vela de viaje", "Quitar").click();
  await gift("Neceser de viaje", "Agregar").click();
  await press(button("Aplicar cambios"), page.getByText("Quitamos tu regalo de la bolsa"), FAILED);
  // The free candle made way for the purse, while the two bought ones stayed.
  holds([withGift, 1, false], [candle, 2, false], [purse, 1, true]);

  await press(page.getByRole("button", { name: "Eliminar" }).nth(1), button(/Seleccionar regalo/), FAILED);
  holds([withGift, 1, false], [candle, 2, false]);
  // Two candles at $190.00 make up $380.00 of this total.
  await page.getByTestId("cart-level-action.estimated-total-value").getByText("$1,870.00").waitFor();
});
