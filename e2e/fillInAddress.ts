import type { Page } from "playwright-core";

/** Writes Carla's address, "Calle Uno 12", into the form for a new one. The return key leads from field to field. */
export async function fillInAddress(page: Page) {
  const form = page.getByRole("form", { name: "Añadir nueva dirección" });
  await form.getByLabel("Nombre", { exact: true }).focus();
  for (const text of ["Carla", "", "Núñez", "", "5512345678", "03100", "Calle Uno", "12"]) {
    await page.keyboard.type(text);
    await page.keyboard.press("Enter");
  }
}
