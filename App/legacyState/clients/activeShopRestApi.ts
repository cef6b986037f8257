import { ShopRestApi } from "./ShopRestApi";

/** Switches for developers, all off. */
export const debug = { useFixtures: false };

/** Where the store's effects get their client. Builds for shoppers don't contain the fixtures. */
export const activeShopRestApi: typeof ShopRestApi =
  __DEV__ && debug.useFixtures ? require("./fixtureApi").fixtureApi : ShopRestApi;
