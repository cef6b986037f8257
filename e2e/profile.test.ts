/*
 * Drives the profile screen from the sign-in that its link demands to the record behind it. Each
 * test opens an app and sandbox of its own, works through labels and roles, and then compares the
 * person in sandbox.world, so a message of success isn't enough to pass. The first test goes on to
 * the password page in the web frame, which ends the session.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { frameAtRest, openApp } from "./openApp.ts";
import { PASSWORD, signIn } from "./signIn.ts";

test("a link to the profile asks Ana to sign in; she mends her name and takes another password", async (t) => {
  const { page, sandbox } = await openApp(t, { path: "/personal_detail" });
  const button = (name: string) => page.getByRole("button", { name, exact: true });
  const storefront = page.frameLocator("iframe[title=web]");

  await page.getByRole("button", { name: "¿Olvidaste tu contraseña?" }).click();
  await frameAtRest(page);
  await storefront.getByRole("link", { name: "Iniciar sesión" }).click();
  await signIn(page);

  await button("Información personal").click();
  const profile = page.getByRole("form", { name: "Información personal" });
  await profile.getByLabel("Segundo nombre").fill("");
  // Emptied last, because fill leaves the focus here and the keyboard types into whatever has it.
  // The trailing blank typed next must not reach the record.
  await profile.getByLabel("Nombre", { exact: true }).fill("");
  await page.keyboard.type("Ana Sofía ");
  await button("Guardar cambios").click();
  await page.getByText("¡Perfil actualizado exitosamente!").waitFor();
  const ana = sandbox.world.people.byEmail("ana@marvosa.test");
  assert.deepEqual([ana?.firstName, ana?.secondName, ana?.lastName], ["Ana Sofía", "", "Torres"]);

  await button("Cambiar contraseña").click();
  await storefront.getByLabel("Contraseña actual").fill(PASSWORD);
  await storefront.getByLabel("Nueva contraseña", { exact: true }).fill("Otra#2028");
  await storefront.getByLabel("Confirmar nueva contraseña").fill("Otra#2028");
  await storefront.getByRole("button", { name: "Guardar contraseña" }).click();
  await page.getByRole("dialog", { name: "Cerramos tu sesión" }).getByRole("button", { name: "Sí" }).click();
  await page.getByTestId("signin-button").waitFor();
});

test("Lupita mends a digit of her phone, while her name stays as only the shop writes it", async (t) => {
  const { page, sandbox } = await openApp(t, { path: "/personal_detail" });
  await signIn(page, "lupita");
  await page.getByRole("button", { name: "Información personal", exact: true }).click();
  const profile = page.getByRole("form", { name: "Información personal" });
  const phone = profile.getByLabel("Teléfono");
  const save = page.getByRole("button", { name: "Guardar cambios", exact: true });

  // Nine digits without the prefix and eleven with it, so it is refused either way.
  await phone.fill("+34 699 345 678");
  await save.click();
  await profile.getByText("Requiere 10 dígitos").waitFor();

  await phone.fill("+52 55 1234 5678");
  // In a number grouped like the one filled in, four steps back put the caret between the space
  // and 5678. The record expected below has 9 in place of 4, so Backspace must reach past the
  // space to the digit.
  for (const key of ["End", ...Array(4).fill("ArrowLeft"), "Backspace", "9"]) await page.keyboard.press(key);
  await save.click();
  await page.getByText("¡Perfil actualizado exitosamente!").waitFor();
  const lupita = sandbox.world.people.byEmail("lupita@marvosa.test");
  assert.deepEqual([lupita?.firstName, lupita?.phone], ["Ma. Guadalupe", "55 1239 5678"]);
});
