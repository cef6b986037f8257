/*
 * Serves the app's remote content over HTTP for one world. A request first passes the key check;
 * then its handler reads the query, asks the module that builds the screen, component, page,
 * categories or banners, and sends the result as JSON. The keys and the midnight of the first day
 * are worked out once, when the server is created, and every later request shares them.
 */
import { readFileSync } from "node:fs";
import { parseEnv } from "node:util";
import { type Context, Hono, type MiddlewareHandler } from "hono";
import type { World } from "../../store/types.ts";
import { remoteBanners } from "./banners.ts";
import { categoryOverrides } from "./categories.ts";
import { remoteComponent } from "./components.ts";
import { remoteContent } from "./contents.ts";
import { type Day, remoteScreen } from "./screens.ts";

const DAY = 86_400_000;

/** One key for each environment of the app; all of them see the same content. */
function readKeys() {
  // A missing file throws here, so the server can't be created without one, even when the keys are
  // set in the process's environment.
  const file = readFileSync(`${import.meta.dirname}/../../../.env`, "utf8");
  // The process's environment comes last and so wins over the file.
  const settings: NodeJS.Dict<string> = { ...parseEnv(file), ...process.env };
  // An unset or blank setting yields an empty list, which flatMap flattens away, so it adds no
  // key. Equal keys collapse into one.
  return new Set(
    ["PRODUCTION", "STAGE", "DEVELOPMENT"].flatMap(
      (name) => settings[`EXPO_PUBLIC_CONTENT_KEY_${name}`] || [],
    ),
  );
}

export function contentServer(world: World) {
  const keys = readKeys();
  // setHours returns the local midnight in milliseconds. Because it is taken once, dates don't
  // move while the server runs: day(2) stays firstDay + 172,800,000.
  const firstDay = new Date(world.clock.now()).setHours(0, 0, 0, 0);
  const day: Day = (offset) => firstDay + offset * DAY;

  // Not 401: a new session wouldn't help.
  const keyed: MiddlewareHandler = async (context, next) => {
    if (!keys.has(context.req.query("key") ?? "")) {
      return refuse(context, 403, "The key is missing or unknown.");
    }
    await next();
  };

  /** Answers with what `find` knows under the value of a required parameter. */
  const lookUp = (parameter: string, find: (value: string) => object | undefined) => (context: Context) => {
    // An absent parameter and a blank one are both refused before find runs; 404 is kept for
    // values that find doesn't know.
    const value = context.req.query(parameter);
    if (!value) return refuse(context, 400, `"${parameter}" is missing.`);
    const found = find(value);
    // An object without fields still counts as found, which is how a slug with no page gets a
    // normal answer.
    return found ? context.json(found) : refuse(context, 404, `There is no "${value}".`);
  };

  const banners = (context: Context) => context.json(remoteBanners(world, day));
  const preview = (context: Context) => {
    // Only these exact words count: published=false asks for drafts and archived=true for archived
    // banners. With any other value, or none, the option stays off.
    const drafts = context.req.query("published") === "false";
    const archived = context.req.query("archived") === "true";
    return context.json(remoteBanners(world, day, { drafts, archived }));
  };

  return (
    new Hono()
      .get("/remote-config", keyed, (context) => context.json({ languages: ["es", "en"], updatedAt: day(0) }))
      .get(
        "/remote-screen",
        keyed,
        lookUp("name", (name) => remoteScreen(world, day, name)),
      )
      .get(
        "/remote-component",
        keyed,
        lookUp("path", (path) => remoteComponent(world, path)),
      )
      // Without an id the app takes a page for absent. Most products have none, so that isn't an error.
      .get(
        "/remote-content",
        keyed,
        lookUp("slug", (slug) => remoteContent(world, slug) ?? {}),
      )
      .get("/v1/remote-categories", keyed, (context) => context.json(categoryOverrides(world)))
      .get("/v1_1/remote-banners", keyed, banners)
      .get("/v1_1/appetizeio-banners", keyed, preview)
      .get("/v1_2/appetizeio-banners", keyed, preview)
  );
}

const refuse = (context: Context, status: 400 | 403 | 404, message: string) =>
  context.json({ message }, status);
