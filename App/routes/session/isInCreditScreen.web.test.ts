/*
 * Builds root stacks from names, lowest first, to check that the uppermost world decides: "Credit
 * PDP" still counts as the card section, "Credit Main" doesn't.
 */
import type { NavigationState } from "@react-navigation/native";
import { isInCreditScreen } from "./isInCreditScreen";

test.each([
  ["Main", false],
  ["Splash", false],
  ["Credit", true],
  ["LoginContainer Benefits", true],
  ["Credit PDP", true],
  ["Main PDP", false],
  ["Main Benefits", false],
  ["Main Credit", true],
  ["Main Credit Help", true],
  ["Credit Main", false],
])("with %s on the root stack the card section is in front: %p", (names, isInFront) => {
  const routes = names.split(" ").map((name) => ({ name, key: name }));
  expect(isInCreditScreen({ routes, index: routes.length - 1 } as NavigationState)).toBe(isInFront);
});
