/*
 * A browser test that follows one address from the form into the sandbox's records and out again.
 * Each change is awaited on the page before the records are read, since reading them doesn't wait
 * for the app's request.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { fillInAddress } from "./fillInAddress.ts";
import { openApp } from "./openApp.ts";
import { signIn } from "./signIn.ts";

test("a guest on the way to the addresses signs in, adds one and takes it back", async (t) => {
  const { page, sandbox } = await openApp(t, { path: "/direcciones" });
  const button = (name: string) => page.getByRole("button", { name, exact: true });
  await signIn(page, "carla");
  await page.getByRole("button", { name: "Direcciones" }).click();

  await button("Añadir una nueva dirección").click();
  await fillInAddress(page);
  await button("Colonia del valle centro").click();
  await page.getByRole("radio", { name: "insurgentes san borja" }).click();
  await button("Selecciona").click();
  await button("Colonia insurgentes san borja").waitFor();
  await page.getByRole("checkbox", { name: "Hacer de ésta mi dirección principal" }).click();
  // Pressed twice, yet the records below must hold a single address.
  await button("Guardar").dblclick();

  const card = page.getByRole("group", { name: "Calle Uno 12" });
  // Pressing the checked radio takes the mark away again: further down, the same card must offer
  // to become the default, unchecked.
  await card.getByRole("radio", { name: "Dirección principal", checked: true }).click();
  // A function, so that the records are read anew after the deletion. A person who isn't found
  // counts as having no addresses.
  const saved = () => sandbox.world.people.all.get("abCarla0003")?.addresses ?? [];
  // The colonia picked in the form is stored under `state_code`. The comparison of the whole list
  // also proves that there is only one entry.
  assert.deepEqual(
    saved().map(({ phone, state_code, c_municipality }) => [phone, state_code, c_municipality]),
    [["55 1234 5678", "insurgentes san borja", "Benito juárez"]],
  );
  await card.getByRole("radio", { name: "Establecer como predeterminada", checked: false }).waitFor();

  await card.getByRole("button", { name: "Editar" }).click();
  await button("Borrar esta dirección").click();
  await button("Eliminar").dblclick();
  await page.getByText("Aún no tienes direcciones guardadas").waitFor();
  assert.equal(saved().length, 0);
});
