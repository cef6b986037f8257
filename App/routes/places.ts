import { Routes } from "./names";
import type { ScreenParams } from "./screenParams";

export type ScreenName = keyof ScreenParams;

const { Main, Credit } = Routes;

/** Each stack, with the world and the tab that hold it. What stands in the root stack covers the tabs. */
export const stacks = {
  root: [],

  home: [Main, Routes.HomeNavigation],
  categories: [Main, Routes.CategoryNavigation],
  favorites: [Main, Routes.FavoritesNavigation],
  account: [Main, Routes.AccountNavigation],
  bag: [Main, Routes.BagNavigation],

  summary: [Credit, Routes.ResumeNavigation],
  payments: [Credit, Routes.PaymentsNavigation],
  more: [Credit, Routes.CreditMoreNavigation],
  cardAccount: [Credit, Routes.CreditAccountNavigation],
} as const;

export type StackName = keyof typeof stacks;

type Place = {
  /** The stacks that hold the screen. It opens in that of the screen that asks, else in the root's, else in the first. */
  in: readonly [StackName, ...StackName[]];
  /** A link can name it alone: "action/Orders". */
  byAction?: true;
  /** So can one of the developer menu, where that is allowed. */
  forDevelopers?: true;
  /** The tab bar slides away in front of it. */
  hidesTabs?: true;
  /** Money moves there or something is written: nothing interrupts it, not even below other screens. */
  holdsWork?: true;
  /** A guest is led to the sign-in in its place. */
  forCustomers?: true;
  /** It covers the tabs of the store card, and is nothing for others. */
  forCardHolders?: true;
  /** The store-card session ends there when nobody touches it. On others, such as movements, one may read on. */
  endsWithCard?: true;
  /** A reload shall not lead there: it is nothing without the params that don't show, or is done with. */
  hasNoAddress?: true;
};

const root = { in: ["root"] } as const;
const ofCustomer = { ...root, forCustomers: true } as const;
const anywhereInShop = ["root", "home", "categories", "favorites", "account", "bag"] as const;
const anywhereInCard = ["root", "summary", "payments", "more"] as const;

/** Where each screen stands, and what it is. The stacks, their types and all lists of screens follow from here. */
export const places = {
  Home: { in: ["home"], byAction: true },
  Search: { in: anywhereInShop },
  PLP: { in: anywhereInShop },
  PDP: { in: anywhereInShop, hidesTabs: true },
  CategoryLandingScreen: { in: anywhereInShop },
  ImageSearchOverlay: { in: anywhereInShop, byAction: true, hidesTabs: true },
  ImageSearchResults: { in: anywhereInShop },
  SpecialSales: root,
  CategoryList: { in: ["categories"], byAction: true },
  CategoryLevelTwo: { in: ["categories"] },
  CategoryLevelThree: { in: ["categories"] },
  CategoryDeepLinkScreen: { in: ["categories"] },
  Favorites: { in: ["favorites"], byAction: true },

  Bag: { in: ["bag"], byAction: true },
  SelectGift: root,
  WebCheckout: { in: ["bag"], hidesTabs: true, holdsWork: true },
  Checkout: { in: ["bag"] },
  CheckoutConfirmation: { in: ["bag"], byAction: true },
  Orders: { ...ofCustomer, byAction: true },
  OrdersWebView: { ...ofCustomer, byAction: true },
  OrderDetails: root,
  OrderTrackingWebView: root,

  Account: { in: ["account"], byAction: true },
  PersonalDetail: { ...ofCustomer, byAction: true, holdsWork: true },
  ChangePasswordModal: { ...ofCustomer, byAction: true, holdsWork: true },
  ChangePasswordWebView: { ...ofCustomer, byAction: true, holdsWork: true },
  ForgotPassword: { ...root, byAction: true, holdsWork: true },
  SubscriptionPreferences: { ...ofCustomer, byAction: true, holdsWork: true },
  AddressBook: ofCustomer,
  AddressBookWebView: { ...ofCustomer, byAction: true, holdsWork: true },
  [Routes.AddNewOrEditAddress]: { ...ofCustomer, byAction: true, holdsWork: true, hasNoAddress: true },
  Maps: { ...root, hasNoAddress: true },
  PaymentOptions: { ...ofCustomer, byAction: true },
  PaymentMethodsWebView: { ...ofCustomer, byAction: true, holdsWork: true },
  Voucher: { ...root, byAction: true },
  Settings: { ...root, byAction: true },
  PushNotificationSettings: { ...root, byAction: true },

  StoreLocator: { in: ["account"], byAction: true },
  StoreDetails: root,
  StoreLocationMap: root,
  MapDirection: root,

  Notifications: { in: anywhereInCard },
  InboxMessage: { in: ["root", "summary"] },
  Help: { in: anywhereInCard, byAction: true },
  HelpDetail: { in: anywhereInCard },
  FAQs: { ...root, byAction: true },
  FAQsWeb: { ...root, byAction: true },
  CustomerSupport: { ...root, byAction: true, holdsWork: true },
  // Among its pages is the one that deletes the account, and whatever else links open.
  CommonWebView: { ...root, holdsWork: true, hasNoAddress: true },
  CommonWebViewModal: root,
  RemoteWebView: root,

  LoginContainer: { ...root, byAction: true },
  Request: { ...root, byAction: true, holdsWork: true },
  CardStatusWebView: { ...root, byAction: true, holdsWork: true },
  AddNewCardModal: { ...root, byAction: true, holdsWork: true, forCardHolders: true },
  ConfirmPaymentOTP: { ...root, holdsWork: true, forCardHolders: true },
  HelpAddCard: { ...root, byAction: true, forCardHolders: true },
  PDFPreview: { ...root, forCardHolders: true },

  Resume: { in: ["summary"], byAction: true, endsWithCard: true },
  CreditDetails: { in: ["summary"], endsWithCard: true },
  BlockCard: { in: ["summary"], holdsWork: true },
  SecondaryCards: { in: ["summary"] },
  CardMovements: { in: ["summary"] },
  CreditStatements: { in: ["summary"] },
  CreditPoints: { in: ["summary"], byAction: true, endsWithCard: true },
  CreditPointsDetails: { in: ["summary"], endsWithCard: true },
  CreditPayments: { in: ["payments"], byAction: true, endsWithCard: true },
  CreditPaymentDetail: { in: ["payments"], hidesTabs: true, holdsWork: true, endsWithCard: true },
  CreditPaymentsConfirmationSuccess: { in: ["payments"], hidesTabs: true, holdsWork: true }, // shown only once
  CreditPaymentWebView: { in: ["payments"], hidesTabs: true, holdsWork: true },
  CreditMore: { in: ["more"], byAction: true, endsWithCard: true },
  CardAcceptanceLocations: { in: ["more"], byAction: true },
  CreditAccount: { in: ["cardAccount"], byAction: true, endsWithCard: true },
  Benefits: { in: ["root", "summary", "more"], byAction: true, endsWithCard: true },
  BenefitsDetail: { in: ["root", "summary"] },
  CreditPromotions: { in: ["root", "summary", "more"], byAction: true, endsWithCard: true },
  Insurance: { in: ["root", "summary", "more"], byAction: true, endsWithCard: true },

  Splash: root,
  DeepLinkAction: root,
  NotFoundScreen: { ...root, hasNoAddress: true },
  UpdateNotification: { ...root, byAction: true, hasNoAddress: true },
  DeveloperMenu: { ...root, forDevelopers: true },
  RemoteConfig: { ...root, forDevelopers: true },
  DevelopmentConfig: { ...root, forDevelopers: true },
  LinkingSamples: { ...root, forDevelopers: true },
} as const satisfies Record<ScreenName, Place>;

export type Places = typeof places;

const rows: Partial<Record<string, Place>> = places;

/** What the table says of a route. Nothing, when it holds others or exists nowhere. */
export const placeOf = (route = "") => rows[route];

/** The names on the way to a screen: its world, its tab and itself, or itself alone where it covers the tabs. */
export const wayTo = (screen: ScreenName) => [...stacks[places[screen].in[0]], screen];

export const screensWith = (...traits: Exclude<keyof Place, "in">[]) =>
  (Object.keys(places) as ScreenName[]).filter((name) => traits.some((trait) => rows[name]?.[trait]));
