import { sampleIds } from "../sandbox/store/catalogue/sampleIds.ts";
import type { World } from "../sandbox/store/types.ts";
import { type Device, devicePages } from "./devicePages.ts";
import { launch } from "./openApp.ts";
import { serveApp, serveSandbox } from "./servers.ts";

type OpenPage = Awaited<ReturnType<typeof devicePages>>;
type Page = Awaited<ReturnType<OpenPage>>;

/** The mark that the page shows before the app's first screen is none. */
const firstSight = () =>
  new Promise<number>((resolve) => {
    new PerformanceObserver((list) => resolve(list.getEntries()[0]?.startTime ?? 0)).observe({
      type: "largest-contentful-paint",
      buffered: true,
    });
  });

/**
 * Once nothing has arrived for a while and no picture in sight is missing, when the last of them did. By then the app
 * has kept what it keeps, too.
 */
const lastPicture = (pause: number) =>
  new Promise<number | undefined>((resolve) => {
    const isInSight = (picture: Element) => {
      const { top, right, bottom, left } = picture.getBoundingClientRect();
      const isInWindow = bottom > 0 && right > 0 && top < innerHeight && left < innerWidth;
      return isInWindow && !picture.closest("[inert]"); // below another screen
    };
    const tell = () => {
      const pictures = [...document.images].filter(isInSight);
      if (pictures.some(({ complete }) => !complete)) return wait(); // a large one can take longer than the pause
      const arrivals = pictures.flatMap(({ src }) => performance.getEntriesByName(src).slice(0, 1));
      const times = arrivals.map(({ startTime, duration }) => startTime + duration);
      resolve(times.sort((one, other) => other - one)[0]);
    };
    let timer: ReturnType<typeof setTimeout> | undefined;
    const wait = () => {
      clearTimeout(timer);
      timer = setTimeout(tell, pause);
    };
    wait();
    new PerformanceObserver(wait).observe({ type: "resource" });
  });

/** Makes the shopper of a page one who comes often: 30 products looked at, and 30 favourites. */
async function makeRegular(page: Page, { catalogue, wishlists }: World) {
  const ids = [...catalogue.products.keys()].slice(0, 30);
  const customer = await page.evaluate(async (seen) => {
    localStorage.setItem("mmkv.default\\recentlyViewed", JSON.stringify({ ids: seen }));
    localStorage.setItem("mmkv.default\\is-guest", "false");
    return localStorage.getItem("mmkv.default\\customer-id") ?? "";
  }, ids);
  const list = wishlists.of(customer);
  for (const id of ids) if (list) wishlists.add(list, id);
}

/**
 * Starts of an exported app, in milliseconds from opening the address: in a new browser and once more; a shop's also
 * for a regular shopper, and from a product's link in a new browser.
 */
export async function measureStarts(bundle: string, device: Device, isShop: boolean) {
  const { sandbox, ...server } = await serveSandbox({ isCompressed: device.hasSlowNetwork });
  const app = await serveApp(server.origin, { folder: bundle, isCompressed: device.hasSlowNetwork });
  const browser = await launch();
  const start = async (openPage: OpenPage, path = "", leave = async (_page: Page) => {}) => {
    const page = await openPage(app.origin + path);
    const text = await page.evaluate(firstSight, undefined);
    const pictures = await page.evaluate(lastPicture, device.hasSlowNetwork ? 6000 : 2500);
    await leave(page);
    await page.close(); // the same tab would still know the compiled code
    return { text, pictures };
  };
  try {
    const openPage = await devicePages(browser, device);
    const first = await start(openPage);
    const second = await start(openPage, "", async (page) => {
      if (isShop) await makeRegular(page, sandbox.world);
    });
    if (!isShop) return { first, second };
    await start(openPage); // keeps what such a shopper's device keeps
    const regular = await start(openPage);
    const link = await start(await devicePages(browser, device), `/products/${sampleIds.master}`);
    return { first, second, regular, link };
  } finally {
    await browser.close();
    server.close();
    app.close();
  }
}
