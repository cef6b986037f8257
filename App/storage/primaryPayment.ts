import { AsyncStorageKeys, useAsyncStorageObject } from "./keyValue";

/** What the customer pays with first. The shop doesn't keep it: this device does, for each customer. */
export function usePrimaryPayment(customerId: string) {
  const [choices, setChoices] = useAsyncStorageObject<Record<string, string>>(
    AsyncStorageKeys.primaryPayments,
  );
  const primaryPayment = choices?.[customerId] ?? "";

  return {
    primaryPayment,
    /** Chosen once more, it is the first no longer. */
    togglePrimaryPayment: (id: string) =>
      setChoices({ ...choices, [customerId]: id === primaryPayment ? "" : id }),
  };
}
