import { useEffect, useState } from "react";

type Prepare = (url: string | undefined, skipSession: boolean) => Promise<void>;

/** Prepares the web view for an address. Ready when that has ended for the present one, well or not. */
export function usePrepared(prepare: Prepare, url: string | undefined, skipSession = false) {
  const [ready, setReady] = useState<{ url: string | undefined; skipSession: boolean }>();
  useEffect(() => {
    let isLatest = true;
    prepare(url, skipSession)
      .catch(() => undefined)
      .then(() => isLatest && setReady({ url, skipSession }));
    return () => {
      isLatest = false;
      setReady(undefined);
    };
  }, [prepare, url, skipSession]);
  return { ready: ready !== undefined && ready.url === url && ready.skipSession === skipSession };
}
