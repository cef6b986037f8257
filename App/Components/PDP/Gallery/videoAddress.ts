import { settings } from "@config/settings";

/** The video's id ends its address; an address that ends with "/" has none. */
export const getVideoId = (url?: string | null) => url?.slice(url.lastIndexOf("/") + 1) ?? "";

/** The video's page on the video service. */
export const videoAddress = (id: string) => `${settings.videoService}/video/${encodeURIComponent(id)}`;
