/*
 * Renders the bar with fixed insets and no keyboard, then reads where it ends up from the computed
 * style.
 */
import { render, screen } from "@testing-library/react";
import { Text } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { KeyboardAwareFloatingBottomView } from "./KeyboardAwareFloatingBottomView";

const insets = { top: 47, left: 0, right: 0, bottom: 34 };

// With progress and height at 0 the bar rests at 34 * (1 - 0) - 0 = 34; without the safe area the
// inset is 0.
test.each([
  ["above the unsafe area", {}, "34px"],
  ["at the very end when asked to", { useSafeArea: false }, "0px"],
  ["where its caller puts it", { style: { bottom: 8 } }, "8px"],
])("without a keyboard the bar rests %s", (_case, props, bottom) => {
  render(
    <SafeAreaInsetsContext value={insets}>
      <KeyboardAwareFloatingBottomView {...props}>
        <Text>Pagar</Text>
      </KeyboardAwareFloatingBottomView>
    </SafeAreaInsetsContext>,
  );
  // The text's parent is the bar itself.
  expect(getComputedStyle(screen.getByText("Pagar").parentElement as HTMLElement).bottom).toBe(bottom);
});
