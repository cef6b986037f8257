import type { Page } from "playwright-core";

export const PASSWORD = "Marvosa#2027";

/** A guest who has something in the bag signs in as Ana on the way to the checkout. */
export async function signInToPay(page: Page) {
  await page.getByRole("button", { name: "Ir a pagar", exact: true }).click();
  const form = page.getByRole("form", { name: "Iniciar sesión" });
  await form.getByLabel("Correo electrónico").fill("ana@marvosa.test");
  await form.getByLabel("Contraseña", { exact: true }).fill(PASSWORD);
  await page.keyboard.press("Enter");
  await page.waitForURL(/Checkout/);
}
