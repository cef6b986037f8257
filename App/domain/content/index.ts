export { type BannerVariant, type CmsBanner, useGetBannersQuery } from "./banners";
export * from "./redirects";
export * from "./remoteComponents";
export * from "./remoteContents";
export * from "./remoteScreens";
export * from "./screenReaders";
export * from "./updateNotification";
export { updateRemoteLocales } from "./updateRemoteLocales";
export { useStartupQuery } from "./useStartupQuery";
