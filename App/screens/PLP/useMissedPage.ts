import { useEffect, useEffectEvent, useRef } from "react";

type Search = { error: unknown; products: readonly unknown[] };

/**
 * Asks again for a further page that failed, once a refresh has worked: the shopper is at the list's end
 * already, which the list tells only once.
 */
export function useMissedPage({ error, products: { length } }: Search, loadMore: () => void) {
  const failedAt = useRef<number>(undefined);
  const loadMissed = useEffectEvent(loadMore);

  useEffect(() => {
    if (error) {
      failedAt.current = length;
      return;
    }
    if (length > 0 && failedAt.current === length) loadMissed();
    failedAt.current = undefined;
  }, [error, length]);
}
