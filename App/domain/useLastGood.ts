import { useState } from "react";

/** The value as it was when it last could be trusted; nothing before that. */
export function useLastGood<Value>(value: Value, isGood: boolean): Value | undefined {
  const [lastGood, setLastGood] = useState<Value>();
  if (!isGood) return lastGood;
  if (!Object.is(value, lastGood)) setLastGood(() => value);
  return value;
}
