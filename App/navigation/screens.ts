/*
 * Gathers the app's screen components in one table of functions, so that the navigation can ask
 * for a screen by name and receive its component only when it needs it. `screenLoader.ts` imports
 * the table directly and passes an entry on as it stands, while `screenLoader.web.ts` fetches this
 * module with a dynamic import and looks the name up at each call. Both derive their `Screens`
 * type from the table, so a name that is no key here doesn't compile. In a browser the dynamic
 * import keeps these screens out of the app's own script: a static import of a value from here in
 * code that runs at the start would pull them in with it.
 */
import { DevelopmentConfigContainer } from "@developer/configuration/DevelopmentConfigContainer";
import { RemoteConfigContainer } from "@developer/configuration/RemoteConfigContainer";
import { LinkingSamplesContainer } from "@developer/linkingSamples/LinkingSamplesContainer";
import { DeveloperMenuContainer } from "@developer/menu/DeveloperMenuContainer";
import { AccountContainer } from "@screens/Account/AccountContainer";
import { AddNewCreditCardContainer } from "@screens/AddNewCreditCard/AddNewCreditCardContainer";
import { AddNewOrEditAddressContainer } from "@screens/AddNewOrEditAddress/AddNewOrEditAddressContainer";
import { AddressBookContainer } from "@screens/AddressBook/AddressBookContainer";
import { AddressBookWebView } from "@screens/AddressBook/AddressBookWebView";
import { BagContainer } from "@screens/Bag/BagContainer";
import { BenefitsContainer } from "@screens/Benefits/BenefitsContainer";
import { DetailContainer } from "@screens/Benefits/DetailContainer";
import { BlockCardContainer } from "@screens/BlockCard/BlockCardContainer";
import { CardMovements } from "@screens/CardMovements/CardMovements";
import { CardAcceptanceLocationsContainer } from "@screens/CardPages/CardAcceptanceLocationsContainer";
import { InsurancesContainer } from "@screens/CardPages/InsurancesContainer";
import { CardStatusContainer, RequestContainer } from "@screens/CardPages/issuerPages";
import { CategoryDeepLinkScreen } from "@screens/Category/CategoryDeepLinkScreen";
import { CategoryLandingScreen } from "@screens/Category/CategoryLandingScreen";
import { CategoryLevelThree } from "@screens/Category/CategoryLevelThree";
import { CategoryLevelTwo } from "@screens/Category/CategoryLevelTwo";
import { CategoryList } from "@screens/Category/CategoryList";
import { ChangePasswordContainer } from "@screens/ChangePassword/ChangePasswordContainer";
import { ChangePasswordWebView } from "@screens/ChangePassword/ChangePasswordWebView";
import { CheckoutContainer } from "@screens/Checkout/CheckoutContainer";
import { CheckoutConfirmationContainer } from "@screens/CheckoutConfirmation/CheckoutConfirmationContainer";
import { ConfirmPaymentOTP } from "@screens/ConfirmPaymentOTP/ConfirmPaymentOTP";
import { CreditDetailsContainer } from "@screens/CreditDetails/CreditDetailsContainer";
import { CreditLoginContainer } from "@screens/CreditLogin/CreditLoginContainer";
import { CreditPaymentDetailContainer } from "@screens/CreditPayments/CreditPaymentDetailContainer";
import { CreditPaymentsConfirmationSuccessContainer } from "@screens/CreditPayments/CreditPaymentsConfirmationSuccessContainer";
import { CreditPaymentsContainer } from "@screens/CreditPayments/CreditPaymentsContainer";
import { CreditPaymentWebViewContainer } from "@screens/CreditPayments/CreditPaymentWebViewContainer";
import { PointsContainer } from "@screens/CreditPoints/PointsContainer";
import { PointsDetailsContainer } from "@screens/CreditPoints/PointsDetailsContainer";
import { CreditPromotionsContainer } from "@screens/CreditPromotions/CreditPromotionsContainer";
import { CreditStatementsContainer } from "@screens/CreditStatements/CreditStatementsContainer";
import { CustomerSupportContainer } from "@screens/CustomerSupport/CustomerSupportContainer";
import { FAQs } from "@screens/FAQs/FAQs";
import { FAQsWeb } from "@screens/FAQs/FAQsWeb";
import { FavoritesContainer } from "@screens/Favorites/FavoritesContainer";
import { ForgotPasswordContainer } from "@screens/ForgotPassword/ForgotPasswordContainer";
import { HelpContainer } from "@screens/Help/HelpContainer";
import { HelpDetailContainer } from "@screens/Help/HelpDetailContainer";
import { HelpAddCardContainer } from "@screens/HelpAddCard/HelpAddCardContainer";
import { ImageSearchOverlayContainer } from "@screens/ImageSearch/ImageSearchOverlayContainer";
import { ImageSearchResultsContainer } from "@screens/ImageSearchResults/ImageSearchResultsContainer";
import { InboxMessageContainer } from "@screens/InboxMessage/InboxMessageContainer";
import { MapDirectionContainer } from "@screens/MapDirection/MapDirectionContainer";
import { MapContainer } from "@screens/Maps/MapContainer";
import { MoreOptionsContainer } from "@screens/MoreOptions/MoreOptionsContainer";
import { NotificationsContainer } from "@screens/Notifications/NotificationsContainer";
import { OrderDetailsContainer } from "@screens/OrderDetails/OrderDetailsContainer";
import { OrdersContainer } from "@screens/Orders/OrdersContainer";
import { OrdersWebView } from "@screens/Orders/OrdersWebView";
import { OrderTrackingWebView } from "@screens/OrderTracking/OrderTrackingWebView";
import { PaymentMethodsWebView } from "@screens/PaymentOptions/PaymentMethodsWebView";
import { PaymentOptionsContainer } from "@screens/PaymentOptions/PaymentOptionsContainer";
import { PDFPreviewContainer } from "@screens/PDFPreview/PDFPreviewContainer";
import { PDPContainer } from "@screens/PDP/PDPContainer";
import { PersonalDetailContainer } from "@screens/PersonalDetail/PersonalDetailContainer";
import { PLPContainer } from "@screens/PLP/PLPContainer";
import { RemoteWebViewContainer } from "@screens/RemoteWebView/RemoteWebViewContainer";
import { ResumeContainer } from "@screens/Resume/ResumeContainer";
import { SearchContainer } from "@screens/Search/SearchContainer";
import { SecondaryCardsContainer } from "@screens/SecondaryCards/SecondaryCardsContainer";
import { SelectGiftContainer } from "@screens/SelectGift/SelectGiftContainer";
import { PushNotificationSettingsContainer } from "@screens/Settings/PushNotificationSettingsContainer";
import { SettingsContainer } from "@screens/Settings/SettingsContainer";
import { SpecialSalesContainer } from "@screens/SpecialSales/SpecialSalesContainer";
import { SplashScreen } from "@screens/Splash/SplashScreen";
import { StoreDetailsContainer } from "@screens/StoreDetails/StoreDetailsContainer";
import { StoreLocatorMapContainer } from "@screens/StoreLocationMap/StoreLocatorMapContainer";
import { StoreLocatorContainer } from "@screens/StoreLocator/StoreLocatorContainer";
import { SubscriptionPreferences } from "@screens/SubscriptionPreferences/SubscriptionPreferences";
import { UpdateNotificationContainer } from "@screens/UpdateNotification/UpdateNotificationContainer";
import { VoucherContainer } from "@screens/Voucher/VoucherContainer";
import { WebCheckoutContainer } from "@screens/WebCheckout/WebCheckoutContainer";
import { WebViewContainer } from "@screens/WebViewContainer/WebViewContainer";

/** All screens but home. The code of each loads when it is first opened. */
export const screens = {
  // The arrow puts off reading the imported name until somebody calls it. Written as
  // `AccountContainer: AccountContainer`, the entry would read it while the table is being built:
  // a bundler that evaluates an import at its first use would then have to run the screen's module
  // at the start, and in a circle of imports the value might not be there yet.
  AccountContainer: () => AccountContainer,
  // An entry must give the same component at each call, as these do by returning the import
  // itself. React Navigation may call `getComponent` again whenever it draws the screen, and a
  // component made inside the arrow, such as a wrapper, would be a new type to React each time:
  // the screen would be mounted anew and lose its state.
  AddNewCreditCardContainer: () => AddNewCreditCardContainer,
  AddNewOrEditAddressContainer: () => AddNewOrEditAddressContainer,
  AddressBookContainer: () => AddressBookContainer,
  // A container and a web view of the same section are separate entries. The table doesn't choose
  // between them: whoever passes the name to `screen` does.
  AddressBookWebView: () => AddressBookWebView,
  BagContainer: () => BagContainer,
  BenefitsContainer: () => BenefitsContainer,
  BlockCardContainer: () => BlockCardContainer,
  CardAcceptanceLocationsContainer: () => CardAcceptanceLocationsContainer,
  CardMovements: () => CardMovements,
  // Comes from the same module as `RequestContainer`, so opening either of the two runs the code
  // of both.
  CardStatusContainer: () => CardStatusContainer,
  // Having the category screens at hand isn't enough to start at a category address in a browser:
  // there `useBrowserLinks` also waits for the redirects, even when `areScreensHere` already says
  // true.
  CategoryDeepLinkScreen: () => CategoryDeepLinkScreen,
  CategoryLandingScreen: () => CategoryLandingScreen,
  CategoryLevelThree: () => CategoryLevelThree,
  CategoryLevelTwo: () => CategoryLevelTwo,
  CategoryList: () => CategoryList,
  ChangePasswordContainer: () => ChangePasswordContainer,
  ChangePasswordWebView: () => ChangePasswordWebView,
  CheckoutConfirmationContainer: () => CheckoutConfirmationContainer,
  CheckoutContainer: () => CheckoutContainer,
  ConfirmPaymentOTP: () => ConfirmPaymentOTP,
  CreditDetailsContainer: () => CreditDetailsContainer,
  CreditLoginContainer: () => CreditLoginContainer,
  CreditPaymentDetailContainer: () => CreditPaymentDetailContainer,
  // The keys are sorted by character code, with capitals before small letters.
  // `CreditPaymentWebViewContainer` therefore stands before `CreditPaymentsContainer`, since "W"
  // is 87 and "s" is 115, and `PLPContainer` before `PaymentMethodsWebView`. The order has no
  // effect when the app runs, because entries are looked up by key.
  CreditPaymentWebViewContainer: () => CreditPaymentWebViewContainer,
  CreditPaymentsConfirmationSuccessContainer: () => CreditPaymentsConfirmationSuccessContainer,
  CreditPaymentsContainer: () => CreditPaymentsContainer,
  CreditPromotionsContainer: () => CreditPromotionsContainer,
  CreditStatementsContainer: () => CreditStatementsContainer,
  CustomerSupportContainer: () => CustomerSupportContainer,
  // This is the detail page of the benefits, though its name doesn't say so; that of the help
  // section is `HelpDetailContainer`. The keys of all folders share this one table, so a second
  // component called `DetailContainer` would need another key: TypeScript rejects an object
  // literal that has the same key twice.
  DetailContainer: () => DetailContainer,
  DeveloperMenuContainer: () => DeveloperMenuContainer,
  DevelopmentConfigContainer: () => DevelopmentConfigContainer,
  FAQs: () => FAQs,
  FAQsWeb: () => FAQsWeb,
  FavoritesContainer: () => FavoritesContainer,
  ForgotPasswordContainer: () => ForgotPasswordContainer,
  HelpAddCardContainer: () => HelpAddCardContainer,
  HelpContainer: () => HelpContainer,
  HelpDetailContainer: () => HelpDetailContainer,
  ImageSearchOverlayContainer: () => ImageSearchOverlayContainer,
  ImageSearchResultsContainer: () => ImageSearchResultsContainer,
  InboxMessageContainer: () => InboxMessageContainer,
  InsurancesContainer: () => InsurancesContainer,
  LinkingSamplesContainer: () => LinkingSamplesContainer,
  MapContainer: () => MapContainer,
  MapDirectionContainer: () => MapDirectionContainer,
  MoreOptionsContainer: () => MoreOptionsContainer,
  NotificationsContainer: () => NotificationsContainer,
  OrderDetailsContainer: () => OrderDetailsContainer,
  OrderTrackingWebView: () => OrderTrackingWebView,
  OrdersContainer: () => OrdersContainer,
  OrdersWebView: () => OrdersWebView,
  PDFPreviewContainer: () => PDFPreviewContainer,
  PDPContainer: () => PDPContainer,
  PLPContainer: () => PLPContainer,
  PaymentMethodsWebView: () => PaymentMethodsWebView,
  PaymentOptionsContainer: () => PaymentOptionsContainer,
  PersonalDetailContainer: () => PersonalDetailContainer,
  PointsContainer: () => PointsContainer,
  PointsDetailsContainer: () => PointsDetailsContainer,
  PushNotificationSettingsContainer: () => PushNotificationSettingsContainer,
  RemoteConfigContainer: () => RemoteConfigContainer,
  RemoteWebViewContainer: () => RemoteWebViewContainer,
  RequestContainer: () => RequestContainer,
  ResumeContainer: () => ResumeContainer,
  SearchContainer: () => SearchContainer,
  SecondaryCardsContainer: () => SecondaryCardsContainer,
  SelectGiftContainer: () => SelectGiftContainer,
  SettingsContainer: () => SettingsContainer,
  SpecialSalesContainer: () => SpecialSalesContainer,
  // In a browser this screen arrives together with the others and can't fill the time until they
  // are here. Before that, `screen("SplashScreen")` does return a function, but calling it gives
  // undefined. `keep` stores the whole table at once, so there is no moment at which some entries
  // are present and others still missing.
  SplashScreen: () => SplashScreen,
  StoreDetailsContainer: () => StoreDetailsContainer,
  StoreLocatorContainer: () => StoreLocatorContainer,
  StoreLocatorMapContainer: () => StoreLocatorMapContainer,
  SubscriptionPreferences: () => SubscriptionPreferences,
  UpdateNotificationContainer: () => UpdateNotificationContainer,
  VoucherContainer: () => VoucherContainer,
  WebCheckoutContainer: () => WebCheckoutContainer,
  // A new screen needs its import and an entry here; the types of both loaders follow by
  // themselves. The table has no type annotation on purpose of that inference: something like
  // `Record<string, () => unknown>` would accept any name in `screen` and hide the props of each
  // component from the code that registers it.
  WebViewContainer: () => WebViewContainer,
};
