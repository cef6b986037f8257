/*
 * Serves a customer's order list under two paths, plus a tracking page for one parcel. The list
 * goes from the visitor's person to that customer's orders in the world, and `row` turns each
 * order into a block that unfolds; without a person the sign-in page comes instead. The tracking
 * page stores no progress of its own: it works out the stops from the order's creation date and
 * the world's clock.
 */
import { Hono } from "hono";
import { html } from "hono/html";
import type { OrderDocument, World } from "../../store/types.ts";
import { date, money, page, price, signInFirst, visitorOf } from "./page.ts";

type Line = { product_name: string; quantity: number; price: number; c_brandName?: string };

/**
 * A status that is missing here still shows, because `row` falls back to the raw code.
 */
const states: Record<string, string> = {
  new: "En preparación",
  open: "En preparación",
  completed: "Entregado",
  cancelled: "Cancelado",
  failed: "No completado",
  replaced: "Cambiado",
};

export function orders(world: World) {
  const app = new Hono();

  for (const path of ["/ordenesapp", "/ordenes"]) {
    app.get(path, (context) => {
      const { person } = visitorOf(world, context);
      if (!person) return signInFirst(context, "Mis pedidos");
      const list = world.orders.of(person.customerId);
      return page(
        context,
        "Mis pedidos",
        html`<main class="narrow"><h1>Mis pedidos</h1>
${list.length ? html`<ul class="list">${list.map(row)}</ul>` : html`<p>Aún no tienes pedidos.</p>`}</main>`,
      );
    });
  }

  /** The carrier's page of one parcel: the order's number with the parcel's behind it. */
  app.get("/rastreo/:guide", (context) => {
    const guide = context.req.param("guide");
    // Exactly one character is cut off as the parcel's part, so guide "000451" looks up order
    // "00045".
    const sent = world.orders.get(guide.slice(0, -1))?.document.creation_date;
    if (!sent) {
      return page(
        context,
        "Rastreo",
        html`<main class="narrow"><h1>No encontramos esa guía</h1></main>`,
        404,
      );
    }
    // Whole periods of 24 hours: an order 2.5 days old gives 2, and the slice to `days + 1` then
    // shows three stops. From day 3 on all four show, as `slice` ends with the list.
    const days = Math.floor((world.clock.now().getTime() - Date.parse(sent)) / 86_400_000);
    const stops = ["Recolectado en almacén", "En camino a tu ciudad", "En ruta de entrega", "Entregado"];
    const passed = stops.slice(0, days + 1);
    // The dates are set before the list is reversed, so `day` counts from the first stop while the
    // newest one stands on top.
    return page(
      context,
      "Rastreo",
      html`<main class="narrow"><h1>Guía ${guide}</h1><ul class="list">${passed
        .map(
          (stop, day) =>
            html`<li><strong>${stop}</strong><br>${date(new Date(Date.parse(sent) + day * 86_400_000))}</li>`,
        )
        .reverse()}</ul></main>`,
    );
  });

  return app;
}

function row(order: OrderDocument) {
  const lines = (order.product_items ?? []) as Line[];
  return html`<li><details><summary><strong>${order.order_no}</strong> · ${date(order.creation_date)}<br>
${states[order.status] ?? order.status} · ${money(order.order_total as number)}</summary>
<ul class="lines">${lines.map(
    (
      line,
    ) => html`<li><span>${line.c_brandName}<br>${line.product_name}<br><small>Cantidad: ${line.quantity}</small></span>
<b>${price(line.price)}</b></li>`,
  )}</ul></details></li>`;
}
