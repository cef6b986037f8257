export type WebCookie = {
  name: string;
  /** As the server writes it, encoded or not. */
  value: string;
  path?: string;
  domain?: string;
  /** ISO 8601 */
  expires?: string;
  /** Seconds; holds before `expires`. */
  maxAge?: number;
  secure?: boolean;
  httpOnly?: boolean;
  sameSite?: "lax" | "strict" | "none";
};

/** The cookies that pages in a `WebView` get. */
export type WebCookies = {
  clear(): Promise<void>;
  set(url: string, cookie: WebCookie): Promise<void>;
};
