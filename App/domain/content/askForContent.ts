import type { PreviewRecord } from "@storage";
import { queryClient } from "../queryClient";
import { bannersQuery } from "./banners";
import { remoteScreenQuery } from "./screenSettings";

/** The screens have to come and read them before they go. */
const gcTime = 10_000;

/** Asks for what home shows, and for what a link that opens the app is read by, while nothing can be drawn yet. */
export function askForContent(preview: PreviewRecord) {
  void queryClient.prefetchQuery({ ...bannersQuery(preview), gcTime });
  for (const screen of ["Config", "Redirects"]) {
    void queryClient.prefetchQuery({ ...remoteScreenQuery(screen), gcTime });
  }
}
