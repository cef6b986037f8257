/*
 * Drives the hooks that depend on the keyboard by emitting its events by hand, as no real keyboard
 * opens in a test. Both hooks are read before, during and after the keyboard is shown.
 */
import { act, renderHook } from "@testing-library/react-native";
import { DeviceEventEmitter, Platform } from "react-native";
import { useScrollViewBottomPadding } from "./useScrollViewBottomPadding";
import { useTabBarVisibility } from "./useTabBarVisibility";

/**
 * Wrapped in act, so that the hook has rendered with the new position before the next expectation
 * reads it.
 */
const showKeyboard = (screenY: number) =>
  act(() => DeviceEventEmitter.emit("keyboardDidShow", { endCoordinates: { screenY } }));
const hideKeyboard = () => act(() => DeviceEventEmitter.emit("keyboardDidHide"));

test("the padding follows the keyboard", async () => {
  const { result } = await renderHook(() => useScrollViewBottomPadding(600));
  expect(result.current).toBe(10);
  await showKeyboard(500);
  // The reference less the keyboard's top, plus the gap: 600 - 500 + 65 = 165. A higher keyboard
  // at 400 gives 265.
  expect(result.current).toBe(165);
  await showKeyboard(400);
  expect(result.current).toBe(265);
  await hideKeyboard();
  expect(result.current).toBe(10);
});

test.each([
  ["android", false],
  ["ios", true],
] as const)("on %s the tab bar's visibility above a keyboard is %p", async (os, isVisible) => {
  jest.replaceProperty(Platform, "OS", os);
  const { result } = await renderHook(useTabBarVisibility);
  expect(result.current).toBe(true);
  await showKeyboard(500);
  expect(result.current).toBe(isVisible);
  await hideKeyboard();
  expect(result.current).toBe(true);
});
