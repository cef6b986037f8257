import { openUrl } from "@lib/links/openUrl";
import { getPath } from "@lib/pure/links/getPath";
import { delay } from "@lib/pure/promises";
import { openingLink } from "@platform/openingLink";
import { openWork } from "@platform/openWork";
import { push } from "@platform/push";
import { Linking } from "react-native";
import { navigationRef } from "../RootNavigation";
import { hasScreen } from "./addresses";
import { arrivingRedirects, currentRedirects } from "./redirects";
import { isCategoryPage, isUniversalLink, LINKING_PREFIXES, urlToPath } from "./urlToPath";

type Listener = (link: string) => void;

const PATIENCE = 10_000;
const PAUSE = 100;

/** The number of the link that came last. */
let newest = 0;

/** A link as the app writes it itself, from any that the system brings. None when another came while it waited. */
export async function toAppLink(url?: string | null) {
  if (!url || !URL.canParse(url)) return undefined;
  const number = ++newest;
  const redirects = isCategoryPage(url) ? await arrivingRedirects() : currentRedirects();
  if (number !== newest) return undefined;
  const { navigationPath } = urlToPath(url, redirects);
  // The storefront has pages that the app lacks, such as the one for a forgotten password.
  if (isUniversalLink(url) && !hasScreen(navigationPath)) {
    return `${LINKING_PREFIXES[0]}webview/${new URL(url).host}/${encodeURIComponent(url)}`;
  }
  return navigationPath ? LINKING_PREFIXES[0] + navigationPath : url;
}

export const getInitialURL = async () => toAppLink(await openingLink());

/** A link takes nobody away from their bank, nor from a charge whose end they would miss and then pay again. */
export function follow(link: string, listener: Listener) {
  if (!openWork.isPaying()) listener(link);
}

/** Links that come while the app runs. They wait until there is a navigation that can follow them. */
export function subscribe(listener: Listener) {
  let isOver = false;
  const deliver = async (link?: string) => {
    for (let waited = 0; !isOver && !navigationRef.isReady() && waited < PATIENCE; waited += PAUSE) {
      await delay(PAUSE);
    }
    if (link && !isOver) follow(link, listener);
  };
  const system = Linking.addEventListener("url", async ({ url }) => deliver(await toAppLink(url)));
  const forgetPushes = followPushes(deliver);
  return () => {
    isOver = true;
    system.remove();
    forgetPushes();
  };
}

export function followPushes(listener: Listener) {
  const forget = [
    push.on("deepLink", async ({ deepLink }) => {
      newest++;
      const path = getPath(deepLink);
      if (typeof path !== "string") return openUrl(path.linkPath);
      const link = isUniversalLink(path) ? await toAppLink(path) : path;
      if (link) listener(link);
    }),
    push.on("displayMessages", ({ messageId }) => {
      newest++;
      listener(`${LINKING_PREFIXES[0]}credit/${messageId ? `inboxMessage/${messageId}` : "inbox"}`);
    }),
  ];
  return () => {
    for (const stop of forget) stop();
  };
}
