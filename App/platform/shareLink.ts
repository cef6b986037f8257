/*
 * Opens the phone's share sheet; Android reports every call as shared, so only iOS yields
 * "dismissed".
 */
import { Platform, Share } from "react-native";
import type { ShareLink } from "./shareLink.types";

export const shareLink: ShareLink = async (url) => {
  // Android shares texts only.
  const { action } = await Share.share(Platform.OS === "ios" ? { url } : { message: url });
  return action === Share.dismissedAction ? "dismissed" : "shared";
};
