/*
 * Leads a shopper through address, delivery and payment, and shows the confirmation of the placed
 * order. The basket carries the state between the steps: each POST writes its choice there and
 * redirects to the next step, which renders from the basket again. Placing the order is different,
 * because it answers the page's script with JSON: a faulty field, a refusal or the address to go
 * to. Helpers below the routes build the markup, and the payment choices shown are computed again
 * when one is submitted.
 */
import { type Context, Hono } from "hono";
import { getCookie } from "hono/cookie";
import { html } from "hono/html";
import { HTTPException } from "hono/http-exception";
import { zones } from "../../maps/gazetteer.ts";
import { picture } from "../../store/catalogue/facts.ts";
import { shippingMethods } from "../../store/pricing.ts";
import type { Basket, Person, World } from "../../store/types.ts";
import { SESSION_COOKIE } from "../sessionCookies.ts";
import { addressFields, field, readAddress } from "./addressForm.ts";
import { cardFields, cardOf } from "./cardForm.ts";
import {
  addressText,
  alert,
  basketOf,
  CONTROLLERS,
  date,
  type Html,
  money,
  page,
  price,
  readForm,
  visitorOf,
} from "./page.ts";

const BEGIN = `${CONTROLLERS}/Checkout-Begin`;
const CONFIRMATION = "/pedido/confirmar";
/**
 * The order of these keys is the order of the progress list, and the keys double as the values of
 * the `paso` query.
 */
const steps = { direccion: "Dirección", entrega: "Entrega", pago: "Pago" } as const;
type Step = keyof typeof steps;

/** Address, delivery and payment of the bag that the app filled, then the confirmation. */
export function checkout(world: World) {
  const app = new Hono();

  // Every route that needs the visitor goes through here, so an ended session gets the same 401
  // everywhere. The basket may still be undefined, which is why the callers check it.
  const shopper = (context: Context) => {
    const visitor = visitorOf(world, context);
    // Without this, somebody whose session has ended would be told that the bag is empty.
    if (!visitor.session && getCookie(context, SESSION_COOKIE)) throw new HTTPException(401);
    return { ...visitor, basket: basketOf(world, visitor) };
  };

  app.get(BEGIN, (context) => {
    const { person, basket } = shopper(context);
    if (!basket?.lines.length) return emptyBag(context);
    const step = context.req.query("paso");
    // Payment and delivery need an address first. Without one, or with an unknown or absent
    // `paso`, the request falls through to the address step.
    if (step === "pago" && basket.shippingAddress) {
      return show(context, world, basket, "pago", payment(world, basket, person));
    }
    if (step === "entrega" && basket.shippingAddress) {
      return show(context, world, basket, "entrega", delivery(world, basket));
    }
    return show(context, world, basket, "direccion", address(basket, person));
  });

  app.post(`${CONTROLLERS}/Checkout-Address`, async (context) => {
    const { person, basket } = shopper(context);
    if (!basket) return emptyBag(context);
    const form = await readForm(context);
    // The radio button sends the id of a saved address, and that address wins over typed fields.
    // The empty value of "Otra dirección", or an id this person doesn't have, finds nothing and
    // lets readAddress judge the form.
    const saved = person?.addresses.find(({ address_id }) => address_id === form.address);
    const chosen = saved ?? readAddress(form);
    if (typeof chosen === "string") {
      // The typed values go back into the form along with the message, so the shopper corrects
      // them and doesn't start over.
      return show(context, world, basket, "direccion", address(basket, person, { form, message: chosen }));
    }
    // Shipping and billing each get a copy, so setting a field on one changes neither the other
    // nor the entry in the person's address list.
    basket.shippingAddress = { ...chosen };
    basket.billingAddress = { ...chosen };
    // A 303 makes the client fetch the next step with GET, so reloading that page doesn't send the
    // form again.
    return context.redirect(`${BEGIN}?paso=entrega`, 303);
  });

  app.post(`${CONTROLLERS}/Checkout-Delivery`, async (context) => {
    const { basket } = shopper(context);
    if (!basket) return emptyBag(context);
    const { method, store } = await readForm(context);
    const chosen = shippingMethods.find(({ id }) => id === method);
    const place = world.places.all.find(({ id }) => id === store);
    // An unknown method, or a pickup method without a known store, returns to the delivery step
    // and leaves the basket untouched.
    if (!chosen || (chosen.c_storePickupEnabled && !place)) {
      return context.redirect(`${BEGIN}?paso=entrega`, 303);
    }
    basket.shippingMethodId = chosen.id;
    // Switching from pickup to home delivery must clear the store chosen earlier, or the basket
    // would keep both.
    basket.storeId = chosen.c_storePickupEnabled ? place?.id : undefined;
    return context.redirect(`${BEGIN}?paso=pago`, 303);
  });

  /** Asked by the page's script: `field` is a slip of the shopper's, `error` a refusal of the shop's. */
  app.post(`${CONTROLLERS}/Checkout-PlaceOrder`, async (context) => {
    const { person, basket } = shopper(context);
    if (!basket?.lines.length) return context.json({ error: "Tu bolsa está vacía." });
    const form = await readForm(context);
    // Payment is settled before the order is placed, so a wrong field or a refused card leaves no
    // order behind. The three outcomes are told apart by their keys: a usable payment has neither
    // `field` nor `error`.
    const paid = choosePayment(world, basket, person, form);
    if ("field" in paid || "error" in paid) return context.json(paid);

    const order = world.orders.place(basket, paid);
    if ("refused" in order) return context.json({ error: order.message });
    // A guest has no stored profile, so the address typed at payment is added to the order. The
    // confirmation page reads it from there.
    if (!person) order.customer_info = { ...(order.customer_info as object), email: form.email };
    return context.json({ next: `${CONFIRMATION}/${order.order_no}` });
  });

  app.get(`${CONFIRMATION}/:number`, (context) => {
    const order = world.orders.get(context.req.param("number"));
    const { session } = shopper(context);
    // An unknown number and somebody else's order get the same 404, so the answer doesn't reveal
    // which numbers exist.
    if (!order || order.customerId !== session?.customerId) {
      return page(
        context,
        "Pedido",
        html`<main class="narrow"><h1>No encontramos ese pedido</h1></main>`,
        404,
      );
    }
    const { order_no, order_total, creation_date, customer_info } = order.document;
    const { email } = customer_info as { email?: string };
    return page(
      context,
      "Gracias por tu compra",
      html`<main class="narrow centred">
<p class="tick" aria-hidden="true">✓</p>
<h1>¡Gracias por tu compra!</h1>
<p>Tu pedido <strong>${order_no}</strong> del ${date(creation_date)} está confirmado.</p>
<p>Total: <strong>${money(order_total as number)}</strong></p>
${email ? html`<p>Enviamos el comprobante a ${email}.</p>` : ""}
<a class="button" href="/ordenes">Ver mis pedidos</a>
<a class="button quiet" href="/">Seguir comprando</a>
</main>`,
    );
  });

  return app;
}

const emptyBag = (context: Context) =>
  page(
    context,
    "Bolsa",
    html`<main class="narrow centred"><h1>Tu bolsa está vacía</h1>
<a class="button" href="/">Seguir comprando</a></main>`,
  );

/**
 * Frames one step with the progress list and the bag's summary. Only steps before the current one
 * become links: at "pago", both "direccion" and "entrega" can be opened again, while at
 * "direccion" nothing can.
 */
function show(context: Context, world: World, basket: Basket, current: Step, form: Html) {
  const order = Object.keys(steps) as Step[];
  return page(
    context,
    "Finalizar compra",
    // The app reads the shop's refusals from this place of the document: keep ids, classes and nesting.
    html`<main id="checkout-main"><div class="row">
<div class="l-checkout-content col-sm-7">
<div class="b-alert m-error error-message-alert" role="alert" hidden><p></p></div>
<ol class="steps">${order.map((step, index) => {
      const done = index < order.indexOf(current);
      const name = done ? html`<a href="${BEGIN}?paso=${step}">${steps[step]}</a>` : steps[step];
      return html`<li${step === current ? html` aria-current="step"` : ""}>${name}</li>`;
    })}</ol>
${form}
</div>
${summary(world, basket)}
</div></main>`,
  );
}

function summary(world: World, basket: Basket): Html {
  // Totals are computed from the basket at each rendering, so they follow the delivery method
  // chosen one step earlier.
  const totals = world.baskets.totals(basket);
  // Counts pieces, not lines: one line of 2 and another of 3 show as 5.
  const pieces = basket.lines.reduce((count, line) => count + line.quantity, 0);
  return html`<aside>
<details><summary>Tu bolsa (${pieces}) <strong>${money(totals.total)}</strong></summary>
<ul class="lines">${basket.lines.map((line) => {
    const found = world.catalogue.find(line.skuId);
    if (!found) return "";
    const { product, sku } = found;
    return html`<li><img src="${picture(world, product, 160, sku?.colour)}" alt="" width="64" height="80">
<span>${product.brand}<br>${product.name}<br><small>Cantidad: ${line.quantity}</small></span>
<b>${price(totals.lines.get(line.itemId)?.afterItemDiscount)}</b></li>`;
  })}</ul></details>
<dl>
<dt>Subtotal</dt><dd>${money(totals.productSubTotal)}</dd>
${totals.orderDiscount ? html`<dt>Descuento</dt><dd>−${money(totals.orderDiscount)}</dd>` : ""}
<dt>Envío</dt><dd>${price(totals.shipping)}</dd>
<dt class="total">Total</dt><dd class="total">${money(totals.total)}</dd>
</dl></aside>`;
}

/**
 * Lists the saved addresses as radio buttons, followed by the fields for another one. The page's
 * script shows the fieldset only while the chosen value is empty, which is also the case when
 * there are no saved addresses and so no radio buttons.
 */
function address(
  basket: Basket,
  person: Person | undefined,
  sent?: { form: Record<string, string>; message: string },
): Html {
  const saved = person?.addresses ?? [];
  const current = saved.find(({ address_id }) => address_id === basket.shippingAddress?.address_id);
  // Preselects the address already in the basket, then the preferred one, then the first. After a
  // rejected form none of them is checked, because "Otra dirección" has to stay open to show the
  // error's fields.
  const chosen = current ?? saved.find(({ preferred }) => preferred) ?? saved[0];
  // A rejected form comes first. If the basket holds a saved address, the fields stay empty, since
  // its radio button already stands for it; otherwise they show the address typed before.
  const filled = sent?.form ?? (current ? {} : basket.shippingAddress);
  return html`<form method="post" action="${CONTROLLERS}/Checkout-Address">
<h1>¿A dónde lo enviamos?</h1>
${alert(sent?.message)}
${saved.map(
  (one) =>
    html`<label class="choice"><input type="radio" name="address" value="${one.address_id}"${
      !sent && one === chosen ? html` checked` : ""
    }><span>${addressText(one)}</span></label>`,
)}
${
  saved.length
    ? html`<label class="choice"><input type="radio" name="address" value=""${sent ? html` checked` : ""}><span>Otra dirección</span></label>`
    : ""
}
<fieldset data-when="address" data-value="">${addressFields(filled)}</fieldset>
<button>Continuar</button></form>`;
}

function delivery(world: World, basket: Basket): Html {
  // Stores are looked up around the coordinates of the shipping postal code. A code without a
  // known zone gets the full list, so pickup remains possible.
  const zone = zones.find(({ code }) => code === basket.shippingAddress?.postal_code);
  const stores = zone ? world.places.near(zone.latitude, zone.longitude) : world.places.all;
  return html`<form method="post" action="${CONTROLLERS}/Checkout-Delivery">
<h1>¿Cómo lo quieres recibir?</h1>
${shippingMethods.map(
  (method) =>
    html`<label class="choice"><input type="radio" name="method" value="${method.id}"${
      method.id === basket.shippingMethodId ? html` checked` : ""
    }><span><strong>${method.name}</strong><br>${method.description}</span><b>${price(method.price)}</b></label>`,
)}
<fieldset data-when="method" data-value="pickup curbside"><label>Tienda<select name="store">${stores.map(
    ({ id, name }) =>
      html`<option value="${id}"${id === basket.storeId ? html` selected` : ""}>${name}</option>`,
  )}</select></label></fieldset>
<button>Continuar</button></form>`;
}

function payment(world: World, basket: Basket, person: Person | undefined): Html {
  const { total } = world.baskets.totals(basket);
  // choosePayment builds this same list again, so the ids must come out equal in both places. The
  // first choice is checked, which puts a store card ahead of any bank card.
  const choices = [...storeCards(world, person), ...bankCards(person)];
  return html`<form data-place-order action="${CONTROLLERS}/Checkout-PlaceOrder">
<h1>¿Cómo quieres pagar?</h1>
${person ? "" : field("Correo para tu comprobante", "email", "", { type: "email", autocomplete: "email" })}
${choices.map(
  ({ id, name, note }, index) =>
    html`<label class="choice"><input type="radio" name="payment" value="${id}"${
      index === 0 ? html` checked` : ""
    }><span><strong>${name}</strong><br>${note}</span></label>`,
)}
${choices.length ? html`<label class="choice"><input type="radio" name="payment" value=""><span>Otra tarjeta</span></label>` : ""}
<fieldset data-when="payment" data-value="">${cardFields}</fieldset>
${field("Código de seguridad", "cvv", "", { inputmode: "numeric", maxlength: "4", pattern: "[0-9]{3,4}", title: "3 o 4 dígitos", autocomplete: "cc-csc" })}
<button>Pagar ${money(total)}</button></form>`;
}

/**
 * Guests have no store cards, and cards that aren't active are left out. The prefix in the id
 * keeps a store card and a bank card with equal ids apart.
 */
const storeCards = (world: World, person?: Person) =>
  (person ? world.cards.of(person.customerId) : [])
    .filter(({ status }) => status === "ACTIVE")
    .map((card) => ({
      id: `store-${card.id}`,
      name: `Tarjeta ${card.description} •••• ${card.number.slice(-4)}`,
      note: `Disponible: ${money(card.limit - card.balance)}`,
      method: "MARVOSA_CARD",
      lastDigits: card.number.slice(-4),
    }));

/**
 * flatMap lets an instrument without a card, or with an expired one, vanish from the list by
 * returning an empty array.
 */
const bankCards = (person?: Person) =>
  (person?.paymentInstruments ?? []).flatMap((instrument) => {
    const card = instrument.payment_card;
    if (!card || card.credit_card_expired) return [];
    return {
      id: `bank-${instrument.payment_instrument_id}`,
      name: `${card.card_type} •••• ${card.number_last_digits}`,
      note: card.holder,
      method: instrument.payment_method_id,
      lastDigits: card.number_last_digits,
    };
  });

/** The bank that stands behind the sandbox refuses every card with this ending. */
const REFUSED_ENDING = "0002";

/**
 * Returns the first problem found, in the order email, security code, card. `field` names an input
 * the script marks with the message, while `error` goes to the alert box above the steps.
 */
function choosePayment(
  world: World,
  basket: Basket,
  person: Person | undefined,
  form: Record<string, string>,
): { method: string; lastDigits: string } | { error: string } | { field: string; message: string } {
  if (!person && !/^\S+@\S+\.\S+$/.test(form.email ?? "")) {
    return { field: "email", message: "Escribe un correo válido." };
  }
  // Asked for with saved cards too, and checked only for its form: the code is neither stored nor
  // passed on.
  if (!/^\d{3,4}$/.test(form.cvv ?? "")) {
    return { field: "cvv", message: "Escribe los 3 o 4 dígitos del código." };
  }
  // Looking the choice up in a fresh list catches a card that expired or stopped being active
  // after the page was shown, as well as an id that belongs to someone else. An empty or absent
  // value means a new card.
  if (form.payment) {
    const choices = [...storeCards(world, person), ...bankCards(person)];
    return (
      choices.find(({ id }) => id === form.payment) ?? { error: "Esa forma de pago ya no está disponible." }
    );
  }
  const card = cardOf(world, form);
  if (typeof card === "string") return { field: "number", message: card };
  if (card.number_last_digits === REFUSED_ENDING) {
    return { error: "Tu banco rechazó el pago. Intenta con otra tarjeta." };
  }
  const instrument = {
    payment_instrument_id: `${basket.id}-card`,
    payment_method_id: "CREDIT_CARD",
    payment_card: card,
  };
  // Replaces the whole list, so a second attempt with another card doesn't leave the first one
  // behind. The amount is the total at this moment, and the instrument must be in the basket
  // before world.orders.place receives it.
  basket.paymentInstruments = [{ ...instrument, amount: world.baskets.totals(basket).total }];
  return { method: "CREDIT_CARD", lastDigits: card.number_last_digits };
}
