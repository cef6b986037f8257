/*
 * Joins the account page from its header, its rows and two sheets, and decides what a press on
 * each of them does. Hooks supply the user, the credit profile and the section the app is in;
 * these go down as props, and presses come back as callbacks that navigate, open a sheet or start
 * a request. The sign-in sheet is reached in three ways: from the header, by a route parameter
 * that useLoginRequest watches, and through the biometrics sheet. Both sheets are opened through
 * refs, so this component keeps no state for them.
 */
import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import { BodyAccount } from "@components/Account/BodyAccount";
import { CustomerServiceSection } from "@components/Account/CustomerServiceSection";
import { HeaderAccount } from "@components/Account/HeaderAccount";
import {
  SignInOrCreateAccountModal,
  type SignInOrCreateAccountModalHandle,
} from "@components/Account/SignIn/SignInOrCreateAccountModal";
import { ToggleBiometricsLoginModal } from "@components/Account/SignIn/ToggleBiometricsLoginModal";
import type { GesturePageSheetHandle } from "@components/DesignSystem/GesturePageSheet/GesturePageSheet";
import { LoaderContainerComponent } from "@components/DesignSystem/LoaderContainerComponent/LoaderContainerComponent";
import { Text } from "@components/DesignSystem/Text/Text";
import { getRemoteConfig, getRemoteConfigValue } from "@config/remoteConfig";
import { useSignedInCustomer } from "@domain/clients/asker";
import { useContractDownload } from "@domain/credit/useContractDownload";
import { disableBiometrics, useCreditProfile, useUserInfo } from "@domain/session";
import { useRefreshOnFocus } from "@domain/useRefreshOnFocus";
import { askToSignIn } from "@domain/wishlist/askToSignIn";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { useOTAVersion } from "@hooks/useOTAVersion";
import { tailwind } from "@lib/pure/tailwind";
import { AccountScreenIds } from "@lib/testIds";
import { testProperties } from "@lib/testProperties";
import { openScreen } from "@routes/openScreen";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { showStoreCard } from "@routes/switchWorld";
import { AsyncStorageKeys, useAsyncStorageBoolean } from "@storage";
import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, View } from "react-native";
import { useLoginRequest } from "./useLoginRequest";
import { useSignOut } from "./useSignOut";

/**
 * Drops the result, so a press goes on to its page without waiting for the log.
 */
const log = (label: string) => void analyticsEvents.logInteraction(label, AnalyticsScreenNames.Account);

/** The user's home, in the shop as in the store-card section. */
export function AccountContainer(props: ScreenProps<"Account" | "CreditAccount">) {
  const { navigation } = props;
  const { t } = useTranslation();
  const isGuest = !useSignedInCustomer();
  // Until the flag is stored it is undefined and counts as false. It tells the section, not
  // whether the customer owns a card: that is read from creditProfile, so a card holder in the
  // shop still gets the card's rows.
  const [isCredit = false] = useAsyncStorageBoolean(AsyncStorageKeys.isCredit);
  const { userInfo, refetch: refetchUser } = useUserInfo();
  const { data: creditProfile, refetch: refetchProfile } = useCreditProfile();
  const { appVersion } = useOTAVersion();
  const signInSheet = useRef<SignInOrCreateAccountModalHandle>(null);
  // Switching biometrics off happens at once, but switching it on opens this sheet, whose button
  // leads to the sign-in sheet. A press on the row alone therefore never turns it on.
  const biometricsSheet = useRef<GesturePageSheetHandle>(null);
  const { downloadContract, isDownloading } = useContractDownload();
  // Calling it just opens the question; the session ends after a yes.
  const signOut = useSignOut();

  useLogScreenAnalytics(AnalyticsScreenNames.Account);
  // For a signed-in customer the request is dropped, yet useLoginRequest still sets the parameter
  // back to false. Otherwise the next request would be no change and go unnoticed.
  useLoginRequest(props, () => {
    // A page's way to the sign-in can be followed by a customer who has an open account.
    if (isGuest) signInSheet.current?.open("login");
  });
  // Without their answers the name and the card are missing.
  useRefreshOnFocus(refetchUser);
  useRefreshOnFocus(refetchProfile);

  // Shared by the header and the profile row, so that both pass the same section and way back.
  const showProfile = () =>
    navigation.navigate(Routes.PersonalDetail, { isCredit, backRoute: Routes.Account });

  // Guests have this row too, so the question whether they are signed in is asked here and not by
  // hiding the row.
  const showFavorites = () => {
    if (isGuest) return askToSignIn();
    openScreen(navigation, Routes.Favorites);
  };

  // The analytics name is passed apart from the slug because the two pages of terms,
  // "terms-of-service-credit" and "terms-of-service", share one.
  const showPage = (slug: string, firebaseAnalyticsScreenName: string) =>
    navigation.navigate(Routes.RemoteWebView, { slug, firebaseAnalyticsScreenName });

  // The loader stands for the contract download alone. The page doesn't wait for the user or the
  // credit profile: the name and the card's rows appear when their answers arrive.
  return (
    <LoaderContainerComponent
      loading={isDownloading}
      containerClassName="bg-background"
      testID={AccountScreenIds.root}
    >
      <ScrollView bounces={false} {...testProperties(AccountScreenIds.root, false)}>
        <HeaderAccount
          data={userInfo}
          isGuest={isGuest}
          onUpdateProfile={showProfile}
          onOpenLogin={() => signInSheet.current?.open("login")}
          onOpenRegister={() => signInSheet.current?.open("register")}
          onLogout={signOut}
        />
        <View style={tailwind`column`}>
          <BodyAccount
            isGuest={isGuest}
            isCreditUser={!!creditProfile}
            onPressOrderHistory={() => navigation.navigate(Routes.OrdersWebView)}
            onPressFavorites={showFavorites}
            onPressProfileDetail={showProfile}
            onPressChangePassword={() => {
              // The label is a fixed text and not a translation, so the log reads the same in
              // whatever language the app runs.
              log("cambiar contrasena");
              navigation.navigate(Routes.ChangePasswordWebView, { isCredit });
            }}
            onPressAddressBook={() =>
              navigation.navigate(
                getRemoteConfig().USE_WEBVIEW_ADDRESSES ? Routes.AddressBookWebView : Routes.AddressBook,
              )
            }
            onPressPaymentMethods={() => {
              log("metodos de pago");
              navigation.navigate(Routes.PaymentMethodsWebView);
            }}
            onPressStoreLocator={() => openScreen(navigation, Routes.StoreLocator)}
            onPressSubscriptionPreference={() => {
              log("preferencias de suscripcion");
              navigation.navigate(Routes.SubscriptionPreferences);
            }}
            onPressDeleteAccount={() => {
              log("eliminar cuenta");
              // Read at the press and not while rendering, so a value that arrived in the meantime
              // counts.
              const uri = getRemoteConfigValue("DELETE_ACCOUNT_URL");
              navigation.navigate(Routes.CommonWebView, { uri, title: t("delete_account") });
            }}
            onPressMarvosaCard={showStoreCard}
            onPressDownloadContract={downloadContract}
            onPressCreditTC={() => showPage("terms-of-service-credit", AnalyticsScreenNames.TermsOfService)}
            goToHelpAsFAQ={() => navigation.navigate(Routes.Help, { asFAQs: true })}
            onPressCommerceTC={() => showPage("terms-of-service", AnalyticsScreenNames.TermsOfService)}
            onPressPrivacyPolicy={() => showPage("privacy", AnalyticsScreenNames.PrivacyPolicy)}
            onToggleLoginWithBiometrics={(isOn) =>
              isOn ? void disableBiometrics() : biometricsSheet.current?.open()
            }
          />
          <CustomerServiceSection
            analyticsScreenName={AnalyticsScreenNames.Account}
            showProtection={isCredit}
          />
          <Text className="p-4 text-right text-xs text-gray15">{appVersion}</Text>
        </View>
      </ScrollView>
      <SignInOrCreateAccountModal ref={signInSheet} />
      <ToggleBiometricsLoginModal
        ref={biometricsSheet}
        onLoginAgainPress={() => signInSheet.current?.open("login", true)}
      />
    </LoaderContainerComponent>
  );
}
