export type MetaSdk = {
  /** The service is off until it has both. */
  configure(settings: { appId: string; clientToken: string }): void;
  logEvent(name: "ViewedContent" | "AddedToCart", params: Record<string, string>): void;
};
