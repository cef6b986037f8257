import { type Tone, toneOfHex } from "./colours.ts";
import { readDrawing } from "./drawings.ts";
import { calm, inColour, materialOf } from "./materials.ts";
import { render, renderPng } from "./render.ts";
import type { Prop } from "./types.ts";

/** Where a drawing stands in its square of 32 units. */
export type Box = { x: number; y: number; width: number; height: number };

/** A drawing ready for scenes: how it looks as a picture, and where its edges are. */
export type Thing = { colour: Tone; box: Box; svg: string };

const SIDE = 32;
/** Pixels for each unit of a drawing. Whole numbers only, see wholeFilterRegions. */
const SHARPNESS = [6, 12, 24] as const;
const PROBE = 4;
const SHADOW = 3;
/** Room for the shadow's soft edge around the drawing. */
export const SHADOW_MARGIN = 8;

const frame = (body: string, margin = 0) => {
  const side = SIDE + 2 * margin;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${side}" height="${side}" viewBox="${-margin} ${-margin} ${side} ${side}">${body}</svg>`;
};

/** Undefined when the set has no such drawing. */
export async function loadThing([name, hex]: Prop): Promise<Thing | undefined> {
  const drawing = await readDrawing(name);
  if (!drawing) return;
  const { pixels } = await render(frame(calm(drawing)), SIDE * PROBE);
  const material = materialOf(name, pixels);
  const calmed = calm(drawing, { violets: material.plain });
  const box = boxOf(pixels);
  return hex
    ? { box, colour: toneOfHex(hex), svg: inColour(calmed, material, hex) }
    : { box, colour: material, svg: calmed };
}

function boxOf(pixels: Uint8Array): Box {
  const side = SIDE * PROBE;
  let [left, top, right, bottom] = [side, side, 0, 0];
  for (let at = 3, pixel = 0; at < pixels.length; at += 4, pixel++) {
    if ((pixels[at] ?? 0) < 40) continue;
    const [x, y] = [pixel % side, Math.floor(pixel / side)];
    [left, right] = [Math.min(left, x), Math.max(right, x + 1)];
    [top, bottom] = [Math.min(top, y), Math.max(bottom, y + 1)];
  }
  return { x: left / PROBE, y: top / PROBE, width: (right - left) / PROBE, height: (bottom - top) / PROBE };
}

const asAddress = (png: Buffer) => `data:image/png;base64,${png.toString("base64")}`;

/** The thing as a picture address, sharp enough for the pixels that a unit of it will cover. */
export async function photograph(thing: Thing, pixels: number) {
  const sharpness = SHARPNESS.find((step) => step >= pixels * 0.9) ?? 24;
  return asAddress(await renderPng(frame(thing.svg), SIDE * sharpness));
}

/** Its soft shadow, in a picture with a margin on each side. */
export async function shade(thing: Thing, blur: number) {
  const region = `x="${-SHADOW_MARGIN}" y="${-SHADOW_MARGIN}" width="${SIDE + 2 * SHADOW_MARGIN}" height="${SIDE + 2 * SHADOW_MARGIN}"`;
  const filter = `<filter id="shade" filterUnits="userSpaceOnUse" ${region}><feColorMatrix values="0 0 0 0 0.12 0 0 0 0 0.1 0 0 0 0 0.09 0 0 0 1 0"/><feGaussianBlur stdDeviation="${blur}"/></filter>`;
  const body = `${filter}<g filter="url(#shade)">${thing.svg}</g>`;
  return asAddress(await renderPng(frame(body, SHADOW_MARGIN), (SIDE + 2 * SHADOW_MARGIN) * SHADOW));
}
