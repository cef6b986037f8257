/*
 * Holds what the storefront's routes share: the frame around each page, the way from a request to
 * its visitor and basket, form reading, and Mexican formats for money and dates. A route usually
 * calls `visitorOf` first, passes the result to `basketOf` if it needs the bag, and hands its
 * content to `page`. Nothing here remembers a visitor between requests; session, person and basket
 * are looked up in the world each time.
 */
import type { Context } from "hono";
import { getCookie } from "hono/cookie";
import { html } from "hono/html";
import type { Address, Basket, Person, Session, World } from "../../store/types.ts";
import { SESSION_COOKIE } from "../sessionCookies.ts";

/** Where the storefront's controllers stand. */
export const CONTROLLERS = "/on/demandware.store/Zurad-eruzuza-DE-Duva/es_MX";

export type Html = ReturnType<typeof html>;

/** A page in the shop's own frame. Inside the app it comes without header and footer. */
export function page(context: Context, title: string, content: Html, status: 200 | 404 = 200) {
  // Either cookie is enough to leave out the frame.
  const inApp =
    getCookie(context, "hideHeader") === "true" || getCookie(context, "SourceClient") === "MobileApp";
  return context.html(
    html`<!doctype html>
<html lang="es-MX">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<title>${title} | Marvosa</title>
<link rel="icon" href="data:,">
<link rel="stylesheet" href="/storefront/fonts.css">
<link rel="stylesheet" href="/storefront/storefront.css">
<script src="/storefront/storefront.js"></script>
</head>
<body>
${inApp ? "" : header}
${content}
${inApp ? "" : footer}
</body>
</html>`,
    status,
  );
}

/**
 * Rendered once when the module loads and shared by the pages, so it can't contain anything about
 * the visitor.
 */
const header = html`<header class="b-header l-checkout-header">
<a class="logo" href="/">Marvosa</a>
<nav><a href="/cuenta">Mi cuenta</a><a href="/bolsa">Bolsa</a></nav>
</header>`;

const footer = html`<footer class="b-footer l-checkout-footer">
<nav>
<a href="/preguntas-frecuentes.html">Preguntas frecuentes</a>
<a href="/promociones-bancarias.html">Promociones bancarias</a>
<a href="/terminos-condiciones.html">Términos y condiciones</a>
<a href="/aviso-privacidad.html">Aviso de privacidad</a>
</nav>
<p>© Marvosa. Precios en pesos mexicanos, con IVA.</p>
</footer>`;

export type Visitor = { session?: Session; person?: Person };

/** Who looks at the page: the app copies its commerce session into the web view as this cookie. */
export function visitorOf(world: World, context: Context): Visitor {
  const session = world.sessions.of(`Bearer ${getCookie(context, SESSION_COOKIE) ?? ""}`);
  // The strict comparison with false leaves `person` undefined for a guest and also where there is
  // no session. A guest still has `session`, which is enough for a basket.
  return { session, person: session?.guest === false ? world.people.all.get(session.customerId) : undefined };
}

export function basketOf(world: World, { session }: Visitor): Basket | undefined {
  if (!session) return;
  const baskets = world.baskets.of(session.customerId);
  // The basket changed last wins. `toSorted` leaves the store's own list in its order, and an
  // empty list gives undefined.
  return baskets.toSorted((one, other) => other.changedAt.localeCompare(one.changedAt))[0];
}

/** The texts of a sent form. */
export async function readForm(context: Context): Promise<Record<string, string>> {
  // An uploaded file isn't a string and becomes an empty text, so callers can treat each value as
  // a string.
  const fields = Object.entries(await context.req.parseBody());
  return Object.fromEntries(
    fields.map(([name, value]) => [name, typeof value === "string" ? value.trim() : ""]),
  );
}

const pesos = new Intl.NumberFormat("es-MX", { style: "currency", currency: "MXN" });
/**
 * The fixed time zone keeps the day independent of the server: 03:00 UTC on 1 March is still 28
 * February in Mexico City.
 */
const longDate = new Intl.DateTimeFormat("es-MX", { dateStyle: "long", timeZone: "America/Mexico_City" });

export const money = (amount: number) => pesos.format(amount);
/**
 * Zero and a missing amount both read "Gratis"; a total that should show as a zero sum goes
 * through `money`.
 */
export const price = (amount = 0) => (amount ? money(amount) : "Gratis");
export const date = (moment: Date | string) => longDate.format(new Date(moment));

/**
 * Without a message it gives an empty template, so a page can embed the result without a
 * condition.
 */
export const alert = (message?: string) =>
  message ? html`<p class="message" role="alert">${message}</p>` : html``;

/**
 * Answers with status 200, the default of `page`, and keeps the title of the page that was asked
 * for.
 */
export const signInFirst = (context: Context, title: string) =>
  page(
    context,
    title,
    html`<main class="narrow"><h1>${title}</h1>
<p>Inicia sesión para ver esta página.</p>
<a class="button" href="/login">Iniciar sesión</a></main>`,
  );

export const addressText = (address: Partial<Address>) => html`
<strong>${[address.first_name, address.last_name].join(" ")}</strong><br>
${address.address1} ${address.c_outerNumber}${address.c_innerNumber ? `, int. ${address.c_innerNumber}` : ""}<br>
<span class="capitals">${address.state_code}</span>, ${address.postal_code}<br>
${address.c_municipality}, ${address.city}`;
