import { getToken, UNREADABLE } from "@storage";
import { CanceledError, type InternalAxiosRequestConfig } from "axios";
import { currentCustomer, hasLeft } from "./asker";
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

/** Fails while the key store can't be read: that request is lost, and no session ends by it. */
export async function storedBearer() {
  await change;
  const token = await getToken();
  if (token === UNREADABLE) throw new Error("The key store can't be read now");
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
