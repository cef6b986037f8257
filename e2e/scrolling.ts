/*
 * Measures how a bundle's product list scrolls: frames a second at rest and in a brisk scroll,
 * then the share of frames with gaps in a wild one, with memory read after both scrolls. Each
 * phase gets a new Watch, which lives in the page and is read through its handle.
 */
import type { JSHandle, Page } from "playwright-core";
import { launchApp } from "./openApp.ts";

/** Points a second: more than a screen, and six of them. */
const BRISK = 1000;
const WILD = 5000;

type Watch = { list: Element; frames: number; blank: number; start: number };

/** Counts the frames that are drawn from now on and, when asked to look, those with a tile missing. */
const watchList = (page: Page, looksForTiles = false): Promise<JSHandle<Watch>> =>
  page.evaluateHandle((looksForTiles) => {
    // Starts at the point where the swipes begin too, and climbs to the nearest element whose
    // content is taller than itself.
    let list = document.elementFromPoint(200, 600);
    while (list && list.scrollHeight <= list.clientHeight) list = list.parentElement;
    if (!list) throw new Error("There is nothing to scroll.");
    const watch = { list, frames: 0, blank: 0, start: performance.now() };

    const textBelowPicture = 200;
    const isTileMissing = () => {
      // With less than a screen left below, a gap may just be the list's end. For a screen of 800
      // in a list of 10,000 that is past 8400.
      if (list.scrollTop + 2 * list.clientHeight > list.scrollHeight) return false;
      const places = Array.from(list.querySelectorAll("img"), (picture) => picture.getBoundingClientRect());
      // On a screen of 800, pictures ending at 500 leave a gap, as 500 + 200 < 800. No pictures at
      // all give -Infinity, hence a gap too.
      return Math.max(...places.map(({ bottom }) => bottom)) + textBelowPicture < list.clientHeight;
    };
    // The loop doesn't stop by itself, so a rate must be read right after its scroll.
    requestAnimationFrame(function look() {
      watch.frames++;
      if (looksForTiles && isTileMissing()) watch.blank++;
      requestAnimationFrame(look);
    });
    return watch;
  }, looksForTiles);

const perSecond = (watch: JSHandle<Watch>) =>
  watch.evaluate(({ frames, start }) => (1000 * frames) / (performance.now() - start));

/** Scrolls through a list of 300 products: briskly for the frames a second, then wildly for all else. */
export async function measureProductList(bundle: string, slowdown: number) {
  const { page, close } = await launchApp({ bundle, slowdown, path: "/plp/mujer/Mujer" });
  const device = await page.context().newCDPSession(page);
  await page.getByTestId("productName0").waitFor();
  await page.waitForTimeout(3000);

  const scrollToEnd = async (watch: JSHandle<Watch>, speed: number) => {
    const swipe = { x: 200, y: 600, yDistance: -5000, speed, preventFling: true };
    const left = () => watch.evaluate(({ list }) => list.scrollHeight - list.clientHeight - list.scrollTop);
    while ((await left()) > 1) await device.send("Input.synthesizeScrollGesture", swipe);
  };
  const megabytes = async () => {
    await device.send("HeapProfiler.collectGarbage");
    return (await device.send("Runtime.getHeapUsage")).usedSize / 1e6;
  };

  const resting = await watchList(page);
  await page.waitForTimeout(1000);
  const still = await perSecond(resting);

  const brisk = await watchList(page);
  await scrollToEnd(brisk, BRISK);
  const moving = await perSecond(brisk);

  const memory = [await megabytes()];
  await brisk.evaluate(({ list }) => list.scrollTo(0, 0));
  await page.waitForTimeout(1000);
  const wild = await watchList(page, true);
  await scrollToEnd(wild, WILD);
  memory.push(await megabytes());

  const blank = await wild.evaluate(({ blank, frames }) => blank / frames);
  await close();
  return { still, moving, blank, memory };
}
