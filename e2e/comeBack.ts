import type { Page } from "playwright-core";

/** Leaves the app for something else, and comes back to it. */
export async function comeBack(page: Page) {
  for (const state of ["hidden", "visible"]) {
    await page.evaluate((value) => {
      Object.defineProperty(document, "visibilityState", { configurable: true, value });
      document.dispatchEvent(new Event("visibilitychange", { bubbles: true }));
    }, state);
  }
}
