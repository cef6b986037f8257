/** A plain record, as JSON has them: no list, date or other kind of object. */
export function isRecord(value: unknown): value is Record<string, unknown> {
  if (typeof value !== "object" || value === null) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === null || Object.getPrototypeOf(prototype) === null;
}

export const isEmptyObject = (value: unknown) => isRecord(value) && Object.keys(value).length === 0;
