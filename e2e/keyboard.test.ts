/*
 * Walks through the shop by keyboard and checks where the focus is after a page opens, a sheet
 * closes or the bag changes. The tests press real keys and compare elements with the document's
 * active one, so an element that is visible but can't be reached by Tab fails them. One helper
 * does the tabbing and gives up after a set number of presses.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { Locator } from "playwright-core";
import { sampleIds } from "../sandbox/store/catalogue/sampleIds.ts";
import { guestBag } from "./guestBag.ts";
import { openApp } from "./openApp.ts";

const isFocused = (target: Locator) => target.evaluate((element) => element === document.activeElement);

async function reach(target: Locator, mostSteps = 99) {
  await target.waitFor();
  // Looks before it presses, so a target that already has the focus costs no key. With a limit of
  // 9, the ninth Tab may still arrive; a tenth is refused.
  for (let steps = 0; !(await isFocused(target)); steps++) {
    assert(steps < mostSteps, `Tab doesn't reach ${target}`);
    await target.page().keyboard.press("Tab");
  }
}

test("a shopper without a mouse buys a dress, and comes back to where they were", async (t) => {
  const { page } = await openApp(t, { path: "/plp/mujer/Mujer" });
  const dress = page.getByRole("link", { name: "Vestido midi Alborada" });
  await reach(dress);
  await page.keyboard.press("Enter");
  await page.getByRole("radio", { name: "Azul marino" }).waitFor();
  await page.keyboard.press("Tab");
  // A single Tab has to land on the product's own back button. The list that it was opened from
  // stays in the page, and its links mustn't come first.
  assert(
    await isFocused(page.getByRole("button", { name: "Atrás" })),
    "the list under the product is in the way",
  );

  await reach(page.getByRole("radio", { name: "Azul marino" }));
  await page.keyboard.press("Space");
  await reach(page.getByRole("radio", { name: "M", exact: true }));
  await page.keyboard.press("Space");
  await reach(page.getByTestId("pdp-add-to-bag"), 9); // what else the page shows comes after it
  await page.keyboard.press("Enter");
  await page.getByRole("dialog", { name: "Agregado a la bolsa" }).getByText("Azul marino").waitFor();

  await page.keyboard.press("Escape");
  await page.getByRole("dialog").waitFor({ state: "hidden" });
  await page.goBack();
  // After the way back, the focus is on the dress again and not at the top of the list.
  await page.waitForFunction(() => document.activeElement?.ariaLabel?.includes("Alborada"));
});

test("who changes how many by keyboard is still there when the bag has changed", async (t) => {
  const { page } = await openApp(t, { path: "/bag", prepare: guestBag(sampleIds.plain).prepare });
  const sheet = page.getByRole("dialog", { name: "Cantidad" });
  await reach(page.getByRole("button", { name: "Cant. 1" }));
  await page.keyboard.press("Enter");
  await reach(sheet.getByRole("radio", { name: "2", exact: true }));
  await page.keyboard.press("Space");
  await reach(sheet.getByRole("button", { name: "Selecciona" }));
  await page.keyboard.press("Enter");
  // The button that said "Cant. 1" must have its new name, be enabled and hold the focus, all at
  // the same moment. One that was replaced or disabled on the way would have lost it.
  await page.getByRole("button", { name: "Cant. 2" }).and(page.locator(":enabled:focus")).waitFor();
  await page.getByText("2 artículos").waitFor();
});

test("behind a product that a link opened, the home screen is out of the way; the header covers nothing focused", async (t) => {
  const { page } = await openApp(t, { path: `/products/${sampleIds.plain}` });
  await page.getByTestId("pdp-add-to-bag").waitFor();
  await page.keyboard.press("Tab");
  assert.equal(await page.evaluate(() => document.activeElement?.ariaLabel), "Atrás");

  await reach(page.getByRole("button", { name: "Envío sin costo" }));
  const details = page.getByRole("button", { name: "Detalles" });
  // Puts the button at the top edge of the window, where the header could lie over it. Coming back
  // to it by Shift+Tab has to scroll it clear.
  await details.evaluate((button) => button.scrollIntoView());
  while (!(await isFocused(details))) await page.keyboard.press("Shift+Tab");
  // An element without a box counts as 0 and fails.
  assert(((await details.boundingBox())?.y ?? 0) > 64);
});

test("Tab passes the products of a long list in their order", async (t) => {
  const { page } = await openApp(t, { path: "/plp/mujer/Mujer" });
  const passed: (string | undefined)[] = [];
  while (passed.length < 24) {
    // The next product has to be drawn before the key is pressed, or Tab would find nothing there
    // and go elsewhere.
    await page.getByTestId(`thumbnail${passed.length}`).waitFor();
    await page.keyboard.press("Tab");
    const picture = await page.evaluate(
      () => document.activeElement?.querySelector<HTMLElement>("[data-testid^=thumbnail]")?.dataset.testid,
    );
    // Stops without a thumbnail inside give undefined and are passed over.
    if (picture) passed.push(picture);
  }
  // Expects thumbnail0 to thumbnail23, so a product that is skipped, repeated or out of order
  // fails.
  assert.deepEqual(
    passed,
    passed.map((_, place) => `thumbnail${place}`),
  );
});
