import assert from "node:assert/strict";
import { test } from "node:test";
import type { Page } from "playwright-core";
import { openApp } from "./openApp.ts";
import { openStories } from "./openStories.ts";

const PASSWORD = "Marvosa#2027";

async function openSheet(page: Page, button: "Open sign-in" | "Open registration") {
  await openStories(page);
  await page.getByRole("searchbox", { name: "Search stories" }).fill("SignInSheets");
  await page.getByRole("button", { name: "SignInSheets" }).click();
  await page.getByRole("button", { name: button }).click();
}

const form = (page: Page, name: string) => page.getByRole("form", { name });
const sheet = (page: Page, name: string) => page.getByRole("dialog", { name, exact: true });

/** Everything that the browser keeps, and every address that was asked for. */
const traces = (page: Page) =>
  page.evaluate(() =>
    JSON.stringify([
      { ...localStorage },
      performance.getEntriesByType("resource").map(({ name }) => name),
      (globalThis as unknown as { __marvosa: { events: unknown; errors: unknown } }).__marvosa,
    ]),
  );

test("a guest mistypes the password, loses the network, and then is signed in as Ana", async (t) => {
  const { page, setOffline } = await openApp(t, {
    expectedErrors: /ERR_INTERNET_DISCONNECTED/,
    bundle: "/tmp/signin/web",
  });
  await openSheet(page, "Open sign-in");
  await page.waitForTimeout(600);
  const signIn = form(page, "Iniciar sesión");
  await signIn.getByLabel("Correo electrónico").fill("ana@marvosa.test");
  await page.keyboard.press("Enter");
  await page.keyboard.type("Marvosa#2026");
  await page.keyboard.press("Enter");
  await page.getByText("El correo o la contraseña no son correctos.").waitFor();
  await page.waitForTimeout(600);
  await page.screenshot({ path: "/tmp/signin/wrong.png" });

  await setOffline(true);
  await signIn.getByLabel("Contraseña", { exact: true }).fill(PASSWORD);
  await page.keyboard.press("Enter");
  await page.getByText("No pudimos conectarnos.").waitFor();
  await page.screenshot({ path: "/tmp/signin/offline.png" });

  await setOffline(false);
  await page.getByTestId("login-submit-button").click();
  await sheet(page, "Iniciar sesión").waitFor({ state: "hidden" });
  assert.equal((await traces(page)).includes(PASSWORD), false);
  await page.screenshot({ path: "/tmp/signin/done.png" });
});
