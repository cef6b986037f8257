/*
 * Opens two of Ana's orders from her list: the third leads to the store on a map in a window of
 * its own, the second to the parcel's progress in a frame.
 */
import { test } from "node:test";
import { openCheckout } from "./signIn.ts";

test("Ana looks up where to collect an order, and how far another one is", async (t) => {
  const { page, sandbox, origin } = await openCheckout(t);
  await page.goto(`${origin}/action/Orders`);

  // Places count from 0, so open(2) takes the third order.
  const open = (place: number) =>
    page.getByRole("button", { name: "Ver detalles del pedido" }).nth(place).click();
  await open(2);
  await page.getByRole("button", { name: "Ver detalles", exact: true }).click();
  const directions = page.getByRole("button", { name: "Cómo llegar" });
  const place = await directions.elementHandle();
  // The page has to scroll by itself until the button is in the upper half of the window.
  await page.waitForFunction((link) => link && link.getBoundingClientRect().top < innerHeight / 2, place);
  // Listened for before the click, since the window may open before a later wait begins.
  const map = page.waitForEvent("popup");
  await directions.click();
  const store = sandbox.world.places.all.find(({ name }) => name === "Marvosa Satélite");
  await (await map).getByText(`${store?.latitude} ${store?.longitude}`).waitFor();
  await page.goBack();

  await open(1);
  await page.getByRole("button", { name: "Seguir mi pedido" }).last().click();
  await page.frameLocator("iframe").getByText("En camino a tu ciudad").waitFor();
});
