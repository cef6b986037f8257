/*
 * Steers a lightbox through the handle that it puts into ref; until one is there, the calls do
 * nothing.
 */
import { useCallback, useRef } from "react";

export type LightboxHandle = { show(): void; hide(): void; setPage(index: number): void };

const OPENING_MS = 100;

/** Opens and closes the lightbox that holds `ref`. */
export function useLightbox() {
  const ref = useRef<LightboxHandle>(null);

  const open = useCallback(() => ref.current?.show(), []);
  const hide = useCallback(() => ref.current?.hide(), []);
  const openPage = useCallback((index: number) => {
    ref.current?.show();
    // The handle is read again when the time is up, so a lightbox gone by then is skipped.
    setTimeout(() => ref.current?.setPage(index), OPENING_MS);
  }, []);

  return { ref, open, openPage, hide };
}
