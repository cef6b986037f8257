import { delay } from "@lib/promises";
import { AppState } from "react-native";

jest.mock("expo-splash-screen");
const mockBegin = jest.fn();
jest.mock("./begin", () => {
  mockBegin();
  return { default: () => null };
});

test("nothing of an app that a push has started loads until somebody opens it", async () => {
  AppState.currentState = "background";
  const listen = jest.spyOn(AppState, "addEventListener");
  require("./Root");
  await delay(0);
  expect(mockBegin).not.toHaveBeenCalled();

  for (const [, listener] of listen.mock.calls) listener("active");
  await delay(0);
  expect(mockBegin).toHaveBeenCalledTimes(1);
});
