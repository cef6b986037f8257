/*
 * Gives header titles a short and a large width, which are the same on a tablet.
 */
import { isTablet } from "@lib/isTablet";
import { Metrics } from "@themes";

const TABLET_WIDTH = 492;

export const shortTitleWidth = isTablet ? TABLET_WIDTH : 146;
/**
 * On a phone 390 wide this is 273.
 */
export const largeTitleWidth = isTablet ? TABLET_WIDTH : 0.7 * Metrics.screenWidth;
