import type { WebCookies } from "./webCookies.types";

/**
 * A page may set cookies for its own host only, whatever the port: so the sandbox's pages get them. Those
 * that an answer sets for itself, the browser keeps where the request was sent with credentials.
 */
export const webCookies: WebCookies = {
  async clear() {
    for (const cookie of document.cookie.split("; ")) {
      // biome-ignore lint/suspicious/noDocumentCookie: the cookie store's newer interface isn't everywhere
      document.cookie = `${cookie.split("=")[0]}=; path=/; max-age=0`;
    }
  },
  async set(url, { name, value, path = "/", expires, maxAge, sameSite }) {
    if (new URL(url).hostname !== location.hostname) return;
    const parts = [`${name}=${value}`, `path=${path}`];
    if (expires) parts.push(`expires=${new Date(expires).toUTCString()}`);
    if (maxAge !== undefined) parts.push(`max-age=${maxAge}`);
    if (sameSite) parts.push(`samesite=${sameSite}`);
    // biome-ignore lint/suspicious/noDocumentCookie: as above
    document.cookie = parts.join("; ");
  },
};
