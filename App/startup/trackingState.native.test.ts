/*
 * Plays an iPhone's start on a fake clock: in the background, then in front, then with the
 * tracking question answered. The preparation runs unawaited while the test changes these states
 * and counts the requests.
 */
import { push } from "@platform/push";
import { remoteConfig } from "@platform/remoteConfig";
import * as tracking from "expo-tracking-transparency";
import { AppState, type AppStateStatus, Platform } from "react-native";
import { prepareEnvironment } from "./prepareEnvironment";

jest.mock("expo-tracking-transparency", () => ({
  __esModule: true,
  ...jest.requireActual("expo-tracking-transparency"),
}));
// Without `isAppetize` the shopper's path runs, the one that asks.
jest.mock("@platform/previewPreferences", () => ({ readPreviewPreferences: async () => ({}) }));

test("an iPhone that begins in the background asks its two questions in front, one after the other", async () => {
  jest.useFakeTimers();
  Platform.OS = "ios";
  jest.spyOn(remoteConfig, "getString").mockReturnValue("key");
  const startPush = jest.spyOn(push, "start").mockResolvedValue();
  // Becomes the promise's `resolve` below, so the test decides when the answer comes.
  let answer = (_: tracking.PermissionResponse) => {};
  const ask = jest
    .spyOn(tracking, "requestTrackingPermissionsAsync")
    .mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const listen = jest.spyOn(AppState, "addEventListener");
  AppState.currentState = "background";

  prepareEnvironment().catch(() => {}); // the first screen has waited long enough
  // Longer than both limits, 1 and 60 seconds: the question's own limit counts only once the app
  // is in front.
  await jest.advanceTimersByTimeAsync(100_000);
  expect(ask).not.toHaveBeenCalled();

  const be = (state: AppStateStatus) => listen.mock.calls.forEach(([, listener]) => void listener(state));
  be("active");
  await jest.advanceTimersByTimeAsync(10_000);
  expect(ask).toHaveBeenCalledTimes(1);
  // Ten seconds are within the question's minute, so push still waits.
  expect(startPush).not.toHaveBeenCalled();
  answer({ status: "granted" } as tracking.PermissionResponse);
  await jest.advanceTimersByTimeAsync(0);
  expect(startPush).toHaveBeenCalledTimes(1);
});
