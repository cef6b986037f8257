import { startsAtHome } from "@lib/links/startsAtHome";
import type { PreviewRecord } from "@storage";
import { Platform } from "react-native";
import { queryClient } from "../queryClient";
import { bannersQuery, selectBanners } from "./banners";
import { remoteScreenQuery } from "./screenSettings";

/** The screens have to come and read them before they go. */
const gcTime = 10_000;

/** Asks for what home shows, and for what a link that opens the app is read by, while nothing can be drawn yet. */
export function askForContent(preview: PreviewRecord) {
  const asked = queryClient.prefetchQuery({ ...bannersQuery(preview), gcTime });
  if (Platform.OS === "web" && startsAtHome()) void asked.then(() => askForFirstPicture(preview));
  for (const screen of ["Config", "Redirects"]) {
    void queryClient.prefetchQuery({ ...remoteScreenQuery(screen), gcTime });
  }
}

/** It is the largest one in sight, and a slow line would be idle while a slow phone draws home. */
function askForFirstPicture(preview: PreviewRecord) {
  const banners = queryClient.getQueryData(bannersQuery(preview).queryKey) ?? [];
  const [first] = selectBanners(banners, ["home"], preview.timeOverride || Date.now());
  const variant = first?.variants?.[0];
  if (variant?.image && !variant.video) new Image().src = variant.image;
}
