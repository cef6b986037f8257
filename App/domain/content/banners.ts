import AppConfig from "@config/appConfig";
import { isTablet } from "@lib/isTablet";
import { flag, judge, listOf, number, record, type Shaped, text, textOrNone } from "@lib/pure/shapes";
import { type PreviewRecord, useAppetize } from "@storage";
import { queryOptions, useQuery } from "@tanstack/react-query";
import { Platform } from "react-native";
import { remote } from "../clients/remote";
import { lastAnswer } from "./lastAnswer";

/** When a banner shows, both ends included, in milliseconds since 1970. */
const schedule = record({ startDate: number, endDate: number }, { slot: number });

const variant = record(
  {},
  {
    image: text,
    /** The picture's own size, so that its place is there before it is. */
    imageWidth: number,
    imageHeight: number,
    video: text,
    /** A delivered component in place of a picture. */
    code: text,
    revision: number,
    signature: text,
    url: text,
    addBottomMargin: flag,
  },
);
export type BannerVariant = Shaped<typeof variant>;

const banner = record(
  {
    id: text,
    name: textOrNone,
    /** "*" is everywhere. */
    location: text,
  },
  {
    schedules: listOf(schedule),
    /** Only the first is shown. */
    variants: listOf(variant),
    order: number,
  },
);
export type CmsBanner = Shaped<typeof banner>;

export const bannerDevice = Platform.OS === "android" ? "android" : isTablet ? "ipad" : "iphone";

export function makeGetBannersQuery(preview?: PreviewRecord) {
  const published = { mode: AppConfig.bannerMode.remote, device: bannerDevice, apiVersion: "v1_1" };
  if (!preview?.isAppetize) return published;
  return {
    ...published,
    mode: AppConfig.bannerMode.appetize,
    apiVersion: "v1_2",
    published: preview.isPublished ?? true,
    archived: preview.isArchived ?? false,
    appId: preview.appId,
    date: preview.timeOverride ?? Date.now(),
  };
}

export async function fetchBanners(preview?: PreviewRecord) {
  return inOrder(judge(await remote.getBanners(makeGetBannersQuery(preview)), listOf(banner)));
}

const inOrder = (banners: CmsBanner[]) =>
  [...banners].sort((one, other) => (one.order ?? Number.MAX_VALUE) - (other.order ?? Number.MAX_VALUE));

/** The banners of some locations at a moment, each with its slot there as `order`. */
export function selectBanners(banners: readonly CmsBanner[], locations: readonly string[], time: number) {
  const isSelected = ({ location }: CmsBanner) =>
    location === "*" || locations.includes(location) || locations.includes("*");
  const selected = banners.filter(isSelected).flatMap((banner) => {
    const schedule = banner.schedules?.find(({ startDate, endDate }) => startDate <= time && time <= endDate);
    return schedule ? [{ ...banner, order: schedule.slot }] : [];
  });
  return inOrder(selected);
}

const withLastBanners = lastAnswer("last-banners", listOf(banner));

/** One request serves every place: all share its answer and pick their own banners. */
export const bannersQuery = (preview?: PreviewRecord) =>
  queryOptions({
    queryKey: ["get-banners", preview?.timeOverride],
    ...withLastBanners(() => fetchBanners(preview)),
    gcTime: 0,
  });

export function useGetBannersQuery(locations: readonly string[]) {
  const [preview] = useAppetize();
  const timeOverride = preview?.timeOverride;

  return useQuery({
    ...bannersQuery(preview),
    select: (banners) =>
      selectBanners(banners, locations, timeOverride ? Math.trunc(timeOverride) : Date.now()),
  });
}
