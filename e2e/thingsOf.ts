import type { World } from "../sandbox/store/types.ts";

const valuesIn = (it: unknown): unknown[] => {
  if (!it || typeof it !== "object") return [it];
  return [...(it instanceof Map ? it.values() : Object.values(it))].flatMap(valuesIn);
};

/** Whole words, however a screen writes them: "$18,450.75" and 18450.75 are the same. */
const plain = (text: string) => {
  const words = text.toLowerCase().replace(/(\d),(?=\d{3})/g, "$1");
  return ` ${words.match(/[\p{L}\p{N}]+/gu)?.join(" ") ?? ""} `;
};

/** As screens show it. Small round numbers could be anybody's. */
function written(value: unknown) {
  if (typeof value === "number") {
    if (!Number.isInteger(value)) return value.toFixed(2);
    return value < 10_000 ? "" : String(value);
  }
  const text = typeof value === "string" ? value : "";
  return /^\d{16}$/.test(text) ? text.slice(-4) : text; // a card's
}

/** Gives what finds in a text all that the servers know of this customer alone, and `marks`. */
export function thingsOf(customerId: string, world: World, marks: string[]) {
  const { people, cards, orders, catalogue, places } = world;
  const recordsOf = (id: string) => [people.all.get(id), cards.of(id), cards.debitCardsOf(id), orders.of(id)];
  const others = [...people.all.keys()].filter((id) => id !== customerId).map(recordsOf);
  const shared = plain(valuesIn([others, catalogue.products, places.all]).join(" | "));

  const [person, ...numbered] = recordsOf(customerId);
  const numbers = valuesIn(numbered).filter((value) => /^[\d.]+$/.test(String(value)));
  const own = new Set([...valuesIn(person), ...numbers].map(written).concat(marks));
  const things = [...own]
    .map((thing) => ({ thing, words: plain(thing) }))
    .filter(({ words }) => words.length > 4 && !shared.includes(words));
  return (text: string) => {
    const read = plain(text);
    return things.filter(({ words }) => read.includes(words)).map(({ thing }) => thing);
  };
}
