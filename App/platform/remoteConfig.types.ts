export type RemoteValues = Record<string, string | number | boolean>;

export type RemoteConfig = {
  /**
   * Takes the defaults, and tells whether values of an earlier launch hold in their place. A fetch answers from
   * those of the last one within `minimumInterval` milliseconds.
   */
  load(defaults: RemoteValues, minimumInterval: number): Promise<boolean>;
  /** The fetched values hold at once, and at the next launch. */
  fetch(): Promise<void>;
  getString(key: string): string;
  getBoolean(key: string): boolean;
  /** Every key with its value as text and where that comes from. */
  getAll(): Record<string, { value: string; source: "remote" | "default" | "static" }>;
};
