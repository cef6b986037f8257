import { isRecord } from "./isRecord";

/**
 * Judges what comes from outside, once, where it comes in. A shape gives the value, or nothing for one of another
 * type: so a wrong field counts as missing, and what is no item of a list is dropped from it.
 */
export type Shape<Value> = (value: unknown) => Value | undefined;
export type Shaped<Of> = Of extends Shape<infer Value> ? Value : never;

type Fields = Record<string, Shape<unknown>>;
type Needed<Of extends Fields> = { [Name in keyof Of]: Shaped<Of[Name]> };
type Optional<Of extends Fields> = { [Name in keyof Of]?: Shaped<Of[Name]> };
type Flat<Value> = { [Name in keyof Value]: Value[Name] };

/** Ids and the like come as numbers too. */
export const text: Shape<string> = (value) => (typeof value === "string" ? value : number(value)?.toString());
/** For what a record can do without, though everybody reads it as a text. */
export const textOrNone: Shape<string> = (value) => text(value) ?? "";
/** What people read, and nobody sends back: some names come as HTML writes them. */
export const words: Shape<string> = (value) =>
  text(value)?.replace(/&(amp|quot|apos|#39);/g, (entity) => signs[entity] ?? entity);
/** Without "<": what is shown as HTML stays as harmless as it came. */
const signs: Record<string, string> = { "&amp;": "&", "&quot;": '"', "&apos;": "'", "&#39;": "'" };
/** Goes into the address of later requests, where no server takes any length. */
export const id: Shape<string> = (value) => {
  const name = text(value);
  return name !== undefined && name.length <= 4000 ? name : undefined;
};
/** Some servers write numbers as texts. */
export const number: Shape<number> = (value) => {
  const given = typeof value === "string" && value.trim() ? Number(value) : value;
  return typeof given === "number" && Number.isFinite(given) ? given : undefined;
};
export const flag: Shape<boolean> = (value) => (typeof value === "boolean" ? value : undefined);

export const oneOf =
  <const Name extends string>(...names: Name[]): Shape<Name> =>
  (value) =>
    names.find((name) => name === value);

/** A text that holds a value as JSON. */
export const json =
  <Value>(shape: Shape<Value>): Shape<Value> =>
  (value) => {
    try {
      return typeof value === "string" ? shape(JSON.parse(value)) : undefined;
    } catch {
      return undefined;
    }
  };

/** For what nobody reads. */
export const anything: Shape<unknown> = (value) => value ?? null;

export const listOf =
  <Item>(item: Shape<Item>): Shape<Item[]> =>
  (value) =>
    Array.isArray(value) ? value.map(item).filter((it) => it !== undefined) : undefined;

/** A record whose names are data. */
export const tableOf =
  <Item>(item: Shape<Item>): Shape<Record<string, Item>> =>
  (value) => {
    if (!isRecord(value)) return undefined;
    const table: Record<string, unknown> = { ...value };
    // Nearly all are good: there are thousands of texts, and a start waits for them.
    for (const name in table) {
      const judged = item(table[name]);
      if (judged === undefined) delete table[name];
      else if (judged !== table[name]) table[name] = judged;
    }
    return table as Record<string, Item>;
  };

/**
 * Without one of its `needed` fields it is nothing. Fields that aren't named here stay as they came. An optional one of
 * another type is left out, so that nothing is lost where the record is laid over another.
 */
export const record =
  <const N extends Fields, const O extends Fields = Record<never, never>>(
    needed: N,
    optional?: O,
  ): Shape<Flat<Needed<N> & Optional<O>>> =>
  (value) => {
    if (!isRecord(value)) return undefined;
    const judged = { ...value };
    for (const name in needed) {
      judged[name] = needed[name]?.(value[name]);
      if (judged[name] === undefined) return undefined;
    }
    for (const name in optional) {
      if (!(name in value)) continue;
      const field = optional[name]?.(value[name]);
      if (field === undefined) delete judged[name];
      else judged[name] = field;
    }
    return judged as Needed<N> & Optional<O>;
  };

/** The server was reached, but what it said is no answer. */
export class UnreadableAnswer extends Error {
  constructor() {
    super("Invalid api response");
  }
}

/** An answer that is something else altogether is a failure, so that the last good one stays. */
export function judge<Value>(answer: unknown, shape: Shape<Value>): Value {
  const judged = shape(answer);
  if (judged === undefined) throw new UnreadableAnswer();
  return judged;
}
