import { isEmptyObject } from "./isRecord";

/** The source's field, alone or with the fields of the record (or of each record of the list) that it holds. */
type From = string | readonly [field: string, fields: FieldTable];
export type FieldTable = { readonly [name: string]: From };

type Value<Source, Field> = Field extends keyof Source ? NonNullable<Source[Field]> : unknown;

type MappedValue<Value, Fields extends FieldTable> = Value extends readonly (infer Item)[]
  ? Mapped<Item, Fields>[]
  : Mapped<Value, Fields>;

export type Mapped<Source, Fields extends FieldTable> = {
  -readonly [Name in keyof Fields]?: Fields[Name] extends readonly [
    infer Field,
    infer Inner extends FieldTable,
  ]
    ? MappedValue<Value<Source, Field>, Inner>
    : Value<Source, Fields[Name]>;
};

/** A record under the app's names from one under a server's. What the source lacks stays absent. */
export function renameFields<Source, const Fields extends FieldTable>(source: Source, fields: Fields) {
  return mapRecord(source, fields) as Mapped<NonNullable<Source>, Fields>;
}

function mapRecord(source: unknown, fields: FieldTable) {
  const entries = Object.entries(fields).map(([name, from]) => [name, read(source, from)] as const);
  return Object.fromEntries(entries.filter(([, value]) => value != null));
}

function read(source: unknown, from: From): unknown {
  const [field, fields] = typeof from === "string" ? [from] : from;
  const value = (source as Record<string, unknown> | null | undefined)?.[field];
  if (!fields) return value;
  if (Array.isArray(value)) return value.map((item) => mapRecord(item, fields));
  const record = mapRecord(value, fields);
  return isEmptyObject(record) ? undefined : record;
}
