import { createContext } from "react";

/**
 * The names of the banners that a list shows almost whole. Only delivered components want to know: the list itself and
 * its pictures aren't drawn anew for it.
 */
export const VisibleBanners = createContext<ReadonlySet<string> | undefined>(undefined);
