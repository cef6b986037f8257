import { analyticsEvents } from "@analytics";
import { metaSdk } from "./metaSdk";

const mockHeard: unknown[] = [];

jest.mock("./vendor", () => ({
  vendor: (name: string, load: () => unknown) => () => (name === "FBSettings" ? load() : undefined),
}));
jest.mock("react-native-fbsdk-next", () => {
  const hear =
    (name: string) =>
    (...values: unknown[]) =>
      mockHeard.push([name, ...values]);
  return {
    Settings: {
      setAppID: hear("id"),
      setClientToken: hear("token"),
      initializeSDK: hear("start"),
    },
    AppEventsLogger: { AppEvents: { AddedToCart: "add" }, logEvent: hear("event") },
  };
});

const put = (id: string) => analyticsEvents.logAddToCart({ id });

test("Meta hears nothing before a person agrees to be tracked, nor after they refuse", () => {
  metaSdk.configure({ appId: "1", clientToken: "2" });
  put("before the answer");
  analyticsEvents.setEnabled(false);
  put("after a refusal");
  expect(mockHeard).toEqual([]);

  analyticsEvents.setEnabled(true);
  put("dress");
  analyticsEvents.setEnabled(false);
  put("shoes");
  expect(mockHeard).toEqual([["id", "1"], ["token", "2"], ["start"], ["event", "add", { product: "dress" }]]);
});
