import type { Random } from "./store/random.ts";

type Json = null | boolean | number | string | Json[] | { [name: string]: Json };

const LONG = "a lot of text ".repeat(75_000); // a megabyte
const HTML = "<!DOCTYPE html><html><body><h1>502 Bad Gateway</h1></body></html>";

function deep(levels: number) {
  let value: Json = [];
  for (let level = 0; level < levels; level++) value = level % 2 ? [value] : { id: "1", categories: value };
  return value;
}

const garbage: ((random: Random) => Json | undefined)[] = [
  () => null,
  () => null,
  () => undefined, // the field is missing
  () => "",
  () => [],
  () => ({}),
  () => [null],
  () => "garbage",
  () => "مرحبا \u202e ABC ‏שלום",
  (random) => random.pick([0, -1, 1e21, 0.1]),
  (random) => random.chance(0.5),
  () => LONG,
  () => deep(500),
];

/** An answer as a broken server would send it: a few of its values are something else, or it isn't whole. */
export function spoilt(answer: string, random: Random) {
  if (random.chance(0.06)) return answer.slice(0, answer.length / 2);
  if (random.chance(0.06)) return HTML;
  let root: Json;
  try {
    root = JSON.parse(answer);
  } catch {
    return HTML;
  }
  const box = { root };
  for (let count = random.whole(1, 4); count > 0; count--) replaceOne(box, random);
  return JSON.stringify(box.root) ?? "";
}

/** Goes down from the top, and replaces what it comes to when it stops. */
function replaceOne(box: { [name: string]: Json }, random: Random) {
  let place: { [name: string]: Json } = box;
  let name = "root";
  for (;;) {
    const value = place[name];
    const names = typeof value === "object" && value ? Object.keys(value) : [];
    if (!names.length || random.chance(0.15)) break;
    place = value as { [name: string]: Json };
    name = random.pick(names);
  }
  const replaced = random.pick(garbage)(random);
  if (replaced !== undefined) place[name] = replaced;
  else if (Array.isArray(place)) place.splice(Number(name), 1);
  else delete place[name];
}
