/*
 * Returns a press handler that sorts a banner's link by what `getPath` makes of it: a string goes
 * to `openLink`, anything else to `openUrl`.
 */
import { useOpenLink } from "@hooks/useOpenLink";
import { openUrl } from "@lib/links/openUrl";
import { getPath } from "@lib/pure/links/getPath";
import { useNavigation } from "@react-navigation/native";
import type { PressedBanner } from "./Banner";

/** Opens the link of a banner. */
export function useBannerPress() {
  const openLink = useOpenLink(useNavigation());

  return ({ url }: PressedBanner) => {
    // No link, or one without `//` such as `/bags`, makes the press do nothing.
    if (!url?.includes("//")) return;
    const path = getPath(url);
    if (typeof path === "string") void openLink(path);
    else void openUrl(path.linkPath);
  };
}
