import { type RefObject, useRef } from "react";

/** Drops calls that come while one still runs: a return key held down sends a form once. */
export function useOneAtATime<Inputs extends unknown[]>(work: (...inputs: Inputs) => unknown) {
  const isRunning = useRef(false);
  return (...inputs: Inputs) => alone(isRunning, () => work(...inputs));
}

async function alone(isRunning: RefObject<boolean>, work: () => unknown) {
  if (isRunning.current) return;
  isRunning.current = true;
  try {
    await work();
  } finally {
    isRunning.current = false;
  }
}
