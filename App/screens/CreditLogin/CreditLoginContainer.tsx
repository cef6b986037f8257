/*
 * Offers signing in, registering, applying for a card and several information pages, and logs the
 * presses it wraps before acting on them. Signing in and registering share one modal sheet,
 * reached through a ref and opened in the wanted mode. When that sheet reports a sign-in, the
 * shopper is tagged and moved on to the card overview, provided this screen is still in front. The
 * header and the way back are set up by useWayToStore.
 */
import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import {
  SignInOrCreateAccountModal,
  type SignInOrCreateAccountModalHandle,
} from "@components/Account/SignIn/SignInOrCreateAccountModal";
import { CardLost } from "@components/CreditSection/CardLost";
import { CardShortcuts } from "@components/CreditSection/CardShortcuts";
import { CardStatusLabel } from "@components/CreditSection/CardStatusLabel";
import { Button } from "@components/DesignSystem/Button/Button";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { Text } from "@components/DesignSystem/Text/Text";
import { createAirshipTag } from "@domain/notifications/airship";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { tailwind } from "@lib/pure/tailwind";
import { moveTo } from "@routes/linking/actions";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, View } from "react-native";
import { HeroPicture } from "./HeroPicture";
import { useWayToStore } from "./useWayToStore";

/**
 * Returns a handler and does nothing by itself: rendering only builds it, and the press then logs
 * first and acts second. The logging isn't awaited, so navigation doesn't wait for it.
 */
const logged = (label: string, act: () => void) => () => {
  void analyticsEvents.logInteraction(label, AnalyticsScreenNames.CreditLogin);
  act();
};

/** The door of the store-card section: holders sign in, everyone else learns about the card. */
export function CreditLoginContainer({ navigation }: ScreenProps<"LoginContainer">) {
  "use no memo"; // what is logged reads a ref later
  const { t } = useTranslation();
  // Empty until the modal has mounted, hence the optional calls: a press before that is logged but
  // opens nothing.
  const signInSheet = useRef<SignInOrCreateAccountModalHandle>(null);
  useLogScreenAnalytics(AnalyticsScreenNames.CreditLogin);
  // Needs this screen's own navigation object, since it sets header options and follows the focus.
  useWayToStore(navigation);

  // Handed to the modal as onSignIn. Leaving early skips the tag as well as the move, so a sign-in
  // that finishes after the shopper has gone elsewhere changes nothing here.
  const enter = () => {
    // The answer may come when the shopper has closed the sheet and gone on.
    if (!navigation.isFocused()) return;
    createAirshipTag("credit-user");
    // The list runs from the outer route, Credit, down to the screen to be shown, Resume; their
    // order matters.
    navigation.dispatch(moveTo([Routes.Credit, Routes.ResumeNavigation, Routes.Resume]));
  };

  return (
    <ScreenView containerClassName="bg-white">
      <ScrollView showsVerticalScrollIndicator={false}>
        <HeroPicture />
        <Text role="heading" className="mx-2 mb-4 text-center text-xl uppercase tracking-tighter">
          {t("credit.login.welcome")}
        </Text>
        <View style={tailwind`column px-4`}>
          <Button
            title={t("credit.login.signIn")}
            variant="secondary"
            containerClassName="mb-4"
            onPress={logged("iniciar sesion", () => signInSheet.current?.open("login"))}
          />
          <Button
            title={t("credit.login.register")}
            variant="tertiary"
            containerClassName="mb-8"
            onPress={logged("registrate", () => signInSheet.current?.open("register"))}
          />
          <Text className="mb-4 text-center uppercase">{t("credit.login.notHaveMarvosaCardYet")}</Text>
          <Button
            title={t("credit.login.requestCard")}
            variant="tertiary"
            containerClassName="mb-4"
            onPress={logged("obtenla ahora", () => navigation.navigate(Routes.Request))}
          />
          <View style={tailwind`items-center`}>
            <CardStatusLabel
              title={t("credit.resume.checkMyCard")}
              onPress={logged("consulta el estatus de tu solicitud", () =>
                navigation.navigate(Routes.CardStatusWebView),
              )}
            />
          </View>
          <CardShortcuts
            testIdPrefix="credit-login"
            onPressBenefits={logged("beneficios", () => navigation.navigate(Routes.Benefits, {}))}
            onPressPromotions={logged("promociones", () => navigation.navigate(Routes.CreditPromotions))}
            onPressInsurance={logged("seguros marvosa", () => navigation.navigate(Routes.Insurance))}
            className="mt-4"
          />
          <CardLost />
        </View>
      </ScrollView>
      <SignInOrCreateAccountModal ref={signInSheet} onSignIn={enter} />
    </ScreenView>
  );
}
