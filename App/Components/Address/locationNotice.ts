/**
 * One wording for EmptyWarning and WarningFooter, in English whatever the language.
 */
export const locationNotice =
  "It is very important to give permission on-demand to use your location for the smooth delivery of the products you buy.";
