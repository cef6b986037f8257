/*
 * Leads a new customer through the whole shop in one go: she signs in, adds a store card, pays it
 * with a bank card, then buys a product and has it sent to a new address. The values that the
 * start prints are taken from typedSamples, so the walk breaks when one of them stops working in
 * the forms. Each stage builds on the one before, since the card that is paid is the one just
 * added.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { sampleIds } from "../sandbox/store/catalogue/sampleIds.ts";
import { typedSamples } from "../sandbox/store/typedSamples.ts";
import { answerBank } from "./cardSection.ts";
import { openApp } from "./openApp.ts";
import { signIn } from "./signIn.ts";

/** What somebody reads who starts the project for the first time. */
const samples = new Map(typedSamples.map(([what, value = ""]) => [what, value]));
/**
 * A label that was renamed or dropped stops the test with its name, instead of letting it type
 * undefined into a form.
 */
const sample = (what: string) => samples.get(what) ?? assert.fail(`Nobody tells a ${what}`);

test("Carla, who has nothing yet, adds a store card, pays it and buys, with what the start prints", async (t) => {
  const { page, sandbox, origin } = await openApp(t, { expectedErrors: /frame-ancestors/ });
  const button = (name: string) => page.getByRole("button", { name, exact: true }).last();

  await page.getByRole("tab", { name: "Tarjeta" }).click();
  await page.getByRole("button", { name: "Iniciar sesión" }).first().click();
  await signIn(page, "carla");
  await button("Agregar Tarjeta Marvosa").click();
  const field = (part: string) => page.getByTestId(`resume-add-card-modal-${part}`);
  await field("card-number-input").fill(sample("Store card to add"));
  await field("user-full-name-input").fill("Carla Rios");
  await field("month-picker").selectOption("12");
  // Chosen by its place in the list and not by a fixed year, so the test does not grow old.
  await field("year-picker").selectOption({ index: 2 });
  await field("cvv-input").fill("123");
  await button("Guardar").click();
  await page.getByRole("textbox", { name: "Código de verificación" }).fill(sample("Code by text message"));
  await button("Confirmar").click();

  await page.getByRole("tab", { name: "Pagar" }).click();
  // The card added above, known by its last four digits. The sample store card therefore has to
  // end in 9100.
  await page.getByText("•••• 9100").click();
  await page.getByText("Pago mínimo", { exact: true }).click();
  await button("Continuar").click();
  const text = (name: string) => page.getByRole("textbox", { name });
  await text("Número de tarjeta").fill(sample("Payment card"));
  await page.getByRole("combobox", { name: "Mes" }).selectOption("12");
  await page.getByRole("combobox", { name: "Año" }).selectOption({ index: 2 });
  await text("CVV / CVC").fill("123");
  await button("Continuar").click();
  await button("Pagar Tarjeta Marvosa").click();
  await answerBank(page, "Autorizar pago");
  await page.getByText("Pago correcto").waitFor();

  // Loads the app anew, so the session has to outlast the reload for the checkout below to know
  // her.
  await page.goto(`${origin}/products/${sampleIds.plain}`);
  await page.getByTestId("pdp-add-to-bag").click();
  await button("Ver bolsa").click();
  await button("Ir a pagar").click();
  const checkout = page.frameLocator("iframe[title=web]").last();
  // Fills the fields one after another in the order in which they are written, finding each by its
  // label.
  const fill = async (values: Record<string, string>) => {
    for (const [label, value] of Object.entries(values)) await checkout.getByLabel(label).fill(value);
  };
  const goOn = () => checkout.getByRole("button", { name: "Continuar" }).click();
  await checkout.getByText("¿A dónde lo enviamos?").waitFor();
  await fill({
    Nombre: "Carla",
    Apellidos: "Ríos",
    Teléfono: "5512345678",
    "Código postal": sample("Postal code"),
  });
  await page.keyboard.press("Tab"); // out of the postal code, which brings its neighbourhoods
  // The choices come with the postal code, so this follows it. Index 1 passes over the first
  // entry.
  await checkout.getByLabel("Colonia").selectOption({ index: 1 });
  await fill({ Calle: "Amores", "Número exterior": "12" });
  await goOn();
  await checkout.getByText("¿Cómo lo quieres recibir?").waitFor();
  await goOn();
  await fill({ "Código de seguridad": "123" });
  await checkout.getByRole("button", { name: /^Pagar/ }).click();
  await checkout.getByText("¡Gracias por tu compra!").waitFor();
  // She had no orders before, so the purchase must be the only one.
  assert.equal(sandbox.world.orders.of("abCarla0003").length, 1);
});
