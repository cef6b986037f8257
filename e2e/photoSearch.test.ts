/*
 * Follows the picture search on one long journey: from a product to similar ones, on to a photo
 * with several things on it, through filters and sorting, and back to the product. The helpers
 * take the last match, since the same name can stand in the page more than once.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { openApp } from "./openApp.ts";

test("from a product to what resembles it, then to the things on a photo, and back", async (t) => {
  const { page, sandbox } = await openApp(t, { path: "/products/1090000010" });
  const button = (name: string) => page.getByRole("button", { name, exact: true }).last();
  const text = (shown: string) => page.getByText(shown, { exact: true }).last();
  const back = page.getByTestId("image-search-results-header-back").last();
  // A trial click presses nothing; it only waits until the button could be pressed, so the product
  // must be in front with nothing over it.
  const atProduct = () => button("Añadir a la bolsa").click({ trial: true });

  await button("Ver similares").click();
  await text("40 artículos").waitFor();
  // The product is among them, and below: who goes on to it isn't led to the start of the search.
  await text("Vestido midi Alborada").click();
  await atProduct();

  await button("Ver similares").click();
  const picture = await page.getByTestId("thumbnail0").last().getAttribute("src");
  await back.click();
  await button("Seleccionar foto").click();
  const chooser = page.waitForEvent("filechooser");
  await button("Elegir archivo").click();
  // The test itself fetches the thumbnail's picture, and its bytes become the file that is chosen.
  const photo = await fetch(picture ?? "");
  const buffer = Buffer.from(await photo.arrayBuffer());
  await (await chooser).setFiles({ name: "photo.png", mimeType: "image/png", buffer });

  const answer = page.waitForResponse(/visual.*feed/);
  await button("Ver similares al objeto 2").click();
  // The search must be answered before the requests are forgotten below, or it could be counted
  // with those of the filters.
  await answer;
  await text("Shorts de lino").waitFor();
  sandbox.faults.forget();
  await button("Filtrar por").click();
  await button("Marca").click();
  await text("Calixa (7)").click();
  await button("Guardar").click();
  await button("Ver resultados").click();
  await text("7 artículos").waitFor();
  await button("Ordenar por").click();
  await text("Precio: De Mayor A Menor").click();
  await page.getByTestId("price0_amount").last().getByText("$1,790.00").waitFor();
  // Since forget(), brand and order were chosen without one more request to the feed: they work on
  // the results that are there.
  assert.deepEqual(sandbox.faults.requests("visual", "feed"), []);

  // Another thing is shown without the filters, and in the same order.
  await button("Ver similares al objeto 3").click();
  await text("40 artículos").waitFor();
  await page.getByTestId("price0_discount").last().getByText("$13,989.00").waitFor();

  await back.click();
  await text("O prueba con una de estas imágenes").waitFor();
  await page.goBack();
  await atProduct();
});
