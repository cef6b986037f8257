import { getRemoteConfigValue } from "@config/remoteConfig";
import { markAsApp, setCookie } from "./cookies";
import { isOurPage } from "./isStorefront";
import { usePrepared } from "./usePrepared";

/** Asks the storefront for its pages without their header, which the app has already. */
export const useHideHeaderWebviewCookie = (url?: string) => usePrepared(prepare, url);

async function prepare(url?: string) {
  if (!url || !isOurPage(url)) return;
  await markAsApp(url);
  const name = getRemoteConfigValue("HIDE_HEADER_WEBVIEW_COOKIE_KEY");
  const isOn = getRemoteConfigValue("HIDE_HEADER_WEBVIEW_COOKIE_VALUE");
  if (name && isOn) await setCookie(url, { name, value: "true" });
}
