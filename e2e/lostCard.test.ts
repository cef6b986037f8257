/*
 * Turns a secondary card off and then blocks the main card, with no faults in the way, and
 * compares each message on the screen with the card's status in the sandbox. The cards belong to
 * Ana, whose section openCardSection opens.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { openCardSection } from "./cardSection.ts";

test("a secondary card is turned off, and the lost one above it blocked", async (t) => {
  const { page, sandbox } = await openCardSection(t);
  const press = (name: string) => page.getByRole("button", { name, exact: true }).first().click();
  const statusOf = (id: string) => sandbox.world.cards.get(id, "abAna0001")?.status;

  await press("Consulta de movimientos");
  await press("Más");
  await press("Tarjetas adicionales");
  const diego = page.getByRole("group", { name: "4425" });
  await diego.getByRole("button", { name: "Apagar" }).click();
  // An impatient double click must count as one: a second toggle could leave the card on, and the
  // status below would not be FROZEN.
  await page.getByTestId("card-toggle-confirmation-button").dblclick();
  await page.getByText("Tu tarjeta ha sido apagada").waitFor();
  await page.getByTestId("card-toggle-success-cancel-button").click();
  await diego.getByRole("button", { name: "Encender" }).waitFor();
  assert.equal(statusOf("sc-vanta-4425"), "FROZEN");

  await page.goBack();
  await press("Más");
  await press("Bloquea tu Tarjeta");
  await press("Continuar");
  await page.getByText("Tu tarjeta •••• 4417 está bloqueada").waitFor();
  await press("Cerrar");
  await page.getByText("Comunícate con nosotros para desbloquearla").waitFor();
  assert.equal(statusOf("sc-vanta-4417"), "BLOCKED");
});
