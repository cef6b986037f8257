/*
 * Assembles the storefront from its parts, where the order of registration decides what applies to
 * what. Hono runs middleware only for routes registered after it, so the outside services are
 * reached without the password question and without the rewriting of redirects, while styles,
 * fonts and pages get both.
 */
import { readFileSync } from "node:fs";
import { Hono, type MiddlewareHandler } from "hono";
import type { World } from "../../store/types.ts";
import { account } from "./account.ts";
import { closedStorefronts } from "./basicAuth.ts";
import { checkout } from "./checkout.ts";
import { information } from "./information.ts";
import { orders } from "./orders.ts";
import { outsideServices } from "./outsideServices.ts";
import { postalCodeLookup } from "./postalCodeLookup.ts";
import { productVariation } from "./productVariation.ts";
import { shop } from "./shop.ts";

const fonts = `${import.meta.dirname}/../../../node_modules/@expo-google-fonts/montserrat`;
/**
 * Reads at each request, so an edited style or script is served without a restart, at the latest
 * when the browser's 60 seconds of caching are over.
 */
const file = (name: string) => readFileSync(`${import.meta.dirname}/files/${name}`, "utf8");

/** The shop's own site, as the app shows it in its web views. */
export function storefront(world: World) {
  const app = new Hono();
  app.route("/", outsideServices(world));
  app.use(closedStorefronts(world));
  app.use(readableRedirects);

  for (const [name, type] of Object.entries({
    "fonts.css": "text/css",
    "storefront.css": "text/css",
    "storefront.js": "text/javascript",
  })) {
    const headers = { "content-type": `${type}; charset=utf-8`, "cache-control": "max-age=60" };
    app.get(`/storefront/${name}`, (context) => context.body(file(name), 200, headers));
  }

  for (const face of ["400Regular", "500Medium", "700Bold"]) {
    const headers = { "content-type": "font/ttf", "cache-control": "max-age=86400" };
    app.get(`/storefront/${face}.ttf`, (context) =>
      context.body(readFileSync(`${fonts}/${face}/Montserrat_${face}.ttf`), 200, headers),
    );
  }

  app.route("/", postalCodeLookup());
  app.route("/", productVariation(world));
  app.route("/", checkout(world));
  app.route("/", account(world));
  app.route("/", orders(world));
  app.route("/", information(world));
  app.route("/", shop(world));
  return app;
}

/** The pages' script sends the forms, and a script isn't told where a redirect leads. */
const readableRedirects: MiddlewareHandler = async (context, proceed) => {
  // The route has to finish first, because its response holds the location to pass on. Ordinary
  // navigation doesn't send exactly this accept header and keeps its real redirect.
  await proceed();
  const next = context.res.headers.get("location");
  if (!next || context.req.header("accept") !== "application/json") return;
  // Hono copies the headers of a response being replaced into the new one. Emptying it first keeps
  // the old location out of the JSON answer.
  context.res = undefined;
  context.res = Response.json({ next });
};
