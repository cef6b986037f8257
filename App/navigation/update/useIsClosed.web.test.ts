/*
 * Switches maintenance on and off through the development overrides, with and without a payment
 * open, and reads what the hook returns.
 */
import {
  toggleBooleanRemoteConfigKey,
  toggleGlobalOverrideRemoteConfig,
  toggleOverrideRemoteConfigKey,
} from "@config/development";
import { openWork } from "@platform/openWork";
import { act, renderHook } from "@testing-library/react";
import { useIsClosed } from "./useIsClosed";

test("maintenance that begins during a payment waits for its end, each time, and finds everybody else at once", async () => {
  jest.useFakeTimers();
  const { result } = renderHook(useIsClosed);
  const toggle = () => act(async () => toggleBooleanRemoteConfigKey("SHOW_MAINTENANCE_SCREEN"));
  toggleGlobalOverrideRemoteConfig();
  toggleOverrideRemoteConfigKey("SHOW_MAINTENANCE_SCREEN");

  for (const _time of ["first", "second"]) {
    // Begun before maintenance is switched on, so the hook's effect finds work open and has to
    // wait.
    const endPayment = openWork.begin();
    await toggle();
    expect(result.current).toBe(false);

    endPayment();
    act(() => jest.advanceTimersByTime(1000));
    expect(result.current).toBe(true);
    // A hook mounted during maintenance starts with isFree true, so it is closed from its first
    // render.
    expect(renderHook(useIsClosed).result.current).toBe(true);

    // Also sets isFree back to false; if it stayed true, the second round would close during the
    // payment.
    await toggle();
    expect(result.current).toBe(false);
  }
});
