/*
 * Checks the list of orders on two journeys. Ana pays for a bag and finds that order first, then
 * loads more and narrows the list to a period. Lupita opens three orders of different kinds, and
 * then has to remove a product from her bag that the catalogue no longer has before she goes on to
 * pay.
 */
import { test } from "node:test";
import { openApp } from "./openApp.ts";
import { openCheckout, signIn } from "./signIn.ts";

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

  // A function, so that the sandbox is asked after the payment, when the new order is there to be
  // found at the head of its list.
  const latest = () => sandbox.world.orders.of("abAna0001")[0]?.order_no ?? "";
  await page.getByRole("group").first().getByRole("button", { name: latest() }).waitFor();
  await button("Carga más").click();
  await page.getByText("Has visto 8 de 13 pedidos").waitFor();

  await button("Todos los pedidos").click();
  await page.getByRole("radio", { name: "Últimos 6 Meses" }).click();
  await button("OK").click();
  // The period has a total of its own and the paging starts afresh: 4 of 6, where the whole list
  // had reached 8 of 13.
  await page.getByText("Has visto 4 de 6 pedidos").waitFor();
  await button("Atrás").click();
  await button("Nueva temporada").waitFor();
});

test("Lupita reads what she bought in a store, and pays her bag without what the catalogue has lost", async (t) => {
  const { page, origin } = await openApp(t, { path: "/myaccount" });
  await page.getByTestId("signin-button").click();
  await signIn(page, "lupita");
  await page.getByRole("button", { name: "Mis pedidos" }).waitFor();
  await page.goto(`${origin}/action/Orders`);
  // entries() pairs each text with the place of its order: 0 with the delivery on the same day, 1
  // with the ticket's number, 2 with the gift card. The texts must therefore stand in the order of
  // Lupita's list.
  for (const [place, text] of ["Entrega el mismo día", "Número de ticket:", "Tarjeta de regalo"].entries()) {
    await page.getByRole("button", { name: "Ver detalles del pedido" }).nth(place).click();
    await page.getByText("Número de pedido: ").waitFor();
    await page.getByText(text).last().waitFor();
    await page.goBack();
  }

  await page.goto(`${origin}/bag`);
  const lost = page.getByRole("group", { name: "Tetera de barro Luna" });
  await lost.getByText("Este producto ya no está en nuestro catálogo").waitFor();
  await lost.getByRole("button", { name: "Eliminar" }).click();
  // The product has to be gone before the checkout is opened, which then counts the one that is
  // left.
  await lost.waitFor({ state: "detached" });
  await page.getByRole("button", { name: "Ir a pagar", exact: true }).click();
  await page.frameLocator("iframe[title=web]").getByText("Tu bolsa (1)").waitFor();
});
