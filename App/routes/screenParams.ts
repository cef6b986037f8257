/*
 * Maps each screen's name to the type of its params, and the other route types follow from that
 * map. The table in places.ts must have a row for every key, or it doesn't compile. From both
 * together routeParams.ts derives what each stack holds and the props of a screen, and openScreen
 * takes the params it asks for from here.
 */
import type { AddressCommand } from "@domain/addresses/addressForm";
import type { MergedCategory } from "@domain/category/MergedCategory";
import type { CustomerAddress, ShopStore } from "@domain/clients/ocapi.types";
import type { VisualSearchOffer } from "@domain/clients/SyteConnector";
import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import type {
  DebitCardSelection,
  PayableCard,
  PaymentAmountSelection,
  PaymentReceipt,
} from "@domain/credit/payment.types";
import type {
  AllProductFieldsFragment,
  CompleteAddMarvosaCardMutation,
} from "@domain/graphql/operations.generated";
import type { Routes } from "./names";

export type RouteName = (typeof Routes)[keyof typeof Routes];

/**
 * Carries the whole category, which a link's text can't bring; neither screen that uses it has
 * byAction in places.ts.
 */
type CategoryLevel = { title: string; categoryId: string; category: MergedCategory };
/**
 * The undefined is part of the alias, so both web view screens can be opened bare, and uri may be
 * missing even when params are there.
 */
type WebPage = { uri?: string; title?: string } | undefined;
/**
 * Position and Region name the same two numbers differently, so one can't stand in for the other:
 * MapDirection takes latitude and longitude, StoreLocationMap lat and lng.
 */
type Position = { latitude: number; longitude: number };
type Region = { lat: number; lng: number };
type CodeSent = { otpId?: string | null; phone?: string | null };
/**
 * The mutation's answer may be null, and NonNullable takes that away so that the type of its card
 * can be read.
 */
export type LinkedCard = NonNullable<CompleteAddMarvosaCardMutation["completeAddMarvosaCard"]>["card"];

/** What each screen is opened with. Links bring texts only, and may leave out what is optional. */
export type ScreenParams = {
  /**
   * Plain undefined means that the screen takes no params. A union with undefined makes them
   * optional, also in openScreen, while a type without it, such as that of PDP, demands them.
   */
  Home: undefined;
  Search: { keyword?: string; autoSearch?: boolean; deeplinkQuery?: string; initFocus?: boolean } | undefined;
  PLP:
    | {
        categoryId?: string;
        query?: string;
        title?: string;
        sortIdParams?: string;
        refinements?: { attributeId: string; value: string }[];
      }
    | undefined;
  PDP: { productId: string; mapToMaster?: boolean };
  SpecialSales: { promotions: NonNullable<AllProductFieldsFragment["promotions"]> };
  ImageSearchOverlay: undefined;
  ImageSearchResults: {
    type: "take-photo" | "selected" | "selected-cms";
    /** The picture itself as a data address, or where it stands. */
    imageBase64: string;
    offers: VisualSearchOffer[];
  };
  CategoryList: undefined;
  CategoryLevelTwo: CategoryLevel;
  CategoryLevelThree: CategoryLevel;
  CategoryLandingScreen: { categoryId: string; title?: string; isDeepLink?: boolean };
  CategoryDeepLinkScreen: { categoryId?: string; subCategoryId?: string } | undefined;
  Favorites: undefined;

  Bag: undefined;
  WebCheckout: undefined;
  Checkout: undefined;
  CheckoutConfirmation: undefined;
  SelectGift: { bonusDiscountLineItemId: string; appliedBonusProducts?: string[] };
  Orders: undefined;
  OrdersWebView: undefined;
  OrderDetails: { orderNumber: string };
  OrderTrackingWebView: { url: string };

  /**
   * For a guest on a customer's screen, openSignIn sets showLoginModal to true, so that the
   * account screen comes up with its sign-in open.
   */
  Account: { showLoginModal?: boolean } | undefined;
  PersonalDetail: { isCredit?: boolean; backRoute?: RouteName } | undefined;
  ChangePasswordModal: undefined;
  ChangePasswordWebView: { isCredit?: boolean; backRoute?: RouteName } | undefined;
  ForgotPassword: undefined;
  SubscriptionPreferences: undefined;
  AddressBook: undefined;
  AddressBookWebView: undefined;
  /**
   * The type field tells which callbacks exist: "addNew" has handleSubmit alone, "edit" has
   * handleEdit and handleRemove along with the address. Functions can't be written into an
   * address, and the row in places.ts has hasNoAddress. As a link can name the screen alone, it
   * must also cope with undefined.
   */
  [Routes.AddNewOrEditAddress]:
    | { type: "addNew"; handleSubmit: (address: AddressCommand) => unknown }
    | {
        type: "edit";
        address: CustomerAddress;
        handleEdit: (address: AddressCommand) => unknown;
        handleRemove: () => void;
      }
    | undefined;
  Maps: { region?: Region; addressType?: string } | undefined;
  PaymentOptions: undefined;
  PaymentMethodsWebView: undefined;
  Voucher: undefined;
  Settings: undefined;
  PushNotificationSettings: undefined;

  StoreLocator: { screen?: typeof Routes.StoreList } | undefined;
  StoreDetails: { store: ShopStore; isSetSearchFromLocation?: boolean } | undefined;
  StoreLocationMap: { region: Region; storeName: string };
  MapDirection: { origin: Position; destination: Position };
  Notifications: undefined;
  InboxMessage: { messageId: string; title?: string };
  Help: { asFAQs?: boolean } | undefined;
  HelpDetail: { remoteComponentPath: string; label: string };
  FAQs: undefined;
  FAQsWeb: undefined;
  CustomerSupport: undefined;
  CommonWebView: WebPage;
  CommonWebViewModal: WebPage;
  RemoteWebView: { slug: string; firebaseAnalyticsScreenName?: string };

  LoginContainer: undefined;
  Request: undefined;
  CardStatusWebView: undefined;
  AddNewCardModal: undefined;
  ConfirmPaymentOTP: CodeSent & {
    /** Of the card that will be linked. */
    cardNumber: string;
    /**
     * The new otpId and phone arrive through onSent, as the promise resolves to nothing. Either
     * may be null or absent.
     */
    onResend: (onSent: (sent: CodeSent) => void) => Promise<void>;
    onAddSuccessfully?: (added: { card: LinkedCard }) => void;
  };
  HelpAddCard: undefined;
  Resume: undefined;
  CreditMore: undefined;
  CreditAccount: { showLoginModal?: boolean } | undefined;
  Benefits: { cardFranchise?: string; backButtonText?: string } | undefined;
  BenefitsDetail: {
    /**
     * Fields other than these two are unknown and have to be narrowed before use.
     */
    data: { title: string; bannerLocation: string; [field: string]: unknown };
    backTitle?: string;
  };
  CreditPromotions: undefined;
  Insurance: undefined;
  CardAcceptanceLocations: undefined;
  CreditDetails: { card: MarvosaCard; secondaryCards: MarvosaCard[] };
  BlockCard: { card: MarvosaCard };
  SecondaryCards: { card?: MarvosaCard } | undefined;
  CardMovements: { card: MarvosaCard };
  CreditStatements: { card: MarvosaCard };
  PDFPreview: { uri: string; fileName: string };
  CreditPoints: { cardToken?: string } | undefined;
  CreditPointsDetails: { cardToken?: string } | undefined;
  CreditPayments: { cardId?: string; redirectToScreenName?: RouteName } | undefined;
  CreditPaymentDetail: { cardId?: string; payOtherCard?: boolean } | undefined;
  CreditPaymentWebView: {
    amount: PaymentAmountSelection;
    debitCard: DebitCardSelection;
    /** Absent when another's card is paid. */
    creditCard?: PayableCard;
    /**
     * Required in both cases, so its presence doesn't tell whose card is paid; creditCard does.
     */
    payForOtherCardNumber: string;
  };
  CreditPaymentsConfirmationSuccess: PaymentReceipt;

  /**
   * Every field is optional. switchWorld sets all four: for the shop, routeName is Routes.Main,
   * splashDuration 1000 and backgroundColor "white".
   */
  Splash:
    | { routeName?: RouteName; splashDuration?: number; backgroundColor?: string; message?: string }
    | undefined;
  DeepLinkAction: { action: string };
  NotFoundScreen: undefined;
  UpdateNotification: undefined;
  DeveloperMenu: undefined;
  RemoteConfig: undefined;
  DevelopmentConfig: undefined;
  LinkingSamples: undefined;
};
