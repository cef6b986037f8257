import { vendor } from "./vendor";
import type { WebCookies } from "./webCookies.types";

type Sdk = typeof import("@preeternal/react-native-cookie-manager");

const manager = vendor(
  "CookieManager",
  () => (require("@preeternal/react-native-cookie-manager") as Sdk).default,
);

export const webCookies: WebCookies = {
  async clear() {
    await manager()?.clearAllStores();
  },
  async set(url, cookie) {
    // Android would keep a cookie without a path to the folder of the page.
    await manager()?.set(url, { path: "/", ...cookie }, { iosCookieStore: "webKit" });
  },
};
