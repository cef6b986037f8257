export type { ShopStore as StoreRecord } from "../clients/ocapi.types";
export { formatStoreHours, parseStoreWorkTime, type StoreHoursRow } from "./storeHours";
export { type StoreSearchResult, useStoreDetails, useStores } from "./storeQueries";
