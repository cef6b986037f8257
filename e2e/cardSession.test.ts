/*
 * Lets a store-card session end in three ways: by running out under a warning, by a stored
 * deadline that has passed, and by the server dropping it. Each test enters the card section,
 * brings the end about, and goes back in the history while the page is watched frame by frame. The
 * protected part must not show, and the page must come to the LoginContainer address.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { Page } from "playwright-core";
import { openCardSection } from "./cardSection.ts";
import { openApp } from "./openApp.ts";
import { signIn } from "./signIn.ts";

const contentSlot = { timeoutSeconds: 8, timeoutWarningSeconds: 4 };

const TABS = '[data-testid^="credit.tab"]';
const ALL_MOVEMENTS = '[data-testid="credit-card-details-view-all-action"]';

/** Goes back and watches each frame: true when this part of the card section could be seen in one. */
const showsAfterBack = (page: Page, part: string) =>
  page.evaluate(async (part) => {
    // The watch lasts one second and runs inside the page, since a part that flashes up for a
    // single frame would slip between separate calls from here.
    const end = performance.now() + 1000;
    let isSeen = false;
    history.back();
    while (performance.now() < end) {
      await new Promise(requestAnimationFrame);
      for (const it of document.querySelectorAll(part)) {
        const { x, y, width, height } = it.getBoundingClientRect();
        // Seen means that the topmost element at the part's centre is the part or lies inside it:
        // a box at x 20, y 100 of 200 by 40 is probed at (120, 120). Covered parts don't count,
        // nor do those outside the window, where the probe gives null.
        isSeen ||= it.contains(document.elementFromPoint(x + width / 2, y + height / 2));
      }
    }
    return isSeen;
  }, part);

test("the store-card session warns, goes on after a yes, and ends without a way back", async (t) => {
  const { page } = await openCardSection(t, {
    prepare: ({ world }) => world.screens.set("CreditSessionDuration", { contentSlot }),
  });
  await page.getByText("Más", { exact: true }).click();
  const warning = page.getByText("Tu sesión está a punto de expirar.");
  await warning.waitFor();
  await page.getByRole("button", { name: "Sí" }).click();
  // Without this wait the next one would be met by the warning that was just answered.
  await warning.waitFor({ state: "hidden" });

  await warning.waitFor();
  await page.waitForURL(/LoginContainer/);
  // This yes comes too late, as the sign-in is already there: it must bring the notice of expiry.
  await page.getByRole("button", { name: "Sí" }).click();
  await page.getByText("Tu sesión de crédito expiró.").waitFor();
  await page.getByRole("button", { name: "OK" }).click();

  assert.equal(await showsAfterBack(page, TABS), false);
  await page.waitForURL(/LoginContainer/);
});

test("movements stay when the session ends, and their way back leads to the sign-in", async (t) => {
  const { page } = await openCardSection(t);
  await page.getByRole("button", { name: "Consulta de movimientos" }).first().click();
  await page.locator(ALL_MOVEMENTS).click();
  const movements = page.getByRole("heading", { name: "Movimientos de la tarjeta" });
  await movements.waitFor();
  // The deadline is set to this moment, so it has passed by the next click.
  await page.evaluate(() => localStorage.setItem("mmkv.default\\credit-login-lasts-until", `${Date.now()}`));
  await movements.click();
  assert.equal(await showsAfterBack(page, ALL_MOVEMENTS), false);
  await page.waitForURL(/LoginContainer/);
});

test("when the server has ended the session, the movements lead to the card sign-in", async (t) => {
  const { page, sandbox } = await openApp(t, { path: "/action/LoginContainer", expectedErrors: /401/ });
  await page.getByRole("button", { name: "Iniciar sesión" }).first().click();
  await signIn(page);
  await page.getByRole("button", { name: "Consulta de movimientos" }).first().click();
  const all = page.locator(ALL_MOVEMENTS);
  await all.waitFor();
  // With the refresh tokens gone too, no renewal can carry the session on.
  sandbox.world.sessions.expireAll({ refreshTokensToo: true });
  await all.click();
  await page.getByText("Tu sesión expiró. Inicia sesión de nuevo para continuar.").waitFor();
  await page.waitForURL(/LoginContainer/);
  assert.equal(await showsAfterBack(page, TABS), false);
});
