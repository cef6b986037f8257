/*
 * By these ids tests that run outside the app find its elements. They are a contract with those tests: none may
 * change or go, not even one that no element has at present.
 */

export const TabMenuIds = {
  home: "home-tab",
  shop: "shop-tab",
  cart: "cart-tab",
  account: "account-tab",
  credit: "credit-tab",
  resume: "resume_tab",
  payments: "payments_tab",
  commerce: "commerce-tab",
  more: "more_tab",
} as const;

/**
 * The header has two ids, one for a guest and one for a shopper who is signed in, so a test can
 * tell the two states apart without reading any text. "login-button" is not the button that sends
 * the form: that one is "login-submit-button" in LoginFormIds.
 */
export const AccountScreenIds = {
  root: "account-screen",
  loginButton: "login-button",
  registerButton: "register-button",
  authenticatedHeader: "authenticated-header",
  guestHeader: "guest-header",
} as const;

/**
 * The ids of the e-mail and password fields are the same strings as in RegisterFormIds, and the
 * e-mail one is in ForgotPasswordFormIds too. Only the root and the submit button tell the forms
 * apart, so a test looks inside "login-form" if another form may be mounted. The id of an error is
 * that of its field with "-error-message" behind it.
 */
export const LoginFormIds = {
  root: "login-form",
  emailField: "email-input-field",
  emailFieldError: "email-input-field-error-message",
  passwordField: "password-input-field",
  passwordFieldError: "password-input-field-error-message",
  loginSubmit: "login-submit-button",
  forgot: "forgot-password-link",
} as const;

/**
 * Each field has the id of its error beside it, except the newsletter, which has none. The
 * confirmation of the e-mail address has ids of its own, so the two address fields of this one
 * form don't get mixed up. A new field should keep to the pattern: "phone-input-field" goes with
 * "phone-input-field-error-message".
 */
export const RegisterFormIds = {
  root: "register-form",
  firstNameField: "first-name-input-field",
  firstNameFieldError: "first-name-input-field-error-message",
  lastNameField: "last-name-input-field",
  lastNameFieldError: "last-name-input-field-error-message",
  phoneField: "phone-input-field",
  phoneFieldError: "phone-input-field-error-message",
  emailField: "email-input-field",
  emailFieldError: "email-input-field-error-message",
  confirmEmailField: "confirm-email-input-field",
  confirmEmailFieldError: "confirm-email-input-field-error-message",
  passwordField: "password-input-field",
  passwordFieldError: "password-input-field-error-message",
  privacyField: "privacy-input-field",
  privacyFieldError: "privacy-input-field-error-message",
  newsletterField: "newsletter-input-field",
  registerSubmit: "register-submit-button",
} as const;

/**
 * The e-mail field and its error repeat the strings of the login and register forms; "forgot-form"
 * and "forgot-submit-button" belong to this form alone.
 */
export const ForgotPasswordFormIds = {
  root: "forgot-form",
  emailField: "email-input-field",
  emailFieldError: "email-input-field-error-message",
  forgotSubmit: "forgot-submit-button",
} as const;

/**
 * The root ends in "-menu" just as its entries do. A test that counts entries by that ending would
 * count "account-menu" as well, so entries are better found by their whole id.
 */
export const AccountMenuIds = {
  root: "account-menu",
  orders: "orders-menu",
  vouchers: "vouchers-menu",
  inbox: "inbox-menu",
  personalDetail: "personal-detail-menu",
  addressBook: "address-book-menu",
  paymentOptions: "payment-options-menu",
  recentlyViewed: "recently-viewed-menu",
  wishlist: "wishlist-menu",
  storeLocator: "store-locator-menu",
  promotions: "promotions-menu",
  faq: "faq-menu",
  customerSupport: "customer-support-menu",
  settings: "settings-menu",
  logout: "logout-menu",
} as const;

/**
 * Elements use the keys and outside tests the values. The compiler finds each typed use of a key
 * that is renamed, but nothing in the app notices when a value such as "preview-close-button"
 * changes.
 */
export const HomeScreenIds = {
  root: "home-screen",
  previewClose: "preview-close-button",
  previewButton: "preview-button",
  previewCalendar: "preview-calendar",
} as const;

/** Of toasts. */
export const MessageIds = {
  container: "alert-container",
  success: "alert-succes",
  warning: "alert-warning",
  error: "alert-error",
  info: "alert-info",
} as const;

/**
 * The prefix keeps this back button apart from the one of the filter sheet in CommonIds,
 * "filters-refinement-sheet-back-button", for both may be looked for in the same run.
 */
export const PLPIds = {
  headerBackButton: "plp-header-back-button",
} as const;

/**
 * No screen is named in these, so an id alone doesn't tell where its element stands. The values
 * can't be worked out from the keys either: filterRefinementSheetBackButton holds "filters-…",
 * with an "s". Copy a value from here instead of building it.
 */
export const CommonIds = {
  productAvailability: "product-availability",
  dropdownOptionsList: "dropdown-options-list",
  dropdownHandleSelectButton: "dropdown-handle-select-button",
  reanimatedPageSheetOverlay: "reanimated-page-sheet-overlay",
  filterRefinementSheetBackButton: "filters-refinement-sheet-back-button",
} as const;

/** A line and its parts have the same ones in every line. */
export const BagScreenIds = {
  emptyBagMessageValue: "empty-bag-message-value",
  emptyBagContinueShoppingButton: "empty-bag-continue-shopping-button",
  quantityProductDropdown: "bag-product-quantity-dropdown",
  productWrapperAction: "bag-product-handle-product-wrapper-action",
  productBrandNameAction: "bag-product-handle-product-brand-name-action",
  productImageValue: "bag-product-image-value",
  productBrandNameValue: "bag-product-brand-name-value",
  productNameValue: "bag-product-name-value",
  productIdValue: "bag-product-id-value",
  productBecomeOutOfStockValue: "bag-product-become-out-of-stock-value",
  productQuantityExcessStockValue: "bag-product-quantity-excess-stock-value",
  productIsRemovedValue: "bag-product-is-removed-value",
  productFreeShippingValue: "bag-product-free-shipping-value",
  productEstimatedPriceValue: "bag-product-estimated-price",
  productRemoveAction: "bag-product-remove-action",
  productMoveToFavoritesAction: "bag-product-move-to-favorite-action",
  productRemoveSheetTitleValue: "remove-this-product-title",
  productRemoveSheetMessageValue: "remove-this-product-message",
  productRemoveSheetConfirmButton: "bag-remove-product-sheet-confirm-button",
  productRemoveSheetCancelButton: "bag-remove-product-sheet-cancel-button",
  summarySubtotalValue: "bag-summary-subtotal-value",
  summaryDiscountValue: "bag-summary-discount-value",
  summaryShippingValue: "bag-summary-shipping-value",
  summaryEstimationTotalValue: "bag-summary-estimation-total-value",
  promoRemoveAction: "bag-promo-remove-action",
  addPromoAction: "bag-add-promotion-code-callout",
  promoCodeSheetInput: "bag-promo-code-sheet-input",
  promoCodeSheetApplyButton: "bag-promo-code-apply-button",
  cartLevelEstimationTotalValue: "cart-level-action.estimated-total-value",
  cartLevelCheckoutButton: "cart-level-action.checkout-button",
  countValue: "bag-count-value",
  customerPhoneServiceAction: "bag-customer-service-phone-action",
  selectGiftAction: "bag-product-select-gift-action",
  giftEditAction: "bag-product-edit-gift-action",
} as const;

/** Of the store cards and of the notice of an update. */
export const TestIds = {
  cardToggleConfirmationButton: "card-toggle-confirmation-button",
  cardToggleCancelButton: "card-toggle-cancel-button",
  cardToggleSuccessCancelButton: "card-toggle-success-cancel-button",
  cardToggleErrorRetryButton: "card-toggle-error-retry-button",
  cardToggleErrorCancelButton: "card-toggle-error-cancel-button",
  callMarvosaLineButton: "call-marvosa-line-button",
  toggleCardButton: "toggle-card-button",
  updateScreenCloseButton: "update-screen.close-button",
  updateScreenUpdateButton: "update-screen.update-button",
  updateScreenSkipButton: "update-screen.skip-button",
  creditCardListItemSecondaryCardsToggle: "credit-card-list-item.secondary-cards-toggle",
  creditCardListItemMovementsButton: "credit-card-list-item.movements-button",
} as const;

/**
 * The ids carry nothing of the item itself, so two items that use them as they are can't be told
 * apart by id. createTestId below can join more to one:
 * createTestId("favorite-item-remove-action", "42") gives "favorite-item-remove-action.42", and a
 * part that is undefined or empty leaves no stray dot.
 */
export const FavoriteScreenIds = {
  removeFavoriteItemAction: "favorite-item-remove-action",
  addToBagFavoriteItemAction: "favorite-item-add-to-bag-action",
} as const;

/** The id of a part of something that may have an id itself. */
export const createTestId = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(".");
