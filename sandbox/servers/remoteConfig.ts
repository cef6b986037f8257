import { readFileSync } from "node:fs";
import { Hono } from "hono";
import type { World } from "../store/types.ts";

/** What the sandbox sets differently from the app's own defaults, so that everything can be tried. */
const values = (world: World) => ({
  SHOW_DEVELOPER_MENU: true,
  SHOW_TOGGLE_CARD: true,
  SHOW_TOGGLE_SECONDARY_CARD: true,
  ENABLE_PREDICTIVE_SEARCH: true,
  DELETE_ACCOUNT_URL: `${world.origin}/eliminar-cuenta`,
  STOREFRONT_DEV_AUTH_USERNAME: "storefront",
  STOREFRONT_DEV_AUTH_PASSWORD: "sandbox",
  STOREFRONT_STG_AUTH_USERNAME: "storefront",
  STOREFRONT_STG_AUTH_PASSWORD: "sandbox",
  AIRSHIP_APP_KEY: "sandbox",
  AIRSHIP_APP_SECRET: "sandbox",
});

const defaults = readFileSync(`${import.meta.dirname}/../../App/config/remoteConfigDefaults.ts`, "utf8");

/** All that the app reads. */
export const remoteConfigNames = Array.from(
  defaults.matchAll(/^ {2}([A-Z][A-Z_]+):/gm),
  ([, name]) => name,
).sort();

type Values = ReturnType<typeof values>;

/** Everything that the service gives to the app: what was set on the control page counts first. */
export const remoteConfigOf = (world: World): Values => ({
  ...values(world),
  ...Object.fromEntries(world.remoteConfig),
});

export function remoteConfigServer(world: World) {
  return new Hono().get("/", (context) => context.json(remoteConfigOf(world)));
}
