/*
 * Renders the hook with a picture, a delivered component and another picture, and follows how the
 * list becomes whole and stays so when the code changes.
 */
import type { CmsBanner } from "@domain/content";
import { renderHook, waitFor } from "@testing-library/react";
import { signedCode } from "../../../../sandbox/servers/content/signedCode.ts";
import { createWorld } from "../../../../sandbox/world.ts";
import { useSettledBanners } from "./useSettledBanners";

const world = createWorld("http://localhost");

/**
 * Only the middle banner carries code. It is signed for `banner/code`, the subject that
 * `deliveryOf` builds from its id.
 */
const bannersWith = (code: string): CmsBanner[] => [
  { id: "picture", name: "Otoño", location: "home", variants: [{ image: "/a.png" }] },
  { id: "code", name: "Código", location: "home", variants: [signedCode(world, "banner/code", code)] },
  { id: "below", name: "Invierno", location: "home", variants: [{ image: "/b.png" }] },
];

test("what stands below new code waits for it once, and keeps its place when the code is edited", async () => {
  const { result, rerender } = renderHook(useSettledBanners, { initialProps: bannersWith("1") });
  expect(result.current.map(({ id }) => id)).toEqual(["picture"]);
  await waitFor(() => expect(result.current).toHaveLength(3));
  rerender(bannersWith("2"));
  // Checked right after the rerender, without `waitFor`: a list that shrank only for a moment
  // would fail here.
  expect(result.current).toHaveLength(3);
});
