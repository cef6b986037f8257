import { isRecord } from "../isRecord";
import { splitWords } from "./splitWords";
import { ucFirst } from "./ucFirst";

/** A deep copy of an answer with keys in the app's own style: `product_id` becomes `productId`. */
export function camelize<Result = unknown>(value: unknown): Result {
  return convert(value) as Result;
}

function convert(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(convert);
  if (!isRecord(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([key, entry]) => [camelCase(key), convert(entry)]));
}

function camelCase(key: string) {
  const [first = "", ...others] = splitWords(key);
  return first.toLowerCase() + others.map(ucFirst).join("");
}
