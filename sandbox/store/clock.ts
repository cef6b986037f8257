/*
 * Gives a time source that follows the system clock plus an offset: shifts add up in it, and a
 * reset clears them.
 */
import type { Clock } from "./types.ts";

export function createClock(): Clock {
  let offset = 0;
  return {
    now: () => new Date(Date.now() + offset),
    shift: (milliseconds) => {
      offset += milliseconds;
    },
    reset: () => {
      offset = 0;
    },
  };
}
