/*
 * Mounts the hook twice in one run, with the clock moved in between, to show that answers past
 * their time are asked for again.
 */
import { getAppetize } from "@storage/getAppetize";
import { renderHook, waitFor } from "@testing-library/react";
import { openSandbox } from "../../scripts/jest/sandbox";
import { useAnswersAhead } from "./askAhead";

async function launch() {
  const { result, unmount } = renderHook(useAnswersAhead);
  await waitFor(() => expect(result.current).toBe(true));
  unmount();
}

test("an app that is opened anew in the same run, days later, shows that day's banners", async () => {
  openSandbox();
  await launch();
  // Two days are far beyond the 60,000 ms for which answers last.
  const later = Date.now() + 2 * 24 * 60 * 60 * 1000;
  jest.spyOn(Date, "now").mockReturnValue(later);
  await launch();
  expect(getAppetize()?.timeOverride).toBe(later);
});
