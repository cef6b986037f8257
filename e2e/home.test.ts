/*
 * Covers the home screen: its banners and what is counted about them, its search field, offers
 * that depend on the date, and how it copes with slow, missing or changed content. Faults are set
 * either before the app opens, through the prepare step, or during the test. What was counted is
 * read from a record that the page keeps on its global object, so it has to be read before a full
 * reload.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { Page } from "playwright-core";
import { contentFaults } from "../sandbox/servers/content/signedCode.ts";
import { comeBack } from "./comeBack.ts";
import { openApp } from "./openApp.ts";

/**
 * The part of the page's global object that is read here. The banner's id is optional, as other
 * events share the list.
 */
type Records = { __marvosa: { events: { name: string; params: { banner_Id?: string } }[] } };

/** The banners that were counted so. */
async function eventsAbout(page: Page, name: string) {
  const events = await page.evaluate(() => (globalThis as unknown as Records).__marvosa.events);
  return events.filter((event) => event.name === name).map(({ params }) => params.banner_Id);
}

test("the home screen shows what is on, and a banner opens its list", async (t) => {
  const { page, origin } = await openApp(t);
  const banner = page.getByRole("button", { name: "Nueva temporada" });
  await banner.waitFor();
  // It counts as seen a moment after it has come.
  await page.waitForFunction('__marvosa.events.some(({ name }) => name === "banner_impression")');
  await banner.click();
  await page.getByRole("heading", { name: "Mujer" }).waitFor();
  await page.waitForURL(`${origin}/plp/mujer/**`);

  await page.goBack();
  await page.getByRole("link", { name: "Calzado" }).click();
  await page.waitForURL(`${origin}/plp/calzado/**`);

  await page.goBack();
  await banner.waitFor();
  // The two clicks in their order: the banner itself, then "Calzado", which counts for
  // home-departamentos.
  assert.deepEqual(await eventsAbout(page, "banner_click"), ["home-nueva-temporada", "home-departamentos"]);
  const seen = await eventsAbout(page, "banner_impression");
  // The banner came into view again after both steps back, yet it counts as seen once.
  assert.equal(seen.filter((id) => id === "home-nueva-temporada").length, 1);
});

test("the search field opens the search, each time", async (t) => {
  const { page } = await openApp(t);
  // The second round shows that coming back from the search leaves the field ready to open it
  // again.
  for (const _ of [1, 2]) {
    await page.getByTestId("promoScreen_searchInput").click();
    await page.waitForURL("**/search**");
    await page.goBack();
    await page.waitForURL("**/home");
  }
});

test("two quick taps on a banner open its list once, and nothing that stands there", async (t) => {
  const { page, origin } = await openApp(t);
  await page.getByRole("button", { name: "Nueva temporada" }).click({ clickCount: 2 });
  await page.getByTestId("productName0").waitFor();
  // Had the second tap reached the list, a product might be open now. The address has to be the
  // list's own.
  assert.equal(page.url(), `${origin}/plp/mujer/MUJER`);
  assert.deepEqual(await eventsAbout(page, "banner_click"), ["home-nueva-temporada"]);
});

test("offers are those of the day on which the shopper comes back", async (t) => {
  const { page } = await openApp(t);
  await page.clock.install();
  // The app starts anew under the installed clock, so that its dates and timers follow it from the
  // beginning.
  await page.reload();
  const notice = page.getByRole("button", { name: "Cerrar aviso" });
  const offer = (title: string) => page.getByRole("button", { name: title });
  await Promise.all([notice.waitFor(), offer("$500 para estrenar").waitFor()]);
  const start = Date.now();
  // Days after the start, then how many of these are expected: the notice, the $500 offer and the
  // 10% offer. On day 3 the first offer has given way to the second while the notice stays; on day
  // 7 all three are gone.
  for (const [days, notices, ended, begun] of [
    [3, 1, 0, 1],
    [7, 0, 0, 0],
  ] as const) {
    await page.clock.setSystemTime(start + days * 86_400_000);
    await comeBack(page);
    // The counts below don't wait for anything, so what coming back sets off has to be over first.
    await page.waitForLoadState("networkidle");
    const counts = [notice, offer("$500 para estrenar"), offer("10% en toda tu bolsa")].map((one) =>
      one.count(),
    );
    assert.deepEqual(await Promise.all(counts), [notices, ended, begun]);
  }
});

test("the Tab key passes the search field, which takes a text as well", async (t) => {
  const { page, origin } = await openApp(t);
  const field = page.getByTestId("promoScreen_searchInput");
  await field.waitFor();
  const isFocused = () => field.evaluate((input) => input === document.activeElement);
  while (!(await isFocused())) await page.keyboard.press("Tab");
  await page.keyboard.press("Tab");
  // Focus alone leaves the shopper at home, although a click on the same field opens the search.
  assert.equal(page.url(), `${origin}/home`);

  await page.keyboard.press("Shift+Tab");
  await page.keyboard.type("bolsa");
  await page.keyboard.press("Enter");
  await page.waitForURL(`${origin}/search/bolsa`);
});

test("nothing moves while the pictures are on their way", async (t) => {
  const { page } = await openApp(t, {
    prepare: ({ faults }) => faults.add({ service: "pictures", delay: 1500 }),
  });
  const third = page.getByRole("button", { name: "Hasta 40% de descuento" });
  await third.waitFor();
  // Measured while the pictures are held back for 1.5 seconds, to be compared once one of them has
  // been drawn.
  const place = await third.boundingBox();
  // A natural height above 0 means that the picture has really loaded, not just been given its
  // place.
  await page.waitForFunction(() =>
    [...document.images].some(({ src, naturalHeight }) => src.includes("home-4") && naturalHeight > 0),
  );
  await page.getByRole("button", { name: "Cerrar aviso" }).dblclick(); // the second is for nothing that lies below
  assert.deepEqual(await third.boundingBox(), place);
});

test("without content there is a way to try again", async (t) => {
  const { page, sandbox } = await openApp(t, {
    prepare: ({ faults }) => faults.add({ service: "content", status: 503 }),
    expectedErrors: /503/,
  });
  const retry = page.getByRole("button", { name: "Reintentar" });
  await retry.click();
  // The content still fails, so the button has to be there after this try as well.
  await retry.waitFor();
  sandbox.faults.clear();
  await retry.click();
  await page.getByRole("button", { name: "Nueva temporada" }).waitFor();
});

test("changed code doesn't run, and the rest of the screen is there", async (t) => {
  const { page } = await openApp(t, {
    prepare: ({ world }) => {
      contentFaults(world).tamperedComponents = true;
    },
  });
  await page.getByRole("button", { name: "Hasta 40% de descuento" }).waitFor();
  // A count of zero proves something only when nothing is left to arrive, so the network has to be
  // quiet before the three checks.
  await page.waitForLoadState("networkidle");
  assert.equal(await page.getByRole("link", { name: "Calzado" }).count(), 0);
  assert.equal(await page.getByRole("button", { name: "Cerrar aviso" }).count(), 0);
  assert.equal(await page.getByText("Oops").count(), 0);
});
