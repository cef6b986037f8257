import type { Page } from "playwright-core";

type Records = { __marvosa?: { errors: { stack?: string }[] } };

/** What failed to draw since the page was opened, or since the last look. Changed code that was refused is no crash. */
export async function crashesOf(page: Page) {
  const stacks = await page.evaluate(() =>
    (globalThis as unknown as Records).__marvosa?.errors
      .splice(0)
      .map(({ stack = "" }) => stack.slice(0, 800)),
  );
  return stacks?.filter((stack) => !/was refused/.test(stack)) ?? [];
}
