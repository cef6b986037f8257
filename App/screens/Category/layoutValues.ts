/*
 * Picks the sizes and paddings for the category screens once, when the module loads, and hands
 * them out by key.
 */
import { isTablet } from "@lib/isTablet";
import { platformOS } from "@lib/utils/platformOS";

const phone = {
  containerPaddingTop: 20,
  containerPaddingTopLevelThree: 16,
  levelTwoFitImageSize: 80,
  levelTwoRowHeight: 84,
  levelThreeRowHeight: 68,
  horizontalPadding: 16,
  bottomPadding: 40,
};

const values = {
  iphone: phone,
  android: phone,
  ipad: {
    containerPaddingTop: 32,
    containerPaddingTopLevelThree: 16,
    levelTwoFitImageSize: 106,
    levelTwoRowHeight: 110,
    levelThreeRowHeight: 76,
    horizontalPadding: 32,
    bottomPadding: 60,
  },
};

/**
 * Only iOS tells tablets apart: an Android tablet gets the phone's numbers, such as 84 for
 * levelTwoRowHeight where an iPad gets 110.
 */
const device = !platformOS.isIOS ? "android" : isTablet ? "ipad" : "iphone";

export const getConfigValue = (key: keyof typeof phone) => values[device][key];
