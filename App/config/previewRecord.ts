import { getEnvironmentValues } from "./appConfig";

const timezoneOffset = new Date().getTimezoneOffset();
const timezone = Intl.DateTimeFormat().resolvedOptions().timeZone;

/** What the content server is told of a preview: the published content, as of now and here. */
export const previewRecord = (isAppetize: boolean, appId = getEnvironmentValues().remote.appId) => ({
  isAppetize,
  isPublished: true,
  isArchived: false,
  timeOverride: Date.now(),
  appId,
  timezoneOffset,
  timezone,
});
