/*
 * Starts the whole navigation at a browser address and checks which section it lands in. Before
 * each test the storage describes a customer who is no guest and whose card session has five
 * minutes left. `startAt` then sets the address, renders and returns once `onReady` was called;
 * the tests read the stored `isCredit` flag or the names of the root routes.
 */
import "@locales/i18n";
import { navigationRef } from "@routes/RootNavigation";
import { AsyncStorageKeys, getAsyncStorageItemBoolean, setAsyncStorageItem } from "@storage";
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { AppProviders } from "../../scripts/jest/AppProviders";
import { openSandbox } from "../../scripts/jest/sandbox";
import { AppNavigation } from "./AppNavigation";

beforeAll(() => void openSandbox());
beforeEach(() => {
  setAsyncStorageItem(AsyncStorageKeys.isGuest, false);
  setAsyncStorageItem(AsyncStorageKeys.creditLoggedIn, true);
  setAsyncStorageItem(AsyncStorageKeys.creditLoggedInUntil, Date.now() + 300_000);
});

async function startAt(address: string) {
  window.history.replaceState(null, "", address);
  const onReady = jest.fn();
  render(<AppNavigation onReady={onReady} />, { wrapper: AppProviders });
  await waitFor(() => expect(onReady).toHaveBeenCalled());
}

const worlds = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

test.each([
  ["/credit/more", true],
  ["/myaccount", false],
])("a start at %s is in the card section: %p, wherever the last one ended", async (address, isCredit) => {
  // Stored as the opposite of what is expected, so the test passes only if the start itself writes
  // the flag.
  setAsyncStorageItem(AsyncStorageKeys.isCredit, !isCredit);
  await startAt(address);
  expect(getAsyncStorageItemBoolean(AsyncStorageKeys.isCredit)).toBe(isCredit);
});

test("whoever changes to the shop leaves no world behind, also when a link had laid them over each other", async () => {
  await startAt("/credit/more");
  expect(worlds()).toEqual(["Main", "Credit"]);
  fireEvent.click(screen.getByTestId("credit.tab.commercial_tabItem_container"));
  // The change has two steps: Splash first stands alone, then Main takes its place, which may take
  // longer than the one second that `waitFor` allows by default.
  await waitFor(() => expect(worlds()).toEqual(["Splash"]));
  await waitFor(() => expect(worlds()).toEqual(["Main"]), { timeout: 2000 });
});
