/*
 * Draws a shop front as SVG from nothing but a store's id. The id seeds a random source, which
 * picks the colours, the floors and the number of bays; all else is measured from those and from
 * the line of the street. The parts are joined from back to front, as later shapes cover earlier
 * ones.
 */
import { createRandom } from "../store/random.ts";
import { CONTACT, fade, lit, type Scene } from "./scene.ts";

const HEIGHT = 75;
/**
 * Where the building meets the pavement. Heights are counted upwards from here, so they are
 * subtracted.
 */
const STREET = 66;

const LOOKS = [
  { sky: ["#a9c6dc", "#e9e4da"], stone: "#e4d8c6", trim: "#2f2a26", lamps: false },
  { sky: ["#bcd3d8", "#f3e6d6"], stone: "#d9c0ae", trim: "#7a1f35", lamps: false },
  { sky: ["#28324f", "#c98f74"], stone: "#b9ac9d", trim: "#181818", lamps: true },
  { sky: ["#9fc3cf", "#eef0ea"], stone: "#f1ede6", trim: "#1f3a33", lamps: false },
  { sky: ["#3b3f63", "#e0a98a"], stone: "#a99a92", trim: "#1f2f57", lamps: true },
] as const;

/** The front of a shop in the evening or by day, its own for each store. */
export function storeScene(id: string): Scene {
  // Folds the signs of the id into one number, starting at 7: "1" gives 7 * 31 + 49 = 266. The
  // same id leads to the same seed.
  const random = createRandom([...id].reduce((sum, sign) => sum * 31 + sign.charCodeAt(0), 7));
  const { sky, stone, trim, lamps } = random.pick(LOOKS);
  const floors = random.whole(1, 2);
  const bays = random.pick([5, 7]);
  const [left, width] = [12, 76];
  // From the street up: 20 for the shop and the sign above it, 11 for each floor, 5 below the
  // roof. One floor puts the top at 30, two at 19.
  const top = STREET - 20 - floors * 11 - 5;
  const bay = width / bays;
  const glass = lamps ? ["#ffe2a6", "#f0b765"] : ["#5f7480", "#a9bbc1"];
  // An arched window starts its half circle of radius w / 2 that far below `y`, so both kinds fill
  // the same height. The fill needs the "glass" gradient that the body defines.
  const window = (x: number, y: number, w: number, h: number, arched: boolean) =>
    arched
      ? `<path d="M${x} ${y + h}V${y + w / 2}a${w / 2} ${w / 2} 0 0 1 ${w} 0V${y + h}z" fill="url(#glass)" stroke="${lit(stone, -0.12)}" stroke-width="0.5"/><path d="M${x + w / 2} ${y}V${y + h}" stroke="${lit(stone, -0.1)}" stroke-width="0.3"/>`
      : `<rect x="${x}" y="${y}" width="${w}" height="${h}" fill="url(#glass)" stroke="${lit(stone, -0.12)}" stroke-width="0.5"/>`;
  // Counts row by row from the top: with 5 bays, index 7 is column 2 of the second row. Only the
  // top row is arched. The margins of 0.24 on both sides and the width of 0.52 add up to one bay.
  const upper = Array.from({ length: floors * bays }, (_, index) => {
    const x = left + (index % bays) * bay + bay * 0.24;
    return window(
      x,
      top + 5.5 + Math.floor(index / bays) * 11,
      bay * 0.52,
      8,
      Math.floor(index / bays) === 0,
    );
  });
  const shop = Array.from({ length: bays }, (_, index) => {
    const x = left + index * bay;
    // The middle bay, which exists because the number of bays is odd: index 2 of 5, or 3 of 7.
    const door = index === (bays - 1) / 2;
    // The door's glass reaches the street; the others end 1.5 above it and leave a sill.
    const show = window(x + bay * 0.1, STREET - 12, bay * 0.8, door ? 12 : 10.5, false);
    // Widens from 0.88 of a bay at the top to a full bay 3.6 lower, so neighbouring awnings touch
    // at their lower edge.
    const awning = `<path d="M${x + bay * 0.06} ${STREET - 13}h${bay * 0.88}l${bay * 0.06} 3.600h${-bay}z" fill="${trim}"/>`;
    const inside = door
      ? `<path d="M${x + bay / 2} ${STREET - 11}v11" stroke="${trim}" stroke-width="0.4"/>`
      : `<rect x="${x + bay * 0.32}" y="${STREET - 5.5}" width="${bay * 0.36}" height="4" fill="${trim}" opacity="0.25"/>`;
    // The awning comes last because it hangs over the top of the glass.
    return show + inside + awning;
  });
  // The trunk goes 3 below the street line, to where its shadow lies, so the tree stands on the
  // pavement and not against the wall.
  const tree = (x: number, size: number) =>
    `<ellipse cx="${x}" cy="${STREET + 3}" rx="${size * 0.7}" ry="0.8" fill="url(#contact)"/><rect x="${x - 0.4}" y="${STREET - size}" width="0.8" height="${size + 3}" fill="#5b4636"/><circle cx="${x}" cy="${STREET - size - 1}" r="${size * 0.62}" fill="${lamps ? "#3d5140" : "#6f8f68"}"/><circle cx="${x - size * 0.2}" cy="${STREET - size - 2}" r="${size * 0.4}" fill="${lamps ? "#4a614c" : "#86a57c"}"/>`;
  return {
    height: HEIGHT,
    body: `<defs>${CONTACT}${fade("sky", ...sky)}${fade("glass", ...glass)}${fade("stone", lit(stone, 0.03), lit(stone, -0.04))}</defs>
      <rect width="100" height="${HEIGHT}" fill="url(#sky)"/>
      <g fill="${lit(sky[1], -0.12)}" opacity="0.55"><rect x="-2" y="34" width="12" height="40"/><rect x="7" y="42" width="9" height="30"/><rect x="86" y="38" width="9" height="40"/><rect x="92" y="29" width="12" height="40"/></g>
      <rect x="${left}" y="${top}" width="${width}" height="${STREET - top}" fill="url(#stone)"/>
      <rect x="${left - 1.5}" y="${top - 1.6}" width="${width + 3}" height="2.6" fill="${lit(stone, 0.04)}"/>
      <rect x="${left - 0.6}" y="${STREET - 20}" width="${width + 1.2}" height="5.6" fill="${trim}"/>
      <text x="50" y="${STREET - 16.1}" font-family="Raleway" font-weight="300" font-size="3.8" letter-spacing="1.3" text-anchor="middle" fill="#fff">MARVOSA</text>
      ${upper.join("")}${shop.join("")}
      <rect y="${STREET}" width="100" height="${HEIGHT - STREET}" fill="${lit(stone, lamps ? -0.3 : -0.16)}"/>
      <rect y="${STREET}" width="100" height="2.2" fill="${lit(stone, lamps ? -0.2 : -0.07)}"/>
      ${tree(5, 11)}${tree(95, 9)}`,
  };
}
