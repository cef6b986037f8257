/*
 * Shares through the browser's sheet or, without one, copies the link; an AbortError means
 * dismissed, other failures reach the caller.
 */
import { setStringAsync } from "expo-clipboard";
import type { ShareLink } from "./shareLink.types";

export const shareLink: ShareLink = async (url) => {
  if (!navigator.share) {
    await setStringAsync(url);
    return "copied";
  }
  try {
    await navigator.share({ url });
    return "shared";
  } catch (error) {
    if ((error as Error).name === "AbortError") return "dismissed";
    throw error;
  }
};
