import { getEnvironmentValues } from "@config/appConfig";
import { notifyCrashMonitor } from "@platform/notifyCrashMonitor";
import { clearCookies, markAsApp, setCookie } from "./cookies";
import { isOurPage } from "./isStorefront";
import { parseSetCookie } from "./parseSetCookie";
import { openStorefrontSession } from "./storefrontSession";
import { usePrepared } from "./usePrepared";

/**
 * Lets a storefront page know the app's shopper; with `skipSessionCookie` it meets a stranger. Beside a page of anybody
 * else no session is open at all.
 */
export const useWebCookies = (url?: string, skipSessionCookie?: boolean) =>
  usePrepared(prepare, url, skipSessionCookie);

async function prepare(url: string | undefined, skipSession: boolean, preparation: AbortController) {
  const { signal } = preparation;
  const getsSession = !skipSession && (!url || isOurPage(url));
  try {
    await clearCookies(getsSession ? preparation : undefined);
    if (url) await markAsApp(url);
    if (getsSession) await copySession(signal);
  } catch (error) {
    if (!signal.aborted) notifyCrashMonitor(error);
    throw error;
  }
}

async function copySession(signal: AbortSignal) {
  const cookies = await openStorefrontSession(signal);
  const storefront = getEnvironmentValues().urls.webCookiesDomain;
  for (const cookie of cookies.flatMap(parseSetCookie)) {
    if (signal.aborted) throw new Error("The session is no longer wanted");
    if (!belongsTo(storefront, cookie.domain)) continue;
    await setCookie(storefront, cookie).catch(notifyCrashMonitor); // one that is refused keeps no other out
  }
}

/** Servers on the way may add cookies of their own; no other site's is set, as in any browser. */
function belongsTo(url: string, domain = "") {
  const host = `.${new URL(url).hostname}`;
  return host.endsWith(`.${domain.replace(/^\./, "").toLowerCase()}`) || !domain;
}
