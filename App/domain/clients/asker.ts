import {
  AsyncStorageKeys,
  getAsyncStorageItem,
  getAsyncStorageItemBoolean,
  useAsyncStorageBoolean,
  useAsyncStorageString,
} from "@storage";

/** Whose session this is. Guests have an id, too. */
export const currentCustomer = () => getAsyncStorageItem(AsyncStorageKeys.customerId) ?? undefined;

/** Who is signed in, unless it is a guest. */
export const signedInCustomer = () =>
  getAsyncStorageItemBoolean(AsyncStorageKeys.isGuest)
    ? null
    : getAsyncStorageItem(AsyncStorageKeys.customerId);

/** The same for what is drawn. Nobody is signed in until it is known who. */
export function useSignedInCustomer() {
  const [isGuest] = useAsyncStorageBoolean(AsyncStorageKeys.isGuest);
  const [customerId] = useAsyncStorageString(AsyncStorageKeys.customerId);
  return isGuest ? undefined : customerId;
}

/** What somebody asked for ends with their session: it may not go on as the next one's. */
export const hasLeft = (customerId?: string | null) =>
  Boolean(customerId) && customerId !== currentCustomer();
