import { type Device, devicePages } from "./devicePages.ts";
import { launch } from "./openApp.ts";
import { serveApp, serveSandbox } from "./servers.ts";

/** From opening the address, in milliseconds. */
type Start = { text?: number; picture?: number };

/** The mark that the page shows before the app's first screen is neither. An app without pictures has no time for them. */
const firstSights = (hasPictures: boolean) =>
  new Promise<Start>((resolve) => {
    const start: Start = {};
    new PerformanceObserver((list) => {
      for (const entry of list.getEntries() as (PerformanceEntry & { url: string })[]) {
        start[/^http/.test(entry.url) ? "picture" : "text"] ??= entry.startTime;
      }
      const { picture, text = picture } = start; // of one paint, only the largest thing is told
      if (picture || !hasPictures) resolve({ text, picture });
    }).observe({ type: "largest-contentful-paint", buffered: true });
  });

/** Once nothing has arrived for a while: by then the app has kept what it keeps, too. */
const quiet = (pause: number) =>
  new Promise<void>((resolve) => {
    let timer = setTimeout(resolve, pause);
    new PerformanceObserver(() => {
      clearTimeout(timer);
      timer = setTimeout(resolve, pause);
    }).observe({ type: "resource" });
  });

/** The first start of an exported app in a new browser, and the next one. */
export async function measureStarts(bundle: string, device: Device, hasPictures: boolean) {
  const sandbox = await serveSandbox();
  const app = await serveApp(sandbox.origin, { folder: bundle, isCompressed: device.hasSlowNetwork });
  const browser = await launch();
  try {
    const openPage = await devicePages(browser, device);
    const start = async () => {
      const page = await openPage(app.origin);
      const sights = await page.evaluate(firstSights, hasPictures);
      return { page, sights };
    };
    const first = await start();
    await first.page.evaluate(quiet, device.hasSlowNetwork ? 6000 : 2500);
    await first.page.close(); // the same tab would still know the compiled code
    const second = await start();
    return { first: first.sights, second: second.sights };
  } finally {
    await browser.close();
    sandbox.close();
    app.close();
  }
}
