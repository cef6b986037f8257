/*
 * Tests the product lists: what a tap asks for, filters and sorting, scrolling to the end,
 * failures, and whether tiles keep their place. Each test begins with openList, which returns the
 * app once the first tile shows, together with `searches`, the number of product searches the
 * sandbox has noted. A subcategory opens as a new list over the former one, which stays in the
 * page; so the helpers take the last match, and `back` brings the former list to the front.
 */
import assert from "node:assert/strict";
import { type TestContext, test } from "node:test";
import type { Page } from "playwright-core";
import { openApp } from "./openApp.ts";

/**
 * Taken from openApp's second parameter, because its module doesn't export the type.
 */
type Options = Parameters<typeof openApp>[1];

async function openList(t: TestContext, path: string, options?: Options) {
  // The options come after the path, so a path among them would win.
  const app = await openApp(t, { path, ...options });
  const { page, sandbox } = app;
  await tile(page, 0).waitFor();
  // Counts at the time of the call. faults.forget() sets it back to 0; without that the search of
  // the first list is included.
  const searches = () => sandbox.faults.requests("graphql", "ProductSearch").length;
  return { ...app, searches };
}

/** The list in front: the one below it stays in the page. */
const tile = (page: Page, position: number) => page.getByTestId(`productName${position}`).last();
/**
 * Waits for the text with the number of products; it counts nothing itself.
 */
const count = (page: Page, text: string) => page.getByText(text, { exact: true }).last().waitFor();
const subcategory = (page: Page, name: string) => page.getByRole("button", { name, exact: true }).last();
const back = (page: Page) => page.getByTestId("plp-header-back-button").last().click();

test("a tap opens a list, whose first products need one request and wait for nothing else", async (t) => {
  const { page, sandbox, searches } = await openList(t, "/plp/mujer/Mujer");
  await count(page, "307 artículos");
  // Added once the first list is complete, so the 20 seconds fall on what the next list asks for.
  for (const service of ["content", "proxy", "shopper"] as const)
    sandbox.faults.add({ service, delay: 20_000 });
  sandbox.faults.forget();

  await subcategory(page, "Bolsas").click();
  await count(page, "66 artículos");
  await page.getByText("Bolsa de mano Siena").last().waitFor();
  assert.equal(searches(), 1);
});

test("a list is narrowed by category, price and size, and sorted", async (t) => {
  const { page, sandbox, searches } = await openList(t, "/plp/mujer/Mujer");
  const button = (name: string) => page.getByRole("button", { name });
  // Opens a row of the filters, picks a value and saves it. The number in a value's brackets is
  // what the list holds afterwards, which the calls below wait for before they go on: 178, then 49
  // of these.
  const refine = async (row: string, value: string | RegExp) => {
    await button(row).last().click();
    await page.getByText(value).last().click();
    await button("Guardar").last().click();
  };

  await button("Filtrar por").click();
  await refine("Categoría", "Ropa (178)");
  await page.getByText("178 artículos").last().waitFor();
  await refine("Precio", "$500.00 - $1,000.00 (49)");
  await page.getByText("49 artículos").last().waitFor();
  await button("Ver resultados").click();
  await count(page, "49 artículos");

  await button("Ordenar por").click();
  await page.getByText("Precio: Mayor A Menor").click();
  // The dearest comes first, and with the filter still in force it can't cost more than $1,000.00.
  await page.getByTestId("price0_amount").getByText("$990.00").waitFor();

  // A list of its own shows its own category, and the price that was chosen before.
  await subcategory(page, "Vestidos").click();
  await page.getByRole("heading", { name: "Vestidos" }).waitFor();
  await page.getByTestId("tag_Ropa").last().waitFor({ state: "hidden" });
  sandbox.faults.forget();
  await button("Quitar $500.00 - $1,000.00").last().click();
  await count(page, "46 artículos");
  assert.equal(searches(), 1, "the list below must not search as well");

  await back(page);
  // The first list is back with all its products, not with the 49 it had been narrowed to.
  await count(page, "307 artículos");
});

test("scrolling leads to the last of 300 products, page after page", async (t) => {
  const { page, searches } = await openList(t, "/plp/mujer/Mujer");
  const opened = searches();
  // The wheel turns whatever is under the pointer, so this has to be over the list.
  await page.mouse.move(200, 500);
  // Positions count from 0, so the last of 307 products is 306.
  const last = page.getByTestId("productName306");
  while (!(await last.isVisible())) {
    await page.mouse.wheel(0, 2000);
    await page.waitForTimeout(50);
  }
  // With 26 products a page, 307 / 26 = 11.8 makes 12 pages. The first was there already, so 11
  // more requests are due; a page asked for twice would show here.
  assert.equal(searches() - opened, Math.ceil(307 / 26) - 1);
  // The bar stays at the top.
  await page.getByRole("button", { name: "Filtrar por" }).click({ trial: true });
});

test("nothing found, a failing server and a missing network say so and can be tried again", async (t) => {
  const { page, sandbox, setOffline } = await openList(t, "/plp/mujer/Mujer", {
    expectedErrors: /503|ERR_INTERNET_DISCONNECTED/,
  });
  const retry = page.getByRole("button", { name: "Reintentar" });

  sandbox.faults.add({ service: "graphql", only: "ProductSearch", status: 503, times: 1 });
  await subcategory(page, "Bolsas").click();
  await page.getByText("Tuvimos un problema").waitFor();
  // The one failure is used up by the list's search, and still the sheet for sorting has to tell
  // of it. It is closed again before the retry, which it might cover.
  await page.getByRole("button", { name: "Ordenar por" }).last().click();
  await page.getByText("There was an error sorting options").waitFor();
  await page.keyboard.press("Escape");
  await retry.click();
  await count(page, "66 artículos");
  await back(page);

  await setOffline(true);
  await subcategory(page, "Accesorios").click();
  await page.getByText("No pudimos conectarnos").waitFor();
  await setOffline(false);
  // The list comes by itself once the network is back; nobody presses "Reintentar".
  await count(page, "63 artículos");

  await page.goto(new URL("/plp/nada/Nada", page.url()).href);
  await page.getByText("No encontramos productos").waitFor();
});

test("a list that ends for want of a network goes on by itself when that is back", async (t) => {
  const { page, setOffline } = await openList(t, "/plp/mujer/Mujer", {
    expectedErrors: /ERR_INTERNET_DISCONNECTED/,
  });
  await setOffline(true);
  await page.mouse.move(200, 500);
  const message = page.getByText("No pudimos conectarnos");
  // The first page of products was loaded before the network went. Scrolling on asks for the
  // second, which can't come, and so brings up the message.
  while (!(await message.isVisible())) {
    await page.mouse.wheel(0, 2000);
    await page.waitForTimeout(50);
  }
  await setOffline(false);
  // Position 26 is the first product of the second page, after 0 to 25. The wait for the picture
  // at 25 goes on as long as naturalWidth is 0, which it is until a picture has loaded.
  await tile(page, 26).waitFor();
  // The pictures that were missing come as well.
  await page.waitForFunction(
    () => document.querySelector<HTMLImageElement>("[data-testid=thumbnail25]")?.naturalWidth,
  );
});

test("without its filters a list looks as before: no row over another", async (t) => {
  const { page } = await openList(t, "/plp/mujer/Mujer");
  // Rows that arrive late could still move the tiles, so the place is measured only when the
  // network is quiet.
  await page.waitForLoadState("networkidle");
  // Counted from 0 with two tiles to a row, position 6 begins the fourth.
  const fourthRow = () => page.getByTestId("thumbnail6").boundingBox();
  const place = await fourthRow();
  const button = (name: string) => page.getByRole("button", { name }).last();
  await button("Ordenar por").click();
  await page.getByText("Precio: Mayor A Menor").click();
  await page.getByTestId("price0_amount").getByText("$7,390.00").waitFor();
  await button("Filtrar por").click();
  await button("Marca").click();
  await page.getByText("Abrelia (33)").click();
  await button("Guardar").click();
  await button("Ver resultados").click();
  await count(page, "33 artículos");

  await button("Filtrar por").click();
  await button("Borrar todo").click();
  await page.getByText("Vestido midi Alborada").waitFor();
  // Were a row missing, doubled or of another height, the fourth would stand elsewhere than
  // before.
  assert.deepEqual(await fourthRow(), place);
});

test("a list keeps its place when the address bar goes away and when the device is turned", async (t) => {
  const { page } = await openList(t, "/plp/mujer/Mujer");
  const product = page.getByTestId("thumbnail18");
  await page.mouse.move(200, 500);
  // Goes on until the tile is visible with its upper edge at most 400 px down: at 650 it turns the
  // wheel again, at 350 it stops. Steps of 300 px keep the tile from being passed in one turn.
  while (!(await product.isVisible()) || ((await product.boundingBox())?.y ?? 0) > 400) {
    await page.mouse.wheel(0, 300);
    await page.waitForTimeout(50);
  }
  const place = await product.boundingBox();
  // Only the height changes, by 64 px; the tile must not move by a single one.
  await page.setViewportSize({ width: 390, height: 780 });
  await page.waitForTimeout(300);
  assert.deepEqual(await product.boundingBox(), place);

  await page.setViewportSize({ width: 844, height: 390 });
  await page.waitForFunction(() => {
    const picture = document.querySelector("[data-testid=thumbnail18]")?.getBoundingClientRect();
    // A width over 250 shows that the tiles have been laid out anew for the wide window. The other
    // two bounds ask that some of the picture lies between 110 px and the lower edge at 390.
    return picture && picture.width > 250 && picture.bottom > 110 && picture.top < 390;
  });
});

test("a tile looks for what resembles its picture, for as long as the shopper waits", async (t) => {
  const { page, sandbox } = await openList(t, "/plp/mujer/Mujer");
  const found = page.getByTestId("image-search-results-header-back");
  const search = async () => {
    await page.getByTestId("similarProducts0").last().click();
    // Returns while the search still runs: the text shows during the 1000 ms that the answer is
    // held back.
    await page.getByText("Cargando foto...").waitFor();
  };
  sandbox.faults.add({ service: "visual", delay: 1000 });
  await search();
  // The first search is waited for, as its results bring this button. It shows that an unhurried
  // shopper gets them.
  await found.click();
  await page.getByText("Tomar foto").waitFor();
  await page.goBack();

  await subcategory(page, "Bolsas").click();
  await count(page, "66 artículos");
  await search();
  await back(page);
  // Longer than the delay of 1000 ms, so the answer to the search that was left has had time to
  // arrive. Only then does a count of 0 show that it opened nothing.
  await page.waitForTimeout(1500);
  assert.equal(await found.count(), 0);
});
