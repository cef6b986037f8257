import type { Place } from "../store/types.ts";
import { nearestZone, type Point, type Zone, zones } from "./gazetteer.ts";

const streets = [
  "Av. Hidalgo",
  "Calle Morelos",
  "Calle Allende",
  "Av. Benito Juárez",
  "Calle Matamoros",
  "Calle Galeana",
  "Av. Constitución",
  "Calle Aldama",
  "Calle Porfirio Díaz",
  "Av. Independencia",
  "Calle Zaragoza",
  "Calle Abasolo",
  "Av. Revolución",
  "Calle Guerrero",
  "Calle Rayón",
  "Calle Mina",
  "Av. Universidad",
  "Calle Ocampo",
  "Calle Nogal",
  "Calle Jacarandas",
  "Av. de los Fresnos",
  "Calle Río Lerma",
  "Calle Cedros",
  "Calle Bugambilias",
];

/** A town reaches this far from the middle of its postal codes; farther out there are only roads. */
const TOWN = 12;
const COUNTRY = 250;

type Kind =
  "street_address" | "route" | "neighborhood" | "postal_code" | "locality" | "administrative_area_level_1";

type Found = Point & { zone: Zone; kind: Kind; street?: string; number?: string; neighbourhood?: string };

/** Half the side of the view that shows a place, in degrees. */
const spans: Record<Kind, number> = {
  street_address: 0.0014,
  route: 0.004,
  neighborhood: 0.012,
  postal_code: 0.015,
  locality: 0.12,
  administrative_area_level_1: 1.2,
};

function lineOf({ zone, kind, street, number, neighbourhood }: Found) {
  const town = kind === "locality" ? zone.town : `${zone.code} ${zone.town}`;
  const lines =
    kind === "administrative_area_level_1"
      ? [zone.state]
      : [[street, number].filter(Boolean).join(" "), neighbourhood, town, zone.stateCode];
  return [...lines, "México"].filter(Boolean).join(", ");
}

/** A place in the form of the geocoding service. */
function resultOf(found: Found) {
  const { zone, kind, latitude, longitude, street, number, neighbourhood } = found;
  const span = spans[kind];
  const part = (name: string | undefined, types: string[], short = name) =>
    name ? [{ long_name: name, short_name: short, types }] : [];
  const inTown = kind !== "administrative_area_level_1";
  return {
    formatted_address: lineOf(found),
    place_id: `Ej${Buffer.from(`${kind} ${latitude.toFixed(5)} ${longitude.toFixed(5)}`).toString("base64url")}`,
    types: [kind],
    geometry: {
      location: { lat: latitude, lng: longitude },
      location_type: kind === "street_address" ? "ROOFTOP" : "APPROXIMATE",
      viewport: {
        northeast: { lat: latitude + span, lng: longitude + span },
        southwest: { lat: latitude - span, lng: longitude - span },
      },
    },
    address_components: [
      ...part(number, ["street_number"]),
      ...part(street, ["route"]),
      ...part(neighbourhood, ["sublocality_level_1", "sublocality", "political"]),
      ...(inTown ? part(zone.town, ["locality", "political"]) : []),
      ...(inTown ? part(zone.municipality, ["administrative_area_level_2", "political"]) : []),
      ...part(zone.state, ["administrative_area_level_1", "political"], zone.stateCode),
      ...part("México", ["country", "political"], "MX"),
      ...(inTown && kind !== "locality" ? part(zone.code, ["postal_code"]) : []),
    ],
  };
}

export type Result = ReturnType<typeof resultOf>;

/** What stands at a point: the answer's place is the point itself, so that a map that follows it comes to rest. */
export function addressAt(point: Point): Result[] {
  const { zone, away } = nearestZone(point);
  if (away > COUNTRY) return [];
  if (away > TOWN) {
    const road = { street: `Carretera a ${zone.town}`, number: `km ${Math.round(away)}` };
    return [resultOf({ ...point, zone, kind: "route", ...road })];
  }
  // Blocks of about 150 metres: streets run east, the numbers grow along them.
  const [row, column] = [Math.floor(point.latitude * 700), Math.floor(point.longitude * 700)];
  const street = streets[Math.abs(row * 7 + Math.floor(column / 9)) % streets.length];
  const number = `${100 + (Math.abs(Math.floor(point.longitude * 7000)) % 900)}`;
  const neighbourhood = zone.neighbourhoods[Math.abs(row) % zone.neighbourhoods.length];
  return [
    resultOf({ ...point, zone, kind: "street_address", street, number, neighbourhood }),
    resultOf({ ...zone, zone, kind: "neighborhood", neighbourhood }),
    resultOf({ ...zone, zone, kind: "locality" }),
  ];
}

const wordsOf = (text: string) =>
  text
    .normalize("NFD")
    .replace(/\p{M}/gu, "")
    .toLowerCase()
    .split(/[^a-z0-9]+/)
    .filter(Boolean);

/** Words that people write in many ways or leave out. */
const FILLERS = new Set("calle av avenida col colonia cp c de del la el los mexico no num".split(" "));
const MOST = 5;

/** A place with the words of its address, and others that it is known by. */
type Candidate = { found: Found; words: string[]; others: string[] };

const candidate = (found: Found, ...others: string[]): Candidate => ({
  found,
  words: wordsOf(lineOf(found)),
  others: wordsOf(others.join(" ")),
});

let known: Candidate[] | undefined;

/** Towns first, then states, postal codes, neighbourhoods and their streets. */
function candidates() {
  const all = (make: (zone: Zone) => Candidate[]) => zones.flatMap(make);
  const names = ({ municipality, state, stateCode }: Zone) => [municipality, state, stateCode];
  return [
    ...all((zone) => [candidate({ ...zone, zone, kind: "locality" }, ...names(zone))]),
    ...all((zone) => [candidate({ ...zone, zone, kind: "administrative_area_level_1" }, zone.stateCode)]),
    ...all((zone) => [candidate({ ...zone, zone, kind: "postal_code" }, ...names(zone))]),
    ...all((zone) =>
      zone.neighbourhoods.map((neighbourhood) =>
        candidate({ ...zone, zone, kind: "neighborhood", neighbourhood }, ...names(zone)),
      ),
    ),
    ...all((zone) =>
      zone.neighbourhoods.flatMap((neighbourhood, column) =>
        streets.map((street, row) => {
          const latitude = Number((zone.latitude + (row - 12) * 0.0007).toFixed(6));
          const longitude = Number((zone.longitude + (column - 1) * 0.004).toFixed(6));
          return candidate(
            { latitude, longitude, zone, kind: "route", street, neighbourhood },
            ...names(zone),
          );
        }),
      ),
    ),
  ];
}

function shopAddress({ latitude, longitude, name, address1, postal_code }: Place): Candidate[] {
  const zone = zones.find(({ code }) => code === postal_code);
  const [line = "", neighbourhood] = address1.split(", ");
  const [, street = line, number] = /^(.+) (\d+)$/.exec(line) ?? [];
  if (!zone) return [];
  return [
    candidate({ latitude, longitude, zone, kind: "street_address", street, number, neighbourhood }, name),
  ];
}

/** Places that a text being typed may mean: each of its words begins a word of theirs. */
export function search(text: string, shops: Place[]): Result[] {
  known ??= candidates();
  const asked = wordsOf(text);
  const telling = asked.filter((word) => !FILLERS.has(word));
  const number = asked.find((word) => /^\d{1,4}$/.test(word));

  const begins = (word: string) => (other: string) => other.startsWith(word);
  const matches = [...known, ...shops.flatMap(shopAddress)].flatMap(({ found, words, others }) => {
    // Any number stands in a street, unless the text is nothing but a number.
    const numbered = found.kind === "route" && number && telling.length > 1;
    const needed = (telling.length > 0 ? telling : asked).filter((word) => !(numbered && word === number));
    if (needed.length === 0 || !needed.every((word) => [...words, ...others].some(begins(word)))) return [];
    const beside = words.filter((word) => !asked.some((part) => word.startsWith(part))).length;
    const unsaid = needed.filter((word) => !words.some(begins(word))).length;
    // Who types "Puebla" means the town, who types "Puebla, México" the state.
    const wide = found.kind === "administrative_area_level_1" && asked.join() !== words.join() ? 1.5 : 0;
    const place = numbered ? { ...found, kind: "street_address" as const, number } : found;
    return [{ apart: beside + unsaid + wide, found: place }];
  });
  // The less a place's address differs from the text, the nearer it is to what was meant.
  matches.sort((one, other) => one.apart - other.apart);
  const lines = new Map(matches.map(({ found }) => [lineOf(found), found] as const).reverse());
  return [...lines.values()].reverse().slice(0, MOST).map(resultOf);
}
