import { ConfigurationStorageKeys, setConfigurationItem } from "@storage";
import { getAppetize } from "@storage/getAppetize";
import { isToday } from "date-fns/isToday";
import { queryClient } from "./queryClient";

/** Phones keep an app for weeks, but prices, deliveries and offers are a day's: each day begins as a launch does. */
export function forgetOtherDays() {
  const preview = getAppetize();
  if (preview && !preview.isAppetize && !isToday(preview.timeOverride)) {
    setConfigurationItem(ConfigurationStorageKeys.Appetize, { ...preview, timeOverride: Date.now() });
  }
  void queryClient.invalidateQueries({
    refetchType: "none",
    // After the clock was set back, what is from later would count as fresh until then.
    predicate: ({ state: { dataUpdatedAt } }) => !isToday(dataUpdatedAt) || dataUpdatedAt > Date.now(),
  });
}
