/*
 * Takes one shopper, whose position is fixed in Monterrey, from the account screen through the
 * store finder: to a nearby store, the way there, its details, and then a town she searches for.
 * There are no separate assertions, because each `waitFor` throws when its text never appears.
 */
import { test } from "node:test";
import { openApp } from "./openApp.ts";

test("a shopper in Monterrey finds the nearest store on the map, the way there, and one in Puebla", async (t) => {
  const { page } = await openApp(t, { path: "/myaccount" });
  await page.context().grantPermissions(["geolocation"]);
  await page.context().setGeolocation({ latitude: 25.67, longitude: -100.31 });
  const button = (name: string) => page.getByRole("button", { name, exact: true });
  await button("Tiendas").tap();

  await button("Marvosa Monterrey").tap();
  const sheet = page.getByRole("region", { name: "Marvosa Monterrey" });
  await sheet.getByText("3.4 km").waitFor();
  await sheet.getByRole("button", { name: "Detalles de la tienda", expanded: false }).tap();
  // Listens before the tap, since a popup that opens sooner would be missed; its promise is
  // awaited only after the press.
  const map = page.waitForEvent("popup");
  await sheet.getByRole("button", { name: "Cómo llegar" }).tap();
  await (await map).getByText(/25\.\d+ -100\.\d+/).waitFor();
  await sheet.getByRole("button", { name: "Detalles de la tienda" }).last().tap();

  await page.getByRole("heading", { name: "Marvosa Monterrey" }).waitFor();
  const nearest = page.getByText(/km de Marvosa Monterrey/);
  await nearest.first().waitFor();
  await button("Ver todas las tiendas").click(); // a finger would be too quick to have seen it

  await page.getByRole("searchbox").fill("puebla");
  await button("Puebla, Pue., México").tap();
  await button("2.8 km").waitFor();
});
