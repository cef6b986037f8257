import {
  toggleBooleanRemoteConfigKey,
  toggleGlobalOverrideRemoteConfig,
  toggleOverrideRemoteConfigKey,
} from "@config/development";
import { openWork } from "@platform/openWork";
import { act, renderHook } from "@testing-library/react";
import { useIsClosed } from "./useIsClosed";

test("maintenance that begins during a payment waits for its end, and finds everybody else at once", () => {
  jest.useFakeTimers();
  const { result, rerender } = renderHook(useIsClosed);
  const endPayment = openWork.begin();
  toggleGlobalOverrideRemoteConfig();
  toggleOverrideRemoteConfigKey("SHOW_MAINTENANCE_SCREEN");
  toggleBooleanRemoteConfigKey("SHOW_MAINTENANCE_SCREEN");
  rerender();
  expect(result.current).toBe(false);

  endPayment();
  act(() => jest.advanceTimersByTime(1000));
  expect(result.current).toBe(true);
  expect(renderHook(useIsClosed).result.current).toBe(true);
});
