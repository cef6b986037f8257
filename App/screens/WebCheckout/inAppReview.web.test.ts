/*
 * Tests when a review may be asked for and what a prompt leaves behind, with the store's module
 * mocked and the remote config loaded anew for each case. The reasons for a refusal are read from
 * the toasts, which appear because the first test switches the review logs on.
 */
import { REMOTE_CONFIG_DEFAULT_VALUES } from "@config/remoteConfig";
import { records } from "@platform/records";
import { remoteConfig } from "@platform/remoteConfig";
import { AsyncStorageKeys, getAsyncStorageNumber, setAsyncStorageItem } from "@storage";
import * as StoreReview from "expo-store-review";
import Toast from "react-native-toast-message";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { inAppReview } from "./inAppReview";

jest.mock("expo-store-review"); // a browser has no such prompt

const DAY = 24 * 60 * 60 * 1000;
const { isAvailableAsync, requestReview } = jest.mocked(StoreReview);
const toast = jest.spyOn(Toast, "show").mockImplementation();

async function configure(values: Partial<typeof REMOTE_CONFIG_DEFAULT_VALUES>) {
  openSandbox();
  // The given values lie over the full defaults, so a test names only the settings it is about.
  await remoteConfig.load({ ...REMOTE_CONFIG_DEFAULT_VALUES, ...values }, 0);
}

// After the settings come whether the device has a prompt, the milliseconds since the last one,
// the expected answer and a part of the expected toast. Two days are refused and four allowed, so
// the default wait must lie between them.
test.each([
  ["never asked", {}, true, undefined, true, undefined],
  ["asked two days ago", {}, true, 2 * DAY, false, "Can't request review until "],
  ["asked four days ago", {}, true, 4 * DAY, true, undefined],
  ["switched off", { ENABLE_IN_APP_REVIEW: false }, true, undefined, false, "In app review is disabled"],
  ["no prompt on this device", {}, false, undefined, false, "In app review is not available in device"],
])("%s: may the shopper be asked for a review?", async (_, values, isAvailable, since, isAllowed, reason) => {
  await configure({ SHOW_IN_APP_REVIEW_LOGS: true, ...values });
  isAvailableAsync.mockResolvedValue(isAvailable);
  if (since) setAsyncStorageItem(AsyncStorageKeys.lastTimeReviewRequestShown, Date.now() - since);
  toast.mockClear();

  expect(await inAppReview.canRequestReview()).toBe(isAllowed);
  const texts = toast.mock.calls.map(([options]) => options.text1);
  // An allowed request must show no toast at all, and a refused one exactly one.
  expect(texts).toEqual(reason ? [expect.stringContaining(reason)] : []);
});

test("a shown prompt is remembered; a failed one is reported, and asked for again next time", async () => {
  await configure({});
  jest.spyOn(console, "warn").mockImplementation(); // reports are shown there too
  records.errors.length = 0;
  // Rejects only the first call; the second gets the mock's plain result and counts as shown.
  requestReview.mockRejectedValueOnce(new Error("no window"));

  await inAppReview.requestReview();
  expect(records.errors).toHaveLength(1);
  // A failed prompt leaves no time behind, so the next request isn't held up by the wait.
  expect(getAsyncStorageNumber(AsyncStorageKeys.lastTimeReviewRequestShown)).toBeNull();

  await inAppReview.requestReview();
  expect(getAsyncStorageNumber(AsyncStorageKeys.lastTimeReviewRequestShown)).toBeGreaterThan(0);
});
