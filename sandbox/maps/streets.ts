import { type Point, towns } from "./gazetteer.ts";
import { country, inside } from "./outlines.ts";

/**
 * The street plan of every town. It is laid out in blocks of about a kilometre, the size of a map tile at
 * this zoom, and bent a little, the same at every zoom, so that tiles fit each other.
 */
export const BLOCK_ZOOM = 15;
const SIDE = 2 ** BLOCK_ZOOM;

export type Spot = [x: number, y: number];

export function spotOf({ latitude, longitude }: Point): Spot {
  const sine = Math.sin((latitude * Math.PI) / 180);
  return [((longitude + 180) / 360) * SIDE, (0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)) * SIDE];
}

export function pointOf([x, y]: Spot): Point {
  const angle = Math.PI * (1 - (2 * y) / SIDE);
  return { latitude: (Math.atan(Math.sinh(angle)) * 180) / Math.PI, longitude: (x / SIDE) * 360 - 180 };
}

/** Between 0 and 1, always the same for the same two numbers. */
export function chance(a: number, b: number) {
  let mixed = Math.imul(a ^ 0x9e3779b9, 0x85ebca6b) ^ Math.imul(b + 0x7f4a7c15, 0xc2b2ae35);
  mixed = Math.imul(mixed ^ (mixed >>> 15), 0x2c1b3c6d);
  return ((mixed ^ (mixed >>> 13)) >>> 0) / 2 ** 32;
}

/** Where two avenues cross. */
export function crossing(column: number, row: number): Spot {
  const x = column + 0.34 * (chance(column, 1) - 0.5);
  const y = row + 0.34 * (chance(2, row) - 0.5);
  return [
    x + 0.42 * Math.sin(y * 0.31 + 1) + 0.16 * Math.sin(y * 0.9),
    y + 0.42 * Math.sin(x * 0.27) + 0.16 * Math.sin(x * 1.1),
  ];
}

/** Blocks from the middle of a town to its edge. */
const REACH = { capital: 19, town: 8 };
const centres = towns.map((town, index) => ({
  spot: spotOf(town),
  reach: index === 0 ? REACH.capital : REACH.town,
}));

export function isBuilt(column: number, row: number) {
  const edge = 0.9 + 0.16 * chance(column >> 2, row >> 2);
  const near = centres.some(
    ({ spot: [x, y], reach }) => Math.hypot(x - column - 0.5, y - row - 0.5) < reach * edge,
  );
  if (!near) return false;
  return [
    crossing(column, row),
    crossing(column + 1, row),
    crossing(column, row + 1),
    crossing(column + 1, row + 1),
  ].every(isLand);
}

export const isLand = (spot: Spot) => {
  const { latitude, longitude } = pointOf(spot);
  return inside(country, longitude, latitude);
};

const between = (from: Spot, to: Spot, share: number): Spot => [
  from[0] + (to[0] - from[0]) * share,
  from[1] + (to[1] - from[1]) * share,
];

/** The roads between towns: each town is tied to the two nearest that lie far enough away and not over the sea. */
export const highways: [Spot, Spot][] = centres.flatMap(({ spot }, index) => {
  const away = ([x, y]: Spot) => Math.hypot(x - spot[0], y - spot[1]);
  return centres
    .filter((other, at) => at !== index && away(other.spot) > 18)
    .sort((one, other) => away(one.spot) - away(other.spot))
    .slice(0, 2)
    .filter((other) => [0.25, 0.5, 0.75].every((share) => isLand(between(spot, other.spot, share))))
    .map((other): [Spot, Spot] => [spot, other.spot]);
});

/** Farther than this a way is drawn as a straight road. */
const FAR = 60;

/** The way from one place to another along the avenues; undefined when one of them can't be reached by road. */
export function wayBetween(from: Point, to: Point): Point[] | undefined {
  const [start, end] = [spotOf(from), spotOf(to)];
  if (!isLand(start) || !isLand(end)) return;
  const [[startColumn, startRow], [endColumn, endRow]] = [nearestCrossing(start), nearestCrossing(end)];
  const turnAt = Math.round((startColumn + endColumn) / 2);
  const near = Math.hypot(start[0] - end[0], start[1] - end[1]) < FAR;
  const way = near
    ? [
        ...steps(startColumn, turnAt).map((column) => crossing(column, startRow)),
        ...steps(startRow, endRow).map((row) => crossing(turnAt, row)),
        ...steps(turnAt, endColumn).map((column) => crossing(column, endRow)),
      ]
    : [];
  return [from, ...way.map(pointOf), to];
}

function steps(from: number, to: number) {
  const direction = Math.sign(to - from);
  return Array.from({ length: Math.abs(to - from) + 1 }, (_, step) => from + step * direction);
}

function nearestCrossing([x, y]: Spot): [column: number, row: number] {
  const around = steps(-2, 2);
  const all = around.flatMap((column) =>
    around.map((row): Spot => [Math.round(x) + column, Math.round(y) + row]),
  );
  const away = ([column, row]: Spot) => {
    const [cx, cy] = crossing(column, row);
    return Math.hypot(cx - x, cy - y);
  };
  return all.reduce((best, next) => (away(next) < away(best) ? next : best));
}
