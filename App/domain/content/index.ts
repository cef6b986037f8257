export { type BannerVariant, type CmsBanner, useGetBannersQuery } from "./banners";
export * from "./contentPages";
export * from "./deliveredComponents";
export * from "./redirects";
export * from "./screenReaders";
export * from "./screenSettings";
export * from "./updateNotification";
export { updateRemoteLocales } from "./updateRemoteLocales";
export { useStartupQuery } from "./useStartupQuery";
