/**
 * Gathers fixed ids, event names, date patterns and input masks. The masks share this one pattern;
 * without a global flag it keeps no position between tests, so sharing is harmless.
 */
const digit = /\d/;

/**
 * Masks have one entry per character: the phone mask has 12, ten digits and two spaces. In the
 * date patterns case matters: MM is the month, mm the minutes.
 */
export const AppConstants = {
  REFINEMENT_CATEGORY_ID: "cgid",
  REFINEMENT_PRICE_ID: "price",
  BASE_URL: "",
  SERVER_TIMEOUT: 10_000,
  MESSAGE_TYPE: {
    INFO: "info",
    WARN: "warn",
    ERROR: "error",
    SUCCESS: "success",
    CUSTOM: "custom",
    DISMISS: "dismiss alert",
  },
  EVENTS: {
    SHOW_LOGIN_SHEET: "SHOW_LOGIN_SHEET",
    SHOW_REGISTER_SHEET: "SHOW_REGISTER_SHEET",
  },
  DATE_FORMATS: {
    SHORT_MONTH: "MMM",
    SHORT_MONTH_YEAR: "MMM yyyy",
    LARGE_MONTH_YEAR: "MMMM yyyy",
    DATE_WITH_DASHES: "dd-MM-yyyy",
    MONTH_DATE_YEAR: "MMM dd, yyyy",
    DAY_MONTH_TIME: "dd/MM, h:mm a",
    MONTH_YEAR: "MM/yyyy",
    MONTH_DATE: "MMM dd",
    FULL_MONTH_YEAR: "dd MMMM yyyy",
    FULL_SHORT_MONTH_YEAR: "dd MMM yyyy",
  },
  /** 55 1234 5678 */
  PHONE_NUMBER_INPUT_MASK: [
    ...[digit, digit, " "],
    ...[digit, digit, digit, digit, " "],
    ...[digit, digit, digit, digit],
  ],
  CREDIT_CARD_INPUT_MASK: Array.from({ length: 16 }, () => digit),
  /** Behind a category's id: the id of its landing page. */
  BANNER_CLP_ID: "_000",
} as const;
