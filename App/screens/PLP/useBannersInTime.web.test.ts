/*
 * Takes the hook through the life of two lists, by changing its banners and whether there are
 * products between renders.
 */
import type { CmsBanner } from "@domain/content";
import { renderHook } from "@testing-library/react";
import { useBannersInTime } from "./useBannersInTime";

const banner = (id: string): CmsBanner => ({ id, name: id, location: "plp" });
const sale = banner("sale");
const season = banner("season");

test("a banner that comes after the products waits for the next list, one that ends goes", () => {
  let banners: CmsBanner[] | undefined;
  let hasProducts = false;
  const { result, rerender } = renderHook(() => useBannersInTime(banners, hasProducts));
  // The hook's callback reads both variables at each render, so they must be set before
  // `rerender`. State carries over from one call to the next.
  const shown = (...now: [CmsBanner[], boolean]) => {
    [banners, hasProducts] = now;
    rerender();
    return result.current;
  };
  expect(shown([sale], false)).toEqual([sale]);
  expect(shown([sale, season], true)).toEqual([sale]);
  expect(shown([season], true)).toEqual([]);
  expect(shown([season], false)).toEqual([season]);
});
