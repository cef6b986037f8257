import * as tracking from "expo-tracking-transparency";
import { AppState, Platform } from "react-native";
import { getTrackingServiceState } from "./trackingState";

jest.mock("expo-tracking-transparency", () => ({
  __esModule: true,
  ...jest.requireActual("expo-tracking-transparency"),
}));

test("an iPhone is asked about tracking once the app is in front", async () => {
  Platform.OS = "ios";
  const ask = jest
    .spyOn(tracking, "requestTrackingPermissionsAsync")
    .mockResolvedValue({ status: "granted" } as tracking.PermissionResponse);
  const listen = jest.spyOn(AppState, "addEventListener");
  AppState.currentState = "inactive";

  const answer = getTrackingServiceState();
  expect(ask).not.toHaveBeenCalled();
  listen.mock.lastCall?.[1]("active");
  expect(await answer).toBe(true);
});
