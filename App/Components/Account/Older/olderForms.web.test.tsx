/*
 * Runs the older account forms in a web renderer and checks them from the outside, by label,
 * button name and alert. One table leaves a single field with a bad text and expects a single
 * message; a second fills a form properly and expects its values at the callback. The last test
 * covers the failure notice of the sign-in. The forms share two mocks, so their calls have to be
 * cleared between cases. The translations are loaded first because some expected texts are
 * Spanish.
 */
import "@locales/i18n";
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import type { ReactElement } from "react";
import { ChangePassForm } from "./ChangePassForm";
import { ForgotPassForm } from "./ForgotPassForm";
import { ResetPasswordForm } from "./ResetPasswordForm";
import { UpdateInfoPersonForm } from "./UpdateInfoPersonForm";
import { WelcomeForm } from "./WelcomeForm";

const onSubmit = jest.fn();
const onForgotPassword = jest.fn();
/**
 * The email address and the ten-digit phone number already pass the rules, so a case can fill in
 * the names alone.
 */
const user = { first_name: "zelvor", last_name: "user", email: "ana@example.com", phone_home: "5512345678" };

/**
 * These elements are mere descriptions: each `render` mounts a new form from them, so no typed
 * text passes from one case to the next.
 */
const change = <ChangePassForm onSubmit={onSubmit} onResetPassword={onForgotPassword} />;
const forgot = <ForgotPassForm onSubmit={onSubmit} loading={false} />;
const reset = <ResetPasswordForm onSubmit={onSubmit} />;
const person = <UpdateInfoPersonForm user={user} uploading={false} onSubmit={onSubmit} />;
const welcome = <WelcomeForm onLogin={onSubmit} onForgotPassword={onForgotPassword} />;

/**
 * A plain string has to match the whole label, so "New Password" doesn't also find "Confirm New
 * Password".
 */
const field = (label: string) => screen.getByLabelText<HTMLInputElement>(label);
const button = (name: string) => screen.getByRole<HTMLButtonElement>("button", { name });
/**
 * Returns a list and not one text, so that a comparison also fails when a second message shows up.
 */
const alerts = () => screen.queryAllByRole("alert").map(({ textContent }) => textContent);

async function fill(texts: Record<string, string>) {
  for (const [label, value] of Object.entries(texts)) {
    // Formik validates asynchronously. Awaiting `act` around each event lets that settle before
    // the next one.
    await act(async () => fireEvent.change(field(label), { target: { value } }));
    // Leaving the field marks it as touched.
    await act(async () => fireEvent.blur(field(label)));
  }
}

beforeEach(() => jest.clearAllMocks());

// Most password texts break one rule alone: "SECRETÑ!1" has nine characters, a capital, a digit
// and a sign, but no small letter, and "Secr!12" is only one character short of eight.
// "55-1234567" is ten characters long, so its hyphen is what fails. Other fields may be broken
// too, but they were never left and stay silent.
test.each<[string, string, string, ReactElement]>([
  ["Current Password", "", "Requerimos tu contraseña actual ", change],
  ["New Password", "", "Password is required", change],
  ["New Password", "SECRETÑ!1", "Password must have a small letter", change],
  ["New Password", "Secreto1", "Password must have a special character", change],
  ["Confirm New Password", "", "Confirm new password is required", change],
  ["Confirm New Password", "x", "Passwords do not match. Please try again.", change],
  ["Create New Password", "secreto!1", "Password must have a capital letter", reset],
  ["Create New Password", "Secreto!", "Password must have a number", reset],
  ["Create New Password", "Secr!12", "Password must be at least 8 characters", reset],
  ["Confirm New Password", "", "Confirm password is required", reset],
  ["Confirm New Password", "x", "Password combination not match", reset],
  ["Email", "", "Email is required", forgot],
  ["Email", "ana", "Email must be a valid email", forgot],
  ["Email", "", "Email is required", welcome],
  ["Email", "ana", "Please fill in a valid email address", welcome],
  ["Password", "", "Password is required", welcome],
  ["First Name", "", "First Name is required", person],
  ["Email", "ana", "email must be a valid email", person],
  ["Phone Number", "", "Phone Number is required", person],
  ["Phone Number", "55-1234567", "Phone Number requires digits to be entered", person],
  ["Phone Number", "551234567", "Phone Number requires at least 10 digits to be entered", person],
])("%s, left with %j: %s", async (label, text, message, form) => {
  render(form);
  await fill({ [label]: text });
  expect(alerts()).toEqual([message]);
});

const passwords = { newPassword: "Secreto!1", confirmPassword: "Secreto!1" };

test.each<[string, ReactElement, Record<string, string>, object]>([
  [
    "SAVE PASSWORD",
    change,
    { "Current Password": " old", "New Password": "Secreto!1", "Confirm New Password": "Secreto!1" },
    { currentPassword: " old", ...passwords },
  ],
  ["SUBMIT", reset, { "Create New Password": "Secreto!1", "Confirm New Password": "Secreto!1" }, passwords],
  [
    "LOG IN",
    welcome,
    { Email: "Ana@example.com", Password: " " },
    { email: "Ana@example.com", password: " " },
  ],
  [
    "Guardar detalles",
    person,
    { "First Name": "Ana", "Last Name": "Ruiz " },
    { firstName: "Ana", lastName: "Ruiz ", email: "ana@example.com", phoneHome: "5512345678" },
  ],
])("%s waits for good values and hands them over as typed", async (name, form, texts, values) => {
  render(form);
  // Untouched forms can't be sent. The later click works only if filling has enabled the button,
  // as a disabled one ignores it.
  expect(button(name).disabled).toBe(true);
  await fill(texts);
  fireEvent.click(button(name));
  // Submitting validates once more before the callback runs, hence the wait. The nested list asks
  // for exactly one call with one argument.
  await waitFor(() => expect(onSubmit.mock.calls).toEqual([[values]]));
});

test("a failed sign-in is told only in words, and leads to a forgotten password", () => {
  const { rerender } = render(<WelcomeForm {...welcome.props} error="Wrong password" />);
  expect(alerts()).toEqual(["Wrong password or try Forgot password?"]);
  fireEvent.click(screen.getByText(/Wrong password/));
  expect(onForgotPassword).not.toHaveBeenCalled();
  // Two links bear this name, and the notice stands above the card, so the first is the one in the
  // notice.
  fireEvent.click(screen.getAllByRole("link", { name: "Forgot password?" })[0] as HTMLElement);
  expect(onForgotPassword).toHaveBeenCalledTimes(1);
  rerender(<WelcomeForm {...welcome.props} error={new Error("Wrong password")} />);
  expect(alerts()).toEqual([]);
});
