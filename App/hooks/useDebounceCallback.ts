import { useCallback, useEffect, useRef } from "react";

/** Calls the newest callback once, when `wait` milliseconds have passed without a further call. */
export function useDebounceCallback(callback: () => void, wait = 300) {
  const latest = useRef(callback);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    latest.current = callback;
  }, [callback]);

  useEffect(() => () => clearTimeout(timer.current), []);

  return useCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => latest.current(), wait);
  }, [wait]);
}
