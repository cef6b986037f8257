/*
 * Takes a guest through a whole purchase, from the product list to the emptied bag. openShop
 * returns the steps as methods that rely on each other's end state: fillBag leaves the bag open,
 * signIn starts from its pay button and ends in the checkout's frame, and pay goes on from there.
 * The first test adds a refused card and checks the recorded views of the bag; the second repeats
 * the plain path under each trouble it is given, which press takes into account.
 */
import assert from "node:assert/strict";
import { type TestContext, test } from "node:test";
import { frameAtRest, openApp } from "./openApp.ts";
import { describeInTrouble, errorsOf, pressIn, type Trouble } from "./troubles.ts";

type Records = { __marvosa: { events: { name: string; params: { value?: number } }[] } };

const BRUNO = "abBruno0002";
const DRESS = "109000001008"; // blue, size M
const REFUSED_CARD = "4000 0000 0000 0002";

async function openShop(t: TestContext, trouble?: Trouble) {
  const app = await openApp(t, {
    path: "/plp/mujer-ropa-vestidos/Vestidos",
    expectedErrors: errorsOf(trouble),
  });
  const { page } = app;
  const { baskets } = app.sandbox.world;
  const press = pressIn(app, trouble);
  const button = (name: string | RegExp) => page.getByRole("button", { name, exact: true }).last();
  const sheet = page.getByRole("dialog");
  const checkout = page.frameLocator("iframe[title=web]").last();

  return {
    page,
    button,
    checkout,
    /** Products and units in the baskets that the shop keeps for Bruno. */
    bagOfBruno: () =>
      baskets.of(BRUNO).flatMap(({ lines }) => lines.map((line) => [line.skuId, line.quantity])),

    /** The totals with which the bag was counted as seen. */
    viewsOfBag: () =>
      page.evaluate(() =>
        (globalThis as unknown as Records).__marvosa.events.flatMap(({ name, params }) =>
          name === "view_cart" ? params.value : [],
        ),
      ),

    // Adds the same variant twice, raises the quantity to three and applies the coupon. Three
    // units at $1,032 make $3,096, and 10 % off gives the $2,786.40 it waits for at the end.
    async fillBag() {
      await page.getByText("Vestido midi Alborada").first().click();
      await page.getByRole("radio", { name: "Azul marino" }).click();
      await page.getByRole("radio", { name: "M", exact: true }).click();
      const added = page.getByRole("dialog", { name: "Agregado a la bolsa" }).getByText("Azul Marino, M");
      await press(page.getByTestId("pdp-add-to-bag"), added, "Algo salió mal");
      // Closes the confirmation, so that the next press has to bring up a new one.
      await page.keyboard.press("Escape");
      await press(page.getByTestId("pdp-add-to-bag"), added);
      await page.keyboard.press("Escape");
      await button("Mi bolsa, 2 artículos").click();

      await button("Cant. 2").click();
      await sheet.getByRole("radio", { name: "3", exact: true }).click();
      await press(sheet.getByRole("button", { name: "Selecciona" }), page.getByText("3 artículos"));
      await button("Agregar código promocional").click();
      await page.getByLabel("Agrega un código promocional").fill("MARVOSA10");
      const applied = sheet.getByText("Código promocional aplicado");
      await press(sheet.getByRole("button", { name: "Aplicar" }), applied, "No pudimos aplicar tu código.");
      await page.keyboard.press("Escape");
      await page.getByText("$2,786.40").last().waitFor();
    },

    async signIn() {
      const email = sheet.getByLabel("Correo electrónico").first();
      await press(button("Ir a pagar"), email);
      await email.fill("bruno@marvosa.test");
      await sheet.getByLabel("Contraseña", { exact: true }).first().fill("Marvosa#2027");
      const submit = sheet.getByRole("button", { name: "Iniciar sesión" }).last();
      // Six units in the checkout are the guest's three and three from the bag that Bruno had
      // saved.
      await press(submit, checkout.getByText("Tu bolsa (6)"), "Error al iniciar sesión");
      await checkout.getByText("$7,709.40").last().waitFor();
    },

    // Without a number it pays with the card the checkout has already chosen, for which the
    // security code is enough. The form for another card is filled in only when a number is given.
    async pay(cardNumber?: string) {
      await frameAtRest(page);
      await checkout.getByRole("button", { name: "Continuar" }).click();
      await checkout.getByText("¿Cómo lo quieres recibir?").waitFor();
      await checkout.getByRole("button", { name: "Continuar" }).click();
      await checkout.getByLabel("Código de seguridad").fill("123");
      if (cardNumber) {
        await checkout.getByLabel("Otra tarjeta").check();
        await checkout.getByLabel("Número de tarjeta").fill(cardNumber);
        await checkout.getByLabel("Vencimiento").fill("12/30");
        await checkout.getByLabel("Titular").fill("Bruno Salas");
      }
      await checkout.getByRole("button", { name: /^Pagar/ }).click();
    },

    async goOnShopping() {
      await checkout.getByText("¡Gracias por tu compra!").waitFor();
      await checkout.getByRole("link", { name: "Seguir comprando" }).click();
      await page.waitForURL("**/home");
      await button("Mi bolsa").click();
      await page.getByText("Tu bolsa está vacía.").waitFor();
    },
  };
}

test("a guest fills the bag, signs in to one saved earlier, and pays for both with the second card", async (t) => {
  const shop = await openShop(t);
  await shop.fillBag();
  await shop.signIn();
  // The guest's dress comes after what Bruno had saved, as one line with all three units.
  assert.deepEqual(shop.bagOfBruno().at(-1), [DRESS, 3]);

  await shop.pay(REFUSED_CARD);
  const refusal = shop.page.getByText("Tu banco rechazó el pago. Intenta con otra tarjeta.");
  await refusal.waitFor();
  // signIn isn't called again: after a refusal the bag is still full and the session still open,
  // so this button leads straight to the checkout.
  await shop.button("Ir a pagar").click();
  await shop.pay();
  await shop.checkout.getByText("¡Gracias por tu compra!").waitFor();
  // Leaves by the app's back button and not by the checkout's link, as goOnShopping does. The bag
  // must be found empty this way too, and without the old refusal.
  await shop.button("Atrás").click();
  await shop.page.getByText("Tu bolsa está vacía.").waitFor();
  assert.equal(await refusal.count(), 0);
  assert.deepEqual(shop.bagOfBruno(), []);
  // Two units, three units, three with the coupon, then twice the joined bag, the second time
  // after the refusal. The emptied bag adds no entry.
  assert.deepEqual(await shop.viewsOfBag(), [2064, 3096, 2786.4, 7709.4, 7709.4]);
});

describeInTrouble("the same", async (t, trouble) => {
  const shop = await openShop(t, trouble);
  await shop.fillBag();
  await shop.signIn();
  assert.deepEqual(shop.bagOfBruno().at(-1), [DRESS, 3]);
  await shop.pay();
  await shop.goOnShopping();
});
