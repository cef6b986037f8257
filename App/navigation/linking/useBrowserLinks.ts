import { afterHome } from "@domain/afterHome";
import { beginRequest } from "@domain/whenQuiet";
import { startsAtHome } from "@lib/links/startsAtHome";
import { follow, followPushes } from "@routes/linking/incomingLinks";
import { openLink } from "@routes/linking/openAppLink";
import { arrivingRedirects } from "@routes/linking/redirects";
import { isCategoryPage } from "@routes/linking/urlToPath";
import { useEffect, useEffectEvent, useState } from "react";
import { Platform } from "react-native";
import { areScreensHere, loadScreens, loadScreensAhead } from "../screenLoader";

const isBrowser = Platform.OS === "web";

/**
 * Does in a browser what the navigation does with links on phones alone: follows those of messages, and waits
 * before the first until it can be resolved. Tells whether the navigation can start: home can before the other
 * screens are here. Gives another try when they could not be loaded.
 */
export function useBrowserLinks() {
  const [canStart, setCanStart] = useState(
    () => !isBrowser || startsAtHome() || (areScreensHere() && !isCategoryPage(location.href)),
  );
  const [hasFailed, setFailed] = useState(false);

  const prepare = async () => {
    setFailed(false);
    const redirects = isCategoryPage(location.href) && arrivingRedirects();
    try {
      await loadScreens().finally(beginRequest());
      await redirects;
      setCanStart(true);
    } catch {
      setFailed(true);
    }
  };
  const begin = useEffectEvent(() => {
    if (!startsAtHome()) return void prepare();
    afterHome()
      .then(loadScreensAhead)
      .catch(() => {}); // the next tap tries again
  });
  useEffect(() => {
    if (!isBrowser) return;
    begin();
    return followPushes((link) => follow(link, openLink));
  }, []);
  return { canStart, retry: hasFailed ? prepare : undefined };
}
