/*
 * Starts Root as if in the background and checks that the app's module loads only once the app
 * becomes active.
 */
import { delay } from "@lib/pure/promises";
import { render } from "@testing-library/react-native";
import { AppState, Linking } from "react-native";

jest.mock("expo-splash-screen");
const mockBegin = jest.fn();
// The factory runs when "./begin" is first required, so the calls of mockBegin tell whether the
// app has loaded.
jest.mock("./begin", () => {
  mockBegin();
  return { default: () => null };
});

test("nothing of an app that a push has started loads until somebody opens it", async () => {
  AppState.currentState = "background";
  const listen = jest.spyOn(AppState, "addEventListener");
  const follow = jest.spyOn(Linking, "addEventListener");
  // Required only here, because Root reads the app's state and adds its link listener while its
  // modules load.
  const { Root }: typeof import("./Root") = require("./Root");
  await render(<Root />);
  expect(mockBegin).not.toHaveBeenCalled();
  follow.mock.calls[0]?.[1]({ url: "com.qzv.plenora://bag" }); // comes before the app is in front

  for (const [, listener] of listen.mock.calls) listener("active");
  await delay(0);
  expect(mockBegin).toHaveBeenCalledTimes(1);
  const { openingLink }: typeof import("@platform/openingLink") = require("@platform/openingLink");
  expect(await openingLink()).toBe("com.qzv.plenora://bag");
});
