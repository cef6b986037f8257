import { ConfigurationStorageKeys, configurationStorage, getActiveEnvironment } from "@storage";
import { prepareEnvironment } from "./prepareEnvironment";

const NOW = Date.parse("2027-01-01T00:00:00Z");
const inFront = { isPublished: true, isArchived: false, timeOverride: NOW, timezoneOffset: 360 };
const stage = { isAppetize: "true", env: "staging", appId: "marvosastage", isPublished: "0" };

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
  configurationStorage.clearAll();
  jest.spyOn(Date, "now").mockReturnValue(NOW);
  localStorage.setItem("prefs.db", JSON.stringify(preferences));

  await prepareEnvironment();

  expect(getActiveEnvironment()).toBe(environment);
  const stored = configurationStorage.getString(ConfigurationStorageKeys.Appetize) ?? "";
  expect(JSON.parse(stored)).toMatchObject(record);
});
