import { partIds } from "../shared/partIds";

/** The carousels of banners share their test ids. */
export const CAROUSEL_ID = "carousel-banner";
export const itemId = partIds(CAROUSEL_ID);
