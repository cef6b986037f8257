import { launchApp } from "./openApp.ts";

/** From opening the address, in milliseconds. */
type Start = { text: number; picture: number };

/** The mark that the page shows before the app's first screen is neither. An app without pictures has no time for them. */
const firstSights = (hasPictures: boolean) =>
  new Promise<Start>((resolve) => {
    const start = { text: Number.NaN, picture: Number.NaN };
    new PerformanceObserver((list) => {
      for (const entry of list.getEntries() as (PerformanceEntry & { url: string })[]) {
        const sight = /^http/.test(entry.url) ? "picture" : "text";
        if (Number.isNaN(start[sight])) start[sight] = entry.startTime;
      }
      if (hasPictures && Number.isNaN(start.picture)) return;
      if (Number.isNaN(start.text)) start.text = start.picture; // of one paint, only the largest thing is told
      resolve(start);
    }).observe({ type: "largest-contentful-paint", buffered: true });
  });

export type Device = { slowdown: number; hasSlowNetwork?: boolean };

/** The first start of an exported app in a new browser, and the next one. */
export async function measureStarts(bundle: string, device: Device, hasPictures: boolean) {
  const { page, openTab, close } = await launchApp({ bundle, ...device });
  try {
    const first = await page.evaluate(firstSights, hasPictures);
    await page.waitForLoadState("networkidle");
    await page.waitForTimeout(2000); // for what it keeps
    await page.close(); // the same tab would still know the compiled code
    const next = await openTab();
    return { first, second: await next.evaluate(firstSights, hasPictures) };
  } finally {
    await close();
  }
}
