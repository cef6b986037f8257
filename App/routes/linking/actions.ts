import { getRemoteConfig } from "@config/remoteConfig";
import { StackActions } from "@react-navigation/native";
import { Routes } from "../RootNavigation";
import { isForCardHolders } from "../session/cardScreens";
import { isSignedInToCard } from "../session/cardSignIn";
import { isUpdateKnown } from "../update/useNeedUpdate";

/** The names on the way to a screen: it alone when it covers the tabs, else its world, its tab and the screen. */
export type Place = readonly string[];

const HOME: Place = [Routes.Main, Routes.HomeNavigation, Routes.Home];

const inTabs: Record<string, Place> = {
  [Routes.Shop]: [Routes.Main, Routes.CategoryNavigation, Routes.CategoryList],
  [Routes.CategoryList]: [Routes.Main, Routes.CategoryNavigation, Routes.CategoryList],
  [Routes.Account]: [Routes.Main, Routes.AccountNavigation, Routes.Account],
  [Routes.StoreLocator]: [Routes.Main, Routes.AccountNavigation, Routes.StoreLocator],
  [Routes.Bag]: [Routes.Main, Routes.BagNavigation, Routes.Bag],
  [Routes.Checkout]: [Routes.Main, Routes.BagNavigation, Routes.WebCheckout],
  [Routes.CheckoutConfirmation]: [Routes.Main, Routes.BagNavigation, Routes.CheckoutConfirmation],
  [Routes.Favorites]: [Routes.Main, Routes.FavoritesNavigation, Routes.Favorites],
  [Routes.Home]: HOME,

  [Routes.Resume]: [Routes.Credit, Routes.ResumeNavigation, Routes.Resume],
  [Routes.CreditPoints]: [Routes.Credit, Routes.ResumeNavigation, Routes.CreditPoints],
  [Routes.CreditPayments]: [Routes.Credit, Routes.PaymentsNavigation, Routes.CreditPayments],
  [Routes.CreditMore]: [Routes.Credit, Routes.CreditMoreNavigation, Routes.CreditMore],
  [Routes.Notifications]: [Routes.Credit, Routes.CreditMoreNavigation, Routes.Notifications],
  [Routes.CardAcceptanceLocations]: [
    Routes.Credit,
    Routes.CreditMoreNavigation,
    Routes.CardAcceptanceLocations,
  ],
  [Routes.CreditAccount]: [Routes.Credit, Routes.CreditAccountNavigation, Routes.CreditAccount],
};

/** Those that need nothing to start from. */
const aboveTabs: string[] = [
  Routes.Credit,
  Routes.LoginContainer,
  Routes.AddNewCardModal,
  Routes.HelpAddCard,
  Routes.Request,
  Routes.CardStatusWebView,
  Routes.Benefits,
  Routes.CreditPromotions,
  Routes.Insurance,
  Routes.Orders,
  Routes.OrdersWebView,
  Routes.PersonalDetail,
  Routes.ChangePasswordModal,
  Routes.ChangePasswordWebView,
  Routes.ForgotPassword,
  Routes.SubscriptionPreferences,
  Routes.AddressBookWebView,
  Routes.AddNewOrEditAddress,
  Routes.PaymentOptions,
  Routes.PaymentMethodsWebView,
  Routes.Voucher,
  Routes.Settings,
  Routes.PushNotificationSettings,
  Routes.FAQs,
  Routes.FAQsWeb,
  Routes.Help,
  Routes.CustomerSupport,
  Routes.ImageSearchOverlay,
  Routes.UpdateNotification,
];

const forDevelopers: string[] = [
  Routes.DeveloperMenu,
  Routes.RemoteConfig,
  Routes.DevelopmentConfig,
  Routes.LinkingSamples,
];

const places = new Map<string, Place>([
  ...[...aboveTabs, ...forDevelopers].map((name) => [name, [name]] as const),
  ...Object.entries(inTabs),
]);

/** Where the action named after a route leads: home, when there is no such screen or it can't be opened alone. */
export function placeOfAction(action = ""): Place {
  const place = places.get(action);
  if (!place) return HOME;
  if (forDevelopers.includes(action) && !getRemoteConfig().SHOW_DEVELOPER_MENU) return HOME;
  if (action === Routes.UpdateNotification && !isUpdateKnown()) return HOME; // one found later shows by itself
  if (isForCardHolders(place[0]) && !isSignedInToCard()) return [Routes.LoginContainer];
  return place;
}

/** The action that leads to exactly this place. */
export const actionTo = (place: Place) => [...places].find(([, known]) => known.join() === place.join())?.[0];

/** Goes back to the place or, when it isn't below, puts it where the asking screen is. */
export function moveTo([world = Routes.Main, tab, screen]: Place) {
  // The tab's first screen lies below, so that there is a way back.
  const params = tab ? { screen: tab, params: { screen, initial: false } } : undefined;
  return StackActions.popTo(world, params);
}

export const goHome = () => moveTo(HOME);
