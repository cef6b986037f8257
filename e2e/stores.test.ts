import { test } from "node:test";
import { openApp } from "./openApp.ts";

test("a shopper in Monterrey finds the nearest store on the map, the way there, and one in Puebla", async (t) => {
  const { page, origin } = await openApp(t);
  await page.getByRole("button", { name: "Nueva temporada" }).waitFor();
  await page.context().grantPermissions(["geolocation"]);
  await page.context().setGeolocation({ latitude: 25.67, longitude: -100.31 });
  await page.goto(`${origin}/store_locator`);

  const button = (name: string | RegExp) => page.getByRole("button", { name, exact: true });
  await button("Marvosa Monterrey").tap();
  const sheet = page.getByRole("region", { name: "Marvosa Monterrey" });
  await sheet.getByText("3.4 km").waitFor();
  await sheet.getByRole("button", { name: "Detalles de la tienda", expanded: false }).tap();
  const map = page.waitForEvent("popup");
  await sheet.getByRole("button", { name: "Cómo llegar" }).tap();
  await (await map).getByText(/25\.\d+ -100\.\d+/).waitFor();
  await sheet.getByRole("button", { name: "Detalles de la tienda" }).last().tap();

  await page.getByRole("heading", { name: "Marvosa Monterrey" }).waitFor();
  await page
    .getByText(/de Marvosa Monterrey/)
    .first()
    .waitFor();
  await button("Ver todas las tiendas").tap();

  await page.getByRole("searchbox").fill("puebla");
  await button("Puebla, Pue., México").tap();
  await button("2.8 km").waitFor();
});
