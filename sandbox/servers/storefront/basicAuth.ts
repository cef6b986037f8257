import type { MiddlewareHandler } from "hono";
import { basicAuth } from "hono/basic-auth";
import type { World } from "../../store/types.ts";
import { remoteConfigOf } from "../remoteConfig.ts";

/** The storefronts that aren't public yet ask who comes; the host's first label tells which one is meant. */
export function closedStorefronts(world: World): MiddlewareHandler {
  return async (context, next) => {
    const host = context.req.header("host") ?? new URL(context.req.url).host;
    const stage = /^(dev|staging|stage)\./.exec(host)?.[1];
    if (!stage) return next();
    const values = remoteConfigOf(world);
    const [username, password] =
      stage === "dev"
        ? [values.STOREFRONT_DEV_AUTH_USERNAME, values.STOREFRONT_DEV_AUTH_PASSWORD]
        : [values.STOREFRONT_STG_AUTH_USERNAME, values.STOREFRONT_STG_AUTH_PASSWORD];
    return basicAuth({ username: String(username), password: String(password), realm: "Marvosa" })(
      context,
      next,
    );
  };
}
