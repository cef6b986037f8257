/**
 * The entries of the default and of the secure store, by how long they last: whoever adds one decides that, and the
 * end of a session follows from it.
 */

/** Stay, whoever uses the device. Some name their customer, and count for nobody else. */
const deviceKeys = {
  userUUID: "user-uuid",
  wishlist: "wishlist",
  rememberUserCredentials: "remember-user-credentials",
  supportedLanguages: "supported-languages",
  wishlistMigrationDone: "wishlist-migration-done",
  lastTimeReviewRequestShown: "last-time-review-request-shown",
  openCharge: "open-charge",
  begunPayment: "begun-payment",
  primaryPayments: "primary-payments",
  inboxStays: "inbox-stays",
  formerStorefrontSession: "former-storefront-session",
  cardsTurnedOffTimestamps: "cards-turned-off-timestamps",
  lastForceClearCacheTimestamp: "last-force-clear-cache-timestamp",
  isCredit: "is-credit",
  wayBack: "way-back",
  useBiometrics: "use-biometrics",
  loggedWithBiometrics: "logged-with-biometrics",
  biometryType: "biometrics-type",
  lastUserLoggedInName: "last-user-logged-in-name",
} as const;

/** Go with the session, a guest's too, in this order: while its customer is known, a start goes on with an end cut off. */
export const sessionKeys = {
  userId: "user-id",
  basketId: "basket-id",
  checkoutBasketId: "checkout-basket-id",
  wishlistId: "wishlist-id",
  dueMerge: "due-merge",
  creditLoggedIn: "credit-logged-in",
  creditLoggedInUntil: "credit-login-lasts-until",
  creditTurnedOffInitiated: "credit-turned-off-initiated",
  customerId: "customer-id",
  isGuest: "is-guest",
} as const;

/** Go with a customer's session. A guest who gets a new one is still the same person. */
export const customerKeys = {
  recentSearches: "recentSearches",
  recentlyViewed: "recentlyViewed",
  imageUrlPDP: "imageUrlPDP",
} as const;

export const AsyncStorageKeys = { ...deviceKeys, ...sessionKeys, ...customerKeys } as const;

/** Go with the session, in this order: with the second the whole session can still be restored. */
export const sessionSecrets = { accessToken: "access-token", refreshToken: "refresh-token" } as const;

/** Stay for the next sign-in. */
const rememberedSecrets = { username: "username", password: "password" } as const;

export const SecureStorageKeys = { ...sessionSecrets, ...rememberedSecrets } as const;
