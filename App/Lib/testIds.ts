/** By these ids tests that run outside the app find its elements. */
export const AccountScreenIds = { root: "account-screen" } as const;

export const LoginFormIds = {
  root: "login-form",
  emailField: "email-input-field",
  passwordField: "password-input-field",
  loginSubmit: "login-submit-button",
  forgot: "forgot-password-link",
} as const;

export const RegisterFormIds = {
  firstNameField: "first-name-input-field",
  lastNameField: "last-name-input-field",
  phoneField: "phone-input-field",
  emailField: "email-input-field",
  confirmEmailField: "confirm-email-input-field",
  passwordField: "password-input-field",
  privacyField: "privacy-input-field",
  newsletterField: "newsletter-input-field",
  registerSubmit: "register-submit-button",
} as const;

export const ForgotPasswordFormIds = {
  root: "forgot-form",
  emailField: "email-input-field",
  forgotSubmit: "forgot-submit-button",
} as const;

/** Of the store cards. */
export const TestIds = {
  cardToggleConfirmationButton: "card-toggle-confirmation-button",
  cardToggleCancelButton: "card-toggle-cancel-button",
  cardToggleSuccessCancelButton: "card-toggle-success-cancel-button",
  cardToggleErrorRetryButton: "card-toggle-error-retry-button",
  cardToggleErrorCancelButton: "card-toggle-error-cancel-button",
  callMarvosaLineButton: "call-marvosa-line-button",
  toggleCardButton: "toggle-card-button",
  creditCardListItemSecondaryCardsToggle: "credit-card-list-item.secondary-cards-toggle",
  creditCardListItemMovementsButton: "credit-card-list-item.movements-button",
} as const;

/** The id of a part of something that may have an id itself. */
export const createTestId = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(".");
