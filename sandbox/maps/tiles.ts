/*
 * Draws one map tile as SVG text by projecting shapes into the tile's own pixels. tileSvg makes
 * the pixel helpers and hands them to streetPlan and names, which reckon in blocks and towns.
 * Neighbouring tiles fit because a block's look depends on its numbers and the zoom, not on the
 * tile that draws it. Layers are painted from the sea upwards, so the order of the strings decides
 * what covers what.
 */
import { towns } from "./gazetteer.ts";
import { country, neighbours, type Outline } from "./outlines.ts";
import { BLOCK_ZOOM, chance, crossing, highways, isBuilt, type Spot, spotOf } from "./streets.ts";

/** Tiles are drawn at twice their size, for sharp screens. */
export const TILE = 512;

const colours = {
  sea: "#c9dbe4",
  land: "#f3f1ec",
  abroad: "#ebe9e4",
  border: "#cfcac1",
  town: "#e9e6df",
  park: "#d5e2c9",
  street: "#ffffff",
  highway: "#f4dfae",
  edge: "#dcc58b",
  name: "#4c4a46",
};

/** A tile of the map as SVG. */
export function tileSvg(zoom: number, column: number, row: number) {
  // Tiles per block along one side: 0.25 at zoom 13, where a tile spans 4 blocks, and 2 at zoom
  // 16.
  const scale = 2 ** (zoom - BLOCK_ZOOM);
  // Pixels count from the tile's upper left corner. At zoom 13 and column 100, x = 401 gives (401
  // * 0.25 - 100) * 512 = 128.0; spots beyond the tile fall below 0 or above 512.
  const place = ([x, y]: Spot) =>
    `${((x * scale - column) * TILE).toFixed(1)} ${((y * scale - row) * TILE).toFixed(1)}`;
  const line = (spots: Spot[]) => `M${spots.map(place).join("L")}`;
  const land = (shape: Outline) =>
    `${line(shape.map(([longitude, latitude]) => spotOf({ longitude, latitude })))}z`;
  const stroke = (path: string, colour: string, width: number) =>
    `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width.toFixed(2)}" stroke-linecap="round" stroke-linejoin="round"/>`;

  const roads = highways.map(line).join("");
  const wide = Math.min(18, 2 + Math.max(0, zoom - 5) * 0.9);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${TILE}" height="${TILE}">
    <rect width="${TILE}" height="${TILE}" fill="${colours.sea}"/>
    <path d="${neighbours.map(land).join("")}" fill="${colours.abroad}"/>
    <path d="${land(country)}" fill="${colours.land}" stroke="${colours.border}" stroke-width="1"/>
    ${zoom >= STREETS_FROM ? streetPlan(zoom, column / scale, row / scale, 1 / scale, line, stroke) : ""}
    ${stroke(roads, colours.edge, wide + 1.5)}${stroke(roads, colours.highway, wide)}
    ${zoom >= 4 && zoom <= 12 ? names(zoom, place) : ""}</svg>`;
}

const STREETS_FROM = 10;

type Line = (spots: Spot[]) => string;
type Stroke = (path: string, colour: string, width: number) => string;

function streetPlan(zoom: number, left: number, top: number, size: number, line: Line, stroke: Stroke) {
  const paths = { town: "", park: "", lake: "", street: "", avenue: "", boulevard: "" };
  // Bending moves a crossing by less than 0.75 of a block, so blocks numbered outside the tile can
  // reach into it. The margin draws them too; without it gaps would show along tile edges.
  for (let row = Math.floor(top) - 2; row <= top + size + 1; row++) {
    for (let column = Math.floor(left) - 2; column <= left + size + 1; column++) {
      if (!isBuilt(column, row)) continue;
      const corners = [
        crossing(column, row),
        crossing(column + 1, row),
        crossing(column + 1, row + 1),
        crossing(column, row + 1),
      ] as const;
      paths.town += `${line([...corners])}z`;
      const sides = [
        { index: row, ends: [corners[0], corners[1]] },
        { index: row + 1, ends: [corners[3], corners[2]] },
        { index: column, ends: [corners[0], corners[3]] },
        { index: column + 1, ends: [corners[1], corners[2]] },
      ];
      for (const { index, ends } of sides) paths[index % 4 === 0 ? "boulevard" : "avenue"] += line(ends);

      /** A point within the block, each way from 0 to 1. */
      const within = (x: number, y: number): Spot => {
        // Blends the four corners, so (0, 0) is a, (1, 0) is b and (1, 1) is c. Streets and parks
        // thereby follow the bend of their block.
        const [a, b, c, d] = corners;
        const mix = (at: 0 | 1) =>
          (a[at] * (1 - x) + b[at] * x) * (1 - y) + (d[at] * (1 - x) + c[at] * x) * y;
        return [mix(0), mix(1)];
      };
      const kind = chance(column, row);
      if (kind < 0.07) {
        paths.park += `${line([...corners])}z`;
        if (kind < 0.03) paths.lake += oval(within, line);
      } else if (zoom >= 13) {
        // Here kind is at least 0.07, which gives 5 to 9 parts down; across has 4 to 7. Above 0.8
        // there are always 9 down, and one cell, the second from the left and from the top, turns
        // green.
        const [across, down] = [4 + Math.floor(chance(row, column) * 4), 5 + Math.floor(kind * 5)];
        for (let at = 1; at < across; at++)
          paths.street += line([within(at / across, 0), within(at / across, 1)]);
        for (let at = 1; at < down; at++) paths.street += line([within(0, at / down), within(1, at / down)]);
        if (kind > 0.8) {
          const [x, y] = [1 / across, 1 / down];
          paths.park += `${line([within(x, y), within(2 * x, y), within(2 * x, 2 * y), within(x, 2 * y)])}z`;
        }
      }
    }
  }
  // Widths double with each zoom between their limits: an avenue is 7 at zoom 14 and 14 at 15,
  // stays at 40 from 17 on, and never gets thinner than 1.6.
  const grown = 2 ** (zoom - 14);
  return `<path d="${paths.town}" fill="${colours.town}" stroke="${colours.town}" stroke-width="2"/>
    <path d="${paths.park}" fill="${colours.park}"/><path d="${paths.lake}" fill="${colours.sea}"/>
    ${stroke(paths.street, colours.street, Math.min(26, 2.6 * grown))}
    ${zoom >= 11 ? stroke(paths.avenue, colours.street, Math.min(40, Math.max(1.6, 7 * grown))) : ""}
    ${stroke(paths.boulevard, colours.street, Math.min(52, Math.max(3, 12 * grown)))}`;
}

function oval(within: (x: number, y: number) => Spot, line: Line) {
  const spots = Array.from({ length: 20 }, (_, step) => {
    const angle = (step / 20) * 2 * Math.PI;
    return within(0.52 + 0.27 * Math.cos(angle), 0.5 + (0.2 + 0.05 * Math.sin(angle * 2)) * Math.sin(angle));
  });
  return `${line(spots)}z`;
}

/** The towns' names; one that would cover a larger town's is left out. */
function names(zoom: number, place: (spot: Spot) => string) {
  // All towns are compared, even those far outside this tile, and only then filtered; choosing
  // among the visible ones could let neighbouring tiles disagree over a name that crosses their
  // edge. The earlier entry in towns wins.
  const shown: { name: string; x: number; y: number }[] = [];
  for (const town of towns) {
    const [x = 0, y = 0] = place(spotOf(town)).split(" ").map(Number);
    const free = shown.every((other) => Math.abs(other.x - x) > 190 || Math.abs(other.y - y) > 44);
    if (free) shown.push({ name: town.name, x, y });
  }
  return shown
    .filter(({ x, y }) => x > -TILE && x < 2 * TILE && y > -60 && y < TILE + 60)
    .map(
      ({ name, x, y }) =>
        `<circle cx="${x}" cy="${y}" r="${zoom < 10 ? 5 : 0}" fill="#fff" stroke="${colours.name}" stroke-width="2"/>
        <text x="${x}" y="${y - 14}" text-anchor="middle" font-family="Montserrat" font-weight="500" font-size="22" fill="${colours.name}" stroke="${colours.land}" stroke-width="5" paint-order="stroke">${name}</text>`,
    )
    .join("");
}
