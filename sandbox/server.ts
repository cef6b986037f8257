/*
 * Joins the separate servers into one Hono app that shares a single world, so what one of them
 * changes the others can see. Hono tries middleware and routes in the order they are added, so the
 * order below is part of the behaviour.
 */
import { Hono } from "hono";
import { cors } from "hono/cors";
import { createFaults } from "./faults.ts";
import { bankServer } from "./servers/bank.ts";
import { contentServer } from "./servers/content/index.ts";
import { controlServer } from "./servers/control.ts";
import { fileServer } from "./servers/files.ts";
import { graphqlServer } from "./servers/graphql/index.ts";
import { mapServer } from "./servers/maps.ts";
import { pictureServer } from "./servers/pictures.ts";
import { commerceProxy } from "./servers/proxy/index.ts";
import { shopperServer } from "./servers/shopper.ts";
import { storefront } from "./servers/storefront/index.ts";
import { visualSearchServer } from "./servers/visualSearch.ts";
import { createWorld } from "./world.ts";

/** All servers on one address, over one world. `origin` is that address, without a final "/". */
export function createSandbox(origin: string) {
  const world = createWorld(origin);
  const app = new Hono();
  // Gets the app's own entry point before any route exists; routes added later are still reached
  // through it.
  const faults = createFaults(app.fetch);

  app.use(
    cors({
      // Answers with the caller's own origin, since browsers refuse "*" for requests with
      // credentials.
      origin: (from) => from,
      credentials: true,
      allowHeaders: [
        "authorization",
        "content-type",
        "cache-control",
        "accept",
        "accept-language",
        "x-use-timeout",
        "x-custom-timeout",
      ],
      exposeHeaders: ["authorization"],
      allowMethods: ["GET", "POST", "PUT", "PATCH", "DELETE"],
      maxAge: 600,
    }),
  );
  // Stands before the faults, so that requests it answers don't pass through them.
  app.route("/sandbox", controlServer(world, faults));
  app.use(faults.middleware);
  app.route("/functions/apolloServer/graphql", graphqlServer(world));
  app.route("/functions/statement", fileServer.statements(world));
  app.route("/files", fileServer.contract());
  app.route("/bank", bankServer(world));
  app.route("/shopper", shopperServer(world));
  // Two servers share this prefix: where both match a path, this one goes first.
  app.route("/api", commerceProxy(world));
  app.route("/api", contentServer(world));
  app.route("/visual/v1.1", visualSearchServer(world));
  app.route("/maps", mapServer(world));
  app.route("/pictures", pictureServer(world));
  // Comes last, so that the prefixes above have first claim on their paths.
  app.route("/", storefront(world));

  return { app, world, faults };
}

export type Sandbox = ReturnType<typeof createSandbox>;
