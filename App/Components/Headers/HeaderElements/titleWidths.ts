import { isTablet } from "@lib/isTablet";
import { Metrics } from "@themes";

const TABLET_WIDTH = 492;
const TWO_BUTTONS = 96;

export const shortTitleWidth = isTablet ? TABLET_WIDTH : 146;
export const largeTitleWidth = isTablet ? TABLET_WIDTH : 0.7 * Metrics.screenWidth;

/** For a title beside a pair of buttons: the navigator leaves room for a single one. */
export const besideTwoButtons = (windowWidth: number) => ({ maxWidth: windowWidth - 2 * TWO_BUTTONS });
