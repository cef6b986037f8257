import { webCookies } from "@platform/webCookies";
import type { WebCookie } from "@platform/webCookies.types";
import { isOurPage } from "./isStorefront";

let cleared: Promise<unknown> = Promise.resolve();

export function clearCookies() {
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
