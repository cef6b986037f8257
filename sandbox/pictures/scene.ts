import { hexOf, toneOfHex } from "./colours.ts";
import { photograph, SHADOW_MARGIN, shade, type Thing } from "./things.ts";

/** Scenes are 100 units wide, whatever the width of the picture. */
export type Scene = { height: number; body: string };

export const sceneSvg = ({ height, body }: Scene) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="100" height="${height}" viewBox="0 0 100 ${height}">${body}</svg>`;

export type Spot = {
  /** The middle of the thing. */
  x: number;
  bottom: number;
  /** The room that it fills in one of both directions. */
  width: number;
  height: number;
  turn?: number;
  mirror?: boolean;
  /** Before a wall, on a floor, or on a block that is too small for a long shadow. */
  on?: "wall" | "floor" | "block";
};

/** A thing with its shadow, for a scene that becomes `pixels` wide. */
export async function put(thing: Thing, spot: Spot, pixels: number) {
  const { box } = thing;
  const scale = Math.min(spot.width / box.width, spot.height / box.height);
  const standing = spot.on === "floor" || spot.on === "block";
  const [picture, shadow] = await Promise.all([
    photograph(thing, (scale * pixels) / 100),
    shade(thing, standing ? 0.9 : 1.2),
  ]);
  const image = (address: string, margin: number, attributes = "") =>
    `<image x="${-margin}" y="${-margin}" width="${32 + 2 * margin}" height="${32 + 2 * margin}" href="${address}" ${attributes}/>`;
  // The origin is the middle of the thing's foot.
  const foot = `translate(${-(box.x + box.width / 2)} ${-(box.y + box.height)})`;
  const middle = -box.height / 2;
  const pose = `rotate(${spot.turn ?? 0} 0 ${middle}) scale(${spot.mirror ? -1 : 1} 1) ${foot}`;
  const long = `<g transform="matrix(1 0 -0.75 0.34 0 0) ${pose}">${image(shadow, SHADOW_MARGIN, 'opacity="0.2"')}</g>`;
  const contact = `<ellipse rx="${box.width * 0.5}" ry="${0.5 + box.width * 0.025}" fill="url(#contact)"/>`;
  const shadows = standing
    ? (spot.on === "floor" ? long : "") + contact
    : `<g transform="translate(0.5 1.3) ${pose}">${image(shadow, SHADOW_MARGIN, 'opacity="0.38"')}</g>`;
  return `<g transform="translate(${spot.x} ${spot.bottom}) scale(${scale})">${shadows}<g transform="${pose}">${image(picture, 0)}</g></g>`;
}

export const CONTACT = `<radialGradient id="contact"><stop offset="0" stop-color="#1c1613" stop-opacity="0.55"/><stop offset="0.6" stop-color="#1c1613" stop-opacity="0.22"/><stop offset="1" stop-color="#1c1613" stop-opacity="0"/></radialGradient>`;

/** The turn of a round side, from the light into the dark. */
const ROUND = `<linearGradient id="round"><stop offset="0" stop-color="#fff" stop-opacity="0.1"/><stop offset="0.25" stop-color="#fff" stop-opacity="0.22"/><stop offset="0.6" stop-color="#000" stop-opacity="0.03"/><stop offset="1" stop-color="#000" stop-opacity="0.2"/></linearGradient>`;

/** The same colour, lighter (above 0) or darker. */
export function lit(hex: string, by: number) {
  const tone = toneOfHex(hex);
  return hexOf({ ...tone, light: Math.min(0.99, Math.max(0.08, tone.light + by)) });
}

/** From top to bottom. */
export const fade = (id: string, ...colours: string[]) =>
  `<linearGradient id="${id}" x2="0" y2="1">${colours
    .map((colour, index) => `<stop offset="${index / (colours.length - 1)}" stop-color="${colour}"/>`)
    .join("")}</linearGradient>`;

/** A room in one colour: wall, floor, and the light of a window falling in from the left. */
export function room(hex: string, height: number, floor: number) {
  const dark = toneOfHex(hex).light < 0.5;
  return `<defs>${CONTACT}${ROUND}${fade("wall", lit(hex, 0.025), lit(hex, -0.01))}${fade("floor", lit(hex, -0.055), lit(hex, 0.01))}</defs>
    <rect width="100" height="${height}" fill="url(#wall)"/>
    <g fill="#fff" opacity="${dark ? 0.035 : 0.17}">
      <path d="M-10 ${floor * 0.95}L38 0H62L14 ${floor}H-10z"/><path d="M22 ${floor}L70 0H84L36 ${floor}z"/>
    </g>
    <rect y="${floor}" width="100" height="${height - floor}" fill="url(#floor)"/>`;
}

/** A round stand, `top` being the middle of its upper face. */
export function plinth(x: number, top: number, width: number, bottom: number, hex: string) {
  const [rx, ry] = [width / 2, width * 0.085];
  const side = `M${x - rx} ${top}V${bottom}A${rx} ${ry} 0 0 0 ${x + rx} ${bottom}V${top}z`;
  return `<ellipse cx="${x + 1.5}" cy="${bottom + 0.6}" rx="${rx * 1.16}" ry="${ry * 1.5}" fill="url(#contact)" opacity="0.7"/>
    <path d="${side}" fill="${lit(hex, -0.02)}"/><path d="${side}" fill="url(#round)"/>
    <ellipse cx="${x}" cy="${top}" rx="${rx}" ry="${ry}" fill="${lit(hex, 0.05)}"/>`;
}
