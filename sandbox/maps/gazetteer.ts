/*
 * Joins a fixed table of coordinates with what `placeOf` knows of each postal code, once, when the
 * module loads, and measures distances on the result. Zones and towns both come from that table,
 * so a new place is entered there. `nearestZone` goes through all zones with `distance`, which
 * takes degrees and gives kilometres.
 */
import { placeOf } from "../store/postalCodes.ts";

export type Point = { latitude: number; longitude: number };

/** The middle of each postal code, from north to south within its town. */
const table: Record<string, Record<string, [latitude: number, longitude: number]>> = {
  "Ciudad de México": {
    "06000": [19.433, -99.137],
    "06100": [19.411, -99.17],
    "06170": [19.407, -99.175],
    "06600": [19.427, -99.162],
    "06700": [19.419, -99.161],
    "11000": [19.422, -99.209],
    "11520": [19.44, -99.195],
    "11560": [19.433, -99.19],
    "03100": [19.386, -99.169],
    "03810": [19.393, -99.177],
    "03330": [19.36, -99.168],
    "04100": [19.354, -99.161],
    "04510": [19.322, -99.185],
    "01000": [19.346, -99.19],
    "01210": [19.385, -99.227],
    "05348": [19.36, -99.276],
  },
  Guadalajara: { "44100": [20.676, -103.347], "44160": [20.673, -103.366], "44630": [20.7, -103.379] },
  Monterrey: { "64000": [25.669, -100.31], "64060": [25.675, -100.345], "64710": [25.675, -100.295] },
  Puebla: { "72000": [19.044, -98.198], "72160": [19.056, -98.223] },
  Tijuana: { "22000": [32.532, -117.038], "22010": [32.528, -117.023] },
  León: { "37000": [21.122, -101.684], "37150": [21.15, -101.696] },
  Mérida: { "97000": [20.967, -89.623], "97130": [21.018, -89.586] },
  Cancún: { "77500": [21.161, -86.831] },
  Querétaro: { "76000": [20.593, -100.39], "76090": [20.57, -100.385] },
  Chihuahua: { "31000": [28.635, -106.089], "31203": [28.648, -106.115] },
  Hermosillo: { "83000": [29.089, -110.961] },
  Culiacán: { "80000": [24.808, -107.394], "80020": [24.823, -107.4] },
  "San Luis Potosí": { "78000": [22.152, -100.977], "78250": [22.144, -101.013] },
  Aguascalientes: { "20000": [21.882, -102.292], "20230": [21.864, -102.283] },
  Morelia: { "58000": [19.703, -101.192] },
  "Oaxaca de Juárez": { "68000": [17.061, -96.725] },
  "Boca del Río": { "94290": [19.166, -96.118] },
  Toluca: { "50000": [19.292, -99.656] },
  Cuernavaca: { "62000": [18.922, -99.235], "62290": [18.946, -99.219] },
  Zapopan: { "45110": [20.711, -103.412] },
  "San Pedro Garza García": { "66220": [25.657, -100.37], "66260": [25.646, -100.332] },
  "Gral. Escobedo": { "66050": [25.796, -100.317] },
  "Naucalpan de Juárez": { "53100": [19.51, -99.234] },
  Huixquilucan: { "52787": [19.396, -99.283] },
};

/**
 * Looked up by the state name that `placeOf` gives, accents included; a state that isn't here
 * keeps its full name as its code.
 */
const abbreviations: Record<string, string> = {
  Aguascalientes: "Ags.",
  "Baja California": "B.C.",
  Chihuahua: "Chih.",
  "Ciudad de México": "CDMX",
  "Estado de México": "Méx.",
  Guanajuato: "Gto.",
  Jalisco: "Jal.",
  Michoacán: "Mich.",
  Morelos: "Mor.",
  "Nuevo León": "N.L.",
  Oaxaca: "Oax.",
  Puebla: "Pue.",
  Querétaro: "Qro.",
  "Quintana Roo": "Q.R.",
  "San Luis Potosí": "S.L.P.",
  Sinaloa: "Sin.",
  Sonora: "Son.",
  Veracruz: "Ver.",
  Yucatán: "Yuc.",
};

/** A postal code on the map. */
export type Zone = Point & {
  /**
   * Text, since a number would lose the leading zero of `06000`.
   */
  code: string;
  town: string;
  municipality: string;
  state: string;
  stateCode: string;
  neighbourhoods: string[];
};

export const zones: Zone[] = Object.entries(table).flatMap(([town, codes]) =>
  Object.entries(codes).flatMap(([code, [latitude, longitude]]) => {
    // A code that `placeOf` doesn't know gives an empty list, which `flatMap` drops: it is missing
    // from `zones`, though its town stays in `towns`.
    const place = placeOf(code);
    return place
      ? [{ ...place, code, town, latitude, longitude, stateCode: abbreviations[place.state] ?? place.state }]
      : [];
  }),
);

/** The towns, each at its first postal code, the largest first. */
export const towns: (Point & { name: string })[] = Object.entries(table).map(([name, codes]) => {
  const [latitude = 0, longitude = 0] = Object.values(codes)[0] ?? [];
  return { name, latitude, longitude };
});

/** Kilometres over the ground. */
export function distance(from: Point, to: Point) {
  const radians = Math.PI / 180;
  const [a, b] = [from.latitude * radians, to.latitude * radians];
  const half = (angle: number) => Math.sin(angle / 2) ** 2;
  // The haversine formula. A degree of latitude comes to about 111.2 km; the cosines shorten a
  // degree of longitude to some 104 km at 20° north.
  const chord = half(a - b) + Math.cos(a) * Math.cos(b) * half((from.longitude - to.longitude) * radians);
  // Rounding could lift the root a hair above 1 for points on opposite sides of the globe, where
  // `asin` would give NaN.
  return 2 * 6371 * Math.asin(Math.min(1, Math.sqrt(chord)));
}

/**
 * Gives the distance along with the zone and sets no limit: the caller judges how far is too far,
 * as `addressAt` does at 12 and 250 km. On a tie the earlier zone stays. `zones` must not be
 * empty, since `reduce` has no starting value here and would throw.
 */
export function nearestZone(point: Point) {
  const near = zones.map((zone) => ({ zone, away: distance(point, zone) }));
  return near.reduce((best, next) => (next.away < best.away ? next : best));
}
