/*
 * Sends messages from the sandbox and follows them through the bell's count, the list and the
 * reader, first as Ana and then as Bruno. Both use one page, one after the other, so anything of
 * Ana's that outlived her sign-out would show in Bruno's count or list.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { frameAtRest } from "./openApp.ts";
import { openCheckout, signIn } from "./signIn.ts";

test("Ana sees on the bell that a message has come, reads it and clears her inbox; Bruno sees none of hers", async (t) => {
  const { page, sandbox, origin } = await openCheckout(t);
  await page.goto(`${origin}/myaccount`);
  const bell = (count: number) => page.getByRole("button", { name: `Notificaciones, ${count}` });
  const message = (title: string) => page.getByTestId("notification-item").filter({ hasText: title });
  const unread = page.getByRole("img", { name: "Sin leer" });
  await bell(3).waitFor();

  // The link inside the message closes it, which brings the list back.
  const html = "<p>Llega mañana.</p><a href='uairship://close'>Entendido</a>";
  sandbox.world.push.send({ title: "Tu pedido va en camino", body: "", html });
  await bell(4).click();
  await message("Tu pedido va en camino").click();
  await frameAtRest(page, "iframe");
  await page.frameLocator("iframe").getByRole("link", { name: "Entendido" }).click();
  // Waiting for the third mark shows that the list is there; the count then rules out a fourth.
  // Four were unread, and one has been read.
  await unread.nth(2).waitFor();
  assert.equal(await unread.count(), 3);

  await page.getByRole("button", { name: "Editar", exact: true }).click();
  const actions = page.getByRole("toolbar");
  await actions.getByRole("button", { name: "Seleccionar todo" }).click();
  // With all selected, a tap takes this one out of the selection, so it alone survives the
  // deletion.
  await message("Te damos la bienvenida").click();
  await actions.getByRole("button", { name: "Eliminar" }).click();
  await message("Tu pedido va en camino").waitFor({ state: "detached" });
  await page.reload();
  await bell(1).click();
  await message("Te damos la bienvenida").waitFor();
  assert.equal(await message("").count(), 1);

  await page.goto(`${origin}/myaccount`);
  await page.getByRole("button", { name: "Cerrar sesión" }).click();
  await page.getByRole("dialog").getByRole("button", { name: "Cerrar sesión" }).click();
  await page.getByTestId("signin-button").click();
  // Sent after Ana has left and before Bruno signs in. He still finds it, and his bell says 1.
  sandbox.world.push.send({ title: "Llegó la nueva temporada", body: "" });
  await signIn(page, "bruno");
  await bell(1).click();
  await message("Llegó la nueva temporada").waitFor();
  assert.equal(await message("").count(), 1);
});
