/*
 * Lays out the way between two points as a directions answer with a single leg of a single step,
 * and packs its points into the encoded line that the answer carries twice.
 */
import { distance, type Point } from "./gazetteer.ts";
import { wayBetween } from "./streets.ts";

/** Points as the short text that map clients draw: differences in hundred-thousandths of a degree. */
export function encodeLine(points: Point[]) {
  let text = "";
  let [latitude, longitude] = [0, 0];
  // The sign moves to the lowest bit, then five bits go out at a time, lowest first, with 0x20
  // marking that more follow: 1 becomes `A`, -1 `@` and 16 `_@`.
  const write = (difference: number) => {
    let rest = difference < 0 ? ~(difference << 1) : difference << 1;
    for (; rest >= 0x20; rest >>= 5) text += String.fromCharCode((0x20 | (rest & 0x1f)) + 63);
    text += String.fromCharCode(rest + 63);
  };
  for (const point of points) {
    // Rounded before subtracting, so that rounding errors don't add up along the line.
    const [north, east] = [Math.round(point.latitude * 1e5), Math.round(point.longitude * 1e5)];
    write(north - latitude);
    write(east - longitude);
    [latitude, longitude] = [north, east];
  }
  return text;
}

const location = ({ latitude, longitude }: Point) => ({ lat: latitude, lng: longitude });

/** The way by car in the form of the directions service; undefined where no road leads. */
export function routeBetween(from: Point, to: Point) {
  const way = wayBetween(from, to);
  if (!way) return;
  // The first point is measured against itself and adds 0.
  const metres = way.reduce((sum, point, index) => sum + 1000 * distance(way[index - 1] ?? point, point), 0);
  const seconds = metres / (metres > 60_000 ? 23 : 8);
  const [hours, minutes] = [Math.floor(seconds / 3600), Math.max(1, Math.round((seconds % 3600) / 60))];
  const leg = {
    distance: { text: `${(metres / 1000).toFixed(1)} km`, value: Math.round(metres) },
    duration: { text: hours ? `${hours} h ${minutes} min` : `${minutes} min`, value: Math.round(seconds) },
    start_location: location(from),
    end_location: location(to),
  };
  const polyline = { points: encodeLine(way) };
  return {
    summary: "",
    overview_polyline: polyline,
    legs: [{ ...leg, steps: [{ ...leg, travel_mode: "DRIVING", polyline }] }],
    warnings: [],
    waypoint_order: [],
  };
}
