/*
 * Runs the preparation on stored preferences and checks which environment and record it leaves
 * behind. Further tests seed the record of an earlier start to see when its time zone is reused,
 * and keep services silent to see that the start still ends.
 */
import { delay } from "@lib/pure/promises";
import { push } from "@platform/push";
import { remoteConfig } from "@platform/remoteConfig";
import {
  ConfigurationStorageKeys,
  configurationStorage,
  getActiveEnvironment,
  setConfigurationItem,
} from "@storage";
import { getAppetize } from "@storage/getAppetize";
import * as tracking from "expo-tracking-transparency";
import { prepareEnvironment } from "./prepareEnvironment";

// A plain copy of the real module, whose functions `jest.spyOn` can replace.
jest.mock("expo-tracking-transparency", () => ({
  __esModule: true,
  ...jest.requireActual("expo-tracking-transparency"),
}));

const NOW = Date.parse("2027-01-01T00:00:00Z");
const inFront = { isPublished: true, isArchived: false, timeOverride: NOW, timezoneOffset: 360 };
const stage = { isAppetize: "true", env: "staging", appId: "marvosastage", isPublished: "0" };

// A row holds the title, the stored preferences, the expected environment and the part of the
// record that must match. The mere presence of `isAppetize` selects the preview path: with "0" the
// record says false, yet names its time zone at once. "nowhere" matches no environment, so the
// active one stays.
test.each([
  ["a shopper's session", {}, "production_marvosa", { ...inFront, isAppetize: false, appId: "marvosa" }],
  [
    "a preview that names an environment",
    { ...stage, timeOverride: "1000", timezoneOffset: "0", timezone: "UTC" },
    "staging_marvosastage",
    { isAppetize: true, isPublished: false, appId: "marvosastage", timeOverride: 1000, timezone: "UTC" },
  ],
  [
    "a preview that is switched off",
    { isAppetize: "0" },
    "production_marvosa",
    { ...inFront, isAppetize: false, appId: "marvosa", timezone: "America/Mexico_City" },
  ],
  [
    "a preview of an unknown environment",
    { isAppetize: "1", env: "nowhere" },
    "production_marvosa",
    { ...inFront, isAppetize: true, appId: "marvosa" },
  ],
])("%s", async (_, preferences, environment, record) => {
  // Otherwise the staging environment set by one row would still be active in the next.
  configurationStorage.clearAll();
  jest.spyOn(Date, "now").mockReturnValue(NOW);
  localStorage.setItem("prefs.db", JSON.stringify(preferences));

  await prepareEnvironment();

  expect(getActiveEnvironment()).toBe(environment);
  const stored = configurationStorage.getString(ConfigurationStorageKeys.Appetize) ?? "";
  expect(JSON.parse(stored)).toMatchObject(record);
});

// Reuse needs an equal offset and a record that isn't a preview's: 360 matches the clock here, 300
// doesn't.
test.each([
  ["stays", { timezoneOffset: 360, isAppetize: false }, "America/Monterrey"],
  ["is asked for anew once the clock differs", { timezoneOffset: 300, isAppetize: false }, undefined],
  ["isn't a preview's", { timezoneOffset: 360, isAppetize: true }, undefined],
])("the last start's time zone %s", async (_, last, timezone) => {
  setConfigurationItem(ConfigurationStorageKeys.Appetize, { ...last, timezone: "America/Monterrey" });
  await prepareEnvironment();
  // Undefined, because the name is looked up only once the app is quiet, and the start doesn't
  // wait for that.
  expect(getAppetize()?.timezone).toBe(timezone);
});

test("no service that stays silent holds the start; push messages follow the question about tracking", async () => {
  localStorage.clear();
  jest.spyOn(console, "warn").mockReturnValue(); // the crash monitor hears of it
  jest.spyOn(remoteConfig, "getString").mockReturnValue("key");
  const silence = new Promise<never>(() => {});
  const start = jest.spyOn(push, "start").mockReturnValue(silence);
  await prepareEnvironment();
  await delay(0);
  // Push has begun and never finishes, yet the start above is over: nothing awaits it.
  expect(start).toHaveBeenCalledTimes(1);

  jest.useFakeTimers();
  jest.spyOn(tracking, "requestTrackingPermissionsAsync").mockReturnValue(silence);
  const isReady = jest.fn();
  prepareEnvironment()
    .finally(isReady)
    .catch(() => {});
  // The question stays open, so the start goes on after its longest wait of 1000 ms.
  await jest.advanceTimersByTimeAsync(1000);
  expect(isReady).toHaveBeenCalled();
  expect(start).toHaveBeenCalledTimes(1);
  // Now the 60,000 ms for the question are over too, and push starts without an answer.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(start).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
