/*
 * Plays the outside parties that the app and the shop's pages talk to: a card issuer, an app
 * store, a video host, pages of other apps and PayPal. Each has its own small Hono app, and the
 * exported function mounts them under their prefixes. Most of the answers are fixed pages or are
 * worked out from the request and the world. The PayPal part alone keeps state here: an order has
 * to be created before it can be captured, and it can be captured once.
 */
import { randomUUID } from "node:crypto";
import { readFile } from "node:fs/promises";
import { Hono } from "hono";
import { html } from "hono/html";
import { picture } from "../../store/catalogue/facts.ts";
import type { World } from "../../store/types.ts";
import { field } from "./addressForm.ts";
import { page } from "./page.ts";

/** Small services of other companies that the app or its pages ask. */
export function outsideServices(world: World) {
  // The PayPal app sits at the root because its routes already spell out their full paths,
  // `/paypal`, `/v1` and `/v2`.
  return new Hono()
    .route("/issuer", cardIssuer())
    .route("/app-store", appStore(world))
    .route("/video", videos(world))
    .route("/outside", outsidePages())
    .route("/", payPal());
}

/** The store card's issuer: the request for a card and how it stands. */
function cardIssuer() {
  const app = new Hono();
  app.get("/request-card", (context) =>
    page(
      context,
      "Solicita tu tarjeta",
      html`<main class="narrow"><h1>Solicita tu Tarjeta Marvosa</h1>
<p>Te toma menos de cinco minutos. Ten a la mano tu identificación oficial.</p>
<form method="post">${field("Nombre completo", "name", "", { autocomplete: "name" })}
${field("Correo electrónico", "email", "", { type: "email", autocomplete: "email" })}
${field("Celular", "phone", "", { type: "tel", autocomplete: "tel-national", pattern: "[0-9 ]{10,12}", title: "10 dígitos" })}
${field("Ingreso mensual", "income", "", { inputmode: "numeric", pattern: "[0-9,]{4,9}", title: "Solo números" })}
<button>Enviar solicitud</button></form></main>`,
    ),
  );
  // The sent fields are neither read nor kept, so the status page below shows the same three steps
  // to everybody.
  app.post("/request-card", (context) =>
    page(
      context,
      "Solicitud recibida",
      html`<main class="narrow centred"><p class="tick" aria-hidden="true">✓</p><h1>Recibimos tu solicitud</h1>
<p>Te responderemos en un máximo de 48 horas.</p>
<a class="button" href="/issuer/request-status">Ver el estatus</a></main>`,
    ),
  );
  app.get("/request-status", (context) =>
    page(
      context,
      "Estatus de tu solicitud",
      html`<main class="narrow"><h1>Estatus de tu solicitud</h1><ul class="list">
<li><strong>Solicitud recibida</strong><br><small>Completo</small></li>
<li><strong>Revisión de datos</strong><br><small>En proceso</small></li>
<li><strong>Entrega de tu tarjeta</strong><br><small>Pendiente</small></li></ul></main>`,
    ),
  );
  return app;
}

/**
 * The keys must stay the same as the alternatives in the route of `outsidePages`, which looks the
 * title up without a fallback.
 */
const OUTSIDE = { chat: "Chat", maps: "Mapas", post: "Servicio postal" };

/** Stands for the pages that open in another app or in the browser, and shows what they were asked for. */
function outsidePages() {
  // The pattern `.*` lets `rest` run across slashes: `/outside/maps/a/b?q=x` gives the name
  // "maps", the rest "a/b" and the query value q.
  return new Hono().get("/:name{chat|maps|post}/:rest{.*}", (context) => {
    const { name, rest } = context.req.param();
    const title = OUTSIDE[name as keyof typeof OUTSIDE];
    // The rest of the path joins the query values under an empty key, so it is listed first and
    // without a label. Entries with an empty value are dropped.
    const asked = Object.entries({ "": rest, ...context.req.query() }).filter(([, value]) => value);
    return page(
      context,
      title,
      html`<main class="narrow"><h1>${title}</h1>
<p>En un teléfono, aquí se abre otra app.</p>
<ul class="list">${asked.map(([key, value]) => html`<li><small>${key}</small> ${value}</li>`)}</ul></main>`,
    );
  });
}

/** Tells of a newer version when the value LATEST_APP_VERSION is set on the control page. */
function appStore(world: World) {
  const app = new Hono();
  app.get("/lookup", (context) => {
    const currentVersion = context.req.query("version") ?? "1.0.0";
    // With nothing set, the latest version equals the one asked about, so no update is needed.
    const latestVersion = String(world.remoteConfig.get("LATEST_APP_VERSION") ?? currentVersion);
    // `parseInt` stops at the first dot, so only the major numbers count: from 7.9.0 to 8.0.0 is 8
    // > 7 and needed, while from 7.9.0 to 7.10.0 is 7 > 7 and not.
    return context.json({
      isNeeded: Number.parseInt(latestVersion, 10) > Number.parseInt(currentVersion, 10),
      currentVersion,
      latestVersion,
      storeUrl: `${world.origin}/app-store/com.qzv.plenora`,
    });
  });
  app.get("/com.qzv.plenora", (context) =>
    page(
      context,
      "Tienda de apps",
      html`<main class="narrow centred"><h1>Marvosa</h1>
<p>En un teléfono, aquí se instala la nueva versión.</p></main>`,
    ),
  );
  return app;
}

/**
 * Built from the module's own folder, so the clip is found whatever directory the process starts
 * in.
 */
const CLIP = `${import.meta.dirname}/files/product.mp4`;

/** The video service: one clip stands for every product's. */
function videos(world: World) {
  const app = new Hono();
  // Finds the product by its video's id and uses its picture. An id that no product has gets a
  // fixed handbag picture, so the config and the player can give a still for unknown ids too.
  const still = (id: string, width: number) => {
    const product = [...world.catalogue.products.values()].find(({ videoId }) => videoId === id);
    return product
      ? picture(world, product, width)
      : `${world.origin}/pictures/product/handbag/base/1.png?w=${width}`;
  };

  app.get("/:id/config", (context) => {
    const id = context.req.param("id");
    return context.json({
      video: { id, thumbs: { 640: still(id, 640), 960: still(id, 960), base: still(id, 1280) } },
    });
  });

  app.get("/:id/clip.mp4", async (context) => {
    const clip = await readFile(CLIP);
    const headers = {
      "content-type": "video/mp4",
      "accept-ranges": "bytes",
      "cache-control": "max-age=3600",
    };
    // iPhones play only what they can ask for in parts.
    const [, first, last] = /^bytes=(\d+)-(\d*)$/.exec(context.req.header("range") ?? "") ?? [];
    // Without a range header, or with a form that the pattern doesn't take, such as "bytes=-500"
    // or several ranges, `first` is undefined and the whole clip goes out with 200.
    if (!first) return context.body(clip, 200, headers);
    const start = Number(first);
    // Both ends of a range are inclusive, and an open or too large end is cut to the last byte.
    // For a clip of 1000 bytes, "bytes=900-" gives 900 to 999, and "bytes=0-1" gives two bytes,
    // hence the `end + 1` for `subarray`, which excludes its end.
    const end = Math.min(Number(last || clip.length - 1), clip.length - 1);
    // A start behind the last byte can't be served: "bytes=1000-" of 1000 bytes gives start 1000
    // and end 999. The 416 answer tells the real size.
    if (start > end) return context.body(null, 416, { "content-range": `bytes */${clip.length}` });
    return context.body(clip.subarray(start, end + 1), 206, {
      ...headers,
      "content-range": `bytes ${start}-${end}/${clip.length}`,
    });
  });

  /** The player that a page or the app embeds. */
  app.get("/:id", (context) => {
    const id = context.req.param("id");
    // Autoplay comes together with `muted`, since browsers commonly block a video that starts by
    // itself with sound.
    return context.html(html`<!doctype html><html lang="es-MX"><meta name="viewport" content="width=device-width">
<title>Video</title><style>body{margin:0;background:#000}video{display:block;width:100%;height:100vh;object-fit:contain}</style>
<video src="/video/${id}/clip.mp4" poster="${still(id, 960)}" controls playsinline${
      context.req.query("autoplay") === "1" ? html` autoplay muted` : ""
    }></video></html>`);
  });
  return app;
}

/** The three requests of the PayPal client, whose orders live as long as the sandbox, and the payer's two pages. */
function payPal() {
  const app = new Hono();
  app.get("/paypal/approve", (context) =>
    page(
      context,
      "Autoriza tu pago",
      html`<main class="narrow"><h1>Autoriza tu pago</h1>
${field("Correo electrónico", "email", "", { id: "email", type: "email", autocomplete: "email" })}
<a class="button" href="/paypal/return">Autorizar</a>
<p class="centred"><a href="/paypal/cancel?to=${new URL("/paypal/return", context.req.url).href}">Cancelar y volver a la tienda</a></p></main>`,
    ),
  );
  app.get("/paypal/cancel", (context) =>
    page(
      context,
      "Pago cancelado",
      html`<main class="narrow centred"><h1>Pago cancelado</h1><p>No se hizo ningún cargo.</p></main>`,
    ),
  );
  app.get("/paypal/return", (context) =>
    page(
      context,
      "Pago autorizado",
      html`<main class="narrow centred"><p class="tick" aria-hidden="true">✓</p><h1>Pago autorizado</h1></main>`,
    ),
  );

  // Created once for each call of `payPal` and shared by the two checkout handlers. A status goes
  // from CREATED to COMPLETED and never back.
  const orders = new Map<string, { status: string }>();

  // Hono runs handlers in the order of registration, so this check has to stand before the routes
  // it guards. The payer's pages under `/paypal` don't match these paths and open without
  // credentials.
  for (const path of ["/v1/oauth2/token", "/v2/checkout/*"]) {
    app.use(path, async (context, next) => {
      // Only the form of the credentials is checked: the decoded text needs a name, a colon and a
      // secret, both not empty. "Basic YTpi" decodes to "a:b" and passes; a request without a
      // Basic header gets 401.
      const [, pair = ""] = /^Basic (.+)$/i.exec(context.req.header("authorization") ?? "") ?? [];
      if (/^[^:]+:.+$/.test(Buffer.from(pair, "base64").toString())) return next();
      return context.json(
        { error: "invalid_client", error_description: "Client Authentication failed" },
        401,
      );
    });
  }
  app.post("/v1/oauth2/token", async (context) => {
    const { grant_type } = await context.req.parseBody();
    if (grant_type !== "client_credentials") return context.json({ error: "unsupported_grant_type" }, 400);
    return context.json({ access_token: randomUUID(), token_type: "Bearer", expires_in: 32_400 });
  });
  app.post("/v2/checkout/orders", async (context) => {
    // A body that isn't JSON becomes undefined, so it ends in the same 400 as an incomplete order
    // instead of an exception.
    const order = await context.req.json().catch(() => undefined);
    if (order?.intent !== "CAPTURE" || !order.purchase_units?.[0]?.amount) {
      return context.json({ name: "INVALID_REQUEST", message: "The request is not well-formed." }, 400);
    }
    // A UUID without its hyphens has 32 hexadecimal digits, of which the first 17 become the id.
    const id = randomUUID().replaceAll("-", "").slice(0, 17).toUpperCase();
    orders.set(id, { status: "CREATED" });
    return context.json({ id, status: "CREATED" }, 201);
  });
  app.post("/v2/checkout/orders/:id/capture", (context) => {
    const id = context.req.param("id");
    const order = orders.get(id);
    if (!order) return context.json({ name: "RESOURCE_NOT_FOUND" }, 404);
    if (order.status === "COMPLETED") return context.json({ name: "ORDER_ALREADY_CAPTURED" }, 422);
    // Changes the object held in the map, which is how a second capture of the same id runs into
    // the 422 above.
    order.status = "COMPLETED";
    return context.json({ id, status: order.status }, 201);
  });
  return app;
}
