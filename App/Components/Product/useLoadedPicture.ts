import { useState } from "react";

/**
 * Whether a picture can be shown. Kept by its address: what happened to the last picture of a recycled tile
 * says nothing about this one.
 */
export function useLoadedPicture(source?: string | null) {
  const [loaded, setLoaded] = useState<string | null>();
  return { isLoaded: Boolean(source) && source === loaded, onLoad: () => setLoaded(source) };
}
