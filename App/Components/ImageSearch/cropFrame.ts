import type { PicturePart } from "@platform/photos.types";

type Point = { x: number; y: number };
type Side = keyof PicturePart;

/** The sides that a finger holds: one, two at a corner, or all, which moves the frame as it is. */
export type Grip = readonly Side[];

export const WHOLE: PicturePart = { left: 0, top: 0, right: 1, bottom: 1 };

const SMALLEST = 0.15;

/** Which sides move depends on the third of the frame that the finger is put on, or beside. */
export function gripAt({ x, y }: Point, frame: PicturePart): Grip {
  const third = (at: number, from: number, to: number) => Math.floor((3 * (at - from)) / (to - from));
  const column = third(x, frame.left, frame.right);
  const row = third(y, frame.top, frame.bottom);
  const held: Side[] = [];
  if (column < 1) held.push("left");
  if (column > 1) held.push("right");
  if (row < 1) held.push("top");
  if (row > 1) held.push("bottom");
  return held.length ? held : ["left", "top", "right", "bottom"];
}

/** The frame after a finger has gone so far. It stays on the picture, and large enough to be held. */
export function dragFrame(frame: PicturePart, grip: Grip, moved: Point): PicturePart {
  const { left, top, right, bottom } = frame;
  if (grip.length === 4) {
    const x = within(moved.x, -left, 1 - right);
    const y = within(moved.y, -top, 1 - bottom);
    return { left: left + x, top: top + y, right: right + x, bottom: bottom + y };
  }
  const dragged = { ...frame };
  if (grip.includes("left")) dragged.left = within(left + moved.x, 0, right - SMALLEST);
  if (grip.includes("right")) dragged.right = within(right + moved.x, left + SMALLEST, 1);
  if (grip.includes("top")) dragged.top = within(top + moved.y, 0, bottom - SMALLEST);
  if (grip.includes("bottom")) dragged.bottom = within(bottom + moved.y, top + SMALLEST, 1);
  return dragged;
}

const within = (value: number, from: number, to: number) => Math.min(Math.max(value, from), to);
