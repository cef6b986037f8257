/*
 * Checks the ways into the picture search and out of it: back by the browser from a new photo, by
 * way of a product and the bag, and by closing it while an answer is still due. `start` and
 * `results` each look for a sentence of their screen, which is how the tests tell where they are.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { Page } from "playwright-core";
import { openApp } from "./openApp.ts";

const press = (page: Page, name: string) => page.getByRole("button", { name, exact: true }).last().click();
const start = (page: Page) => page.getByText("O prueba con una de estas imágenes");
const results = (page: Page) => page.getByText("Productos similares");

test("the browser's back leads from a new photo's results to the start, and on to where it began", async (t) => {
  const { page } = await openApp(t, { path: "/search" });
  await press(page, "Tomar foto");
  await start(page).waitFor();
  // The first press led to the search's start; the second, on that screen, asks for a file. The
  // wait begins before it, so the chooser can't be missed.
  const camera = page.waitForEvent("filechooser");
  await press(page, "Tomar foto");
  // A picture of the page itself serves as the photo, so the test needs no file.
  const photo = { name: "photo.png", mimeType: "image/png", buffer: await page.screenshot() };
  await (await camera).setFiles(photo);
  await results(page).waitFor();

  await page.goBack();
  await start(page).waitFor();
  await page.goBack();
  await page.getByRole("heading", { name: "Buscar" }).waitFor();
});

test("from a photo's results to a product, the bag and back", async (t) => {
  const { page, origin } = await openApp(t, { path: "/home" });
  await press(page, "Tomar foto");
  await press(page, "Imagen 1");
  await page.getByText("Vestido midi con cinturón").last().click();
  await page.waitForURL("**/products/*");
  await press(page, "Mi bolsa");
  await page.waitForURL(`${origin}/bag`);
  await press(page, "Atrás");
  await page.waitForURL("**/products/*");
  await page.getByTestId("pdp-header-back-button").click();
  // Tries a click, as mere presence in the page wouldn't show that the results are in front.
  await results(page).click({ trial: true });
});

test("a search that fails can be tried again; one that was left calls nobody back", async (t) => {
  const { page, sandbox } = await openApp(t, {
    path: "/action/ImageSearchOverlay",
    expectedErrors: /offers\/bb/,
  });
  // Holds for one request. The next press on the same picture meets the delay that is added below
  // instead.
  sandbox.faults.add({ service: "visual", status: 500, times: 1 });
  await press(page, "Imagen 1");
  await page.getByText("Algo salió mal. Inténtalo de nuevo más tarde.").waitFor();

  sandbox.faults.add({ service: "visual", delay: 4000, times: 1 });
  const answer = page.waitForResponse(/offers\/bb/);
  await press(page, "Imagen 1");
  await page.getByText("Cargando foto...").waitFor();
  await press(page, "Cerrar");
  // The late answer must have come, and the app have had a moment to act on it, before zero
  // results mean anything. Checked during the 4 seconds of delay, the count would be 0 in any
  // case.
  await answer;
  await page.waitForTimeout(300);
  assert.equal(await results(page).count(), 0);
});
