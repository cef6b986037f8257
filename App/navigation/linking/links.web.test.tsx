/*
 * Checks which screen addresses, actions and links in the app open, and which address the browser
 * shows for a screen. `openAt` sets the address, renders the primary stack with the app's own
 * `linking` and waits until the screens that merely pass a link on are gone. `placeInFront` then
 * writes the route names from the root to the front, such as `Main/BagNavigation/Bag`. Helpers and
 * tests share `navigationRef`, so what a test reads or changes through it is the navigation that
 * `openAt` rendered last.
 */
import "@locales/i18n";
import { SecureEntries, writeSecureEntry } from "@domain/checkout/secureEntries";
import { screenQueryKeys } from "@domain/content/screenSettings";
import { queryClient } from "@domain/queryClient";
import { remoteConfig } from "@platform/remoteConfig";
import {
  findFocusedRoute,
  NavigationContainer,
  type NavigationState,
  type PartialState,
} from "@react-navigation/native";
import { getCurrentTab } from "@routes/getCurrentTab";
import { linking } from "@routes/linking/linking";
import { openLink } from "@routes/linking/openAppLink";
import type { ScreenName } from "@routes/places";
import { navigationRef, Routes } from "@routes/RootNavigation";
import { VersionCheckKeys } from "@routes/update/useNeedUpdate";
import { AsyncStorageKeys, setAsyncStorageItem } from "@storage";
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { AppProviders } from "../../../scripts/jest/AppProviders";
import { navigate } from "../../../scripts/jest/navigate";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn as signInAsAna } from "../../../scripts/jest/signIn";
import { PrimaryStack } from "../stacks/PrimaryStack";

/**
 * A state made from an address may still be partial, without index or keys.
 */
type State = NavigationState | PartialState<NavigationState>;

const HOME = "Main/HomeNavigation/Home";
const LOGIN = "LoginContainer";

let sandbox: Sandbox;

async function signIn({ toCard }: { toCard: boolean }) {
  await signInAsAna(sandbox);
  setAsyncStorageItem(AsyncStorageKeys.creditLoggedIn, toCard);
  // The time lies ahead in both cases, so `creditLoggedIn` alone decides whether the card is open.
  setAsyncStorageItem(AsyncStorageKeys.creditLoggedInUntil, Date.now() + 300_000);
}

beforeAll(() => {
  sandbox = openSandbox();
  writeSecureEntry(SecureEntries.orderNumber, "00000001"); // its confirmation has something to show
});

/** The names from the root to the screen in front. */
function placeInFront(state: State | undefined = navigationRef.getRootState()): string {
  // A partial state can lack its index; the last route is then the one in front.
  const route = state?.routes[state.index ?? state.routes.length - 1];
  // Without a state the place is empty, which `openAt` takes as still on the way.
  if (!route) return "";
  return route.state ? `${route.name}/${placeInFront(route.state)}` : route.name;
}

/**
 * The params of the innermost route in front; undefined when it was opened without any.
 */
const paramsInFront = () => findFocusedRoute(navigationRef.getRootState() as State)?.params;

/** Starts the app at this address and tells where it ends. */
async function openAt(address: string) {
  // Has to come before the render, because the container reads the address when it starts.
  window.history.replaceState(null, "", address);
  render(
    <NavigationContainer ref={navigationRef} linking={linking}>
      <PrimaryStack />
    </NavigationContainer>,
    { wrapper: AppProviders },
  );
  // The first two names count only at the root, and the lone `$` matches an empty place.
  // `CategoryDeepLinkScreen` counts at the end, inside whichever tab it was opened.
  const isOnTheWay = /^(DeepLinkAction|NotFoundScreen|$)|CategoryDeepLinkScreen$/;
  // Asks every 2 ms instead of the default 50, which keeps this long table of starts quick.
  await waitFor(() => expect(placeInFront()).not.toMatch(isOnTheWay), { interval: 2 });
  return placeInFront();
}

/**
 * For screens that stand at the root, where the place is just the name: `alone("Help")` gives `{
 * Help: "Help" }`.
 */
const alone = (...names: string[]) => Object.fromEntries(names.map((name) => [name, name]));

/** All others lead home: they are navigators, exist nowhere, or are nothing without what they were opened with. */
const opened: Record<string, string | undefined> = {
  Shop: "Main/CategoryNavigation/CategoryList",
  CategoryList: "Main/CategoryNavigation/CategoryList",
  Account: "Main/AccountNavigation/Account",
  StoreLocator: "Main/AccountNavigation/StoreLocator",
  CheckoutConfirmation: "Main/BagNavigation/CheckoutConfirmation",
  Bag: "Main/BagNavigation/Bag",
  Checkout: "Main/BagNavigation/WebCheckout",
  Favorites: "Main/FavoritesNavigation/Favorites",
  Credit: "Credit/ResumeNavigation/Resume",
  Resume: "Credit/ResumeNavigation/Resume",
  CreditPoints: "Credit/ResumeNavigation/CreditPoints",
  CreditPayments: "Credit/Payments/CreditPayments",
  CreditMore: "Credit/CreditMoreNavigation/CreditMore",
  Notifications: "Credit/CreditMoreNavigation/Notifications",
  CardAcceptanceLocations: "Credit/CreditMoreNavigation/CardAcceptanceLocations",
  CreditAccount: "Credit/CreditAccountNavigation/CreditAccount",
  ...alone("LoginContainer", "HelpAddCard", "AddNewCardModal", "Request", "CardStatusWebView"),
  ...alone("Benefits", "CreditPromotions", "Insurance", "Help", "FAQs", "FAQsWeb", "CustomerSupport"),
  ...alone("Orders", "OrdersWebView", "PaymentOptions", "PaymentMethodsWebView", "Voucher"),
  ...alone("PersonalDetail", "AddressBookWebView", "ChangePasswordModal", "ChangePasswordWebView"),
  ...alone("ForgotPassword", "SubscriptionPreferences", "Settings", "PushNotificationSettings"),
  ...alone("ImageSearchOverlay", "AddNewOrEditAddressContainer"),
};

// Goes through all route names, so a new route whose action opens a screen needs its row in
// `opened`; without one it is expected to lead home.
test.each(Object.values(Routes))("the action %s opens its screen or leads home", async (name) => {
  await signIn({ toCard: true });
  expect(await openAt(`/action/${name}`)).toBe(opened[name] ?? HOME);
});

test.each(["Credit", "Resume", "Notifications", "AddNewCardModal", "HelpAddCard"])(
  "the action %s asks for the card sign-in first",
  async (name) => {
    signIn({ toCard: false });
    expect(await openAt(`/action/${name}`)).toBe(LOGIN);
  },
);

test("the notice of a new version opens when there is one", async () => {
  // Puts the answer of the version check into the cache. The action has no row in `opened`,
  // because it leads home without this.
  queryClient.setQueryData(VersionCheckKeys.needUpdate, { isNeeded: true });
  expect(await openAt("/action/UpdateNotification")).toBe("UpdateNotification");
});

test("the screens for developers open once their menu is on", async () => {
  // These screens, too, are missing from `opened`: their action leads home until this setting is
  // on.
  await remoteConfig.load({ SHOW_DEVELOPER_MENU: true }, 0);
  expect(await openAt("/action/DeveloperMenu")).toBe("DeveloperMenu");
});

test.each([
  ["WISH LIST", "Main/FavoritesNavigation/Favorites"],
  ["CONTENIDO QUE MUESTRA HTML DESDE SLUG", "RemoteWebView"],
  ["PESTAÑA DE REANUDAR EN EL CRÉDITO LOGIN", "Credit/ResumeNavigation/Resume"],
])("a browser, too, follows the sample link %s", async (name, place) => {
  await signIn({ toCard: true });
  await remoteConfig.load({ SHOW_DEVELOPER_MENU: true }, 0);
  await openAt("/action/LinkingSamples");
  // The name has to stand at the start and be followed by a colon, so a row that merely mentions
  // it isn't tapped.
  fireEvent.click(await screen.findByText(new RegExp(`^${name}: `)));
  await waitFor(() => expect(placeInFront()).toBe(place));
});

/**
 * The title holds a percent sign, a slash and an ñ, which would come out changed if it were
 * escaped or unescaped once too often on its way to the params.
 */
const redirects = {
  "https://tienda.test/mujer/vestidos": { categoryId: "12", level: 2, title: "50% A/B ñ" },
};

const addresses: [address: string, place: string, params?: object][] = [
  ["/", HOME],
  ["/home/banner_override/time/77", HOME],
  ["/search/zapatos%20rojos", "Main/HomeNavigation/PLP", { query: "zapatos rojos" }],
  ["/plp/12/Vestidos", "Main/HomeNavigation/PLP", { categoryId: "12", title: "Vestidos" }],
  ["/plp/12/50%%20off", "Main/HomeNavigation/PLP", { categoryId: "12", title: "50% off" }],
  ["/plp/12/50%de%20descuento%C3%A1", "Main/HomeNavigation/PLP", { title: "50%de descuentoá" }],
  ["/mujer/vestidos/", "Main/HomeNavigation/PLP", { categoryId: "12", title: "50% A/B ñ" }],
  ["/mujer/zapatos", HOME],
  ["/mujer/vestidos/p/vestido-1090000010.html", "Main/HomeNavigation/PDP", { productId: "1090000010" }],
  ["/clp/12", "Main/HomeNavigation/CategoryLandingScreen", { categoryId: "12" }],
  ["/shop", "Main/CategoryNavigation/CategoryList"],
  ["/shop/mujer", "Main/CategoryNavigation/CategoryLevelTwo", { categoryId: "mujer" }],
  ["/shop/shop", "Main/CategoryNavigation/CategoryList"],
  ["/shop/products/1090000010", "Main/CategoryNavigation/PDP", { productId: "1090000010" }],
  ["/bolsa?x=1", "Main/BagNavigation/Bag"],
  ["/wishlist", "Main/FavoritesNavigation/Favorites"],
  ["/wishlist/plp/12", "Main/FavoritesNavigation/PLP", { categoryId: "12" }],
  ["/settings", "Main/AccountNavigation/Account"],
  ["/store_locator", "Main/AccountNavigation/StoreLocator"],
  ["/credit/resume", "Credit/ResumeNavigation/Resume"],
  ["/credit/inboxMessage/7", "Credit/ResumeNavigation/InboxMessage", { messageId: "7" }],
  ["/credit/paybill/sc-vanta-4417", "Credit/Payments/CreditPaymentDetail", { cardId: "sc-vanta-4417" }],
  ["/content/privacy", "RemoteWebView", { slug: "privacy" }],
  [
    "/webview/Ayuda/tienda.test/a/b?c=d",
    "CommonWebView",
    { title: "Ayuda", uri: "https://tienda.test/a/b?c=d" },
  ],
  ["/webview/Ayuda/http:/tienda.test/a", "CommonWebView", { title: "Ayuda", uri: "http://tienda.test/a" }],
  ["/webview/Ayuda/tienda.test%2Fa", "CommonWebView", { title: "Ayuda", uri: "tienda.test/a" }],
  ["/direcciones", "AddressBook"],
  ["/new_address", "AddNewOrEditAddressContainer"],
  ["/maps", HOME],
  ["/bolsa/x", HOME],
  ["/100%", HOME],
];

test.each(addresses)("the address %s opens %s", async (address, place, params = {}) => {
  await signIn({ toCard: true });
  const value = JSON.stringify(redirects);
  // The redirects come as JSON text inside a screen's settings. They have to be in the cache
  // before the start, since the address is resolved with them.
  queryClient.setQueryData(screenQueryKeys.getScreen("Redirects"), { config: { categories: { value } } });
  expect(await openAt(address)).toBe(place);
  // Compares only the params that the row names; others may be there too.
  expect(paramsInFront() ?? {}).toMatchObject(params);
});

/**
 * The queries use names that the navigator itself understands, such as `screen` and `params`, or
 * that are params of the screen. The path wins: `/content/privacy?slug=terms` still shows
 * `privacy`.
 */
const withQueries: typeof addresses = [
  ["/credit/paybill?redirectToScreenName=DeveloperMenu&cardId=7", "Credit/Payments/CreditPayments"],
  ["/credit?screen=Payments&params=a&state=b&initial=", "Credit/ResumeNavigation/Resume"],
  ["/store_locator?screen=StoreList", "Main/AccountNavigation/StoreLocator"],
  ["/content/privacy?slug=terms&params=a", "RemoteWebView", { slug: "privacy" }],
  ["/action/Orders?action=DeveloperMenu", "Orders"],
];

test.each(withQueries)("the query of %s sets nothing", async (address, place, params = {}) => {
  await signIn({ toCard: true });
  expect(await openAt(address)).toBe(place);
  // Unlike the looser comparison above, this fails on a single param too many.
  expect(paramsInFront() ?? {}).toEqual(params);
});

test.each([Routes.NotFoundScreen, Routes.DeepLinkAction])(
  "%s leaves nothing of itself, also over the store card alone",
  async (name) => {
    signIn({ toCard: true });
    await openAt("/credit/more");
    const worlds = () => navigationRef.getRootState()?.routes.map((route) => route.name);

    navigate(name);
    // The start had laid Credit over Main. Going home takes away both Credit and the screen that
    // passed the link on.
    await waitFor(() => expect(worlds()).toEqual(["Main"]));
    expect(placeInFront()).toBe(HOME);

    // Now there is no Main to go back to, so it has to be opened above Credit, which stays.
    act(() => navigationRef.resetRoot({ routes: [{ name: "Credit" }] }));
    navigate(name);
    await waitFor(() => expect(worlds()).toEqual(["Credit", "Main"]));
  },
);

// `Resume` has a row in `opened`; `SpecialSales` has none, so it leads home here just as its
// action does.
test.each([
  [Routes.Resume, "Credit/ResumeNavigation/Resume"],
  [Routes.SpecialSales, HOME],
])("the payments pass on to %s only as an action would", async (redirectToScreenName, place) => {
  await signIn({ toCard: true });
  await openAt("/credit/more");
  // One `screen` for each level: Credit opens its payments, and those open `CreditPayments`, which
  // gets the name to pass on to.
  const params = { screen: Routes.CreditPayments, params: { redirectToScreenName } };
  navigate(Routes.Credit, { screen: Routes.PaymentsNavigation, params });
  await waitFor(() => expect(placeInFront()).toBe(place));
});

// The link's screen opens in the tab in front where that has one, as the first three rows show.
// From the account the message opens at the root instead, and so does the product list from the
// card section.
test.each([
  ["/shop", "plp/12/Hogar", "Main/CategoryNavigation/PLP"],
  ["/wishlist", "clp/12", "Main/FavoritesNavigation/CategoryLandingScreen"],
  ["/bag", "products/1090000010", "Main/BagNavigation/PDP"],
  ["/myaccount", "credit/inboxMessage/7", "InboxMessage"],
  ["/credit/more", "credit/inbox", "Credit/CreditMoreNavigation/Notifications"],
  ["/credit/more", "plp/12/Hogar", "PLP"],
])("from %s, the link %s opens above what is in front, and back leads there", async (from, link, place) => {
  // Only starts in the card section have a card session, so the message opened from the account
  // has to do without one.
  await signIn({ toCard: from.startsWith("/credit") });
  const origin = await openAt(from);
  act(() => openLink(link));
  await waitFor(() => expect(placeInFront()).toBe(place));
  // Leads to the origin only if the link was laid above it and replaced nothing.
  act(() => navigationRef.goBack());
  expect(placeInFront()).toBe(origin);
});

// Here the link's screen lies below already. Going back to it would close the one above, so a
// second copy has to open on top.
test.each([
  ["/clp/12", "Main/HomeNavigation/PDP", "Main/HomeNavigation/CategoryLandingScreen"],
  ["/customer_support", Routes.AddNewOrEditAddress, Routes.CustomerSupport],
])("the link %s closes nothing when its screen is below %s", async (link, above, place) => {
  signIn({ toCard: false });
  await openAt(link);
  // Takes the last name of the place: `Main/HomeNavigation/PDP` gives `PDP`. Without a slash
  // `lastIndexOf` gives -1, so the slice starts at 0 and keeps the whole name.
  navigate(above.slice(above.lastIndexOf("/") + 1) as ScreenName, { productId: "1090000010" });
  expect(placeInFront()).toBe(above);
  act(() => openLink(link));
  expect(placeInFront()).toBe(place);
  act(() => navigationRef.goBack());
  expect(placeInFront()).toBe(above);
});

test.each(["/", "/shop", "/wishlist", "/myaccount", "/bag"])(
  "from a product that was opened at %s, the search opens in the same tab",
  async (from) => {
    // Nothing is rendered yet, and the answer is still a tab, not undefined.
    expect(getCurrentTab()).toBe(Routes.Home);
    // `Main/BagNavigation/Bag` gives `Main` and `BagNavigation`; the search has to open under
    // these two.
    const [world, tab] = (await openAt(from)).split("/");
    expect(getCurrentTab()).toBe(tab);
    navigate(Routes.PDP, { productId: "1090000010" });
    // The covered screen stays in the document and may have a search button of its own; the last
    // one belongs to the product on top.
    fireEvent.click(screen.getAllByTestId("header_search").at(-1) as HTMLElement);
    expect(placeInFront()).toBe(`${world}/${tab}/Search`);
  },
);

/**
 * Stands in the params of the category screens. Its `parentId` is where the 12 in `/shop/12/3`
 * comes from.
 */
const category = { parentId: "12", categories: [] };

// The address shows only what a link could bring back: sorting, refinements and whole objects are
// left out, and a title is escaped, `A/B` as `A%2FB`. Some screens show no address of their own
// and keep the one below, as the order's details keep `/action/Orders`. The web view's `uri` and
// the card's id don't appear either.
test.each([
  ["/", Routes.PLP, { query: "vestido", sortIdParams: "price" }, "/search/vestido"],
  ["/", Routes.PLP, { categoryId: "12", title: "A/B", refinements: [] }, "/plp/12/A%2FB"],
  ["/bag", Routes.PDP, { productId: "1090000010", mapToMaster: true }, "/products/1090000010"],
  ["/shop", Routes.CategoryLevelTwo, { categoryId: "12", title: "Mujer", category }, "/shop/12"],
  ["/shop", Routes.CategoryLevelThree, { categoryId: "3", category }, "/shop/12/3"],
  ["/bag", Routes.WebCheckout, undefined, "/action/Checkout"],
  ["/action/Orders", Routes.OrderDetails, { orderNumber: "M-1" }, "/action/Orders"],
  ["/myaccount", Routes.PersonalDetail, { isCredit: true }, "/personal_detail"],
  ["/myaccount", Routes.AddNewOrEditAddress, { type: "edit", address: { phone: "55" } }, "/myaccount"],
  ["/bag", Routes.CommonWebView, { uri: "https://tienda.test?token=1" }, "/bag"],
  [
    "/credit/paybill/sc-vanta-4417",
    Routes.CreditPaymentDetail,
    { cardId: "sc-vanta-4417" },
    "/credit/paybill",
  ],
  ["/credit/resume", Routes.CardMovements, { card: { cardNumber: "4111" } }, "/credit/resume"],
  ["/credit/more", Routes.Help, undefined, "/credit/more"],
])("from %s, %s with %j shows as %s", async (from, name, params, address) => {
  await signIn({ toCard: true });
  await openAt(from);
  navigate(name, params);
  // Only the last name counts, since the same screen can open in different tabs or at the root.
  await waitFor(() => expect(placeInFront()).toMatch(new RegExp(`${name}$`)));
  // The browser's address follows the navigation a little later, hence a wait of its own. The
  // query is compared too, so params that slip into it fail the test.
  await waitFor(() => expect(location.pathname + location.search).toBe(address));
});
