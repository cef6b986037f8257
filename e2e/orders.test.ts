import { test } from "node:test";
import { openCheckout } from "./signIn.ts";

test("what Ana has just paid for stands first among her orders", async (t) => {
  const { page, sandbox } = await openCheckout(t);
  const button = (name: string) => page.getByRole("button", { name, exact: true });

  const checkout = page.frameLocator("iframe[title=web]");
  await checkout.getByRole("button", { name: "Continuar" }).click();
  await checkout.getByText("¿Cómo lo quieres recibir?").waitFor();
  await checkout.getByRole("button", { name: "Continuar" }).click();
  await checkout.getByLabel("Código de seguridad").fill("123");
  await checkout.getByRole("button", { name: /^Pagar/ }).click();
  await checkout.getByRole("link", { name: "Ver mis pedidos" }).click();

  const latest = () => sandbox.world.orders.of("abAna0001")[0]?.order_no ?? "";
  await page.getByRole("group").first().getByRole("button", { name: latest() }).waitFor();
  await button("Carga más").click();
  await page.getByText("Has visto 8 de 13 pedidos").waitFor();

  await button("Todos los pedidos").click();
  await page.getByRole("radio", { name: "Últimos 6 Meses" }).click();
  await button("OK").click();
  await page.getByText("Has visto 4 de 6 pedidos").waitFor();
  await button("Atrás").click();
  await button("Nueva temporada").waitFor();
});
