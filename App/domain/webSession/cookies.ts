import { webCookies } from "@platform/webCookies";
import type { WebCookie } from "@platform/webCookies.types";
import { isOurPage } from "./isStorefront";

let cleared: Promise<unknown> = Promise.resolve();
let preparation: AbortController | undefined;
let losses = 0;

/** How often the shopper's session has left the web view. */
export const countLosses = () => losses;

/**
 * Empties the web view for the next page, or for the next person. A session that is still asked for ends: its answer
 * would be given to whoever is there by then. `next` opens the shopper's session anew.
 */
export function clearCookies(next?: AbortController) {
  preparation?.abort();
  preparation = next;
  if (!next) losses += 1;
  const clearing = webCookies.clear();
  cleared = clearing.catch(() => undefined);
  return clearing;
}

/** Waits for a clearing under way, which would take the new cookie with it. */
export async function setCookie(url: string, cookie: WebCookie) {
  await cleared;
  await webCookies.set(url, cookie);
}

/** Tells the storefront that the app is asking, and nobody else. */
export async function markAsApp(url: string) {
  if (isOurPage(url)) await setCookie(url, { name: "SourceClient", value: "MobileApp" });
}
