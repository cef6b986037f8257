/*
 * Runs the whole sign-in sheet in a browser-like page against a sandbox server, with the biometric
 * prompt and the toast replaced by spies. The stores are emptied before each test, which then
 * opens the sheet through its handle and judges by what is on screen, what is stored and how often
 * onSignIn was called. Elements are found by their Spanish texts.
 */
import "../../../../scripts/jest/spanish";
import { clearStoredData, useLogoutMutation } from "@domain/session";
import { biometrics } from "@platform/biometrics";
import { NavigationContainer } from "@react-navigation/native";
import {
  AsyncStorageKeys,
  clearSecureStorage,
  SecureStorageKeys,
  setAsyncStorageItem,
  setSecureItem,
  storage,
} from "@storage";
import { act, fireEvent, render, renderHook, screen, waitFor, within } from "@testing-library/react";
import { createRef } from "react";
import Toast from "react-native-toast-message";
import { AppProviders } from "../../../../scripts/jest/AppProviders";
import { PhoneScreen } from "../../../../scripts/jest/PhoneScreen";
import { openSandbox, type Sandbox } from "../../../../scripts/jest/sandbox";
import {
  SignInOrCreateAccountModal,
  type SignInOrCreateAccountModalHandle,
} from "./SignInOrCreateAccountModal";

const ana = { email: "ana@marvosa.test", password: "Marvosa#2027" };
const onSignIn = jest.fn();
const sheet = createRef<SignInOrCreateAccountModalHandle>();

let prompt: jest.SpyInstance;
let toast: jest.SpyInstance;

let sandbox: Sandbox;

beforeEach(async () => {
  sandbox = openSandbox();
  await clearStoredData();
  await clearSecureStorage();
  onSignIn.mockClear();
  // Has to come before the spies below, which it would otherwise undo.
  jest.restoreAllMocks();
  toast = jest.spyOn(Toast, "show").mockImplementation();
  // By default the face is recognised; tests about a refusal or a pending prompt override it.
  prompt = jest.spyOn(biometrics, "prompt").mockResolvedValue({ success: true });
});

function show() {
  render(
    <AppProviders>
      <NavigationContainer>
        <PhoneScreen>
          <SignInOrCreateAccountModal ref={sheet} onSignIn={onSignIn} />
        </PhoneScreen>
      </NavigationContainer>
    </AppProviders>,
  );
}
/**
 * hidden: true also finds the form in a closed sheet, which stays mounted.
 */
const form = () => within(screen.getByRole("form", { name: "Iniciar sesión", hidden: true }));
const input = (name: string) => form().getByLabelText<HTMLInputElement>(name);
/**
 * Without hidden a closed sheet's dialog isn't found, so this tells open from merely mounted.
 */
const isOpen = (name: string) => screen.queryByRole("dialog", { name }) !== null;

describe("while biometric sign-in is on", () => {
  // Runs after the outer beforeEach, which would wipe these values. show() comes last so that the
  // first render already finds biometrics on.
  beforeEach(async () => {
    setAsyncStorageItem(AsyncStorageKeys.useBiometrics, true);
    setAsyncStorageItem(AsyncStorageKeys.biometryType, "FaceID");
    await setSecureItem(SecureStorageKeys.username, ana.email);
    await setSecureItem(SecureStorageKeys.password, ana.password);
    show();
  });

  test("the face alone signs in, whatever tab was asked for", async () => {
    // The wanted tab gives way to the biometric sheet, and no press is needed, as the timer starts
    // the sign-in.
    sheet.current?.open("register");
    await waitFor(() => expect(onSignIn).toHaveBeenCalledTimes(1));
    expect(storage.getString(AsyncStorageKeys.customerId)).toBe("abAna0001");
    expect(storage.getBoolean(AsyncStorageKeys.creditLoggedIn)).toBe(true);
    await waitFor(() => expect(isOpen("Iniciar sesión con Face ID")).toBe(false));
  });

  test("a stranger stays outside, and the owner can use the password", async () => {
    prompt.mockResolvedValue({ success: false });
    sheet.current?.open();
    await waitFor(() => expect(prompt).toHaveBeenCalled());
    fireEvent.click(await screen.findByText("Usar contraseña"));
    await waitFor(() => expect(isOpen("Iniciar sesión")).toBe(true));
    // A refusal is neither a sign-in nor worth a toast.
    expect([onSignIn.mock.calls, toast.mock.calls]).toEqual([[], []]);
  });

  test("who taps before the sheet asks by itself is asked once", async () => {
    // A prompt that never settles keeps the first attempt running, so the timer's attempt meets
    // it.
    prompt.mockReturnValue(new Promise(() => {}));
    sheet.current?.open();
    fireEvent.click(await screen.findByRole("button", { name: "Iniciar sesión con Face ID" }));
    // Past the 300 ms after which the sheet asks by itself.
    await new Promise((resolve) => setTimeout(resolve, 400));
    expect(prompt).toHaveBeenCalledTimes(1);
  });

  test("without a network it says so", async () => {
    // The prompt still succeeds; the request after it is what fails.
    globalThis.fetch = () => Promise.reject(new TypeError("Failed to fetch"));
    sheet.current?.open();
    await waitFor(() => expect(toast).toHaveBeenCalledTimes(1));
    expect(toast.mock.lastCall[0].text1).toContain("No pudimos conectarnos");
    expect(isOpen("Iniciar sesión con Face ID")).toBe(true);
  });

  test("a sheet that is closed at once asks for no face", async () => {
    // Separate act calls let the opening take effect, and so start the timer, before the closing
    // cancels it.
    act(() => sheet.current?.open());
    act(() => sheet.current?.close());
    await new Promise((resolve) => setTimeout(resolve, 400));
    expect(prompt).not.toHaveBeenCalled();
  });
});

test("who asks to be remembered finds the address after signing out, never the password", async () => {
  show();
  sheet.current?.open();
  fireEvent.change(input("Correo electrónico"), { target: { value: ana.email } });
  fireEvent.change(input("Contraseña"), { target: { value: ana.password } });
  fireEvent.click(form().getByRole("checkbox", { name: "Recordarme" }));
  for (let times = 0; times < 3; times++) fireEvent.keyDown(input("Contraseña"), { key: "Enter" });
  await waitFor(() => expect(onSignIn).toHaveBeenCalledTimes(1));
  expect(input("Contraseña").value).toBe("");

  // Signing out makes the customer a guest again, which makes the form read the stored address.
  await renderHook(() => useLogoutMutation()).result.current.mutate();
  await waitFor(() => expect(input("Correo electrónico").value).toBe(ana.email));
  expect(input("Contraseña").value).toBe("");
  expect(form().getByRole("checkbox", { name: "Recordarme" }).getAttribute("aria-checked")).toBe("true");
  // The address is back but the password is empty, so the form isn't valid yet.
  const submit = form().getByRole("button", { name: "Iniciar sesión" });
  expect(submit.getAttribute("aria-disabled")).toBe("true");
  expect(onSignIn).toHaveBeenCalledTimes(1);
});

test("an answer that can't be read signs nobody in, and isn't the network's fault", async () => {
  show();
  sheet.current?.open();
  fireEvent.change(input("Correo electrónico"), { target: { value: ana.email } });
  fireEvent.change(input("Contraseña"), { target: { value: ana.password } });
  // "$&" puts the match back: "token":"abc" becomes "token":"no token abc", still JSON but with a
  // token that can't be used.
  const spoil = (answer: string) => answer.replace('"token":"', "$&no token ");
  sandbox.faults.add({ service: "graphql", only: "Login", spoil });
  fireEvent.keyDown(input("Contraseña"), { key: "Enter" });
  await waitFor(() => expect(toast).toHaveBeenCalledTimes(1));
  expect(toast.mock.lastCall[0].text1).toBe("Error al iniciar sesión");
  expect(onSignIn).not.toHaveBeenCalled();
});

test("an account whose owner could not be signed in is told to be there, and its address filled in", async () => {
  show();
  sheet.current?.open("register");
  const register = within(screen.getByRole("form", { name: "Crear cuenta", hidden: true }));
  const email = "dora@marvosa.test";
  // In the order of the inputs on screen, as the loop below pairs them up one by one. A password
  // input has no textbox role, so it's found by its label and added last.
  const values = ["Dora", "Ruiz", "+52 55 1234 5678", email, email, ana.password];
  const fields = register.getAllByRole("textbox", { hidden: true });
  fields.push(register.getByLabelText("Contraseña"));
  for (const value of values) fireEvent.change(fields.shift() as HTMLElement, { target: { value } });
  // The first checkbox is the consent, the second the newsletter.
  fireEvent.click(register.getAllByRole("checkbox", { hidden: true })[0] as HTMLElement);
  // Registration still works and only the sign-in after it fails, so the account exists while
  // nobody is signed in.
  sandbox.faults.add({ service: "graphql", only: "Login", status: 500 });
  const submit = register.getByRole("button", { name: "CREAR CUENTA", hidden: true });
  // Formik validates asynchronously, so the button is enabled a moment after the last change.
  await waitFor(() => expect(submit.getAttribute("aria-disabled")).not.toBe("true"));
  fireEvent.click(submit);

  await waitFor(() => expect(input("Correo electrónico").value).toBe(email));
  expect(toast.mock.calls.map(([{ text1 }]) => text1)).toEqual([
    "Tu cuenta ya está creada. Inicia sesión para entrar.",
  ]);
  expect(isOpen("Iniciar sesión")).toBe(true);
  // Typed as +52 55 1234 5678, and kept without the country code.
  expect(sandbox.world.people.byEmail(email)?.phone).toBe("55 1234 5678");

  act(() => sheet.current?.open()); // this may be another person
  // open() clears newEmail, so the form falls back to what is remembered, here nothing.
  await waitFor(() => expect(input("Correo electrónico").value).toBe(""));

  // With the fault gone, the account made above accepts the password chosen then.
  sandbox.faults.clear();
  fireEvent.change(input("Correo electrónico"), { target: { value: email } });
  fireEvent.change(input("Contraseña"), { target: { value: ana.password } });
  fireEvent.keyDown(input("Contraseña"), { key: "Enter" });
  await waitFor(() => expect(onSignIn).toHaveBeenCalledTimes(1));
});
