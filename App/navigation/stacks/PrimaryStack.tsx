import { DevelopmentConfigContainer } from "@developer/configuration/DevelopmentConfigContainer";
import { RemoteConfigContainer } from "@developer/configuration/RemoteConfigContainer";
import { LinkingSamplesContainer } from "@developer/linkingSamples/LinkingSamplesContainer";
import { DeveloperMenuContainer } from "@developer/menu/DeveloperMenuContainer";
import { platformOS } from "@lib/utils/platformOS";
import { useNavigation } from "@react-navigation/native";
import { createStackNavigator, type StackNavigationOptions } from "@react-navigation/stack";
import { AddNewCreditCardContainer } from "@screens/AddNewCreditCard/AddNewCreditCardContainer";
import { AddNewOrEditAddressContainer } from "@screens/AddNewOrEditAddress/AddNewOrEditAddressContainer";
import { AddressBookContainer } from "@screens/AddressBook/AddressBookContainer";
import { AddressBookWebView } from "@screens/AddressBook/AddressBookWebView";
import { BenefitsContainer } from "@screens/Benefits/BenefitsContainer";
import { DetailContainer } from "@screens/Benefits/DetailContainer";
import { InsurancesContainer } from "@screens/CardPages/InsurancesContainer";
import { CardStatusContainer, RequestContainer } from "@screens/CardPages/issuerPages";
import { ChangePasswordContainer } from "@screens/ChangePassword/ChangePasswordContainer";
import { ChangePasswordWebView } from "@screens/ChangePassword/ChangePasswordWebView";
import { ConfirmPaymentOTP } from "@screens/ConfirmPaymentOTP/ConfirmPaymentOTP";
import { CreditLoginContainer } from "@screens/CreditLogin/CreditLoginContainer";
import { CreditPromotionsContainer } from "@screens/CreditPromotions/CreditPromotionsContainer";
import { CustomerSupportContainer } from "@screens/CustomerSupport/CustomerSupportContainer";
import { FAQs } from "@screens/FAQs/FAQs";
import { FAQsWeb } from "@screens/FAQs/FAQsWeb";
import { ForgotPasswordContainer } from "@screens/ForgotPassword/ForgotPasswordContainer";
import { HelpContainer } from "@screens/Help/HelpContainer";
import { HelpDetailContainer } from "@screens/Help/HelpDetailContainer";
import { HelpAddCardContainer } from "@screens/HelpAddCard/HelpAddCardContainer";
import { ImageSearchOverlayContainer } from "@screens/ImageSearch/ImageSearchOverlayContainer";
import { InboxMessageContainer } from "@screens/InboxMessage/InboxMessageContainer";
import { MapDirectionContainer } from "@screens/MapDirection/MapDirectionContainer";
import { MapContainer } from "@screens/Maps/MapContainer";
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
import { RemoteWebViewContainer } from "@screens/RemoteWebView/RemoteWebViewContainer";
import { SelectGiftContainer } from "@screens/SelectGift/SelectGiftContainer";
import { PushNotificationSettingsContainer } from "@screens/Settings/PushNotificationSettingsContainer";
import { SettingsContainer } from "@screens/Settings/SettingsContainer";
import { SpecialSalesContainer } from "@screens/SpecialSales/SpecialSalesContainer";
import { SplashScreen } from "@screens/Splash/SplashScreen";
import { StoreDetailsContainer } from "@screens/StoreDetails/StoreDetailsContainer";
import { StoreLocatorMapContainer } from "@screens/StoreLocationMap/StoreLocatorMapContainer";
import { SubscriptionPreferences } from "@screens/SubscriptionPreferences/SubscriptionPreferences";
import { UpdateNotificationContainer } from "@screens/UpdateNotification/UpdateNotificationContainer";
import { VoucherContainer } from "@screens/Voucher/VoucherContainer";
import { WebViewContainer } from "@screens/WebViewContainer/WebViewContainer";
import { Colors, Metrics } from "@themes";
import { useTranslation } from "react-i18next";
import { backOrPush } from "../backOrPush";
import {
  CancelHeaderOptions,
  creditHelpConfig,
  creditModalStackHeaderOptions,
  creditRootConfig,
  creditStackHeaderOptions,
  creditWebViewHeaderOptions,
  defaultStackScreenOptionsWhite,
  HiddenHeaderOptions,
  onlyLeftOptions,
  PDPOptions,
} from "../headers";
import { creditLoginHeader } from "../headers/creditLoginHeader";
import { fullHeight } from "../headers/fullHeight";
import { BagIcon, CancelButton } from "../headers/HeaderElements";
import { TwoLineTitle } from "../headers/TwoLineTitle";
import { DeepLinkAction } from "../linking/DeepLinkAction";
import { NotFoundScreen } from "../linking/NotFoundScreen";
import { Routes } from "../RootNavigation";
import type { RouteParams } from "../routeParams";
import { inBoundary } from "../ScreenBoundary";
import { CreditTab } from "../tabs/CreditTab";
import { MainTab } from "../tabs/MainTab";

const Stack = createStackNavigator<RouteParams>();

type ScreenProps = Parameters<typeof creditRootConfig>[0];

/** The worlds and what leads from one to another change without a movement. */
const bare: StackNavigationOptions = { headerShown: false, animation: "none" };
const plain: StackNavigationOptions = { ...onlyLeftOptions, headerShadowVisible: false };
const withBag: StackNavigationOptions = { ...plain, headerRight: () => <BagIcon /> };
const titled = (title: string): StackNavigationOptions => ({ ...onlyLeftOptions, title });
const card: StackNavigationOptions = { presentation: "card", title: "", headerTintColor: Colors.black };

const developer = (title: string): StackNavigationOptions => ({
  ...plain,
  headerTintColor: Colors.black,
  title,
});

const storeCard = (props: ScreenProps) =>
  creditStackHeaderOptions({
    ...creditRootConfig(props, false, ""),
    hideTitle: true,
    backButtonLikeBack: true,
  });

/**
 * The root of all screens: a world of tabs at the bottom, and above it whatever covers the tab bar. Here as in the
 * other stacks, `getComponent` lets the code of a screen load when it is first opened.
 */
export function PrimaryStack() {
  const { t } = useTranslation();
  const navigation = useNavigation();

  return (
    <Stack.Navigator
      screenLayout={inBoundary}
      id={Routes.PrimaryNavigation}
      initialRouteName={Routes.Main}
      detachInactiveScreens={false}
      screenOptions={fullHeight}
      UNSTABLE_router={backOrPush}
    >
      <Stack.Screen name={Routes.Main} getComponent={() => MainTab} options={bare} />
      <Stack.Screen name={Routes.DeepLinkAction} getComponent={() => DeepLinkAction} options={bare} />
      <Stack.Screen
        name={Routes.LoginContainer}
        getComponent={() => CreditLoginContainer}
        options={creditLoginHeader}
      />
      <Stack.Screen name={Routes.Credit} getComponent={() => CreditTab} options={bare} />
      <Stack.Screen name={Routes.Splash} getComponent={() => SplashScreen} options={bare} />

      <Stack.Group screenOptions={storeCard}>
        <Stack.Screen
          name={Routes.BenefitsDetail}
          getComponent={() => DetailContainer}
          options={(props) =>
            creditStackHeaderOptions({
              ...creditRootConfig(props),
              hideTitle: true,
              backButtonLikeBack: false,
            })
          }
        />
      </Stack.Group>

      <Stack.Group screenOptions={card}>
        <Stack.Screen
          name={Routes.ConfirmPaymentOTP}
          getComponent={() => ConfirmPaymentOTP}
          options={CancelHeaderOptions}
        />
        <Stack.Screen
          name={Routes.HelpAddCard}
          getComponent={() => HelpAddCardContainer}
          options={CancelHeaderOptions}
        />
        <Stack.Screen
          name={Routes.UpdateNotification}
          getComponent={() => UpdateNotificationContainer}
          options={HiddenHeaderOptions}
        />
      </Stack.Group>

      <Stack.Group screenOptions={defaultStackScreenOptionsWhite}>
        <Stack.Screen
          name={Routes.AddressBook}
          getComponent={() => AddressBookContainer}
          options={titled(t("address_book"))}
        />
      </Stack.Group>

      <Stack.Screen
        name={Routes.DeveloperMenu}
        getComponent={() => DeveloperMenuContainer}
        options={developer(t("_dev_menu"))}
      />
      <Stack.Screen
        name={Routes.RemoteConfig}
        getComponent={() => RemoteConfigContainer}
        options={developer("Remote Config")}
      />
      <Stack.Screen
        name={Routes.DevelopmentConfig}
        getComponent={() => DevelopmentConfigContainer}
        options={developer("Development Config")}
      />
      <Stack.Screen
        name={Routes.LinkingSamples}
        getComponent={() => LinkingSamplesContainer}
        options={developer("Developer Menu")}
      />

      <Stack.Group
        screenOptions={{
          presentation: "modal",
          headerTransparent: true,
          title: "",
          headerTintColor: Colors.black,
          headerLeft: onlyLeftOptions.headerLeft,
        }}
      >
        <Stack.Screen name={Routes.Maps} getComponent={() => MapContainer} options={HiddenHeaderOptions} />
        <Stack.Screen
          name={Routes.StoreLocationMap}
          getComponent={() => StoreLocatorMapContainer}
          options={HiddenHeaderOptions}
        />
        <Stack.Screen name={Routes.MapDirection} getComponent={() => MapDirectionContainer} />
      </Stack.Group>

      <Stack.Group screenOptions={creditModalStackHeaderOptions(navigation)}>
        <Stack.Screen
          name={Routes.AddNewCardModal}
          getComponent={() => AddNewCreditCardContainer}
          options={{ title: t("credit.addCard.title") }}
        />
        <Stack.Screen
          name={Routes.ChangePasswordModal}
          getComponent={() => ChangePasswordContainer}
          options={{ title: t("_changePassword") }}
        />
        <Stack.Screen name={Routes.ChangePasswordWebView} getComponent={() => ChangePasswordWebView} />
        <Stack.Screen name={Routes.PaymentMethodsWebView} getComponent={() => PaymentMethodsWebView} />
        <Stack.Screen name={Routes.AddressBookWebView} getComponent={() => AddressBookWebView} />
        <Stack.Screen name={Routes.OrdersWebView} getComponent={() => OrdersWebView} />
        <Stack.Screen name={Routes.SubscriptionPreferences} getComponent={() => SubscriptionPreferences} />
        <Stack.Screen name={Routes.ImageSearchOverlay} getComponent={() => ImageSearchOverlayContainer} />
        <Stack.Screen
          name={Routes.PDFPreview}
          getComponent={() => PDFPreviewContainer}
          options={{ headerTitleAlign: "center" }}
        />
        <Stack.Screen name={Routes.CommonWebViewModal} getComponent={() => WebViewContainer} />
        <Stack.Screen name={Routes.ForgotPassword} getComponent={() => ForgotPasswordContainer} />
        <Stack.Screen
          name={Routes.SelectGift}
          getComponent={() => SelectGiftContainer}
          options={({ navigation }) => ({
            headerTitleAlign: "center",
            // On phones it would run into the button.
            ...(Metrics.screenWidth < 480 && {
              headerTitleAlign: "left",
              headerTitleContainerStyle: { marginLeft: 16 },
            }),
            headerTitle: (props) => <TwoLineTitle {...props} />,
            title: t("bag.gift.selectGift"),
            headerLeft: () => <CancelButton onPress={navigation.goBack} />,
            headerRight: undefined,
          })}
        />
        <Stack.Screen name={Routes.AddNewOrEditAddress} getComponent={() => AddNewOrEditAddressContainer} />
      </Stack.Group>

      <Stack.Screen name={Routes.PDP} getComponent={() => PDPContainer} options={PDPOptions()} />
      <Stack.Screen
        name={Routes.SpecialSales}
        getComponent={() => SpecialSalesContainer}
        options={{
          ...plain,
          title: t("_special_sales"),
          animation: platformOS.isIOS ? "default" : "none",
        }}
      />
      <Stack.Screen name={Routes.FAQs} getComponent={() => FAQs} options={titled(t("faqs"))} />
      <Stack.Screen
        name={Routes.FAQsWeb}
        getComponent={() => FAQsWeb}
        options={creditStackHeaderOptions({
          title: "FAQ's",
          backButtonText: "Back",
          headerBackTitleVisible: false,
        })}
      />
      <Stack.Screen
        name={Routes.CustomerSupport}
        getComponent={() => CustomerSupportContainer}
        options={{ ...withBag, title: t("customer_support") }}
      />
      <Stack.Screen
        name={Routes.PersonalDetail}
        getComponent={() => PersonalDetailContainer}
        options={titled(t("profile_details"))}
      />
      <Stack.Screen
        name={Routes.Settings}
        getComponent={() => SettingsContainer}
        options={titled(t("_setting"))}
      />
      <Stack.Screen
        name={Routes.PushNotificationSettings}
        getComponent={() => PushNotificationSettingsContainer}
        options={titled(t("_setting"))}
      />
      <Stack.Group screenOptions={() => creditStackHeaderOptions({ title: "", backButtonLikeBack: true })}>
        <Stack.Screen name={Routes.Notifications} getComponent={() => NotificationsContainer} />
        <Stack.Screen name={Routes.InboxMessage} getComponent={() => InboxMessageContainer} />
      </Stack.Group>
      <Stack.Screen
        name={Routes.PaymentOptions}
        getComponent={() => PaymentOptionsContainer}
        options={titled("Payment Methods")}
      />
      <Stack.Screen
        name={Routes.Voucher}
        getComponent={() => VoucherContainer}
        options={titled("Vouchers")}
      />
      <Stack.Screen
        name={Routes.StoreDetails}
        getComponent={() => StoreDetailsContainer}
        options={{ ...plain, title: t("screen.title.storeLocator") }}
      />
      <Stack.Group screenOptions={{ ...plain, title: "" }}>
        <Stack.Screen
          name={Routes.Orders}
          getComponent={() => OrdersContainer}
          options={{ title: t("account.orders.title") }}
        />
        <Stack.Screen
          name={Routes.OrderDetails}
          getComponent={() => OrderDetailsContainer}
          options={{ title: t("account.orderDetails.title") }}
        />
        <Stack.Screen name={Routes.OrderTrackingWebView} getComponent={() => OrderTrackingWebView} />
      </Stack.Group>
      <Stack.Screen
        name={Routes.CommonWebView}
        getComponent={() => WebViewContainer}
        options={{ ...plain, title: "" }}
      />
      <Stack.Screen
        name={Routes.RemoteWebView}
        getComponent={() => RemoteWebViewContainer}
        options={{ ...plain, title: "" }}
        // A page may lead to another, and the way back to the first.
        getId={({ params }) => params.slug}
      />
      <Stack.Group screenOptions={() => creditWebViewHeaderOptions()}>
        <Stack.Screen name={Routes.Request} getComponent={() => RequestContainer} />
        <Stack.Screen name={Routes.CardStatusWebView} getComponent={() => CardStatusContainer} />
      </Stack.Group>

      <Stack.Group screenOptions={storeCard}>
        <Stack.Screen name={Routes.Benefits} getComponent={() => BenefitsContainer} />
        <Stack.Screen
          name={Routes.Help}
          getComponent={() => HelpContainer}
          options={(props) =>
            creditStackHeaderOptions({
              ...creditHelpConfig(props),
              hideTitle: true,
              backButtonLikeBack: true,
            })
          }
        />
        <Stack.Screen
          name={Routes.NotFoundScreen}
          getComponent={() => NotFoundScreen}
          options={HiddenHeaderOptions}
        />
        <Stack.Screen
          name={Routes.HelpDetail}
          getComponent={() => HelpDetailContainer}
          options={(props) =>
            creditStackHeaderOptions({
              ...creditRootConfig(props),
              hideTitle: true,
              backButtonLikeBack: true,
            })
          }
        />
        <Stack.Screen name={Routes.CreditPromotions} getComponent={() => CreditPromotionsContainer} />
        <Stack.Screen name={Routes.Insurance} getComponent={() => InsurancesContainer} />
      </Stack.Group>
    </Stack.Navigator>
  );
}
