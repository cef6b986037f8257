/*
 * Gathers the shop API's services on one Hono app, each under its own prefix with the app id as a
 * path parameter, and hands them all the same world. A small service for gift card lookups is
 * defined here as well, behind the session check.
 */
import { Hono } from "hono";
import type { World } from "../../store/types.ts";
import { accountService } from "./account.ts";
import { bagService } from "./bag.ts";
import { catalogService } from "./catalog.ts";
import { checkoutService } from "./checkout.ts";
import { bodyOf, fault, withSession } from "./fault.ts";
import { giftCard } from "./instrument.ts";
import { storeService } from "./stores.ts";

/** The commerce shop API: one service for each part of it. What is not "/ocapi-…" is left to the next server. */
export function commerceProxy(world: World) {
  const app = new Hono();
  app.route("/ocapi-account/:appId", accountService(world));
  app.route("/ocapi-bag/:appId", bagService(world));
  app.route("/ocapi-checkout/:appId", checkoutService(world));
  app.route("/ocapi-controller/:appId", controllerService(world));
  // Stands before the catalogue service, whose prefix also covers these paths: Hono tries handlers
  // in the order of registration.
  app.route("/ocapi-catalog/:appId/stores", storeService(world));
  app.route("/ocapi-catalog/:appId", catalogService(world));
  // Reached when no service above has answered, so an unknown path under such a prefix still gets
  // a JSON fault.
  app.all("/:service{ocapi-[^/]+}/*", (c) =>
    fault(c, 404, "ResourcePathNotFoundException", `No existe ${c.req.method} ${c.req.path}.`),
  );
  return app;
}

function controllerService(world: World) {
  const app = new Hono();
  app.use("*", withSession(world));
  app.post("/gift_certificate", async (c) => {
    const gift = giftCard((await bodyOf(c)).gift_certificate_code);
    if (!gift) return fault(c, 404, "GiftCertificateNotFoundException", "La tarjeta de regalo no existe.");
    return c.json({ amount: gift.amount, masked_gift_certificate_code: gift.masked, status: "issued" });
  });
  return app;
}
