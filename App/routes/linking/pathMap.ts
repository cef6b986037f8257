/*
 * Tells React Navigation which path belongs to which screen, nested as the navigators are. The map
 * serves both directions: addresses are read into screens with it, and screens are written as
 * addresses. Product screens appear under several tabs, told apart by a prefix: `plp/1/Mujer`
 * opens in the home tab, `shop/plp/1/Mujer` in that of the categories. Parts with a colon become
 * params, here `categoryId` "1" and `title` "Mujer", and a question mark makes them optional. What
 * matches nothing else falls to `*`, by which `hasScreen` recognises a path that the app lacks.
 */
import { getRemoteConfig } from "@config/remoteConfig";
import type { LinkingOptions } from "@react-navigation/native";
import { Routes } from "../RootNavigation";

type PathMap = NonNullable<LinkingOptions<ReactNavigation.RootParamList>["config"]>;
/**
 * A plain string is a screen's path. A navigator without a `path` adds nothing to those inside it:
 * the bag is just `bag`, though it lies in a tab of the main screen. One with a path comes before
 * them, so `inbox` within `credit` is `credit/inbox`.
 */
type Screens = Record<string, string | { path?: string; initialRouteName?: string; screens?: Screens }>;

/** Its whole path, whatever holds the screen. */
const exact = (path: string) => ({ path, exact: true });

/** The screens about products, which links can open in several tabs. */
const getProductConfig = (prefix = "") => ({
  SearchResult: exact(`${prefix}search_result`),
  [Routes.Search]: exact(`${prefix}search/:deeplinkQuery?`),
  [Routes.PLP]: exact(`${prefix}plp/:categoryId/:title?`),
  [Routes.PDP]: exact(`${prefix}products/:productId`),
  [Routes.CategoryLandingScreen]: exact(`${prefix}clp/:categoryId/:title?`),
});

/** Some names stand for screens that aren't there: such a link opens the tab around them. */
const buildScreens = (): Screens => ({
  [Routes.Main]: {
    initialRouteName: Routes.HomeNavigation,
    screens: {
      [Routes.HomeNavigation]: {
        initialRouteName: Routes.Home,
        screens: { [Routes.Home]: "home", ...getProductConfig() },
      },
      [Routes.CategoryNavigation]: {
        initialRouteName: Routes.CategoryList,
        screens: {
          [Routes.CategoryList]: "shop",
          [Routes.CategoryDeepLinkScreen]: "shop/:categoryId/:subCategoryId?",
          [Routes.Shop]: "shop/shop",
          ...getProductConfig("shop/"),
        },
      },
      [Routes.BagNavigation]: { initialRouteName: Routes.Bag, screens: { [Routes.Bag]: "bag" } },
      [Routes.FavoritesNavigation]: {
        initialRouteName: Routes.Favorites,
        screens: { [Routes.Favorites]: "wishlist", ...getProductConfig("wishlist/") },
      },
      [Routes.AccountNavigation]: {
        initialRouteName: Routes.Account,
        screens: {
          [Routes.Account]: "myaccount",
          [Routes.Settings]: "settings",
          [Routes.StoreLocator]: "store_locator",
          ...getProductConfig("account/"),
        },
      },
    },
  },
  [Routes.Credit]: {
    path: "credit",
    initialRouteName: Routes.ResumeNavigation,
    screens: {
      [Routes.ResumeNavigation]: {
        initialRouteName: Routes.Resume,
        screens: {
          [Routes.Resume]: "resume",
          [Routes.Notifications]: "inbox",
          [Routes.InboxMessage]: "inboxMessage/:messageId",
        },
      },
      [Routes.PaymentsNavigation]: {
        initialRouteName: Routes.CreditPayments,
        screens: { [Routes.CreditPayments]: "paybill/:cardId?" },
      },
      [Routes.CreditMoreNavigation]: {
        initialRouteName: Routes.CreditMore,
        screens: { [Routes.CreditMore]: "more" },
      },
      [Routes.CreditAccountNavigation]: {
        initialRouteName: Routes.CreditAccount,
        screens: { [Routes.CreditAccount]: "account" },
      },
    },
  },
  [Routes.DeepLinkAction]: "action/:action",
  [Routes.CommonWebView]: "webview/:title?/:uri?",
  [Routes.RemoteWebView]: "content/:slug",
  [Routes.AddNewOrEditAddress]: "new_address",
  [Routes.Maps]: "maps",
  [Routes.PaymentMethodsWebView]: "payment_methods",
  [Routes.OrdersWebView]: "orders",
  [Routes.FAQs]: "faqs",
  [Routes.CustomerSupport]: "customer_support",
  [Routes.PersonalDetail]: "personal_detail",
  [Routes.Voucher]: "vouchers",
  [Routes.RecentlyViewed]: "recently_viewed",
  [Routes.Help]: "help",
  [getRemoteConfig().USE_WEBVIEW_ADDRESSES ? Routes.AddressBookWebView : Routes.AddressBook]: "my_addresses",
  [Routes.NotFoundScreen]: "*",
});

/**
 * Shared by all callers, so reading and writing addresses go by the same paths.
 */
let pathMap: PathMap | undefined;

/** Built with the first link, when the remote configuration is there, and kept from then on. */
export const getPathMap = () => {
  // `buildScreens` reads the remote configuration while it runs, so the first call settles which
  // address book `my_addresses` opens; a value that changes later has no effect until the app
  // starts anew. Calling this while modules load would settle it too early.
  pathMap ??= { initialRouteName: Routes.Main, screens: buildScreens() } as PathMap;
  return pathMap;
};
