/*
 * Keeps a user name and password in secure storage, for signing in again, and gives them back or
 * removes them. The flags that allow face or finger are stored apart from them, so locking and
 * forgetting are separate steps.
 */
import {
  AsyncStorageKeys,
  removeSecureItem,
  SecureStorageKeys,
  setAsyncStorageItem,
  setSecureItem,
} from "@storage";
import { readSecret, UNREADABLE } from "@storage/secure";

export type Credentials = { userName: string; password: string };

export async function keepCredentials({ userName, password }: Credentials) {
  await setSecureItem(SecureStorageKeys.username, userName);
  await setSecureItem(SecureStorageKeys.password, password);
}

/** Whoever types an address writes it as they like. */
export const isSameUser = (one: string, other?: string | null) => one.toLowerCase() === other?.toLowerCase();

/** From now on neither face nor finger releases them. */
export function lockCredentials() {
  setAsyncStorageItem(AsyncStorageKeys.useBiometrics, false);
  setAsyncStorageItem(AsyncStorageKeys.loggedWithBiometrics, false);
}

export async function forgetCredentials() {
  await removeSecureItem(SecureStorageKeys.username);
  await removeSecureItem(SecureStorageKeys.password);
}

export async function rememberedCredentials(): Promise<Credentials | typeof UNREADABLE | undefined> {
  const userName = await readSecret(SecureStorageKeys.username);
  const password = await readSecret(SecureStorageKeys.password);
  // An unreadable store is told apart from an empty one, so a caller needn't take the credentials
  // for lost.
  if (userName === UNREADABLE || password === UNREADABLE) return UNREADABLE;
  // The two are written one after the other, so a half pair is possible; it counts as none.
  return userName && password ? { userName, password } : undefined;
}
