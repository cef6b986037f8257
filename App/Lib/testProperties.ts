import { platformOS } from "./utils/platformOS";

type TestProperties = { testID?: string; accessibilityLabel?: string; accessible?: boolean };

export function testProperties(testID?: string, accessible?: boolean): TestProperties {
  return {
    ...(testID ? { testID } : undefined),
    // Test tools on Android find a view by its label alone.
    ...(testID && platformOS.isAndroid ? { accessibilityLabel: testID } : undefined),
    ...(accessible === undefined ? undefined : { accessible }),
  };
}
