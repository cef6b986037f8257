import type { MapPoint } from "@platform/MapView.types";

/** The points of a way from the short text that the directions service writes: differences, in characters. */
export function decodeLine(text: string): MapPoint[] {
  const points: MapPoint[] = [];
  let at = 0;
  const read = () => {
    let [value, shift, part] = [0, 0, 0];
    do {
      part = text.charCodeAt(at++) - 63;
      value |= (part & 0x1f) << shift;
      shift += 5;
    } while (part >= 0x20);
    return value & 1 ? ~(value >> 1) : value >> 1;
  };
  let [north, east] = [0, 0];
  while (at < text.length) {
    north += read();
    east += read();
    points.push({ latitude: north / 1e5, longitude: east / 1e5 });
  }
  return points;
}
