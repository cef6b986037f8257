/*
 * Replaces the sync with one of two outcomes and checks the kind and text of the toast that
 * follows.
 */
import { updates } from "@platform/updates";
import { renderHook, waitFor } from "@testing-library/react";
import Toast from "react-native-toast-message";
import { useCodePushManualSync } from "./useCodePushManualSync";

// In the failure's text the code comes first, because the error's own fields are spread before the
// message is added.
test.each([
  [
    "nothing newer",
    async () => "upToDate" as const,
    "info",
    "The app is up-to-date with the CodePush server.",
  ],
  [
    "a failure",
    () => Promise.reject(Object.assign(new Error("No server"), { code: "ERR_UPDATES" })),
    "error",
    '{"code":"ERR_UPDATES","message":"No server"}',
  ],
])("%s is told in a toast", async (_, sync, type, text1) => {
  jest.spyOn(updates, "sync").mockImplementation(sync);
  const show = jest.spyOn(Toast, "show").mockReturnValue();
  // The call returns nothing to await, hence the waitFor below.
  renderHook(useCodePushManualSync).result.current();
  await waitFor(() => expect(show).toHaveBeenCalledWith(expect.objectContaining({ type, text1 })));
});
