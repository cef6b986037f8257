export type Analytics = {
  /** Never fails: a shopper isn't stopped by a lost event. */
  logEvent(name: string, params?: Record<string, unknown>): Promise<void>;
  /** No value clears the property. */
  setUserProperty(name: string, value: string | undefined): Promise<void>;
  /** Until the first call the SDK collects nothing by itself either: `firebase.json`. */
  setEnabled(enabled: boolean): Promise<void>;
  /** Nothing is told before the person has said whether they may be followed. */
  holdUntil(answer: Promise<unknown>): void;
};
