/*
 * Declares the root stack: the tab worlds Main and Credit, the card sign-in, and the screens that
 * open over them. Options come in three layers, from the navigator's fullHeight through a group's
 * screenOptions to a screen's own options, and a later layer replaces single keys of an earlier
 * one. The option sets before the component are shared by several screens, some as constants and
 * some as functions of a title or of the screen's props. A route name may occur only once in a
 * navigator, so a screen added here must not repeat one from productScreens.
 */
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
} from "@components/Headers";
import { creditLoginHeader } from "@components/Headers/creditLoginHeader";
import { fullHeight } from "@components/Headers/fullHeight";
import { BagIcon, CancelButton } from "@components/Headers/HeaderElements";
import { TitleIfAny } from "@components/Headers/TitleIfAny";
import { TwoLineTitle } from "@components/Headers/TwoLineTitle";
import { platformOS } from "@lib/utils/platformOS";
import { useNavigation } from "@react-navigation/native";
import { createStackNavigator, type StackNavigationOptions } from "@react-navigation/stack";
import { Routes } from "@routes/RootNavigation";
import type { RootParams } from "@routes/routeParams";
import { Colors, Metrics } from "@themes";
import { useTranslation } from "react-i18next";
import { backOrPush } from "../backOrPush";
import { DeepLinkAction } from "../linking/DeepLinkAction";
import { NotFoundScreen } from "../linking/NotFoundScreen";
import { inBoundary } from "../ScreenBoundary";
import { screen } from "../screenLoader";
import { CreditTab } from "../tabs/CreditTab";
import { MainTab } from "../tabs/MainTab";
import { productScreens } from "./productScreens";

/**
 * Must stay outside the component, or each render would make a new navigator type and unmount all
 * open screens. RootParams ties each route name to its params, such as the slug that getId reads
 * for RemoteWebView.
 */
const Stack = createStackNavigator<RootParams>();

/**
 * Follows the first parameter of creditRootConfig. If that stops fitting the props of a stack
 * screen, the compiler reports it where storeCard is used as screenOptions.
 */
type ScreenProps = Parameters<typeof creditRootConfig>[0];

/** The worlds and what leads from one to another change without a movement. */
const bare: StackNavigationOptions = { headerShown: false, animation: "none" };
/**
 * A screen that uses this adds a title, even if it is only an empty string: with no title in any
 * layer, the header falls back to the route name.
 */
const plain: StackNavigationOptions = { ...onlyLeftOptions, headerShadowVisible: false };
/**
 * The header calls headerRight when it draws, so the icon is created there and not while this
 * module loads.
 */
const withBag: StackNavigationOptions = { ...plain, headerRight: () => <BagIcon /> };
/** As functions, the options of a screen that isn't open cost a start nothing. */
const titled = (getTitle: () => string) => (): StackNavigationOptions => ({
  ...onlyLeftOptions,
  title: getTitle(),
});
/**
 * React Navigation calls headerTitle with the title as children, so TitleIfAny receives the empty
 * string until a screen sets a title. Leaving title out would send it the route name instead.
 */
const card: StackNavigationOptions = {
  presentation: "card",
  title: "",
  headerTitle: TitleIfAny,
  headerTintColor: Colors.black,
};

/**
 * Takes a finished string, unlike titled, so the title is looked up whenever PrimaryStack renders,
 * whether the screen is open or not. Tint and title follow the spread and win over the same keys
 * in plain.
 */
const developer = (title: string): StackNavigationOptions => ({
  ...plain,
  headerTintColor: Colors.black,
  title,
});

/**
 * Given to a group as it stands, so React Navigation calls it with the props of each screen there.
 * The spread comes first, so the two flags win over what creditRootConfig returns under those
 * names. BenefitsDetail shows the next layer: here backButtonLikeBack is true, its own options
 * build the header again with false, and the keys of that second result replace these.
 */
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
  // Titles passed as plain strings are looked up in each render. Those inside functions wait until
  // React Navigation works out the options of an open screen, and then use the t of the latest
  // render.
  const { t } = useTranslation();
  // The hook runs outside the navigator below, so this isn't the navigation of one of its screens,
  // and the component must stand inside a navigation container or the hook throws. It serves the
  // header options of the modal group.
  const navigation = useNavigation();

  // Credit and LoginContainer must stay direct children: the session code compares the name of the
  // root route in front with Routes.Credit, and puts LoginContainer among the root routes. A
  // getComponent has to return the same component at each call, or its screen would be mounted
  // anew. With detachInactiveScreens off, covered screens stay attached to the view hierarchy.
  // RemoteWebView takes its id from the slug, so the slugs "a" and "b" make two separate routes;
  // it must be opened with params, because getId reads them directly.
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
        getComponent={screen("CreditLoginContainer")}
        options={creditLoginHeader}
      />
      <Stack.Screen name={Routes.Credit} getComponent={() => CreditTab} options={bare} />
      <Stack.Screen name={Routes.Splash} getComponent={screen("SplashScreen")} options={bare} />

      <Stack.Group screenOptions={storeCard}>
        <Stack.Screen
          name={Routes.BenefitsDetail}
          getComponent={screen("DetailContainer")}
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
          getComponent={screen("ConfirmPaymentOTP")}
          options={CancelHeaderOptions}
        />
        <Stack.Screen
          name={Routes.HelpAddCard}
          getComponent={screen("HelpAddCardContainer")}
          options={CancelHeaderOptions}
        />
        <Stack.Screen
          name={Routes.UpdateNotification}
          getComponent={screen("UpdateNotificationContainer")}
          options={HiddenHeaderOptions}
        />
      </Stack.Group>

      <Stack.Group screenOptions={defaultStackScreenOptionsWhite}>
        <Stack.Screen
          name={Routes.AddressBook}
          getComponent={screen("AddressBookContainer")}
          options={titled(() => t("address_book"))}
        />
      </Stack.Group>

      <Stack.Screen
        name={Routes.DeveloperMenu}
        getComponent={screen("DeveloperMenuContainer")}
        options={developer(t("_dev_menu"))}
      />
      <Stack.Screen
        name={Routes.RemoteConfig}
        getComponent={screen("RemoteConfigContainer")}
        options={developer("Remote Config")}
      />
      <Stack.Screen
        name={Routes.DevelopmentConfig}
        getComponent={screen("DevelopmentConfigContainer")}
        options={developer("Development Config")}
      />
      <Stack.Screen
        name={Routes.LinkingSamples}
        getComponent={screen("LinkingSamplesContainer")}
        options={developer("Developer Menu")}
      />

      <Stack.Group
        screenOptions={{
          presentation: "modal",
          headerTransparent: true,
          title: "",
          headerTitle: TitleIfAny,
          headerTintColor: Colors.black,
          headerLeft: onlyLeftOptions.headerLeft,
        }}
      >
        <Stack.Screen
          name={Routes.Maps}
          getComponent={screen("MapContainer")}
          options={HiddenHeaderOptions}
        />
        <Stack.Screen
          name={Routes.StoreLocationMap}
          getComponent={screen("StoreLocatorMapContainer")}
          options={HiddenHeaderOptions}
        />
        <Stack.Screen name={Routes.MapDirection} getComponent={screen("MapDirectionContainer")} />
      </Stack.Group>

      <Stack.Group screenOptions={creditModalStackHeaderOptions(navigation)}>
        <Stack.Screen
          name={Routes.AddNewCardModal}
          getComponent={screen("AddNewCreditCardContainer")}
          options={() => ({ title: t("credit.addCard.title") })}
        />
        <Stack.Screen
          name={Routes.ChangePasswordModal}
          getComponent={screen("ChangePasswordContainer")}
          options={() => ({ title: t("_changePassword") })}
        />
        <Stack.Screen name={Routes.ChangePasswordWebView} getComponent={screen("ChangePasswordWebView")} />
        <Stack.Screen name={Routes.PaymentMethodsWebView} getComponent={screen("PaymentMethodsWebView")} />
        <Stack.Screen name={Routes.AddressBookWebView} getComponent={screen("AddressBookWebView")} />
        <Stack.Screen name={Routes.OrdersWebView} getComponent={screen("OrdersWebView")} />
        <Stack.Screen
          name={Routes.SubscriptionPreferences}
          getComponent={screen("SubscriptionPreferences")}
        />
        <Stack.Screen
          name={Routes.PDFPreview}
          getComponent={screen("PDFPreviewContainer")}
          options={{ headerTitleAlign: "center" }}
        />
        <Stack.Screen name={Routes.CommonWebViewModal} getComponent={screen("WebViewContainer")} />
        <Stack.Screen name={Routes.ForgotPassword} getComponent={screen("ForgotPasswordContainer")} />
        <Stack.Screen
          name={Routes.SelectGift}
          getComponent={screen("SelectGiftContainer")}
          options={({ navigation }) => ({
            headerTitleAlign: "center",
            // On phones it would run into the button.
            ...(Metrics.screenWidth < 480 && {
              headerTitleAlign: "left",
              headerTitleContainerStyle: { marginLeft: 16 },
            }),
            // Draws the title set below, which arrives in props as children. On a screen 390 wide
            // the condition above aligns it left with a margin of 16; at 480 the condition is
            // false, spreading false adds nothing, and the title stays centred.
            headerTitle: (props) => <TwoLineTitle {...props} />,
            title: t("bag.gift.selectGift"),
            // This navigation is the parameter of the options function and hides the outer one, so
            // goBack acts for SelectGift itself. It works without its object and can be handed
            // over bare. The undefined headerRight after it clears a button that the group's
            // options may bring.
            headerLeft: () => <CancelButton onPress={navigation.goBack} />,
            headerRight: undefined,
          })}
        />
        <Stack.Screen
          name={Routes.AddNewOrEditAddress}
          getComponent={screen("AddNewOrEditAddressContainer")}
        />
      </Stack.Group>

      {productScreens}
      <Stack.Screen
        name={Routes.SpecialSales}
        getComponent={screen("SpecialSalesContainer")}
        options={{
          ...plain,
          title: t("_special_sales"),
          animation: platformOS.isIOS ? "default" : "none",
        }}
      />
      <Stack.Screen name={Routes.FAQs} getComponent={screen("FAQs")} options={titled(() => t("faqs"))} />
      <Stack.Screen
        name={Routes.FAQsWeb}
        getComponent={screen("FAQsWeb")}
        options={creditStackHeaderOptions({
          title: "FAQ's",
          backButtonText: "Back",
          headerBackTitleVisible: false,
        })}
      />
      <Stack.Screen
        name={Routes.CustomerSupport}
        getComponent={screen("CustomerSupportContainer")}
        options={() => ({ ...withBag, title: t("customer_support") })}
      />
      <Stack.Screen
        name={Routes.PersonalDetail}
        getComponent={screen("PersonalDetailContainer")}
        options={titled(() => t("profile_details"))}
      />
      <Stack.Screen
        name={Routes.Settings}
        getComponent={screen("SettingsContainer")}
        options={titled(() => t("_setting"))}
      />
      <Stack.Screen
        name={Routes.PushNotificationSettings}
        getComponent={screen("PushNotificationSettingsContainer")}
        options={titled(() => t("_setting"))}
      />
      <Stack.Group screenOptions={() => creditStackHeaderOptions({ title: "", backButtonLikeBack: true })}>
        <Stack.Screen name={Routes.Notifications} getComponent={screen("NotificationsContainer")} />
        <Stack.Screen name={Routes.InboxMessage} getComponent={screen("InboxMessageContainer")} />
      </Stack.Group>
      <Stack.Screen
        name={Routes.PaymentOptions}
        getComponent={screen("PaymentOptionsContainer")}
        options={titled(() => "Payment Methods")}
      />
      <Stack.Screen
        name={Routes.Voucher}
        getComponent={screen("VoucherContainer")}
        options={titled(() => "Vouchers")}
      />
      <Stack.Screen
        name={Routes.StoreDetails}
        getComponent={screen("StoreDetailsContainer")}
        options={() => ({ ...plain, title: t("screen.title.storeLocator") })}
      />
      <Stack.Group screenOptions={{ ...plain, title: "" }}>
        <Stack.Screen
          name={Routes.Orders}
          getComponent={screen("OrdersContainer")}
          options={() => ({ title: t("account.orders.title") })}
        />
        <Stack.Screen
          name={Routes.OrderDetails}
          getComponent={screen("OrderDetailsContainer")}
          options={() => ({ title: t("account.orderDetails.title") })}
        />
        <Stack.Screen name={Routes.OrderTrackingWebView} getComponent={screen("OrderTrackingWebView")} />
      </Stack.Group>
      <Stack.Screen
        name={Routes.CommonWebView}
        getComponent={screen("WebViewContainer")}
        options={{ ...plain, title: "" }}
      />
      <Stack.Screen
        name={Routes.RemoteWebView}
        getComponent={screen("RemoteWebViewContainer")}
        options={{ ...plain, title: "" }}
        // A page may lead to another, and the way back to the first.
        getId={({ params }) => params.slug}
      />
      <Stack.Group screenOptions={() => creditWebViewHeaderOptions()}>
        <Stack.Screen name={Routes.Request} getComponent={screen("RequestContainer")} />
        <Stack.Screen name={Routes.CardStatusWebView} getComponent={screen("CardStatusContainer")} />
      </Stack.Group>

      <Stack.Group screenOptions={storeCard}>
        <Stack.Screen name={Routes.Benefits} getComponent={screen("BenefitsContainer")} />
        <Stack.Screen
          name={Routes.Help}
          getComponent={screen("HelpContainer")}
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
          getComponent={screen("HelpDetailContainer")}
          options={(props) =>
            creditStackHeaderOptions({
              ...creditRootConfig(props),
              hideTitle: true,
              backButtonLikeBack: true,
            })
          }
        />
        <Stack.Screen name={Routes.CreditPromotions} getComponent={screen("CreditPromotionsContainer")} />
        <Stack.Screen name={Routes.Insurance} getComponent={screen("InsurancesContainer")} />
      </Stack.Group>
    </Stack.Navigator>
  );
}
