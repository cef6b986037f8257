import { settings } from "@config/settings";
import { platformOS } from "./utils/platformOS";

const isForTests = platformOS.isAndroid && settings.isAutomationTest === "true";

type TestProperties = { testID?: string; accessibilityLabel?: string; accessible?: boolean };

export function testProperties(testID?: string, accessible?: boolean): TestProperties {
  return {
    ...(testID ? { testID } : undefined),
    // Test tools on Android find a view by its label alone; people need that label to hear what it is.
    ...(testID && isForTests ? { accessibilityLabel: testID } : undefined),
    ...(accessible === undefined ? undefined : { accessible }),
  };
}
