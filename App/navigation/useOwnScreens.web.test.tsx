/*
 * Plays short stories against the hook in a real navigator tree: a root stack whose first screen
 * holds two tabs, each with a stack of its own. A story is a list of words, and every word is a
 * key of `steps`, which changes the customer in storage, navigates, types or goes back. The words
 * run one after another, as each builds on the state the last one left. At the end two things are
 * compared: which route is in front, and whether the typed text is still on a mounted screen.
 */
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { navigationRef, Routes } from "@routes/RootNavigation";
import { AsyncStorageKeys, setAsyncStorageItem } from "@storage";
import { act, fireEvent, render, screen } from "@testing-library/react";
import { navigate } from "../../scripts/jest/navigate";
import { inBoundary } from "./ScreenBoundary";
import { useOwnScreens } from "./useOwnScreens";

const Root = createStackNavigator();
const Tab = createBottomTabNavigator();
const Home = createStackNavigator();
const Account = createStackNavigator();
const still = { animation: "none", headerShown: false } as const;

/**
 * The input is uncontrolled, so what was typed lives in the DOM element alone. A screen that gets
 * a new key is mounted anew and comes back empty; one that keeps its key keeps the text. That is
 * how the stories tell a kept screen from a fresh one of the same name.
 */
const Field = () => <input defaultValue="" />;

const HomeStack = () => (
  <Home.Navigator screenOptions={still}>
    <Home.Screen name={Routes.Home} component={Field} />
    <Home.Screen name={Routes.PDP} component={Field} />
    <Home.Screen name={Routes.Search} component={Field} />
  </Home.Navigator>
);
const AccountStack = () => (
  <Account.Navigator screenOptions={still}>
    <Account.Screen name={Routes.Account} component={Field} />
    <Account.Screen name={Routes.StoreLocator} component={Field} />
  </Account.Navigator>
);
/**
 * With `backBehavior="history"` going back between tabs follows the `history` in the tab state,
 * the very list that the hook rewrites when a customer leaves.
 */
const Shop = () => (
  <Tab.Navigator screenOptions={{ headerShown: false }} backBehavior="history">
    <Tab.Screen name={Routes.HomeNavigation} component={HomeStack} />
    <Tab.Screen name={Routes.AccountNavigation} component={AccountStack} />
  </Tab.Navigator>
);

function App() {
  useOwnScreens();
  return (
    <NavigationContainer ref={navigationRef}>
      <Root.Navigator screenLayout={inBoundary} screenOptions={still}>
        <Root.Screen name={Routes.Main} component={Shop} />
        <Root.Screen name={Routes.Credit} component={Field} />
        <Root.Screen name={Routes.CustomerSupport} component={Field} />
        <Root.Screen name={Routes.Orders} component={Field} />
      </Root.Navigator>
    </NavigationContainer>
  );
}

/**
 * Awaiting `act` lets the renders that follow from the change finish before the next step.
 */
const become = (customerId: string, isGuest = false) =>
  act(async () => {
    setAsyncStorageItem(AsyncStorageKeys.customerId, customerId);
    setAsyncStorageItem(AsyncStorageKeys.isGuest, isGuest);
  });

/**
 * Covered screens are hidden from the accessibility tree; without `hidden: true` text left on one
 * of them would go unnoticed.
 */
const fields = () => screen.getAllByRole<HTMLInputElement>("textbox", { hidden: true });
/**
 * With a name, `initial: false` puts the stack's first screen below the one asked for, so that
 * there is something to go back to. Without a name the tab opens as it was left.
 */
const openTab = (tab: string, name?: string) =>
  navigate(Routes.Main, { screen: tab, params: name && { screen: name, initial: false, pop: true } });
const steps: Record<string, () => unknown> = {
  guest: () => become("guest", true),
  Ana: () => become("ana"),
  Bruno: () => become("bruno"),
  home: () => openTab(Routes.HomeNavigation),
  product: () => openTab(Routes.HomeNavigation, Routes.PDP),
  search: () => openTab(Routes.HomeNavigation, Routes.Search),
  account: () => openTab(Routes.AccountNavigation, Routes.Account),
  stores: () => openTab(Routes.AccountNavigation, Routes.StoreLocator),
  support: () => navigate(Routes.CustomerSupport),
  orders: () => navigate(Routes.Orders),
  card: () => navigate(Routes.Credit),
  types: () => fireEvent.change(fields().at(-1) as HTMLElement, { target: { value: "mark" } }),
  // Where there is nothing to go back to, the step does nothing.
  back: () => act(() => void (navigationRef.canGoBack() && navigationRef.goBack())),
};

// In "Ana, product, types, guest, account, Bruno, home" the product screen stays in front when Ana
// leaves, and the hook notes its key with her as owner. Bruno isn't that owner, so the screen is
// removed and the tab shows Home. Had Ana signed in again, the note alone would have been dropped
// and "mark" would still be there.
test.each([
  // The way back ends where a customer has left.
  ["Ana, card, support, stores, account, guest, Bruno, back, back", Routes.Home, false],
  ["Ana, home, product, account, guest, home", Routes.Home, false],
  ["Ana, home, product, account, Bruno, home", Routes.Home, false],
  ["Ana, product, support, guest, back", Routes.Home, false],
  ["Ana, account, guest, back", Routes.Home, false],
  ["Ana, account, support, guest, back", Routes.Account, false],
  // A session may end by itself: its owner finds what was in front, nobody else comes back to it.
  ["Ana, product, types, guest", Routes.PDP, true],
  ["Ana, product, types, guest, Ana", Routes.PDP, true],
  ["Ana, product, types, guest, account, Ana, home", Routes.PDP, true],
  ["Ana, product, types, guest, account, home", Routes.Home, false],
  ["Ana, product, types, guest, account, Bruno, home", Routes.Home, false],
  ["Ana, product, types, guest, search, back", Routes.PDP, true],
  ["Ana, product, types, guest, Bruno", Routes.Home, false],
  ["Ana, types, guest, account, home", Routes.Home, false],
  ["Ana, support, types, guest, Bruno", Routes.Home, false],
  // What a guest has opened is theirs when they sign in.
  ["guest, product, types, account, Ana, home", Routes.PDP, true],
  ["Ana, guest, product, types, account, Bruno, home", Routes.PDP, true],
])("%s: %s is in front, with what was typed: %p", async (story, name, isTyped) => {
  const [first = "", ...more] = story.split(", ");
  // The first customer is set before the app is rendered, so that the hook starts with them and
  // sees no change.
  await steps[first]?.();
  render(<App />);
  // A word that isn't in `steps` is skipped silently: a misspelt story may pass without testing
  // its step.
  for (const step of more) await steps[step]?.();
  expect(navigationRef.getCurrentRoute()?.name).toBe(name);
  expect(fields().some(({ value }) => value === "mark")).toBe(isTyped);
});

// The hook itself keeps the front screen, and here that screen must still be able to lead
// elsewhere after the reset.
test("who looks at their orders when the session ends is led to the sign-in", async () => {
  await steps.Ana?.();
  render(<App />);
  await steps.product?.();
  await steps.orders?.();
  await steps.guest?.();
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: Routes.Account,
    params: { showLoginModal: true },
  });
});
