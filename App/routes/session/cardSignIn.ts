import { signedInCustomer } from "@domain/clients/asker";
import { getValueFromRemoteScreen, remoteScreenQuery } from "@domain/content";
import { queryClient } from "@domain/queryClient";
import {
  AsyncStorageKeys,
  getAsyncStorageItemBoolean,
  getAsyncStorageNumber,
  removeAsyncStorageItem,
  setAsyncStorageItem,
} from "@storage";

/** The time until which the card sign-in lasts without another touch in the card section. */
const LASTS_UNTIL = AsyncStorageKeys.creditLoggedInUntil;

/** Who pays may be away in their bank's app for longer than a session lasts. */
const LONGEST_PAYMENT = 15 * 60_000;

/** The content server's screen that sets the limits. */
export const LIMITS_SCREEN = "CreditSessionDuration";

type Slot = { timeoutSeconds?: unknown; timeoutWarningSeconds?: unknown };

const milliseconds = (seconds: unknown) => (typeof seconds === "number" ? seconds * 1000 : undefined);

/** How long the store-card session lasts without a touch, and how long before its end it warns. */
export function sessionLimits() {
  const screen = queryClient.getQueryData(remoteScreenQuery(LIMITS_SCREEN).queryKey);
  const slot = getValueFromRemoteScreen<Slot>("contentSlot", screen);
  return {
    duration: milliseconds(slot?.timeoutSeconds) ?? 300_000,
    warningLead: milliseconds(slot?.timeoutWarningSeconds) ?? 240_000,
  };
}

const lastFor = (milliseconds: number) => setAsyncStorageItem(LASTS_UNTIL, Date.now() + milliseconds);

/** For how many milliseconds the card section may still be entered without its sign-in. */
export function cardSignInLeft() {
  if (!signedInCustomer() || !getAsyncStorageItemBoolean(AsyncStorageKeys.creditLoggedIn)) return 0;
  const left = (getAsyncStorageNumber(LASTS_UNTIL) ?? 0) - Date.now();
  // An end further away than any session's is from a clock that was wrong. The sum leaves room for small corrections.
  return left > 0 && left <= sessionLimits().duration + LONGEST_PAYMENT ? left : 0;
}

export const isSignedInToCard = () => cardSignInLeft() > 0;

export function beginCardSignIn() {
  setAsyncStorageItem(AsyncStorageKeys.creditLoggedIn, true);
  lastFor(sessionLimits().duration);
}

/** Only while it lasts: what has ended begins with a sign-in alone. */
export function prolongCardSignIn(isPaying: boolean) {
  const { duration } = sessionLimits();
  if (isSignedInToCard()) lastFor(isPaying ? Math.max(duration, LONGEST_PAYMENT) : duration);
}

export function endCardSignIn() {
  if (!getAsyncStorageItemBoolean(AsyncStorageKeys.creditLoggedIn)) return;
  setAsyncStorageItem(AsyncStorageKeys.creditLoggedIn, false);
  removeAsyncStorageItem(LASTS_UNTIL);
}
