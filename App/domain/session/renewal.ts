import { generateUUID } from "@lib/pure/generateUUID";
import { noop } from "@lib/pure/noop";
import { joining } from "@lib/pure/promises";
import { ToastHelper } from "@lib/ToastHelper";
import i18n from "@locales/i18n";
import { inOnePage } from "@platform/inOnePage";
import { inTime } from "@platform/inTime";
import {
  AsyncStorageKeys,
  getAsyncStorageItem,
  getAsyncStorageItemBoolean,
  getToken,
  removeAsyncStorageItem,
} from "@storage";
import { focusManager, onlineManager } from "@tanstack/react-query";
import { CanceledError, isCancel } from "axios";
import { signedInCustomer } from "../clients/asker";
import { registerUnauthorizedHandler } from "../clients/unauthorized";
import { graphql } from "../graphql/runningClient";
import { queryClient } from "../queryClient";
import { LONGEST_WAIT, requestGuestLogin, requestRefresh } from "./sessionRequests";
import { startAfresh } from "./startAfresh";
import {
  clearStoredData,
  currentSession,
  forgetSession,
  type SessionCredentials,
  storeCredentials,
  storedSession,
} from "./storedSession";
import { invalidateUserRelatedQueries } from "./userQueries";

/** Gives the session new tokens or, when there is none, opens a guest's. */
export const unauthorizedHandling = () =>
  renewOnce(currentSession(), async (session, refused) => {
    const stored = await storedSession();
    if (!stored) return loginAsGuest(session, generateUUID());
    const isRenewed = stored.token && stored.token !== (await refused);
    return isRenewed ? stored : inTime(LONGEST_WAIT, () => refresh(session, stored));
  });

/** Opens a guest's session, unless there is a session by now. */
export const openGuestSession = (guestLoginId = generateUUID()) =>
  renewOnce(
    currentSession(),
    async (session) => (await storedSession()) ?? loginAsGuest(session, guestLoginId),
  );

/** For what any guest may do: a request cancelled for want of a session has done nothing, and the next one repeats it. */
export async function asAnyGuest<Answer>(work: () => Promise<Answer>) {
  try {
    return await work();
  } catch (failure) {
    if (!isCancel(failure)) throw failure;
    await openGuestSession();
    return work();
  }
}

/** Servers that refuse everybody refuse a new guest's session within this time. */
const TRIAL_MS = 10_000;

type Renew = (session: number, token: ReturnType<typeof getToken>) => Promise<SessionCredentials>;

/**
 * A refresh token works once, so whoever needs a renewal of the same session joins the one that runs. Another
 * page of the browser waits for its turn, and then finds a token other than the one it had.
 */
const renewOnce = joining((session: number, renew: Renew) => {
  const token = getToken();
  return inOnePage("session", () => renew(session, token));
});

/** When a guest's session was last opened. */
let openedAt = Number.NEGATIVE_INFINITY;

/** The refreshes that one token was sent with: also those that nobody waits for any longer. */
let sentWith = { refreshToken: "", requests: [] as Promise<unknown>[] };

async function refresh(session: number, sent: SessionCredentials) {
  const { refreshToken } = sent;
  if (sentWith.refreshToken !== refreshToken) sentWith = { refreshToken, requests: [] };
  const { requests } = sentWith;
  const request = requestAndStore(session, sent);
  requests.push(request);
  const renewed = await request;
  // The token works once: another refresh, or another page of the browser, may have used it and got the next one.
  if (!renewed) await Promise.allSettled(requests);
  const stored = await storedSession();
  if (session !== currentSession()) return successor();
  if (renewed) return renewed;
  if (stored && stored.refreshToken !== refreshToken) return stored;

  const failure = new Error("Refresh token failed");
  const wasSignedIn = Boolean(signedInCustomer());
  // Who asks later gets another one: nothing begins anew by itself, without an end.
  if (!wasSignedIn && Date.now() - openedAt < TRIAL_MS) throw failure;
  await clearStoredData();
  setTimeout(wasSignedIn ? startAfreshAsGuest : goOnAsGuest);
  throw wasSignedIn ? failure : new CanceledError("The guest's session has ended");
}

async function requestAndStore(session: number, sent: SessionCredentials) {
  const renewed = await requestRefresh(sent);
  if (renewed && session === currentSession()) {
    await storeCredentials(renewed, getAsyncStorageItemBoolean(AsyncStorageKeys.isGuest));
  }
  return renewed;
}

async function loginAsGuest(session: number, guestLoginId: string) {
  const guest = await requestGuestLogin(guestLoginId);
  if (session !== currentSession()) return successor();
  // A key store can lose the tokens, as on a phone set up from a backup: that user's session is over too.
  if (signedInCustomer()) {
    await forgetSession();
    setTimeout(startAfreshAsGuest);
  }
  if (!guest) {
    await clearStoredData();
    throw new Error("Guest login failed");
  }
  // Whoever had these is gone: the new guest may not open them.
  removeAsyncStorageItem(AsyncStorageKeys.basketId);
  removeAsyncStorageItem(AsyncStorageKeys.wishlistId);
  await storeCredentials(guest, true);
  openedAt = Date.now();
  void invalidateUserRelatedQueries(); // the bag could not be asked for without a session
  return guest;
}

// These run once those who wait for the renewal have their answer, and have told what failed.

/** Without a word the guest's empty bag would look as if everything were lost. */
function startAfreshAsGuest() {
  ToastHelper.info(
    `${i18n.t("credit_session_expiration_alert_line_one")} ${i18n.t("credit_session_expiration_alert_line_two")}`,
  );
  void startAfresh(openGuestSession);
}

/** Nobody else has the phone: screens keep what they show, and ask again for what was refused. */
const goOnAsGuest = () =>
  openGuestSession().then(() => {
    void graphql.client?.refetchQueries({ include: "active" });
    void queryClient.refetchQueries({ type: "active", stale: true }, { cancelRefetch: false });
  }, noop);

/** The session has changed while its server was asked: that answer must not replace the new one. */
async function successor() {
  const credentials = await storedSession();
  if (!credentials) throw new Error("The session has ended");
  return credentials;
}

registerUnauthorizedHandler(unauthorizedHandling);

/** A first start without network has no session: it is opened as soon as there may be a way. */
function openMissingSession(mayWork: boolean) {
  if (mayWork && !getAsyncStorageItem(AsyncStorageKeys.userId)) openGuestSession().catch(() => {});
}
focusManager.subscribe(openMissingSession);
onlineManager.subscribe(openMissingSession);
