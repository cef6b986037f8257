import { analyticsEvents } from "@analytics";
import { noop } from "@lib/pure/noop";
import { flag, id, json, record, type Shape, type Shaped } from "@lib/pure/shapes";
import { inOnePage } from "@platform/inOnePage";
import { notifyCrashMonitor } from "@platform/notifyCrashMonitor";
import {
  AsyncStorageKeys,
  getAsyncStorageItem,
  getAsyncStorageItemBoolean,
  removeSecureItem,
  SecureStorageKeys,
  setAsyncStorageItem,
  setSecureItem,
  setToken,
} from "@storage";
import { customerKeys, sessionKeys, sessionSecrets } from "@storage/keys";
import { forgetEntries } from "@storage/persistedStore";
import { giveUpSecret, isGivenUp, readSecret } from "@storage/secure";
import { closeWayBack } from "@storage/wayBack";
import { currentCustomer, signedInCustomer } from "../clients/asker";
import { holdRequests, readable, storedBearer } from "../clients/bearer";
import { ocapi } from "../clients/ocapi";
import {
  createAirshipTag,
  createNamedUserId,
  removeAirshipTag,
  removeNamedUserId,
} from "../notifications/airship";
import { leaveStorefront } from "../webSession/storefrontSession";

/** Goes out in a header with every request. One that no server takes would be kept, and shut the shop at each start. */
const token: Shape<string> = (value) =>
  typeof value === "string" && /^[!-~]{1,8000}$/.test(value) ? value : undefined;

export const sessionCredentials = record({ id, token, refreshToken: token, customerId: id });
export type SessionCredentials = Shaped<typeof sessionCredentials>;

/** Whole, under the refresh token's key: the one write that decides whose session this is. */
const keptSession = json(record({ id, token, refreshToken: token, customerId: id, isGuest: flag }));
type KeptSession = NonNullable<ReturnType<typeof keptSession>>;

/** The same session goes on: only the token has to be new. */
export const renewedCredentials = record({ token }, { id, refreshToken: token, customerId: id });

/** Counts the changes of session, so that an answer to a former one can be told and dropped. */
let session = 0;
export const currentSession = () => session;

/** Also when another page of the browser does. */
export function leaveSession() {
  session += 1;
}

/** Changes run one after the other: halves of two sessions never stand side by side. */
let changes: Promise<unknown> = handOverToken().catch(noop); // who asks next reads it again
const inTurn = (change: () => Promise<void>) => {
  changes = changes.then(() => inOnePage("session-change", change)).catch(notifyCrashMonitor);
  holdRequests(changes);
  return changes;
};

/** Starts the session that a sign-in or guest sign-in has given. */
export function setAuthCredentials(credentials: SessionCredentials, isGuest: boolean) {
  leaveSession();
  return storeCredentials(credentials, isGuest);
}

/** The same session goes on with new tokens. */
export const storeCredentials = (credentials: SessionCredentials, isGuest: boolean) =>
  inTurn(async () => {
    const { token, id, refreshToken, customerId } = credentials;
    ocapi.setToken(`Bearer ${token}`);
    tellServices(customerId, isGuest);

    const session: KeptSession = { token, id, refreshToken, customerId, isGuest };
    // Until all is written there is none: the former person's would ask in this one's name.
    if (customerId !== currentCustomer()) giveUpSecret(SecureStorageKeys.accessToken);
    await setSecureItem(SecureStorageKeys.refreshToken, JSON.stringify(session));
    await adopt(session);
  });

/** The rest follows from the session that is kept. */
async function adopt({ token, id, customerId, isGuest }: KeptSession) {
  setAsyncStorageItem(AsyncStorageKeys.userId, id);
  setAsyncStorageItem(AsyncStorageKeys.customerId, customerId);
  setAsyncStorageItem(AsyncStorageKeys.isGuest, isGuest);
  await setToken(token);
}

/** Forgets the session, but not what the user asked to remember for the next sign-in. */
export function clearStoredData() {
  leaveSession();
  return forgetSession();
}

/** The same, for a session that is about to be replaced by whoever asks. */
export async function forgetSession() {
  const others = [...cleanUps].map(quietly);
  await inTurn(async () => {
    ocapi.setToken();
    quietly(() => removeAirshipTag("commercial-user"));
    quietly(() => removeAirshipTag("credit-user"));
    quietly(removeNamedUserId);

    const removed = Object.values(sessionSecrets).map(removeSecureItem); // they are gone at once
    if (signedInCustomer()) {
      forgetEntries(Object.values(customerKeys));
      closeWayBack(); // first: other pages of the browser start anew at the next line but one
    }
    // The last one goes before it is written: on a device without room the former value would stay.
    forgetEntries(Object.values(sessionKeys));
    setAsyncStorageItem(AsyncStorageKeys.isGuest, true);
    await Promise.all(removed);
  });
  await Promise.all(others);
}

const refreshSecret = () => readSecret(SecureStorageKeys.refreshToken);

/** Goes on with a change that the app's end has cut off. */
const resume = () =>
  inTurn(async () => {
    const kept = isGivenUp(SecureStorageKeys.accessToken) && keptSession(await refreshSecret());
    if (!kept) return;
    ocapi.setToken(`Bearer ${kept.token}`);
    await adopt(kept);
  });
if (isGivenUp(SecureStorageKeys.accessToken)) void resume();

/** The session on this device, once changes under way have ended. None without the means to renew it. */
export async function storedSession(): Promise<SessionCredentials | undefined> {
  await (isGivenUp(SecureStorageKeys.accessToken) ? resume() : changes);
  const id = getAsyncStorageItem(AsyncStorageKeys.userId);
  const kept = readable(await refreshSecret());
  const token = readable(await readSecret(SecureStorageKeys.accessToken));
  if (!id || !kept) return undefined;
  const refreshToken = keptSession(kept)?.refreshToken ?? kept; // earlier versions kept it alone
  const customerId = getAsyncStorageItem(AsyncStorageKeys.customerId) ?? "";
  return { id, token: token ?? "", refreshToken, customerId };
}

const cleanUps = new Set<() => unknown>([leaveStorefront]);

/** For whoever keeps something of the user's that the session doesn't know: called when the session ends. */
export function onSessionEnd(cleanUp: () => unknown) {
  cleanUps.add(cleanUp);
}

/** After a start the connector doesn't know the stored session yet. */
async function handOverToken() {
  const bearer = await storedBearer();
  if (bearer) ocapi.setToken(bearer);
}

function tellServices(customerId: string, isGuest: boolean) {
  const isCredit = getAsyncStorageItemBoolean(AsyncStorageKeys.isCredit);
  quietly(() => createNamedUserId(customerId));
  quietly(() => createAirshipTag(isCredit ? "credit-user" : "commercial-user"));
  quietly(() => removeAirshipTag(isCredit ? "commercial-user" : "credit-user"));
  quietly(() => analyticsEvents.setGuestIdProperty(isGuest ? customerId : undefined));
  quietly(() => analyticsEvents.setUserIdProperty(isGuest ? undefined : customerId));
}

/** A service that has only now started doesn't know whose session was there before it. */
export function tellServicesAgain() {
  const customerId = getAsyncStorageItem(AsyncStorageKeys.customerId);
  if (customerId) tellServices(customerId, getAsyncStorageItemBoolean(AsyncStorageKeys.isGuest));
}

/** Outside services may fail; the session goes on without them. */
async function quietly(call: () => unknown) {
  try {
    await call();
  } catch (error) {
    notifyCrashMonitor(error);
  }
}
