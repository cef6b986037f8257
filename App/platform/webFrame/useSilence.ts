import { useEffect, useEffectEvent, useRef, useState } from "react";

/** How long a page of ours may take to tell that it's there: from the request, and once the frame has something. */
const PATIENCE = { request: 30_000, load: 1000 };

type Page = { isOwnPage?: boolean; isReadable: boolean; fail: () => void };

/** A page of ours that tells nothing has failed: the frame shows the browser's or a server's own words about it. */
export function useSilence({ isOwnPage, isReadable, fail }: Page) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isSilent, setSilent] = useState(false);

  const listen = (patience: number) => {
    if (!isOwnPage) return;
    clearTimeout(timer.current);
    timer.current = setTimeout(fail, patience);
  };
  const open = useEffectEvent((canOpen: boolean) => (canOpen ? listen(PATIENCE.request) : fail()));
  useEffect(() => {
    open(isReadable);
    return () => clearTimeout(timer.current);
  }, [isReadable]);

  return {
    isSilent,
    /** Another page has been asked for. */
    begin: () => listen(PATIENCE.request),
    /** The page is there. */
    end() {
      clearTimeout(timer.current);
      timer.current = undefined;
      setSilent(false);
    },
    /** The frame has something. Tells whether that may count as the page. */
    hear() {
      if (!timer.current) return true;
      setSilent(true);
      listen(PATIENCE.load);
      return false;
    },
  };
}
