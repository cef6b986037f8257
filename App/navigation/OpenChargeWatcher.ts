import { tellOpenCharge } from "@domain/credit/openCharge";
import { AsyncStorageKeys, useAsyncStorageBoolean } from "@storage";
import { useEffect } from "react";

/** Wherever the app starts or somebody signs in: a payer who believes to have paid may not visit the card section. */
export function OpenChargeWatcher() {
  const [isGuest] = useAsyncStorageBoolean(AsyncStorageKeys.isGuest);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it looks itself who is signed in
  useEffect(() => void tellOpenCharge(), [isGuest]);
  return null;
}
