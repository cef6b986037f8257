import assert from "node:assert/strict";
import { test } from "node:test";
import { contentFaults } from "../sandbox/servers/content/signedCode.ts";
import { openApp } from "./openApp.ts";

type Records = { __marvosa: { events: { name: string; params: { banner_Id?: string } }[] } };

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
  const events = await page.evaluate(() => (globalThis as unknown as Records).__marvosa.events);
  const about = (name: string) =>
    events.filter((event) => event.name === name).map(({ params }) => params.banner_Id);
  assert.deepEqual(about("banner_click"), ["home-nueva-temporada", "home-departamentos"]);
  assert.equal(about("banner_impression").filter((id) => id === "home-nueva-temporada").length, 1);
});

test("the search field opens the search, each time", async (t) => {
  const { page } = await openApp(t);
  for (const _ of [1, 2]) {
    await page.getByTestId("promoScreen_searchInput").click();
    await page.waitForURL("**/search**");
    await page.goBack();
    await page.waitForURL("**/home");
  }
});

test("two quick taps on a banner open its list, and nothing that stands there", async (t) => {
  const { page, origin } = await openApp(t);
  await page.getByRole("button", { name: "Nueva temporada" }).click({ clickCount: 2 });
  await page.getByTestId("productName0").waitFor();
  assert.equal(page.url(), `${origin}/plp/mujer/MUJER`);
});

test("the Tab key passes the search field, which takes a text as well", async (t) => {
  const { page, origin } = await openApp(t);
  const field = page.getByTestId("promoScreen_searchInput");
  await field.waitFor();
  const isFocused = () => field.evaluate((input) => input === document.activeElement);
  while (!(await isFocused())) await page.keyboard.press("Tab");
  await page.keyboard.press("Tab");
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
  const place = await third.boundingBox();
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
  await page.waitForLoadState("networkidle");
  assert.equal(await page.getByRole("link", { name: "Calzado" }).count(), 0);
  assert.equal(await page.getByRole("button", { name: "Cerrar aviso" }).count(), 0);
  assert.equal(await page.getByText("Oops").count(), 0);
});
