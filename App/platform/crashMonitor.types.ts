export type CrashMonitor = {
  start(): void;
  /** Reports an error that was caught and isn't shown. Never throws: its callers are handling an error. */
  notify(error: unknown, ...more: unknown[]): void;
};
