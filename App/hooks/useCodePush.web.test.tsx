/*
 * Checks that the hook does nothing until it is ready and that a further render doesn't sync
 * again, even though the sync failed.
 */
import { updates } from "@platform/updates";
import { renderHook } from "@testing-library/react";
import { useCodePush } from "./useCodePush";

test("an update is looked for once a launch, when the configuration is there", () => {
  const sync = jest.spyOn(updates, "sync").mockRejectedValue(new Error("offline"));
  const { rerender } = renderHook(useCodePush, { initialProps: false });
  expect(sync).not.toHaveBeenCalled();
  rerender(true);
  rerender(true);
  expect(sync).toHaveBeenCalledTimes(1);
});
