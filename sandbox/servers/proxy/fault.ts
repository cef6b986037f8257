import type { Context } from "hono";
import { createMiddleware } from "hono/factory";
import type { ContentfulStatusCode } from "hono/utils/http-status";
import type { Refusal, Session, World } from "../../store/types.ts";

export type ProxyEnv = { Variables: { session: Session } };
export type Body = Record<string, unknown>;

/** The shop API's form of every failure. */
export const fault = (c: Context, status: ContentfulStatusCode, type: string, message: string) =>
  c.json({ _v: "21.2", fault: { type, message } }, status);

const faultOfRefusal = {
  "not-found": [404, "NotFoundException"],
  "not-available": [400, "ProductItemNotAvailableException"],
  "invalid-coupon": [400, "InvalidCouponCodeException"],
  "bad-request": [400, "InvalidRequestException"],
} as const;

export function refused(c: Context, refusal: Refusal) {
  const [status, type] = faultOfRefusal[refusal.refused];
  return fault(c, status, type, refusal.message);
}

/** The older client sends the token without its scheme. */
export const sessionOf = (world: World, header: string | undefined) =>
  world.sessions.of(header && !header.includes(" ") ? `Bearer ${header}` : header);

export const withSession = (world: World) =>
  createMiddleware<ProxyEnv>(async (c, next) => {
    const session = sessionOf(world, c.req.header("authorization"));
    if (!session) return fault(c, 401, "InvalidAccessTokenException", "La sesión expiró o no es válida.");
    c.set("session", session);
    return next();
  });

/** A body that is no JSON object counts as an empty one: the missing fields are then refused by name. */
export async function bodyOf(c: Context): Promise<Body> {
  return asRecord(await c.req.json().catch(() => undefined));
}

export const asRecord = (value: unknown): Body =>
  value && typeof value === "object" && !Array.isArray(value) ? (value as Body) : {};

export const asText = (value: unknown) => (typeof value === "string" ? value.trim() : "");

/** A page of a list, in the shop API's envelope. */
export function page<T>(c: Context, list: T[], defaultCount = 25) {
  const start = Math.max(0, Number(c.req.query("start")) || 0);
  const count = Math.min(200, Math.max(1, Number(c.req.query("count")) || defaultCount));
  const data = list.slice(start, start + count);
  return { _v: "21.2", count: data.length, data, start, total: list.length };
}
