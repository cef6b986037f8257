import type { Page } from "playwright-core";

/** Shows the catalogue of component stories, as the developer menu does. */
export async function openStories(page: Page) {
  await page.getByRole("button", { name: "Nueva temporada" }).waitFor();
  await page.evaluate("__marvosa.actions.toggleStoryCatalogue()");
  await page.getByRole("dialog", { name: "Stories" }).waitFor();
}
