/*
 * Unfolds and folds the view once, waiting for the progress each time because the animation needs
 * a while to arrive at 0 or 1.
 */
import { renderHook, waitFor } from "@testing-library/react";
import { useCollapsableView } from "./useCollapsableView";

test("the view unfolds and folds again", async () => {
  const { result } = renderHook(() => useCollapsableView());
  expect(result.current.collapsed.get()).toBe(true);
  await waitFor(() => expect(result.current.progress.get()).toBe(0));
  result.current.toggle();
  await waitFor(() => expect(result.current.progress.get()).toBe(1));
  result.current.toggle();
  await waitFor(() => expect(result.current.progress.get()).toBe(0));
});
