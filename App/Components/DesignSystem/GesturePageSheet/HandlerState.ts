/** Numbers with names, and names with numbers: delivered code reads both ways. */
export const HandlerState = { OPENED: 0, CLOSED: 1, 0: "OPENED", 1: "CLOSED" } as const;

export type HandlerState = typeof HandlerState.OPENED | typeof HandlerState.CLOSED;

export const SPRING_CONFIG = {
  damping: 800,
  stiffness: 500,
  // The animation library's own springs are four times as heavy: a sheet would crawl.
  mass: 1,
  overshootClamping: true,
  restDisplacementThreshold: 0.1,
  restSpeedThreshold: 0.1,
} as const;
