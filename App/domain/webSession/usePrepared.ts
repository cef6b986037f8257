import { useEffect, useState } from "react";

type Prepare = (url: string | undefined, skipSession: boolean, preparation: AbortController) => Promise<void>;
type End = { url: string | undefined; skipSession: boolean; hasFailed: boolean };

/** Prepares the web view for an address. Ready when that has ended for the present one, well or not. */
export function usePrepared(prepare: Prepare, url: string | undefined, skipSession = false) {
  const [end, setEnd] = useState<End>();
  useEffect(() => {
    let isLatest = true;
    const preparation = new AbortController();
    const finish = (hasFailed: boolean) => isLatest && setEnd({ url, skipSession, hasFailed });
    prepare(url, skipSession, preparation).then(
      () => finish(false),
      () => finish(true),
    );
    return () => {
      isLatest = false;
      preparation.abort();
      setEnd(undefined);
    };
  }, [prepare, url, skipSession]);
  const ready = end !== undefined && end.url === url && end.skipSession === skipSession;
  return { ready, hasFailed: ready && end.hasFailed };
}
