/*
 * Opens the account page on a sandbox backend, as a guest or as a customer, and checks its rows,
 * its sheets and the way out. Each test starts with emptied stores, signs in if it needs to, and
 * then renders the page beside a second screen, to which it can leave and return. What is missing
 * is checked after the requests have settled, since a row may also be absent because its answer is
 * still on the way.
 */
import "../../../scripts/jest/spanish";
import { apolloClient } from "@domain/graphql/client";
import { queryClient } from "@domain/queryClient";
import { clearStoredData } from "@domain/session";
import i18n from "@locales/i18n";
import { biometrics } from "@platform/biometrics";
import { navigationRef, Routes } from "@routes/RootNavigation";
import { AsyncStorageKeys, setAsyncStorageItem, storage } from "@storage";
import { cleanup, fireEvent, screen, waitFor } from "@testing-library/react";
import Toast from "react-native-toast-message";
import { navigate } from "../../../scripts/jest/navigate";
import { openScreens } from "../../../scripts/jest/openScreens";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { AccountContainer } from "./AccountContainer";

let sandbox: Sandbox;

beforeEach(async () => {
  sandbox = openSandbox();
  // Must come before the spy on Toast, which it would undo. It also takes back the biometrics
  // spies of the last test.
  jest.restoreAllMocks();
  jest.spyOn(Toast, "show").mockImplementation();
  // Three places remember a customer: the device's storage, Apollo's cache and the query cache. If
  // one were left full, the next test could show the previous user.
  await clearStoredData();
  await apolloClient.clearStore();
  queryClient.clear();
});
afterAll(() => queryClient.clear());

/**
 * Signs in before rendering, so the first render already belongs to the customer.
 */
async function openAccount(customer?: string) {
  if (customer) await signIn(sandbox, customer);
  openScreens({ [Routes.Account]: AccountContainer, [Routes.Settings]: Elsewhere });
}

const Elsewhere = () => "elsewhere";
/**
 * Failed queries count as settled, too.
 */
const hasSettled = () => waitFor(() => expect(queryClient.isFetching()).toBe(0));
/**
 * Cuts off "menu-", so "menu-favorites" becomes "favorites". The order of the page is kept, and
 * comparing the lists checks it as well.
 */
const rows = () => screen.queryAllByTestId(/^menu-/).map(({ dataset }) => dataset.testid?.slice(5));
/**
 * Waits on both ways until the other screen is really there or gone; the refresh hangs on the page
 * getting its focus back.
 */
const leaveAndReturn = async () => {
  navigate(Routes.Settings);
  await screen.findByText("elsewhere");
  navigationRef.goBack();
  await waitFor(() => expect(screen.queryByText("elsewhere")).toBeNull());
};
const isSheetOpen = () => screen.queryByRole("dialog", { name: "Iniciar sesión" }) !== null;

const open = ["favorites", "store-locator"];
const legal = ["credit-tc", "credit-faq", "about-tc", "about-privacy-policy"];
const own = [
  "order-history",
  "favorites",
  "profile-details",
  "change-password",
  "address-book",
  "payment-methods",
  "store-locator",
  "subscription-preference",
  "delete-account",
];

// A guest gets 2 + 4 = 6 rows, a customer 9 + 4 = 13, and the holder of a card two more between
// those groups, 15.
test.each([
  ["a guest", undefined, "Hola", [...open, ...legal]],
  ["a customer", "bruno", "Hola, Bruno", [...own, ...legal]],
  [
    "a holder of a store card",
    "ana",
    "Hola, Ana Lucía",
    [...own, "marvosa-card", "download-latest-contract", ...legal],
  ],
])("%s sees what is for them", async (_, customer, greeting, menu) => {
  await openAccount(customer);
  await screen.findAllByText(greeting); // the sheet of the fingerprint greets, too
  await hasSettled();
  expect(rows()).toEqual(menu);
});

test("an account without a name is greeted without one", async () => {
  const bruno = sandbox.world.people.byEmail("bruno@marvosa.test");
  if (bruno) bruno.firstName = "zelvor";
  await openAccount("bruno");
  await hasSettled();
  expect(screen.getByRole("link", { name: "Hola" })).toBeTruthy();
});

test("a card that couldn't be asked for is there at the next visit", async () => {
  // Only this query fails, so signing in and the user's name still work.
  sandbox.faults.add({ service: "graphql", only: "GetCreditProfile", status: 503 });
  await openAccount("ana");
  await hasSettled();
  expect(rows()).not.toContain("marvosa-card");
  sandbox.faults.clear();
  // Coming back is enough: useRefreshOnFocus asks for the profile again.
  await leaveAndReturn();
  await screen.findByTestId("menu-marvosa-card");
});

test("who is sent here to sign in finds the sheet open, and only then", async () => {
  await openAccount();
  await hasSettled();
  expect(isSheetOpen()).toBe(false);
  // The page isn't left between the rounds. The second one opens the sheet because the first has
  // set the parameter back to false.
  for (const _ of ["first", "second"]) {
    navigate(Routes.Account, { showLoginModal: true });
    await waitFor(() => expect(isSheetOpen()).toBe(true));
    fireEvent.keyUp(document.body, { key: "Escape" });
    await waitFor(() => expect(isSheetOpen()).toBe(false));
  }
  // Returning is no new request, so the sheet must stay closed.
  await leaveAndReturn();
  expect(isSheetOpen()).toBe(false);
});

test("the sheet stays behind with its screen", async () => {
  await openAccount();
  navigate(Routes.Account, { showLoginModal: true });
  await waitFor(() => expect(isSheetOpen()).toBe(true));
  navigate(Routes.Settings);
  await waitFor(() => expect(isSheetOpen()).toBe(false));
});

test("signing out waits for a yes", async () => {
  await openAccount("bruno");
  const answer = async (name: string) => {
    fireEvent.click(await screen.findByTestId("signout-button"));
    await screen.findByText("¿Seguro que quieres salir de Marvosa?");
    // Another button on the page may bear the same name; the last one in the document is taken as
    // the dialog's.
    fireEvent.click(screen.getAllByRole("button", { name }).at(-1) as HTMLElement);
  };
  await answer("Cancelar");
  // After the refusal the customer is still signed in.
  expect(storage.getBoolean(AsyncStorageKeys.isGuest)).toBe(false);
  await answer("Cerrar sesión");
  await screen.findByTestId("signin-button");
  // Leaves open what is stored now, as long as it isn't the former customer.
  expect(storage.getString(AsyncStorageKeys.customerId)).not.toBe("abBruno0002");
});

test("the row of the fingerprint follows the device and its owner", async () => {
  const sensor = jest.spyOn(biometrics, "sensor");
  sensor.mockResolvedValue({ available: true, biometryType: "TouchID" });
  jest.spyOn(biometrics, "prompt").mockResolvedValue({ success: true });
  setAsyncStorageItem(AsyncStorageKeys.useBiometrics, true);
  await openAccount();

  const row = await screen.findByTestId("menu-toggle-login-with-biometrics");
  fireEvent.click(row);
  // The second press must wait for this, or it would still count as switching off.
  await waitFor(() => expect(storage.getBoolean(AsyncStorageKeys.useBiometrics)).toBe(false));
  fireEvent.click(row);
  await screen.findByRole("dialog", { name: i18n.t("biometrics.TouchID.toggleModalTitle") });

  // Takes the first page away, so the rows found afterwards belong to the one without a sensor.
  cleanup();
  sensor.mockResolvedValue({ available: false });
  await openAccount();
  await waitFor(() => expect(rows()).not.toContain("toggle-login-with-biometrics"));
});
