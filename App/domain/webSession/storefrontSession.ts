import { joining, retryPromise } from "@lib/pure/promises";
import {
  AsyncStorageKeys,
  getAsyncStorageItemBoolean,
  removeAsyncStorageItem,
  setAsyncStorageItem,
} from "@storage";
import { Platform } from "react-native";
import { currentCustomer, hasLeft, signedInCustomer } from "../clients/asker";
import { storedBearer } from "../clients/bearer";
import { ocapi } from "../clients/ocapi";
import { clearCookies } from "./cookies";
import { isOurPage } from "./isStorefront";

const FORMER = AsyncStorageKeys.formerStorefrontSession;

/**
 * When the shopper's session ends. No script can remove the storefront's own cookie from a browser: the customer who
 * leaves is known there until the next session takes its place.
 */
export function leaveStorefront() {
  if (Platform.OS === "web" && signedInCustomer()) setAsyncStorageItem(FORMER, true);
  return clearCookies();
}

/** Opens the session by which the storefront knows the present shopper. Resolves to its cookies, where they can be seen. */
export async function openStorefrontSession(signal?: AbortSignal): Promise<string[]> {
  ocapi.setToken(await storedBearer());
  const customerId = currentCustomer();
  // Without it the checkout would show a stranger's empty bag, so one failure doesn't count.
  const { cookies = [] } = await retryPromise(() => ocapi.postSession(signal), 1, 500);
  // The browser has taken the cookies, but another of its pages has signed out meanwhile: the next person's replace them.
  if (hasLeft(customerId)) return openStorefrontSession(signal);
  removeAsyncStorageItem(FORMER);
  return [cookies].flat();
}

/** Whether a page would still take its reader for a customer who has left. */
export const showsFormer = (url?: string) =>
  getAsyncStorageItemBoolean(FORMER) && (url === undefined || isOurPage(url));

const openOnce = joining(() => openStorefrontSession());

/** Before such a page opens. Fails as long as nothing has taken the former session's place. */
export async function replaceFormerSession(url?: string) {
  if (showsFormer(url)) await openOnce();
}
