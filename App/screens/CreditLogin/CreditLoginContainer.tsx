import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import {
  SignInOrCreateAccountModal,
  type SignInOrCreateAccountModalHandle,
} from "@components/Account/SignIn/SignInOrCreateAccountModal";
import { BasicImageTextButton } from "@components/CreditSection/BasicImageTextButton";
import { CardLost } from "@components/CreditSection/CardLost";
import { Button } from "@components/DesignSystem/Button/Button";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { Text } from "@components/DesignSystem/Text/Text";
import TouchableLabel from "@components/DesignSystem/TouchableLabel/TouchableLabel";
import { createAirshipTag } from "@domain/notifications/airship";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { tailwind } from "@lib/tailwind";
import { moveTo } from "@navigation/linking/actions";
import { Routes } from "@navigation/RootNavigation";
import type { ScreenProps } from "@navigation/routeParams";
import { useSessionActivityEmitter } from "@navigation/session/SessionActivityContext";
import { Colors, Icons } from "@themes";
import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, View } from "react-native";
import { HeroPicture } from "./HeroPicture";
import { useWayToStore } from "./useWayToStore";

const logged = (label: string, act: () => void) => () => {
  void analyticsEvents.logInteraction(label, AnalyticsScreenNames.CreditLogin);
  act();
};

/** The door of the store-card section: holders sign in, everyone else learns about the card. */
export function CreditLoginContainer({ navigation }: ScreenProps<"LoginContainer">) {
  const { t } = useTranslation();
  const sessionActivity = useSessionActivityEmitter();
  const signInSheet = useRef<SignInOrCreateAccountModalHandle>(null);
  useLogScreenAnalytics(AnalyticsScreenNames.CreditLogin);
  useWayToStore(navigation);

  const enter = () => {
    // The answer may come when the shopper has closed the sheet and gone on.
    if (!navigation.isFocused()) return;
    // The section lets nobody in whose session hasn't begun.
    sessionActivity.emit("startTimer");
    createAirshipTag("credit-user");
    navigation.dispatch(moveTo([Routes.Credit, Routes.ResumeNavigation, Routes.Resume]));
  };

  const tiles = [
    {
      icon: Icons.BenefitsGift,
      textButton: t("credit.login.benefits"),
      testId: "credit-login-benefits-button",
      onPress: logged("beneficios", () => navigation.navigate(Routes.Benefits, {})),
    },
    {
      icon: Icons.Promo,
      textButton: t("credit.login.promotions"),
      testId: "credit-login-promotions-button",
      onPress: logged("promociones", () => navigation.navigate(Routes.CreditPromotions)),
    },
    {
      icon: Icons.Insurance,
      textButton: t("credit.login.insurances"),
      testId: "credit-login-insurances-button",
      onPress: logged("seguros marvosa", () => navigation.navigate(Routes.Insurance)),
    },
  ];

  return (
    <ScreenView containerClassName="bg-white">
      <ScrollView showsVerticalScrollIndicator={false}>
        <HeroPicture />
        <Text role="heading" className="mx-2 mb-4 text-center text-xl uppercase tracking-tighter">
          {t("credit.login.welcome")}
        </Text>
        <View style={tailwind`px-4`}>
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
            <TouchableLabel
              title={t("credit.resume.checkMyCard")}
              size="small"
              isSmallDevice
              iconStyle="dark"
              iconAsElement={<Icons.StatusCardSmall color={Colors.white} />}
              textColor={Colors.black}
              onPress={logged("consulta el estatus de tu solicitud", () =>
                navigation.navigate(Routes.CardStatusWebView),
              )}
            />
          </View>
          <View style={tailwind`mt-4 flex-row gap-1`}>
            {tiles.map((tile) => (
              <BasicImageTextButton
                key={tile.testId}
                {...tile}
                buttonStyle={tailwind`h-[98px] flex-1 bg-background`}
              />
            ))}
          </View>
          <CardLost />
        </View>
      </ScrollView>
      <SignInOrCreateAccountModal ref={signInSheet} onSignIn={enter} />
    </ScreenView>
  );
}
