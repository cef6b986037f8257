import type { Drawing, Shape } from "./drawings";

const GRID = [0, 0, 24, 24] as const;
const WEIGHT = 1.25;

/** A drawing at the size asked for, in points. One side alone keeps its proportions. */
export function layOut(drawing: string | Drawing, size: { width?: number; height?: number } = {}) {
  const shapes: Shape[] = typeof drawing === "string" ? [{ d: drawing, stroke: "ink" }] : drawing.shapes;
  const { box = GRID, width: ownWidth = box[2] } = typeof drawing === "string" ? {} : drawing;
  const proportion = box[3] / box[2];
  const width = size.width ?? (size.height === undefined ? ownWidth : size.height / proportion);
  const height = size.height ?? width * proportion;
  const scale = Math.min(width / box[2], height / box[3]);
  return {
    shapes,
    width,
    height,
    viewBox: box.join(" "),
    // Lines grow slower than the drawing, so that large icons look as light as small ones.
    strokeWidth: WEIGHT / scale ** 0.75,
  };
}
