/*
 * Draws a picture into a grid of 5 by 9 pixels and hands back a function that reads the colour of
 * the cell at a place.
 */
import { hexOf, toneOf } from "./colours.ts";
import { render } from "./render.ts";

const TYPES: Record<number, string> = { 137: "png", 255: "jpeg", 71: "gif", 82: "webp" };
const [WIDTH, HEIGHT] = [5, 9];

/** The colour at a place of a photo, both ways from 0 to 1. */
export type Photo = (place: readonly [x: number, y: number]) => string;

/** Undefined when the bytes aren't a picture. */
export async function readPhoto(bytes: Uint8Array): Promise<Photo | undefined> {
  // The first byte alone decides: a byte outside the table, or no bytes at all, ends here.
  const type = TYPES[bytes[0] ?? 0];
  if (!type) return;
  const address = `data:image/${type};base64,${Buffer.from(bytes).toString("base64")}`;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}"><image width="${WIDTH}" height="${HEIGHT}" preserveAspectRatio="none" href="${address}"/></svg>`;
  const { pixels } = await render(svg, WIDTH);
  // Only zeros means that nothing visible was drawn, which is also so for a wholly transparent
  // picture.
  if (pixels.every((value) => value === 0)) return;
  return ([x, y]) => {
    // Four bytes a pixel, row by row: the place (0.5, 0.5) is row 4, column 2, so pixel 22 and
    // byte 88.
    const at = 4 * (Math.floor(y * HEIGHT) * WIDTH + Math.floor(x * WIDTH));
    const [r = 0, g = 0, b = 0] = pixels.subarray(at, at + 3);
    return hexOf(toneOf([r / 255, g / 255, b / 255]));
  };
}
