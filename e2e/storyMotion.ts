import type { CDPSession, Page } from "playwright-core";
import { launchApp } from "./openApp.ts";
import { openStories } from "./openStories.ts";

type Phone = { page: Page; session: CDPSession };
type Motion = { group: string; name: string; move: (phone: Phone) => Promise<unknown> };

/** A thousand rows, swiped through as fast as a thumb can. */
export const swipeList: Motion = {
  group: "PaginatedList",
  name: "1,000 rows",
  move: ({ session }) =>
    session.send("Input.synthesizeScrollGesture", { x: 195, y: 600, yDistance: -20_000, speed: 4000 }),
};

/** A sheet opens, is pulled down by its handle, and closes. */
export const pullSheet: Motion = {
  group: "Sheets",
  name: "PageSheet",
  async move({ page, session }) {
    const touch = (type: "touchStart" | "touchMove" | "touchEnd", y?: number) =>
      session.send("Input.dispatchTouchEvent", { type, touchPoints: y ? [{ x: 195, y }] : [] });

    await page.getByRole("button", { name: "List" }).click();
    await page.waitForTimeout(500);
    await touch("touchStart", 455);
    for (let y = 455; y < 700; y += 5) await touch("touchMove", y);
    await touch("touchEnd");
    await page.getByRole("dialog", { name: "Tallas" }).waitFor({ state: "detached" });
  },
};

/** Frames a second, and the share of them in which some place of the screen had nothing to press. */
async function watchFrames(page: Page, during: () => Promise<unknown>) {
  const frames = await page.evaluateHandle(() => {
    const seen: { time: number; isBlank: boolean }[] = [];
    const look = (time: number) => {
      const places = [200, 500, 800].map((y) => document.elementFromPoint(195, y));
      seen.push({ time, isBlank: !places.every((place) => place?.closest("[role=button]")) });
      requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
    return seen;
  });
  await during();
  return frames.evaluate((seen) => ({
    perSecond: (1000 * (seen.length - 1)) / ((seen.at(-1)?.time ?? 0) - (seen[0]?.time ?? 0)),
    blank: seen.filter(({ isBlank }) => isBlank).length / seen.length,
  }));
}

/** Moves something in the catalogue of component stories, on a slow phone. */
export async function measureMotion({ group, name, move }: Motion, bundle: string, slowdown: number) {
  const { page, close } = await launchApp({ bundle, slowdown });
  await openStories(page);
  await page.getByRole("searchbox", { name: "Search stories" }).fill(`${group}/${name}`);
  await page.getByRole("button", { name, exact: true }).click();
  const session = await page.context().newCDPSession(page);

  const still = await watchFrames(page, () => page.waitForTimeout(1000));
  const moving = await watchFrames(page, () => move({ page, session }));
  await close();
  return { still, moving };
}
