import assert from "node:assert/strict";
import { test } from "node:test";
import { openCardSection } from "./cardSection.ts";

test("a card is found in the wallet, turned on and in use", async (t) => {
  const { page, sandbox } = await openCardSection(t);
  const strip = (name: string) => page.getByRole("button", { name });
  await strip("Apagada ORBEL").click();
  await page.getByRole("button", { name: "Encender" }).click();
  await page.getByText("Tu tarjeta ha sido encendida").waitFor();
  await page.getByTestId("card-toggle-success-cancel-button").click();

  // It stayed in front. The keyboard passes by what lies under it, and reaches its own buttons.
  await strip("VANTA").focus();
  for (const key of ["Tab", "Tab", "Tab", "Enter"]) await page.keyboard.press(key);
  await page.getByText("6048 2200 7115 2806").waitFor();
  await strip("VANTA").click();
  await page.getByRole("button", { name: "Consulta de movimientos" }).click();
  await page.getByText("Detalle de tu tarjeta").waitFor();
  await page.getByText("4417").last().waitFor();
  assert.equal(new URL(page.url()).search, "");
  assert.equal(sandbox.world.cards.get("sc-orbel-2806", "abAna0001")?.status, "ACTIVE");
});
