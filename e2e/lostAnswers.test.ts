/*
 * Walks through changes that a shopper makes and spoils the very request that carries each of
 * them, once by losing its answer and once by delivering it twice. A walk calls spoil right before
 * the press that sends the request, waits for what the screen says, and then compares that with
 * the data in the sandbox. The loop at the end pairs each trouble with each walk and sees to it
 * that every fault set was also used up. A spoil set too early could hit another request of the
 * same name.
 */
import assert from "node:assert/strict";
import { describe, type TestContext, test } from "node:test";
import type { Fault, Faults, Service } from "../sandbox/faults.ts";
import type { Sandbox } from "../sandbox/server.ts";
import { sampleIds } from "../sandbox/store/catalogue/sampleIds.ts";
import { answerBank, askBank, openCardSection } from "./cardSection.ts";
import { fillInAddress } from "./fillInAddress.ts";
import { guestBag } from "./guestBag.ts";
import { frameAtRest, openApp } from "./openApp.ts";
import { PASSWORD, signIn, signInToPay } from "./signIn.ts";
import { quiet } from "./troubles.ts";

/** Spoils the next request of this name. A walk that sends none fails. */
type Spoil = (sandbox: Sandbox, service: Service, only: string) => void;

/**
 * The key becomes part of the test's name, and the value is merged into the fault that spoil adds.
 */
const troubles: Record<string, Partial<Fault>> = {
  "its answer is lost": { lose: true },
  "it reaches the server twice": { repeat: true },
};

/** What the shop did and what the screen says agree, and pressing once more never does a thing twice. */
const changes: Record<string, (t: TestContext, spoil: Spoil) => Promise<void>> = {
  // Quantity and removal both address a line that is already in the bag, hence "/items/" with a
  // slash at its end. Adding a product is spoilt as "/items" in the next walk.
  async "a line of the bag"(t, spoil) {
    const bag = guestBag(sampleIds.plain);
    const { page, sandbox } = await openApp(t, { path: "/bag", expectedErrors, prepare: bag.prepare });
    const sheet = page.getByRole("dialog");
    const failures = page.getByText("Algo salió mal");

    spoil(sandbox, "shopper", "/items/");
    await page.getByTestId("bag-product-quantity-dropdown").click();
    await sheet.getByRole("radio", { name: "3", exact: true }).click();
    await sheet.getByRole("button", { name: "Selecciona" }).click();
    await page.getByText("3 artículos").waitFor();
    // The quantity is set and not added up, so a request that arrives twice still has to leave 3.
    assert.deepEqual(
      bag.lines().map(({ quantity }) => quantity),
      [3],
    );
    assert.equal(await failures.count(), 0);

    spoil(sandbox, "shopper", "/items/");
    await page.getByRole("button", { name: "Eliminar" }).click();
    await sheet.getByRole("button", { name: "Confirmar" }).click();
    await page.getByText("Tu bolsa está vacía.").waitFor();
    // When the removal comes a second time the line is already gone. The shopper must not see that
    // as a failure.
    assert.deepEqual(bag.lines(), []);
    assert.equal(await failures.count(), 0);
  },

  async "a product, its gift and a coupon"(t, spoil) {
    const { withGift, giftAlsoSold } = sampleIds;
    const bag = guestBag();
    const { prepare } = bag;
    const { page, sandbox } = await openApp(t, { path: `/products/${withGift}`, expectedErrors, prepare });
    const button = (name: string | RegExp) => page.getByRole("button", { name, exact: true }).last();
    // The last of these texts matters when a request is repeated: nobody should read that the
    // product is already in the bag after pressing once.
    const failures = page.getByText(/Algo salió mal|No pudimos|ya está en tu bolsa/);
    // Compares the whole bag, order of lines included, so an extra line fails as surely as a wrong
    // quantity.
    const holds = async (...lines: [id: string, quantity: number][]) => {
      assert.deepEqual(
        bag.lines().map(({ skuId, quantity }) => [skuId, quantity]),
        lines,
      );
      assert.equal(await failures.count(), 0);
    };
    const added = page.getByRole("dialog", { name: "Agregado a la bolsa" });
    // The second round adds to the same line. If a repeated request counted twice, the bag would
    // hold 2 after the first round instead of 1.
    for (const pieces of [1, 2]) {
      spoil(sandbox, "shopper", "/items");
      await page.getByTestId("pdp-add-to-bag").click();
      await added.getByText("$1,490.00").waitFor();
      await holds([withGift, pieces]);
      await page.keyboard.press("Escape");
      // The same dialog opens in the next round. Were it still there, the wait for the price would
      // be met by the old one.
      await added.waitFor({ state: "hidden" });
    }

    await button("Mi bolsa, 2 artículos").click();
    await button(/Seleccionar regalo/).click();
    const gift = page.getByRole("group", { name: "Vela de viaje" });
    await gift.getByRole("button", { name: "Agregar" }).click();
    // Set only after the gift was picked, so that the fault meets the request sent by the button
    // below.
    spoil(sandbox, "shopper", "/items");
    await button("Añadir a la bolsa").click();
    await page.getByText("Agregamos tu regalo a la bolsa").waitFor();
    await holds([withGift, 2], [giftAlsoSold, 1]);

    await button("Editar").click();
    await gift.getByRole("button", { name: "Quitar" }).click();
    spoil(sandbox, "shopper", "/items/");
    await button("Aplicar cambios").click();
    await page.getByText("Quitamos tu regalo de la bolsa").waitFor();
    // Only the gift's line may go; the two pieces that earned it stay.
    await holds([withGift, 2]);

    const sheet = page.getByRole("dialog");
    await button("Agregar código promocional").click();
    await page.getByLabel("Agrega un código promocional").fill("MARVOSA10");
    spoil(sandbox, "shopper", "/coupons");
    await button("Aplicar").click();
    await sheet.getByText("Código promocional aplicado").waitFor();
    assert.deepEqual(bag.coupons(), ["MARVOSA10"]);
    assert.equal(await failures.count(), 0);

    // As with the lines of the bag, the slash tells the removal of a coupon from the adding of
    // one.
    spoil(sandbox, "shopper", "/coupons/");
    await sheet.getByText("Eliminar", { exact: true }).click();
    // The row with the discount has to leave the summary, not just the code in the sheet.
    await page.getByTestId("bag.summary.discount").waitFor({ state: "detached" });
    assert.deepEqual(bag.coupons(), []);
    assert.equal(await failures.count(), 0);
  },

  async "a heart, and an order"(t, spoil) {
    const { prepare } = guestBag(sampleIds.plain);
    const { page, sandbox } = await openApp(t, {
      path: "/bag",
      expectedErrors: new RegExp(`${expectedErrors.source}|ERR_CONTENT_LENGTH_MISMATCH`),
      prepare,
    });
    const { baskets, orders, wishlists } = sandbox.world;
    const ana = "abAna0001";
    // Only the difference counts below, whatever orders Ana already has.
    const placed = orders.of(ana).length;
    // Counts entries instead of asking whether there is one, so a product that was stored twice
    // gives 2 and fails.
    const isFavorite = () =>
      wishlists.of(ana)?.items.filter(({ productId }) => productId === sampleIds.plain).length;
    const failures = page.getByText("Algo salió mal");

    // Signing in brings the guest's bag into Ana's account. The checkout must then still count one
    // piece, even if the merge arrived twice.
    spoil(sandbox, "shopper", "/merge");
    await signInToPay(page);
    const checkout = page.frameLocator("iframe[title=web]");
    await checkout.getByText("Tu bolsa (1)").waitFor();
    await page.goBack();

    // The last value is both the number of entries expected afterwards and what decides which
    // operation to spoil.
    for (const [name, message, count] of [
      ["Agregar a favoritos", "Agregado a tus favoritos", 1],
      ["Quitar de favoritos", "Eliminado de tus favoritos", 0],
    ] as const) {
      spoil(sandbox, "graphql", count ? "AddProductToWishlist" : "RemoveProductFromWishlist");
      await page.getByRole("button", { name }).first().click();
      await page.getByText(message).waitFor();
      assert.equal(isFavorite(), count);
      assert.equal(await failures.count(), 0);
    }

    await page.getByRole("button", { name: "Ir a pagar", exact: true }).click();
    await frameAtRest(page);
    await checkout.getByRole("button", { name: "Continuar" }).click();
    await checkout.getByText("¿Cómo lo quieres recibir?").waitFor();
    await checkout.getByRole("button", { name: "Continuar" }).click();
    await checkout.getByLabel("Código de seguridad").fill("123");
    // The checkout was opened before and has passed several steps by now; only the request that
    // places the order is to be spoilt.
    spoil(sandbox, "storefront", "Checkout-PlaceOrder");
    await checkout.getByRole("button", { name: /^Pagar/ }).click();
    await page.getByText("Recibimos tu pedido").waitFor();
    // An order placed twice would give placed + 2, and one given up after a lost answer would give
    // placed.
    assert.equal(orders.of(ana).length, placed + 1);

    await page.getByRole("button", { name: "Seguir comprando" }).click();
    await page.getByRole("button", { name: "Mi bolsa", exact: true }).click();
    await page.getByText("Tu bolsa está vacía.").waitFor();
    // Gathers the lines of all her baskets, so an empty basket left behind is fine but a forgotten
    // line is not.
    assert.deepEqual(
      baskets.of(ana).flatMap(({ lines }) => lines),
      [],
    );
  },

  async "an account"(t, spoil) {
    const bag = guestBag(sampleIds.plain);
    const { page, sandbox, origin } = await openApp(t, {
      path: "/bag",
      expectedErrors,
      prepare: bag.prepare,
    });
    const button = (name: string) => page.getByRole("button", { name, exact: true });
    // Looks the person up anew on each call, so every check sees what the server holds at that
    // moment.
    const person = () => sandbox.world.people.byEmail("elena@marvosa.test");

    await button("Ir a pagar").click();
    await page.getByRole("tab", { name: "Crear cuenta" }).click();
    const register = page.getByRole("form", { name: "Crear cuenta" });
    await register.getByLabel("Nombre").focus();
    const email = "elena@marvosa.test";
    // Typed blindly from field to field, with Enter moving on, so the texts must stand in the
    // order of the form. The e-mail is there twice because the form asks for it again.
    for (const text of ["Elena", "Ríos", "+52 55 1234 5678", email, email, PASSWORD]) {
      await page.keyboard.type(text);
      await page.keyboard.press("Enter");
    }
    await register.getByRole("checkbox", { name: /He leído y acepto/ }).check();
    spoil(sandbox, "proxy", "/customers");
    await register.getByRole("button", { name: "CREAR CUENTA" }).click();
    await page.frameLocator("iframe").getByText("Tu bolsa (1)").waitFor();
    // The phone was typed as +52 55 1234 5678 and is kept without the country's prefix.
    assert.equal(person()?.phone, "55 1234 5678");

    await page.goto(`${origin}/personal_detail`);
    await page.getByLabel("Nombre", { exact: true }).fill("Elenita");
    // The account exists now, so the request goes to one customer, "/customers/", and no longer to
    // "/customers".
    spoil(sandbox, "proxy", "/customers/");
    await button("Guardar cambios").click();
    await page.getByText("¡Perfil actualizado exitosamente!").waitFor();
    assert.equal(person()?.firstName, "Elenita");

    await page.goto(`${origin}/action/ChangePasswordModal`);
    await page.getByLabel("Contraseña actual").fill(PASSWORD);
    await page.getByLabel("Nueva contraseña", { exact: true }).fill("Otra#2028");
    await page.getByLabel("Confirmar tu contraseña").fill("Otra#2028");
    spoil(sandbox, "proxy", "/password");
    await button("Guardar contraseña").click();
    await page.getByText("Contraseña actualizada").waitFor();
    // If the request comes twice, the current password in it is outdated the second time. The new
    // one has to stand and the screen has to report success all the same.
    assert.equal(person()?.password, "Otra#2028");
  },

  async "an address"(t, spoil) {
    const { page, sandbox } = await openApp(t, { path: "/direcciones", expectedErrors });
    const button = (name: string) => page.getByRole("button", { name, exact: true });
    // Holds the streets without their numbers: the screen shows "Calle Uno 12" where this gives
    // "Calle Uno". A missing person gives undefined, which does not pass for an empty list.
    const streets = () =>
      sandbox.world.people.all.get("abCarla0003")?.addresses.map(({ address1 }) => address1);
    await signIn(page, "carla");
    await page.getByRole("button", { name: "Direcciones" }).click();

    await button("Añadir una nueva dirección").click();
    await fillInAddress(page);
    // The neighbourhood has to be chosen before the address is saved.
    await button("Colonia del valle centro").waitFor();
    spoil(sandbox, "proxy", "/addresses");
    await button("Guardar").click();
    await page.getByRole("group", { name: "Calle Uno 12" }).waitFor();
    assert.deepEqual(streets(), ["Calle Uno"]);

    await button("Editar").click();
    await page.getByLabel("Calle", { exact: true }).fill("Calle Dos");
    spoil(sandbox, "proxy", "/addresses");
    await button("Guardar cambios").click();
    await page.getByRole("group", { name: "Calle Dos 12" }).waitFor();
    assert.deepEqual(streets(), ["Calle Dos"]);

    await button("Eliminar esta dirección").click();
    // The first press only asks whether to delete. The request leaves with the second, so the
    // fault is set between the two.
    spoil(sandbox, "proxy", "/addresses");
    await button("Eliminar").click();
    await page.getByText("Aún no tienes direcciones guardadas").waitFor();
    assert.deepEqual(streets(), []);
  },

  async "a saved card"(t, spoil) {
    const { page, sandbox, origin } = await openApp(t, { path: "/direcciones", expectedErrors });
    const button = (name: string) => page.getByRole("button", { name, exact: true });
    // Cards with the same ending share this name, so the locator finds duplicates as well and can
    // be counted.
    const cards = page.getByRole("group", { name: "Visa **** 1111" });
    const saved = () => sandbox.world.people.all.get("abCarla0003")?.paymentInstruments.length;
    await signIn(page, "carla");
    await page.getByRole("button", { name: "Direcciones" }).waitFor();

    await page.goto(`${origin}/action/PaymentOptions`);
    await button("Agregar").click();
    await button("Debit/Credit").click();
    await page.getByLabel("Card Holder Name").fill("Carla Núñez");
    await page.getByLabel("Card Number").fill("4111111111111111");
    await button("Select Month").click();
    await button("March").click();
    await button("Select Year").click();
    // Two years from today, so the card never expires for the test.
    await button(String(new Date().getFullYear() + 2)).click();
    spoil(sandbox, "proxy", "/payment_instruments");
    await button("SAVE CARD").click();
    await cards.first().waitFor();
    // The form has to be gone before the cards are counted, or the list might still be changing.
    await page.getByLabel("Card Number").waitFor({ state: "detached" });
    // The shop keeps a card twice that comes twice: then both are seen and can be removed.
    assert.equal(await cards.count(), saved());

    // There may be one card or two by now. With two, the wait below is for the second entry,
    // nth(1), to vanish; with one, for nth(0).
    const before = saved() ?? 0;
    spoil(sandbox, "proxy", "/payment_instruments");
    await button("Delete").first().click();
    await cards.nth(before - 1).waitFor({ state: "detached" });
    // Exactly one card goes, even if the request to delete it came twice.
    assert.equal(saved(), before - 1);
  },

  async "a store card"(t, spoil) {
    const { page, sandbox } = await openCardSection(t, { expectedErrors });
    const { cards } = sandbox.world;
    // Gives undefined once the card no longer belongs to Ana, which is how its removal is checked
    // below.
    const statusOf = (id: string) => cards.get(id, "abAna0001")?.status;
    const press = (name: string) => page.getByRole("button", { name, exact: true }).first().click();
    const field = (part: string) => page.getByTestId(`resume-add-card-modal-${part}`);

    await press("Consulta de movimientos");
    await press("Más");
    await press("Tarjetas adicionales");
    const diego = page.getByRole("group", { name: "4425" });
    // Turning off, turning on and blocking all go by the name ToggleCard, so each needs a fault of
    // its own right before its press.
    spoil(sandbox, "graphql", "ToggleCard");
    await diego.getByRole("button", { name: "Apagar" }).click();
    await press("Confirmar");
    await page.getByText("Tu tarjeta ha sido apagada").waitFor();
    // Had a repeated request flipped the card back instead of setting its state, it would be
    // ACTIVE here.
    assert.equal(statusOf("sc-vanta-4425"), "FROZEN");
    await page.getByTestId("card-toggle-success-cancel-button").click();
    spoil(sandbox, "graphql", "ToggleCard");
    // Turning on asks for no confirmation: this press already sends the request.
    await diego.getByRole("button", { name: "Encender" }).click();
    await page.getByText("Tu tarjeta ha sido encendida").waitFor();
    assert.equal(statusOf("sc-vanta-4425"), "ACTIVE");
    await page.getByTestId("card-toggle-success-cancel-button").click();

    await page.goBack();
    await press("Más");
    await press("Bloquea tu Tarjeta");
    spoil(sandbox, "graphql", "ToggleCard");
    await press("Continuar");
    await page.getByText("Tu tarjeta •••• 4417 está bloqueada").waitFor();
    assert.equal(statusOf("sc-vanta-4417"), "BLOCKED");
    await press("Cerrar");

    await page.getByText("ORBEL", { exact: true }).click();
    await press("Consulta de movimientos");
    await press("Más opciones");
    await press("Borrar tarjeta");
    spoil(sandbox, "graphql", "RemoveMarvosaCard");
    await press("Sí, borrar");
    await page.getByText("Borramos tu tarjeta de la app.").waitFor();
    assert.equal(statusOf("sc-orbel-2806"), undefined);

    await press("Agregar Tarjeta");
    // Waits until the form has put the focus on its first field, so that filling it in does not
    // race with that.
    await field("card-number-input").and(page.locator(":focus")).waitFor();
    await field("card-number-input").fill("6048310052769100");
    await field("user-full-name-input").fill("Ana Torres");
    await field("month-picker").selectOption("12");
    await field("year-picker").selectOption({ index: 2 });
    await field("cvv-input").fill("123");
    await field("save-button").click();
    await page.getByRole("textbox", { name: "Código de verificación" }).fill("123456");
    // Only the last step, after the code, is spoilt: it is the one that adds the card.
    spoil(sandbox, "graphql", "CompleteAddMarvosaCard");
    await page.getByTestId("credit-otp-confirm-button").click();
    await page.getByText("9100").last().waitFor();
    // Counts by number, since a card added twice would show the same ending on the screen and go
    // unnoticed there.
    assert.equal(cards.of("abAna0001").filter(({ number }) => number === "6048310052769100").length, 1);
  },

  async "a saved debit card"(t, spoil) {
    const { page, sandbox } = await openCardSection(t, { expectedErrors });
    await page.getByText("Pagar", { exact: true }).click();
    await page.getByText("•••• 4417").click();
    await page.getByText("Pago mínimo", { exact: true }).click();
    await page.getByRole("button", { name: "Continuar" }).click();
    spoil(sandbox, "graphql", "RemoveDebitCard");
    await page.getByRole("button", { name: "Borrar tarjeta •••• 8834" }).click();
    await page.getByRole("button", { name: "Sí, Borrar" }).click();
    // Once even the first match is gone, none is left on the page.
    await page.getByText("•••• 8834").first().waitFor({ state: "detached" });
    assert.equal(await page.getByText("Algo salió mal").count(), 0);
    assert(!sandbox.world.cards.debitCardsOf("abAna0001").some(({ number }) => number.endsWith("8834")));
  },

  async "a card that is paid"(t, spoil) {
    const { page, sandbox } = await openCardSection(t, { expectedErrors });
    await askBank(page);
    spoil(sandbox, "graphql", "ApplyDebitCardPayment");
    await answerBank(page, "Autorizar pago");
    // The app cannot tell whether the money moved, so it has to say just that, and neither claim
    // success nor failure.
    await page.getByText("No sabemos si tu pago se realizó").waitFor();
    await page.getByRole("button", { name: "OK" }).click();

    await page.getByText("Selecciona la tarjeta que deseas pagar").waitFor();
    // Nothing may invite the shopper to pay again while the outcome is open.
    assert.equal(await page.getByRole("button", { name: "Pagar Tarjeta Marvosa" }).count(), 0);
    // The balance is the same under both troubles, so a payment that reaches the shop twice is
    // taken off once.
    assert.equal(sandbox.world.cards.byNumber("6048310052764417")?.balance, 17_000);
  },

  async "the renewal of a session"(t, spoil) {
    const { page, sandbox } = await openApp(t, { path: "/direcciones", expectedErrors });
    const orders = page.getByRole("button", { name: "Mis pedidos" });
    await signIn(page);
    // A trial waits until the button can be clicked but does not click it.
    await orders.click({ trial: true }); // once the sheet is gone
    await quiet(sandbox.faults);

    // The new tokens were in the answer, and the old ones work no more: only Ana herself can go on.
    sandbox.world.sessions.expireAll();
    spoil(sandbox, "graphql", "GetToken");
    // Asking for the orders needs a valid session, so this press sets off the renewal whose
    // request was just spoilt.
    await orders.click();
    await page.getByText("Tu sesión expiró").waitFor();
    await signIn(page);
    // The sign-in does not carry on with the earlier press; the button is pressed once more, and
    // now the orders have to open.
    await orders.click();
    const order = sandbox.world.orders.of("abAna0001")[0]?.order_no ?? "";
    await page.frameLocator("iframe").getByText(order).waitFor();
  },
};

/** What a broken connection leaves in the browser's console. */
const expectedErrors = /ERR_FAILED|CORS policy|status of 4\d\d|frame-ancestors/;

// Two troubles times ten walks make twenty tests, of which at most four run at a time.
describe("a change keeps its word when", { concurrency: 4 }, () => {
  for (const [when, trouble] of Object.entries(troubles)) {
    for (const [what, change] of Object.entries(changes)) {
      test(`${when}: ${what}`, async (t) => {
        // A walk opens its app itself, so its faults become known here only through spoil. The set
        // keeps them once, however often the walk spoils something.
        const spoilt = new Set<Faults>();
        await change(t, ({ faults }, service, only) => {
          // Each fault is good for one request. One that is still active means that the previous
          // step never sent what it was meant to send.
          assert.equal(faults.active().length, 0, "the last request was never sent");
          faults.add({ service, only, times: 1, ...trouble });
          spoilt.add(faults);
        });
        // The last fault of a walk has no later spoil to check it, so it is checked here.
        for (const faults of spoilt) assert.equal(faults.active().length, 0, "a request was never sent");
      });
    }
  }
});
