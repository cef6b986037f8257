export type StoreVersion = {
  /** The store has a newer first version number: 3.0 for 2.9, not 2.10 for 2.9. */
  isNeeded: boolean;
  currentVersion: string;
  latestVersion: string;
  storeUrl: string;
};

/** Asks the app store for the newest version. Rejects when it doesn't know the app or can't be reached. */
export type LookUpVersion = () => Promise<StoreVersion>;
