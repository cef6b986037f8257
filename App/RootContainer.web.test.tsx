/*
 * Renders the whole root in a browser-like setting while the guest login hangs, and checks that
 * the splash screen goes and delivered content appears all the same.
 */
import "@locales/i18n";
import { render, waitFor } from "@testing-library/react";
import * as SplashScreen from "expo-splash-screen";
import { AppProviders } from "../scripts/jest/AppProviders";
import { DeliveredCode } from "../scripts/jest/DeliveredCode";
import { openSandbox } from "../scripts/jest/sandbox";
import { RootContainer } from "./RootContainer";

// With the module mocked, hide is a mock function whose calls can be checked below.
jest.mock("expo-splash-screen");

test("the first screen shows though no guest session opens", async () => {
  openSandbox();
  // Kept before it is replaced, so that all other requests still get their answers.
  const answer = globalThis.fetch;
  // This promise never settles: the login neither succeeds nor fails, which would show up any code
  // that waits for it before it draws.
  globalThis.fetch = (input, init) =>
    String(init?.body).includes("GUEST_LOGIN") ? new Promise(() => {}) : answer(input, init);

  const app = (
    <DeliveredCode>
      <RootContainer />
    </DeliveredCode>
  );
  const { findByText } = render(app, { wrapper: AppProviders });
  // RootContainer calls hide in onReady, before it asks for the guest session, so this proves that
  // the navigation became ready.
  await waitFor(() => expect(SplashScreen.hide).toHaveBeenCalled(), { timeout: 3000 });
  await findByText("Mujer"); // on a delivered banner
});
