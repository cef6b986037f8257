import type { Session } from "../store/types.ts";

/** Carries the shopper's session into the storefront's own pages. */
export const SESSION_COOKIE = "storefront-session";

/** Values of "set-cookie" for a session that the app opens before it shows a page. */
export function sessionCookies(session: Session): string[] {
  const expires = new Date(session.expiresAt).toUTCString();
  return [
    `${SESSION_COOKIE}=${session.token}; Path=/; HttpOnly; SameSite=Lax`,
    `storefront-customer=${session.customerId}; Expires=${expires}; Path=/; SameSite=Lax`,
  ];
}
