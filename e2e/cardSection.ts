import type { TestContext } from "node:test";
import type { Page } from "playwright-core";
import { frameAtRest, openApp } from "./openApp.ts";
import { PASSWORD } from "./signIn.ts";

/** Opens the card summary for Ana, who has signed in to the card section. */
export async function openCardSection(t: TestContext, options: Parameters<typeof openApp>[1] = {}) {
  const app = await openApp(t, {
    ...options,
    prepare(sandbox) {
      const { sessions } = sandbox.world;
      const { openGuest, login } = sessions;
      sessions.openGuest = (id) => login("ana@marvosa.test", PASSWORD, id) ?? openGuest(id);
      options.prepare?.(sandbox);
    },
  });
  // A session that is written in part would be written anew by the next page, as the guest's that it began as.
  await app.page.waitForFunction(
    () =>
      localStorage.getItem("mmkv.default\\user-id") &&
      !localStorage.getItem("mmkv.default\\gone-access-token"),
  );
  await app.page.evaluate(() => {
    localStorage.setItem("mmkv.default\\is-guest", "false");
    localStorage.setItem("mmkv.default\\credit-logged-in", "true");
    localStorage.setItem("mmkv.default\\credit-login-lasts-until", `${Date.now() + 300_000}`);
  });
  await app.page.goto(`${app.origin}/credit/resume`);
  return app;
}

export async function answerBank(page: Page, name: "Autorizar pago" | "Rechazar") {
  await frameAtRest(page, "iframe");
  await page.frameLocator("iframe").getByRole("button", { name }).click();
}

/** Pays 1,450.75 of the first card, up to the bank's question. Its answer makes the charge. */
export async function askBank(page: Page) {
  const press = (name: string) => page.getByRole("button", { name, exact: true }).click();
  await page.getByText("Pagar", { exact: true }).click();
  await page.getByText("•••• 4417").click();
  await page.getByText("Otra cantidad").click();
  await page.getByRole("textbox", { name: "Otra cantidad" }).fill("1450.75");
  await press("Continuar");
  await page.getByLabel("CVV / CVC").fill("123");
  await press("Continuar");
  await press("Pagar Tarjeta Marvosa");
  await page.frameLocator("iframe").getByRole("button", { name: "Autorizar pago" }).waitFor();
}
