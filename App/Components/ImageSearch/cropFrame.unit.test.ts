/*
 * Runs the two steps of a drag together: `gripAt` picks the sides from where the finger is put
 * down, then `dragFrame` moves them and applies the limits.
 */
import { dragFrame, gripAt, WHOLE } from "./cropFrame";

const frame = { left: 0.2, top: 0.2, right: 0.8, bottom: 0.8 };

test.each([
  ["a side", { x: 0.25, y: 0.5 }, { x: 0.1, y: 0.1 }, { ...frame, left: 0.3 }],
  [
    "a corner, from beside it",
    { x: 0.95, y: 0.9 },
    { x: 0.1, y: -0.2 },
    { ...frame, right: 0.9, bottom: 0.6 },
  ],
  ["a corner beyond the picture", { x: 0.2, y: 0.2 }, { x: -1, y: -1 }, { ...frame, left: 0, top: 0 }],
  ["a side over the other one", { x: 0.5, y: 0.7 }, { x: 0, y: -1 }, { ...frame, bottom: 0.35 }],
  [
    "the middle, up to the edge",
    { x: 0.5, y: 0.5 },
    { x: 0.1, y: 1 },
    { left: 0.3, top: 0.4, right: 0.9, bottom: 1 },
  ],
])("a finger drags %s", (_, finger, moved, expected) => {
  // The bottom side pulled up by 1 stops at 0.2 + 0.15 = 0.35, the smallest height. The middle
  // pulled down by 1 moves only the 0.2 that is free.
  const dragged = dragFrame(frame, gripAt(finger, frame), moved);
  for (const side of ["left", "top", "right", "bottom"] as const) {
    // Sums of such fractions aren't exact in floating point, so equality would be too strict.
    expect(dragged[side]).toBeCloseTo(expected[side]);
  }
});

test("the whole picture has nowhere to go", () => {
  expect(dragFrame(WHOLE, gripAt({ x: 0.5, y: 0.5 }, WHOLE), { x: 0.3, y: -0.3 })).toEqual(WHOLE);
});
