/**
 * Follows what reaches the native side of the Meta SDK, and when. Fake modules write their calls
 * into `heard`, tests switch tracking through `analyticsEvents`, and the whole list is compared,
 * so that a call too many or in the wrong order fails as well.
 */
let heard: unknown[] = [];
const hear =
  (name: string) =>
  (...values: unknown[]) =>
    void heard.push([name, ...values]);
/**
 * Lets the promise callbacks that are already waiting run first: `send` awaits the start before it
 * logs.
 */
const soon = () => new Promise((resolve) => setTimeout(resolve, 0));

/** A new start of an app that has its keys. `load` gives the native logger, which is made when it is asked for. */
function startApp(load: () => object) {
  heard = [];
  // `metaSdk` holds its keys and its start in module variables. Without fresh modules a later test
  // would find the SDK started already.
  jest.resetModules();
  const { NativeModules } = require("react-native");
  NativeModules.FBSettings = {
    setAppID: hear("id"),
    setClientToken: hear("token"),
    initializeSDK: hear("start"),
  };
  // A getter, so that `load` runs only when somebody asks for the logger, and can fail then.
  Object.defineProperty(NativeModules, "FBAppEventsLogger", { configurable: true, get: load });
  const { metaSdk }: typeof import("./metaSdk") = require("./metaSdk");
  const { analyticsEvents }: typeof import("@analytics") = require("@analytics");
  metaSdk.configure({ appId: "1", clientToken: "2" });
  return analyticsEvents;
}

const constants = { AppEvents: { AddedToCart: "add" } };
const logger = { getConstants: () => constants, logEvent: hear("event") };

test("Meta hears nothing before a person agrees to be tracked, nor after they refuse", async () => {
  const analytics = startApp(() => {
    // An entry without values reads as its bare name: `["start"]` gives "start", but `["id", "1"]`
    // gives "id,1".
    if (!heard.some((it) => String(it) === "start")) throw new Error("loaded before it had its keys");
    return logger;
  });
  analytics.logAddToCart({ id: "before the answer" });
  analytics.setEnabled(false);
  analytics.logAddToCart({ id: "after a refusal" });
  await soon();
  expect(heard).toEqual([]);

  analytics.setEnabled(true);
  analytics.logAddToCart({ id: "dress" });
  analytics.setEnabled(false);
  analytics.logAddToCart({ id: "shoes" });
  await soon();
  // The dress is sent though tracking was switched off before the wait: `logEvent` looks at the
  // consent when it is called. The shoes came after that.
  expect(heard).toEqual([["id", "1"], ["token", "2"], ["start"], ["event", "add", 0, { product: "dress" }]]);
});

const fail = () => {
  throw new Error("The SDK has not been initialized");
};
test.each<[string, () => object]>([
  ["can't be made", fail],
  ["takes no event", () => ({ ...logger, logEvent: fail })],
])("screens don't notice a logger that %s", async (_, load) => {
  jest.spyOn(console, "warn").mockImplementation();
  const analytics = startApp(load);
  analytics.setEnabled(true);
  expect(() => analytics.logAddToCart({ id: "dress" })).not.toThrow();
  await soon();
  expect(heard).toEqual([["id", "1"], ["token", "2"], ["start"]]);
});
