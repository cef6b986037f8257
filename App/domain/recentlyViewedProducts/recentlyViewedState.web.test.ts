/*
 * Opens a, b and a again, then 1 to 19, which makes 21 different ids: b drops out and a leads the
 * 20 left.
 */
import { recentlyViewedState, storeRecentlyViewed } from "./recentlyViewedState";

test("a product that is opened again becomes the newest; the oldest makes room for the 21st", () => {
  for (const id of ["a", "b", "a"]) storeRecentlyViewed(id);
  expect(recentlyViewedState.ids).toEqual(["b", "a"]);
  for (let id = 1; id < 20; id++) storeRecentlyViewed(`${id}`);
  expect(recentlyViewedState.ids).toHaveLength(20);
  expect(recentlyViewedState.ids[0]).toBe("a");
});
