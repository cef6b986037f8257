import { whenQuiet } from "@domain/whenQuiet";
import { useCallback, useEffect, useState } from "react";

/**
 * For what lies out of sight: whether to draw it yet. Its turn comes when the shopper goes there, which the caller tells
 * by the second value, and at the latest once the screen in front has all that it asked for.
 */
export function useLater(isInSight: () => boolean) {
  const [isDue, setIsDue] = useState(isInSight);
  const show = useCallback(() => setIsDue(true), []);
  useEffect(() => void whenQuiet().then(show), [show]);
  return [isDue, show] as const;
}
