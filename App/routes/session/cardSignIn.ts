import {
  AsyncStorageKeys,
  getAsyncStorageItemBoolean,
  getAsyncStorageNumber,
  removeAsyncStorageItem,
  setAsyncStorageItem,
} from "@storage";

/** The time until which the card sign-in lasts without another touch in the card section. */
const LASTS_UNTIL = AsyncStorageKeys.creditLoggedInUntil;

/** Whether the user has signed in to the card section, however long ago. */
export const hasCardSignIn = () =>
  !getAsyncStorageItemBoolean(AsyncStorageKeys.isGuest) &&
  getAsyncStorageItemBoolean(AsyncStorageKeys.creditLoggedIn);

/** Whether the card section may be entered without its sign-in. */
export const isSignedInToCard = () =>
  hasCardSignIn() && Date.now() < (getAsyncStorageNumber(LASTS_UNTIL) ?? 0);

export function prolongCardSignIn(milliseconds: number) {
  if (hasCardSignIn()) setAsyncStorageItem(LASTS_UNTIL, Date.now() + milliseconds);
}

export function endCardSignIn() {
  setAsyncStorageItem(AsyncStorageKeys.creditLoggedIn, false);
  removeAsyncStorageItem(LASTS_UNTIL);
}
