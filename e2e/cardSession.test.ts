import assert from "node:assert/strict";
import { test } from "node:test";
import type { Page } from "playwright-core";
import { openCardSection } from "./cardSection.ts";
import { openApp } from "./openApp.ts";
import { signIn } from "./signIn.ts";

const contentSlot = { timeoutSeconds: 8, timeoutWarningSeconds: 4 };

/** Goes back and watches each frame: true when the tabs of the card section could be seen in one. */
const showsCardAfterBack = (page: Page) =>
  page.evaluate(async () => {
    const end = performance.now() + 1000;
    let isSeen = false;
    history.back();
    while (performance.now() < end) {
      await new Promise(requestAnimationFrame);
      const inFront = document.elementFromPoint(40, innerHeight - 30);
      isSeen ||= !!inFront?.closest('[data-testid^="credit.tab"]');
    }
    return isSeen;
  });

test("the store-card session warns, goes on after a yes, and ends without a way back", async (t) => {
  const { page } = await openCardSection(t, {
    prepare: ({ world }) => world.screens.set("CreditSessionDuration", { contentSlot }),
  });
  await page.getByText("Más", { exact: true }).click();
  const warning = page.getByText("Tu sesión está a punto de expirar.");
  await warning.waitFor();
  await page.getByRole("button", { name: "Sí" }).click();
  await warning.waitFor({ state: "hidden" });

  await warning.waitFor();
  await page.waitForURL(/LoginContainer/);
  await page.getByRole("button", { name: "Sí" }).click();
  await page.getByText("Tu sesión de crédito expiró.").waitFor();
  await page.getByRole("button", { name: "OK" }).click();

  assert.equal(await showsCardAfterBack(page), false);
  await page.waitForURL(/LoginContainer/);
});

test("when the server has ended the session, the movements lead to the card sign-in", async (t) => {
  const { page, sandbox } = await openApp(t, { path: "/action/LoginContainer", expectedErrors: /401/ });
  await page.getByRole("button", { name: "Iniciar sesión" }).first().click();
  await signIn(page);
  await page.getByRole("button", { name: "Consulta de movimientos" }).first().click();
  const all = page.getByTestId("credit-card-details-view-all-action");
  await all.waitFor();
  sandbox.world.sessions.expireAll({ refreshTokensToo: true });
  await all.click();
  await page.getByText("Tu sesión expiró. Inicia sesión de nuevo para continuar.").waitFor();
  await page.waitForURL(/LoginContainer/);
  assert.equal(await showsCardAfterBack(page), false);
});
