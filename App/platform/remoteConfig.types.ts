export type RemoteValues = Record<string, string | number | boolean>;

export type RemoteConfig = {
  /**
   * Takes the defaults at once, then fetches: the values hold for this launch. Answers from those of the
   * last fetch within `minimumInterval` milliseconds.
   */
  load(defaults: RemoteValues, minimumInterval: number): Promise<void>;
  getString(key: string): string;
  getNumber(key: string): number;
  getBoolean(key: string): boolean;
  /** Every key with its value as text and where that comes from. */
  getAll(): Record<string, { value: string; source: "remote" | "default" | "static" }>;
};
