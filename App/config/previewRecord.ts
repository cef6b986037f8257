import { getEnvironmentValues } from "./appConfig";

/** What the content server is told of a preview: the published content, as of now and here. */
export const previewRecord = (isAppetize: boolean, appId = getEnvironmentValues().remote.appId) => ({
  isAppetize,
  isPublished: true,
  isArchived: false,
  timeOverride: Date.now(),
  appId,
  timezoneOffset: new Date().getTimezoneOffset(),
});

/** The first one to ask waits for the system's calendars as long as for a screen. */
export const deviceTimezone = () => Intl.DateTimeFormat().resolvedOptions().timeZone;
