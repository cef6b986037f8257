/** Secrets, each under a key of letters, digits, ".", "-" and "_". Every call may fail. */
export type SecureStore = {
  get(key: string): Promise<string | undefined>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
};

/** Stores of different names share nothing; without a name it is the default store. */
export type OpenSecureStore = (name?: string) => SecureStore;
