import { useSignedInCustomer } from "@domain/clients/asker";
import { tellOpenCharge } from "@domain/credit/openCharge";
import { useEffect } from "react";

/** Wherever the app starts or somebody signs in: a payer who believes to have paid may not visit the card section. */
export function OpenChargeWatcher() {
  const customer = useSignedInCustomer();
  // biome-ignore lint/correctness/useExhaustiveDependencies: it looks itself who is signed in
  useEffect(() => void tellOpenCharge(), [customer]);
  return null;
}
