/*
 * Builds the customer's HTML pages for password, subscriptions, cards, addresses and account
 * deletion, with a menu that links them. Most pages come from the inner `form`, which registers a
 * GET and a POST on one path. The POST hands the sent fields to a save callback, which either
 * names the next page or returns a message that is shown above the form. Saves change the person
 * object that visitorOf finds for the request, while the drawing functions further down only read
 * it.
 */
import { randomUUID } from "node:crypto";
import { type Context, Hono } from "hono";
import { html } from "hono/html";
import type { Address, Person, World } from "../../store/types.ts";
import { addressFields, field, readAddress } from "./addressForm.ts";
import { cardFields, cardOf } from "./cardForm.ts";
import { addressText, alert, type Html, page, readForm, signInFirst, visitorOf } from "./page.ts";

/** The customer's own pages. The app closes some of them when their address tells that the shopper is done. */
export function account(world: World) {
  const app = new Hono();

  /** One form on one address: shown by GET, worked off by POST. `save` tells what is wrong, or where to go next. */
  function form(
    path: string,
    title: string,
    content: (person: Person, context: Context) => Html,
    save: (person: Person, form: Record<string, string>) => { next: string } | { message: string },
  ) {
    // Serves the first view as well as a refused POST. The content gets the person but not the
    // sent fields, so after a refusal the form is drawn from the stored data again.
    const show = (context: Context, person: Person, message?: string) =>
      page(
        context,
        title,
        html`<main class="narrow"><h1>${title}</h1>${alert(message)}${content(person, context)}</main>`,
      );
    app.get(path, (context) => {
      const { person } = visitorOf(world, context);
      return person ? show(context, person) : signInFirst(context, title);
    });
    app.post(path, async (context) => {
      const { person } = visitorOf(world, context);
      // Tested again, because the session may have ended since the form was shown.
      if (!person) return signInFirst(context, title);
      const result = save(person, await readForm(context));
      // Status 303 makes the browser fetch the next page with GET, so reloading that page does not
      // send the form a second time.
      return "next" in result ? context.redirect(result.next, 303) : show(context, person, result.message);
    });
  }

  form(
    "/editprofileapp",
    "Cambiar contraseña",
    () => html`<form method="post">
${password("Contraseña actual", "current", "current-password")}
${password("Nueva contraseña", "password", "new-password")}
<small>Al menos 8 caracteres, con mayúscula, minúscula, número y un carácter especial.</small>
${password("Confirmar nueva contraseña", "again", "new-password")}
<button>Guardar contraseña</button></form>
<a class="button quiet" href="/perfil">Cancelar</a>`,
    (person, { current, password = "", again }) => {
      if (current !== person.password) return { message: "Tu contraseña actual no es correcta." };
      // Every rule has to match somewhere, and the first is met by eight characters or more. The
      // underscore is named apart because \w includes it: "Abcdef1_" passes, "Abcdefg1" lacks a
      // special character.
      const strong = [/.{8}/, /[a-z]/, /[A-Z]/, /\d/, /[^\w]|_/].every((rule) => rule.test(password));
      if (!strong) return { message: "La nueva contraseña no cumple con las reglas." };
      if (password !== again) return { message: "Las contraseñas no coinciden." };
      person.password = password;
      return { next: "/cuenta" };
    },
  );

  // Registered without `form`, which turns away whoever is not signed in, as a shopper with a
  // forgotten password would be.
  app.get("/resetpasswordapp", (context) =>
    page(
      context,
      "Recuperar contraseña",
      html`<main class="narrow"><h1>¿Olvidaste tu contraseña?</h1>
<p>Escribe tu correo y te enviaremos un enlace para crear una nueva.</p>
<form method="post">${field("Correo electrónico", "email", "", { type: "email", autocomplete: "email" })}
<button>Enviar</button></form>
<a class="button quiet" href="/login">Iniciar sesión</a></main>`,
    ),
  );
  // No account is looked up, so the answer reads the same for a known and an unknown email.
  app.post("/resetpasswordapp", async (context) => {
    const { email } = await readForm(context);
    return page(
      context,
      "Revisa tu correo",
      html`<main class="narrow centred"><h1>Revisa tu correo</h1>
<p>Si hay una cuenta con ${email}, recibirás un enlace para crear una nueva contraseña.</p>
<a class="button" href="/login">Iniciar sesión</a></main>`,
    );
  });

  // By person, so that a reset of the sandbox forgets them too.
  const subscriptions = new WeakMap<Person, string[]>();
  form(
    "/preferencesapp",
    "Preferencias de suscripción",
    (person) => {
      // The default applies only until the first save: someone who clears every box has an empty
      // list stored, and ?? leaves that alone.
      const chosen = subscriptions.get(person) ?? ["ofertas"];
      return html`<form method="post"><p>¿Qué te gustaría recibir en ${person.email}?</p>
${Object.entries(topics).map(
  ([id, name]) =>
    html`<label class="choice"><input type="checkbox" name="${id}"${
      chosen.includes(id) ? html` checked` : ""
    }><span>${name}</span></label>`,
)}
<button>Guardar preferencias</button></form>`;
    },
    (person, chosen) => {
      // Browsers send only the ticked boxes, so the names of the sent fields are the chosen
      // topics.
      subscriptions.set(person, Object.keys(chosen));
      return { next: "/cuenta" };
    },
  );

  // The same page lives on two addresses, and each save leads back to the one it was sent from.
  for (const path of ["/walletapp", "/wallet"]) {
    form(path, "Formas de pago", wallet, (person, sent) => {
      // Two kinds of form post here: the button beside a card sends that card's id as `remove`,
      // the other form sends the fields of a new card.
      if (sent.remove) {
        // An id that is not in the list removes nothing and still leads back to the page.
        person.paymentInstruments = person.paymentInstruments.filter(
          ({ payment_instrument_id }) => payment_instrument_id !== sent.remove,
        );
        return { next: path };
      }
      const card = cardOf(world, sent);
      // cardOf answers with a string when something is wrong, and that string is the message for
      // the shopper.
      if (typeof card === "string") return { message: card };
      person.paymentInstruments.push({
        payment_instrument_id: randomUUID(),
        payment_method_id: "CREDIT_CARD",
        payment_card: card,
      });
      return { next: path };
    });
  }

  for (const path of ["/direccionesapp", "/direcciones"]) {
    form(path, "Mis direcciones", addressBook, (person, sent) => {
      // The hidden field tells which address a form is about. When none is found, old is
      // undefined, and a save further down adds an address instead of replacing one.
      const old = person.addresses.find(({ address_id }) => address_id === sent.address);
      if (sent.action === "remove") {
        // The preferred address cannot be removed, so a list that has one keeps one.
        if (old?.preferred) return { message: "Elige otra dirección principal antes de eliminar ésta." };
        person.addresses = person.addresses.filter((address) => address !== old);
        return { next: path };
      }
      if (sent.action === "prefer") {
        // Writes the flag on every address, so the former preferred one loses it in the same pass.
        for (const address of person.addresses) address.preferred = address === old;
        return { next: path };
      }
      const address = readAddress(sent, old?.address_id);
      if (typeof address === "string") return { message: address };
      // An edited address keeps its flag, and a new one becomes preferred only as the first in the
      // list. This has to run before the push, after which the list is no longer empty.
      address.preferred = old?.preferred ?? person.addresses.length === 0;
      // Replaces the address at its old place, so the order of the list stays as it was.
      if (old) person.addresses = person.addresses.map((other) => (other === old ? address : other));
      else person.addresses.push(address);
      return { next: path };
    });
  }

  form(
    "/eliminar-cuenta",
    "Eliminar mi cuenta",
    (person) => html`<p>Borraremos tus datos, direcciones, formas de pago y favoritos de ${person.email}.
Tus compras se conservan el tiempo que marca la ley.</p>
<form method="post">${password("Confirma tu contraseña", "password", "current-password")}
<button>Solicitar eliminación</button></form>`,
    (person, sent) =>
      sent.password === person.password
        ? { next: "/solicitud-recibida" }
        : { message: "Tu contraseña no es correcta." },
  );
  app.get("/solicitud-recibida", (context) =>
    page(
      context,
      "Solicitud recibida",
      html`<main class="narrow centred"><h1>Recibimos tu solicitud</h1>
<p>Eliminaremos tu cuenta en un plazo de 30 días. Te avisaremos por correo.</p></main>`,
    ),
  );

  // Both addresses are in use above: several saves lead to /cuenta, while the password form's
  // cancel link goes to /perfil.
  for (const path of ["/cuenta", "/perfil"]) {
    app.get(path, (context) => {
      const { person } = visitorOf(world, context);
      if (!person) return signInFirst(context, "Mi cuenta");
      return page(
        context,
        "Mi cuenta",
        html`<main class="narrow"><h1>Hola, ${person.firstName}</h1><nav class="menu">
<a href="/ordenes">Mis pedidos</a><a href="/direcciones">Mis direcciones</a><a href="/wallet">Formas de pago</a>
<a href="/editprofileapp">Cambiar contraseña</a><a href="/preferencesapp">Preferencias de suscripción</a>
<a href="/eliminar-cuenta">Eliminar mi cuenta</a></nav></main>`,
      );
    });
  }

  app.get("/login", (context) =>
    page(
      context,
      "Iniciar sesión",
      html`<main class="narrow"><h1>Inicia sesión en la app</h1>
<p>Desde la app entras una sola vez y tu cuenta te sigue a todas las páginas.</p></main>`,
    ),
  );

  return app;
}

/**
 * The keys serve as checkbox names and are what the subscriptions keep, so renaming one drops it
 * from choices already made. "ofertas" is also the default in the preferences form.
 */
const topics = {
  ofertas: "Ofertas y rebajas",
  novedades: "Novedades de tus marcas favoritas",
  tarjeta: "Beneficios de la Tarjeta Marvosa",
  eventos: "Eventos en tu tienda",
};

/**
 * The value is left empty, so no password is ever written into a page.
 */
const password = (label: string, name: string, autocomplete: string) =>
  field(label, name, "", { type: "password", autocomplete });

function wallet({ paymentInstruments }: Person): Html {
  // An instrument without a card is listed as PayPal, with its email in place of holder and
  // expiry. Months get two digits: 3 is shown as 03.
  return html`<ul class="list">${paymentInstruments.map(
    ({ payment_instrument_id: id, payment_card: card, c_paypalEmail }) => html`<li>
<strong>${card ? `${card.card_type} •••• ${card.number_last_digits}` : "PayPal"}</strong><br>
${card ? `${card.holder}, vence ${String(card.expiration_month).padStart(2, "0")}/${card.expiration_year}` : c_paypalEmail}
${card?.credit_card_expired ? html` <span class="badge">Vencida</span>` : ""}
<form method="post"><button class="link" name="remove" value="${id}">Eliminar</button></form></li>`,
  )}</ul>
<h2>Agregar tarjeta</h2>
<form method="post">${cardFields}<button>Guardar tarjeta</button></form>`;
}

/**
 * The edit link puts an address id into the query, and that address then fills the form. The form
 * names no action, so it posts to the current address with its query: after a refused save the
 * same address is still open for editing. Without a match the form is for a new address.
 */
function addressBook({ addresses }: Person, context: Context): Html {
  const edited = addresses.find(({ address_id }) => address_id === context.req.query("editar"));
  return html`<ul class="list">${addresses.map((address) => savedAddress(address))}</ul>
<h2 id="formulario">${edited ? "Editar dirección" : "Agregar dirección"}</h2>
<form method="post"><input type="hidden" name="address" value="${edited?.address_id ?? ""}">
${addressFields(edited)}<button>Guardar dirección</button></form>`;
}

/**
 * Both buttons share one form, and the pressed one decides the action that is sent with the hidden
 * id. The preferred address keeps its remove button, and the save answers it with a message.
 */
const savedAddress = (address: Address) => html`<li>
${address.preferred ? html`<span class="badge">Principal</span><br>` : ""}${addressText(address)}
<form method="post" class="row-actions"><input type="hidden" name="address" value="${address.address_id}">
<a class="button link" href="?editar=${address.address_id}#formulario">Editar</a>
<button class="link" name="action" value="remove">Eliminar</button>
${address.preferred ? "" : html`<button class="link" name="action" value="prefer">Hacer principal</button>`}
</form></li>`;
