/*
 * Drives the custom tab bar inside a small copy of the app's navigation, with empty screens, and
 * checks where presses and keys lead. A test first writes the storage or cache entries it depends
 * on, then calls `open`, which loads the remote flags and mounts the tree. After that it acts
 * through the finders and reads the outcome from the document or from `navigationRef`.
 */
import { REMOTE_CONFIG_DEFAULT_VALUES } from "@config/remoteConfig";
import { queryClient } from "@domain/queryClient";
import { wishlistKeys } from "@domain/wishlist";
import { remoteConfig } from "@platform/remoteConfig";
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { navigationRef, Routes } from "@routes/RootNavigation";
import { AsyncStorageKeys, setAsyncStorageItem } from "@storage";
import { QueryClientProvider } from "@tanstack/react-query";
import { act, fireEvent, render, screen } from "@testing-library/react";
import { navigate } from "../../../scripts/jest/navigate";
import { CustomTabBar } from "./CustomTabBar";
import { useDeveloperMenuTaps } from "./useDeveloperMenuTaps";

const Root = createStackNavigator();
const Tab = createBottomTabNavigator();
const Home = createStackNavigator();
const Nothing = () => null;

/**
 * Two screens are enough for the bar to have a nested route to look at: one that keeps it and one
 * that hides it.
 */
const HomeStack = () => (
  <Home.Navigator screenOptions={{ animation: "none" }}>
    <Home.Screen name={Routes.Home} component={Nothing} />
    <Home.Screen name={Routes.PDP} component={Nothing} />
  </Home.Navigator>
);

/**
 * The listener hears the `tabPress` events of all the tabs and passes the route name on, so the
 * counter can tell home from the others.
 */
function Shop() {
  const countTap = useDeveloperMenuTaps();
  return (
    <Tab.Navigator
      tabBar={(props) => <CustomTabBar {...props} />}
      screenListeners={({ route }) => ({ tabPress: (event) => countTap(route.name, event) })}
    >
      <Tab.Screen name={Routes.HomeNavigation} component={HomeStack} />
      <Tab.Screen name={Routes.CategoryNavigation} component={Nothing} />
      <Tab.Screen name={Routes.CreditNavigation} component={Nothing} />
      <Tab.Screen name={Routes.FavoritesNavigation} component={Nothing} />
      <Tab.Screen name={Routes.BagNavigation} component={Nothing} />
    </Tab.Navigator>
  );
}

async function open(config: Partial<typeof REMOTE_CONFIG_DEFAULT_VALUES> = {}) {
  // Loaded before rendering, so that the first drawing of the bar already has the flags. What a
  // test passes overrides the defaults.
  await remoteConfig.load({ ...REMOTE_CONFIG_DEFAULT_VALUES, ...config }, 0);
  render(
    <QueryClientProvider client={queryClient}>
      <NavigationContainer ref={navigationRef}>
        <Root.Navigator screenOptions={{ animation: "none", headerShown: false }}>
          <Root.Screen name={Routes.Main} component={Shop} />
          <Root.Screen name={Routes.Splash} component={Nothing} />
          <Root.Screen name={Routes.DeveloperMenu} component={Nothing} />
        </Root.Navigator>
      </NavigationContainer>
    </QueryClientProvider>,
  );
  // Waits until at least one tab is in the document, and fails the test if none appears.
  await screen.findAllByRole("tab");
}

/**
 * These are functions and not elements, because nothing is rendered yet when the module loads;
 * each call looks the tab up anew.
 */
const [home, categories, card, favorites] = ["home", "shop", "card", "favorites"].map(
  (name) => () => screen.getByTestId(`commercial.tab.${name}_tabItem_container`),
) as [Find, Find, Find, Find];
type Find = () => HTMLElement;

beforeEach(() => setAsyncStorageItem(AsyncStorageKeys.customerId, "customer"));

/**
 * The async `act` lets promises and state updates set off by the press settle before the test goes
 * on.
 */
const press = (tab: Find) => act(async () => void fireEvent.click(tab()));
/**
 * The deepest route in front: `Home` inside the home tab, but the tab's own name where it holds no
 * navigator.
 */
const inFront = () => navigationRef.getCurrentRoute();

// In the first row the guest flag outweighs the card sign-in. The last sign-in runs for 300,000
// ms, five minutes, counted from when this table is built.
test.each([
  ["a guest", { isGuest: true, creditLoggedIn: true }, Routes.LoginContainer],
  ["a customer without the card sign-in", { isGuest: false }, Routes.LoginContainer],
  [
    "a holder who has signed in",
    { isGuest: false, creditLoggedIn: true, creditLoggedInUntil: Date.now() + 300_000 },
    Routes.Credit,
  ],
])("the card tab of %s", async (_who, flags, routeName) => {
  for (const [name, is] of Object.entries(flags)) {
    setAsyncStorageItem(AsyncStorageKeys[name as keyof typeof flags], is);
  }
  await open();
  await press(card);
  // An array given to `toMatchObject` must match in length too, so this also proves that the shop
  // is no longer beneath the splash screen.
  expect(navigationRef.getRootState()?.routes).toMatchObject([
    { name: Routes.Splash, params: { routeName } },
  ]);
});

// For a guest the press doesn't bring the favourites tab forward: the home screen stays where it
// was.
test.each([
  [true, Routes.Home],
  [false, Routes.FavoritesNavigation],
])("favourites while guest is %p: %s is in front", async (isGuest, name) => {
  setAsyncStorageItem(AsyncStorageKeys.isGuest, isGuest);
  await open();
  await press(favorites);
  expect(inFront()?.name).toBe(name);
});

test("a dot on the heart tells of favourites until their tab is in front", async () => {
  const ids = { customerId: "customer", wishlistId: "list" };
  for (const [name, id] of Object.entries(ids)) {
    setAsyncStorageItem(AsyncStorageKeys[name as keyof typeof ids], id);
  }
  const customerProductListItems = [{ id: "item", productId: "product" }];
  // The key is built from the same two ids that were just stored, so that the bar's query finds
  // the list put in the cache below.
  const key = wishlistKeys.createGetCustomerWishlistKey(ids);
  queryClient.setQueryData(key, { getCustomerWishlist: { id: "list", customerProductListItems } });
  await open();
  // Counts the drawn paths of the icon: two while heart and dot are shown, one when the dot has
  // gone.
  const shapes = () => favorites().querySelectorAll("path").length;
  expect(shapes()).toBe(2);
  await press(favorites);
  expect(shapes()).toBe(1);
});

test("without the store card its tab is missing; the bag never has one", async () => {
  await open({ ENABLE_CREDIT_SECTION: false });
  // `getAllByRole` follows document order, so this checks the sequence of the tabs as well as
  // which ones there are.
  expect(screen.getAllByRole("tab")).toEqual([home(), categories(), favorites()]);
});

test("the bar is out of reach while a product is in front", async () => {
  await open();
  // Looks among the ancestors, since `inert` is set on the bar around the tabs and not on each
  // tab.
  const isOutOfReach = () => !!home().closest("[inert]");
  const seen = [isOutOfReach()];
  for (const name of [Routes.PDP, Routes.Home]) {
    // `pop` makes the second round go back to the `Home` that lies below the product, where a
    // plain `navigate` would push another.
    await act(async () =>
      navigationRef.navigate(Routes.Main, {
        screen: Routes.HomeNavigation,
        params: { screen: name, pop: true },
      } as never),
    );
    seen.push(isOutOfReach());
  }
  expect(seen).toEqual([false, true, false]);
});

test("arrow keys move along the tabs, Space opens one", async () => {
  await open();
  home().focus();
  // Moves the focus to the next tab but leaves the route alone, as the two expectations below
  // show.
  fireEvent.keyDown(home(), { key: "ArrowRight" });
  expect(document.activeElement).toBe(categories());
  expect(inFront()?.name).toBe(Routes.Home);
  await act(async () => void fireEvent.keyDown(categories(), { key: " " }));
  expect(categories().getAttribute("aria-selected")).toBe("true");
  expect(inFront()?.name).toBe(Routes.CategoryNavigation);
});

test("the keyboard reaches the tabs from the bag too", async () => {
  await open();
  navigate(Routes.BagNavigation);
  // None of the four buttons is selected, so the first takes the `tabIndex` of 0 and the row can
  // still be entered.
  expect(screen.getAllByRole("tab").map(({ tabIndex }) => tabIndex)).toEqual([0, -1, -1, -1]);
});

// Sixteen presses in a row open the menu and fifteen don't. The last case goes beyond that number,
// so only the flag can be what holds the menu back.
test.each([
  ["opens it", true, 16, Routes.DeveloperMenu],
  ["one press too few", true, 15, Routes.Home],
  ["where it isn't allowed", false, 20, Routes.Home],
])("developer menu by presses on the home tab: %s", async (_case, SHOW_DEVELOPER_MENU, times, name) => {
  await open({ SHOW_DEVELOPER_MENU });
  // Without the restart these fifteen would count too, and the case with fifteen more would open
  // the menu at its first press.
  for (let i = 0; i < 15; i++) await press(home);
  await press(categories); // starts the count over
  for (let i = 0; i < times; i++) await press(home);
  expect(inFront()?.name).toBe(name);
});
