import { noop } from "@lib/pure/noop";
import { NavigationContext } from "@react-navigation/native";
import { use, useCallback, useEffect, useRef, useState } from "react";
import { countLosses } from "./cookies";
import { replaceFormerSession, showsFormer } from "./storefrontSession";

type Prepare = (url: string | undefined, skipSession: boolean, preparation: AbortController) => Promise<void>;
type End = { url: string | undefined; skipSession: boolean; hasFailed: boolean; isWithheld: boolean };

/**
 * Prepares the web view for an address. Ready when that has ended for the present one, well or not: only a page that
 * would still show a former customer's orders or cards isn't.
 */
export function usePrepared(prepare: Prepare, url: string | undefined, skipSession = false) {
  const [end, setEnd] = useState<End>();
  const preparation = useRef<AbortController>(undefined);
  const losses = useRef(0);

  const begin = useCallback(() => {
    preparation.current = new AbortController();
    const work = prepare(url, skipSession, preparation.current);
    losses.current = countLosses();
    return work;
  }, [prepare, url, skipSession]);

  useEffect(() => {
    let isLatest = true;
    const finish = (hasFailed: boolean) =>
      isLatest && setEnd({ url, skipSession, hasFailed, isWithheld: hasFailed && showsFormer(url) });
    begin()
      .then(() => replaceFormerSession(url))
      .then(
        () => finish(false),
        () => finish(true),
      );
    return () => {
      isLatest = false;
      preparation.current?.abort();
      setEnd(undefined);
    };
  }, [begin, url, skipSession]);

  const navigation = use(NavigationContext);
  useEffect(
    () =>
      navigation?.addListener("focus", () => {
        // A page above has taken the session away. What this one shows stays, also when it gets none again.
        if (losses.current !== countLosses()) begin().catch(noop);
      }),
    [navigation, begin],
  );

  const hasEnded = end !== undefined && end.url === url && end.skipSession === skipSession;
  return { ready: hasEnded && !end.isWithheld, hasFailed: hasEnded && end.hasFailed };
}
