import { readSecret, type Secret, SecureStorageKeys, UNREADABLE } from "@storage/secure";
import { CanceledError, type InternalAxiosRequestConfig } from "axios";
import { AppState } from "react-native";
import { currentCustomer, hasLeft, signedInCustomer } from "./asker";
import { unauthorizedHandler } from "./unauthorized";

declare module "axios" {
  interface AxiosRequestConfig {
    /** Whose session the request began in. */
    customerId?: string;
  }
}

let change: Promise<unknown> | undefined;

/** Requests wait while the session changes: its token and the ids that they name belong together. */
export function holdRequests(until: Promise<unknown>) {
  change = until;
}

/**
 * Fails while the key store can't be read: a customer's request is lost then, and no session ends by it. A guest loses no
 * more than the bag by a new session, and could do nothing without one, not even sign in.
 */
export function readable(secret: Secret) {
  if (secret !== UNREADABLE) return secret;
  if (!signedInCustomer() && AppState.currentState !== "background") return undefined;
  throw new Error("The key store can't be read now");
}

export async function storedBearer() {
  await change;
  const token = readable(await readSecret(SecureStorageKeys.accessToken));
  return token && `Bearer ${token}`;
}

/** At a first start the guest's session is opened, or waited for: without a token a request would be refused. */
export async function openedBearer() {
  const stored = await storedBearer();
  if (stored) return stored;
  await unauthorizedHandler()?.();
  return storedBearer();
}

/** Request step: without a token there is nothing to ask the server for. */
export async function withBearer(config: InternalAxiosRequestConfig) {
  config.customerId ??= currentCustomer();
  const bearer = await storedBearer();
  if (!bearer || hasLeft(config.customerId)) throw new CanceledError("Cancel repeated request", config);
  config.headers.set("Authorization", bearer);
  return config;
}
