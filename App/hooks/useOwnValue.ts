import { useState } from "react";

/** A value that a control changes by itself, until the given one changes and takes its place. */
export function useOwnValue<Value>(given: Value) {
  const [own, setOwn] = useState({ given, value: given });
  if (!Object.is(own.given, given)) setOwn({ given, value: given });
  return [own.value, (value: Value) => setOwn({ given, value })] as const;
}
