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
