/*
 * Serves the static texts of the shop, each under its own path but in the same frame. A table maps
 * a path to a title and a function for its content, and one loop turns the entries into routes, so
 * a further page needs only a further entry.
 */
import { Hono } from "hono";
import { html, raw } from "hono/html";
import type { World } from "../../store/types.ts";
import { faq } from "../content/faq.ts";
import { privacy, termsOfService } from "../content/pages.ts";
import { date, type Html, page } from "./page.ts";

/** Pages that read the same for everybody. */
export function information(world: World) {
  const app = new Hono();
  // Content is a function, so it is built per request; the bank promotions depend on that, as
  // their end date follows the world's clock. The two legal texts go through raw because they are
  // markup already, and html would escape their tags.
  const pages: Record<string, [title: string, content: () => Html]> = {
    "/preguntas-frecuentes.html": ["Preguntas frecuentes", questions],
    "/terminos-condiciones.html": ["Términos y condiciones", () => html`${raw(termsOfService)}`],
    "/aviso-privacidad.html": ["Aviso de privacidad", () => html`${raw(privacy)}`],
    "/promociones-bancarias.html": ["Promociones bancarias", () => bankPromotions(world.clock.now())],
    "/seguros-marvosa.html": ["Seguros Marvosa", insurances],
    "/tarjetamarvosa/boutiques.html": ["Dónde aceptan tu Tarjeta Marvosa", boutiques],
  };
  for (const [path, [title, content]] of Object.entries(pages)) {
    app.get(path, (context) =>
      page(context, title, html`<main class="narrow"><h1>${title}</h1>${content()}</main>`),
    );
  }
  return app;
}

const questions = () =>
  html`${faq.askedQuestions.map(
    ({ title, data }) =>
      html`<h2>${title}</h2><ul class="list">${data.map(
        ({ q, a }) => html`<li><details><summary>${q}</summary><p>${a}</p></details></li>`,
      )}</ul>`,
  )}`;

function bankPromotions(now: Date) {
  // Day 0 of the following month is the last day of the current one: in February 2025 this gives
  // 28 February, and in December month 12 rolls over to give 31 December. At 18:00 UTC it is the
  // same calendar day throughout the Americas, whereas midnight UTC would still be the day before
  // there.
  const end = date(new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() + 1, 0, 18)));
  return html`<p>Vigentes hasta el ${end} en tiendas, en la app y en el sitio.</p><ul class="list">${[
    [
      "Tarjeta Marvosa",
      "Hasta 18 meses sin intereses",
      "Desde $3,000 en muebles, electrónica y línea blanca.",
    ],
    ["Banco Alameda", "9 meses sin intereses", "Desde $2,500 con tarjetas de crédito."],
    ["Banco Cordillera", "6 meses sin intereses y 10% de bonificación", "Desde $4,000 en moda y calzado."],
    ["Caja Litoral", "3 meses sin intereses", "Desde $900 en todos los departamentos."],
  ].map(
    ([bank, offer, terms]) => html`<li><strong>${bank}</strong><br>${offer}<br><small>${terms}</small></li>`,
  )}</ul>`;
}

/**
 * Each row is name, cover and price in that order, since the map below takes them apart by
 * position. The prices are finished texts, not amounts to calculate with.
 */
const insurances = () =>
  html`<p>Protege lo que más te importa y págalo mes a mes con tu Tarjeta Marvosa.</p><ul class="list">${[
    ["Protección de tu tarjeta", "Cubre cargos que no reconozcas por robo o extravío.", "$39 al mes"],
    ["Seguro de vida", "Respalda a tu familia y liquida el saldo de tu tarjeta.", "$89 al mes"],
    ["Seguro de hogar", "Daños por agua, incendio y robo con violencia.", "$129 al mes"],
    ["Garantía extendida", "Hasta dos años más para tus aparatos.", "Desde $199"],
  ].map(
    ([name, cover, price]) => html`<li><strong>${name}</strong><br>${cover}<br><small>${price}</small></li>`,
  )}</ul>
<h2>Contrátalo</h2><p>Pídelo en el módulo de servicios financieros de cualquier tienda Marvosa.</p>`;

/**
 * Object.entries keeps the order in which the cities are written, so that is also their order on
 * the page.
 */
const boutiques = () =>
  html`<p>Además de nuestras tiendas, tu tarjeta te acompaña en estas boutiques.</p>${Object.entries({
    "Ciudad de México": ["Casa Ónix, Polanco", "Taller Albura, Roma Norte", "Velmar Joyería, Santa Fe"],
    Guadalajara: ["Casa Ónix, Andares", "Óptica Lumbre, Providencia"],
    Monterrey: ["Taller Albura, Valle Oriente", "Velmar Joyería, San Pedro"],
    Mérida: ["Lino y Sal, Altabrisa"],
  }).map(
    ([city, names]) =>
      html`<h2>${city}</h2><ul class="list">${names.map((name) => html`<li>${name}</li>`)}</ul>`,
  )}`;
