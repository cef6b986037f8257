/*
 * Checks how web pages for the account close their own screens. A page is opened on top of two
 * others, and messages that seem to come from its iframe report addresses to the app; the tests
 * then read the remaining routes and the guest flag. Each test starts signed in, so a flag that
 * turns true means that the session has ended.
 */
import { queryClient } from "@domain/queryClient";
import { clearStoredData } from "@domain/session";
import { navigationRef, Routes } from "@routes/RootNavigation";
import { AsyncStorageKeys, getAsyncStorageItemBoolean } from "@storage";
import { act, fireEvent, screen, waitFor } from "@testing-library/react";
import { openScreens } from "../../../scripts/jest/openScreens";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { ForgotPasswordContainer } from "../ForgotPassword/ForgotPasswordContainer";
import { SubscriptionPreferences } from "../SubscriptionPreferences/SubscriptionPreferences";
import { ChangePasswordWebView } from "./ChangePasswordWebView";

type Page = "ChangePasswordWebView" | "ForgotPassword" | "SubscriptionPreferences";

/** Opens a page above two other screens. Returns what tells the app where the page goes. */
async function open(name: Page) {
  // Two screens lie below so that leaving twice would show: Settings would be gone as well.
  const routes = [Routes.Main, Routes.Settings, name].map((route) => ({ name: route }));
  const { container } = openScreens(
    {
      [Routes.Main]: null,
      [Routes.Settings]: null,
      [Routes.ChangePasswordWebView]: ChangePasswordWebView,
      [Routes.ForgotPassword]: ForgotPasswordContainer,
      [Routes.SubscriptionPreferences]: SubscriptionPreferences,
    },
    { routes },
  );
  // The iframe may appear after the first render. Throwing makes waitFor try again until it is
  // there.
  const frame = await waitFor(() => {
    const found = container.querySelector("iframe");
    if (!found) throw new Error("No page yet");
    return found;
  });
  // The messages name the frame's window as their source, as they would if the page itself had
  // posted them.
  const source = frame.contentWindow;
  return (type: "follow" | "navigation", path: string) => {
    // The path is resolved against the frame's address, so "/cuenta" keeps the origin of the page
    // that was loaded.
    const url = new URL(path, frame.src).href;
    act(
      () =>
        void window.dispatchEvent(
          new MessageEvent("message", { source, data: JSON.stringify({ type, url }) }),
        ),
    );
  };
}

const routes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const isGuest = () => getAsyncStorageItemBoolean(AsyncStorageKeys.isGuest);

beforeEach(async () => {
  const sandbox = openSandbox();
  queryClient.clear();
  // Clearing comes before signing in: the other way round it would wipe the new session.
  await clearStoredData();
  await signIn(sandbox);
});

test.each<[Page, string, string[]]>([
  ["SubscriptionPreferences", "/cuenta", [Routes.Main, Routes.Settings]],
  ["ChangePasswordWebView", "/perfil", [Routes.Main, Routes.Settings]],
  ["ForgotPassword", "/login", [Routes.Main]], // where its sign-in is
])("%s leaves once, however often %s is told", async (name, path, left) => {
  const tell = await open(name);
  // Three reports in a row must lead to one departure. The wait of 3000 ms leaves room for the
  // pause of 1500 ms in ChangePasswordWebView.
  for (const type of ["follow", "follow", "navigation"] as const) tell(type, path);
  await waitFor(() => expect(routes()).toEqual(left), { timeout: 3000 });
  expect(isGuest()).toBe(false);
});

test("whoever closes the page right after the change has to sign in again too", async () => {
  const tell = await open("ChangePasswordWebView");
  tell("navigation", "/cuenta");
  expect(isGuest()).toBe(false);
  // Going back at once beats the pause, so it is the unmounting that has to end the session and
  // open the alert, whose button is clicked next.
  act(() => navigationRef.goBack());
  fireEvent.click(await screen.findByRole("button"));
  await waitFor(() => expect(isGuest()).toBe(true));
  expect(screen.queryByRole("button")).toBeNull();
  expect(routes()).toEqual([Routes.Main, Routes.Settings]);
});
