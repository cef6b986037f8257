export type MetaSdk = {
  /** The service is off until it has both, and has been enabled. */
  configure(settings: { appId: string; clientToken: string }): void;
  setEnabled(enabled: boolean): void;
  logEvent(name: "ViewedContent" | "AddedToCart", params: Record<string, string>): void;
};
