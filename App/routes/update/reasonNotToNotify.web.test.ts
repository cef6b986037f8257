/*
 * Runs reasonNotToNotify with the clock frozen at noon UTC and compares the text it gives. The
 * rows of the table follow the order of the function's own checks and fail one each. The later
 * tests keep a valid version and vary the stored time of the last notice and the length of the
 * pause.
 */
import {
  development,
  toggleGlobalOverrideRemoteConfig,
  toggleOverrideRemoteConfigKey,
} from "@config/development";
import "@locales/i18n";
import { removeAsyncStorageItem, setAsyncStorageItem, TimeoutKeys } from "@storage";
import { reasonNotToNotify } from "./reasonNotToNotify";

const now = new Date("2027-03-01T12:00:00Z");
const lastTime = TimeoutKeys.lastTimeUpdateNotificationShown;
const update = { isNeeded: true, currentVersion: "2.9.9", latestVersion: "3.0.0", storeUrl: "" };
const note = { iconName: "Upgrade", title: "notes.a", description: "" } as const;
/**
 * Began an hour before the frozen noon and has no end, so it passes both date checks.
 */
const version = { id: "3.0.0", showStartDateTime: "2027-03-01T11:00:00Z" };

beforeEach(() => {
  jest.useFakeTimers({ now });
  // With no time stored the pause counts as over, whatever an earlier test has left.
  removeAsyncStorageItem(lastTime);
});
afterEach(() => jest.useRealTimers());

test.each([
  ["the store can't be reached", undefined, {}, /^No update data/],
  ["only the second number is newer", { ...update, isNeeded: false }, {}, /^No need .*3\.0\.0.*2\.9\.9$/],
  ["nothing is configured", update, null, /not configured/],
  ["another version is described", update, { versions: [{ ...version, id: "3.0.1" }] }, /^No release notes/],
  ["no start is given", update, { versions: [{ id: "3.0.0" }] }, /^No showStartDateTime/],
  [
    "it begins later",
    update,
    { versions: [{ ...version, showStartDateTime: "2027-03-01T13:00:00Z" }] },
    /yet\. ShowStartDateTime: Mon, 01 Mar 2027 13:00:00 GMT$/,
  ],
  [
    "it is over",
    update,
    { versions: [{ ...version, showEndDateTime: "2027-03-01T11:30:00Z" }] },
    /anymore\. ShowEndDateTime: Mon, 01 Mar 2027 11:30:00 GMT$/,
  ],
  [
    "its texts haven't arrived",
    update,
    { versions: [{ ...version, releaseNotes: [note] }] },
    /texts .* not arrived/,
  ],
])("there is no notice when %s", (_, lookup, configuration, reason) => {
  expect(reasonNotToNotify(lookup, configuration)).toMatch(reason);
});

test("the notice comes once in a quarter of an hour", () => {
  const configuration = { versions: [version] };
  expect(reasonNotToNotify(update, configuration)).toBeUndefined();
  // The function stores nothing itself, so the test does. 11:46 plus 15 minutes is 12:01, one
  // minute ahead.
  setAsyncStorageItem(lastTime, now.getTime() - 14 * 60_000);
  expect(reasonNotToNotify(update, configuration)).toBe("Timeout is not reached yet. Next timeout: 1 minute");
  // 11:44 plus 15 minutes is 11:59, which is past.
  setAsyncStorageItem(lastTime, now.getTime() - 16 * 60_000);
  expect(reasonNotToNotify(update, configuration)).toBeUndefined();
});

test("an interval of 0 lets every check show it", () => {
  // One millisecond is needed even with a pause of 0: the next time must lie strictly before now.
  setAsyncStorageItem(lastTime, now.getTime() - 1);
  toggleGlobalOverrideRemoteConfig(true);
  development.UPDATE_NOTIFICATION_TIMEOUT_IN_MINUTES = 0;
  toggleOverrideRemoteConfigKey("UPDATE_NOTIFICATION_TIMEOUT_IN_MINUTES", true);
  expect(reasonNotToNotify(update, { versions: [version] })).toBeUndefined();
});
