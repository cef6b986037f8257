/*
 * Runs the debounce on fake timers, so that the waits are exact and take no real time. The
 * callback is swapped between two calls to show which one runs in the end.
 */
import { renderHook } from "@testing-library/react";
import { useDebounceCallback } from "./useDebounceCallback";

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test("calls in a row end in one call of the newest callback", () => {
  const first = jest.fn();
  const newest = jest.fn();
  const { result, rerender } = renderHook((callback) => useDebounceCallback(callback), {
    initialProps: first,
  });
  const debounced = result.current;

  debounced();
  jest.advanceTimersByTime(200);
  rerender(newest);
  // A new callback leaves the debounced function the same, so the one held from the first render
  // still works.
  expect(result.current).toBe(debounced);
  debounced();
  // The second call at 200 ms started the 300 ms anew.
  jest.advanceTimersByTime(299);
  expect(newest).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);

  expect(newest).toHaveBeenCalledTimes(1);
  expect(first).not.toHaveBeenCalled();
});

test("a call that still waits when the screen goes is dropped", () => {
  const callback = jest.fn();
  const { result, unmount } = renderHook(() => useDebounceCallback(callback));
  result.current();
  unmount();
  jest.runAllTimers();
  expect(callback).not.toHaveBeenCalled();
});
