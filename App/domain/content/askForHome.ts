import type { PreviewRecord } from "@storage";
import { queryClient } from "../queryClient";
import { bannersQuery } from "./banners";
import { remoteScreenQuery } from "./remoteScreens";

/** Home has to come and read them before they go. */
const gcTime = 10_000;

/** Asks for what home shows while it can't be drawn yet. */
export function askForHome(preview: PreviewRecord) {
  void queryClient.prefetchQuery({ ...bannersQuery(preview), gcTime });
  void queryClient.prefetchQuery({ ...remoteScreenQuery("Config"), gcTime });
}
