import { useRef } from "react";

/** Drops calls that come while one still runs: a return key held down sends a form once. */
export function useOneAtATime<Inputs extends unknown[]>(work: (...inputs: Inputs) => unknown) {
  const isRunning = useRef(false);
  return async (...inputs: Inputs) => {
    if (isRunning.current) return;
    isRunning.current = true;
    try {
      await work(...inputs);
    } finally {
      isRunning.current = false;
    }
  };
}
