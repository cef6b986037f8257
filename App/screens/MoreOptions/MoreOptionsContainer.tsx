/*
 * Offers a grid of tiles that lead to the credit screens, a contact tile across the full width,
 * and a button to apply for another card. The remote configuration decides whether the contact
 * tile calls or opens WhatsApp, and with which number and message; local texts fill in where it
 * says nothing. Presses on the tiles go through one wrapper that logs them before it acts.
 */
import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import { BasicImageTextButton } from "@components/CreditSection/BasicImageTextButton";
import { Button } from "@components/DesignSystem/Button/Button";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { Text } from "@components/DesignSystem/Text/Text";
import { settings } from "@config/settings";
import { useMoreOptionsScreenRemote } from "@domain/content/screenReaders";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { useOpenHotlineWhatsapp, useOpenPhoneNumber } from "@hooks/useOpenWhatsappByPhoneNumber";
import { tailwind } from "@lib/pure/tailwind";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { Icons } from "@themes";
import { useTranslation } from "react-i18next";
import { ScrollView, View } from "react-native";

/**
 * Makes a press handler out of a label and an action. The log is started first but not awaited, so
 * a slow one doesn't hold up the navigation or the call.
 */
const logged = (label: string, act: () => unknown) => () => {
  void analyticsEvents.logInteraction(label, AnalyticsScreenNames.CreditMoreOptions);
  void act();
};

/** What a card is good for, and whom to call. */
export function MoreOptionsContainer({ navigation }: ScreenProps<"CreditMore">) {
  const { t } = useTranslation();
  // Without a delivered configuration all four are undefined, and the tile falls back to a phone
  // call.
  const { useWhatsapp, phoneNumber, whatsappNumber, whatsappMessage } =
    useMoreOptionsScreenRemote().configuration ?? {};
  // Both ways of contact are prepared in each render, because hooks can't be called conditionally;
  // the flag picks one of them only at the tile. The phone number falls back to the translated
  // hotline here.
  const call = useOpenPhoneNumber(phoneNumber ?? t("hotlinePhoneNumber"));
  const chat = useOpenHotlineWhatsapp({
    phoneNumber: whatsappNumber,
    messageTranslationKey: whatsappMessage,
  });
  useLogScreenAnalytics(AnalyticsScreenNames.CreditMoreOptions);

  // Only the content server has this text: until it arrives, the key stands in its place.
  const deliveredCaption = t("credit.other.btnCall.alternative");
  // i18next gives back the key itself for a text it doesn't have, so comparing with the key tells
  // whether the caption has arrived. If not, the hotline caption is shown. This caption serves the
  // phone call only, as WhatsApp has its own.
  const callCaption =
    deliveredCaption === "credit.other.btnCall.alternative" ? t("credit.resume.hotLine") : deliveredCaption;

  // The labels for the log are fixed words and not translations, so they stay the same in each
  // language. The testId also serves as the React key and has to be unique. Two tiles of 49.5%
  // fill 99% of a row; the 1% left over falls between them and matches the margin below.
  const tiles = [
    {
      icon: Icons.Promo,
      textButton: t("credit.other.btnPromotion"),
      testId: "credit-more-promotions-button",
      onPress: logged("promociones", () => navigation.navigate(Routes.CreditPromotions)),
    },
    {
      icon: Icons.Lugares,
      textButton: t("credit.other.btnLugares"),
      testId: "credit-more-lugares-button",
      onPress: logged("Lugares de aceptación", () => navigation.navigate(Routes.CardAcceptanceLocations)),
    },
    {
      icon: Icons.BenefitsGift,
      textButton: t("credit.other.btnBenefits"),
      testId: "credit-more-benefits-button",
      onPress: logged("Beneficios", () => navigation.navigate(Routes.Benefits, {})),
    },
    {
      icon: Icons.Insurance,
      textButton: t("credit.other.btnInsurances"),
      testId: "credit-more-insurances-button",
      onPress: logged("Seguros", () => navigation.navigate(Routes.Insurance)),
    },
  ];

  // The caption and the action of the contact tile depend on the same flag and have to change
  // together, else the tile would promise one way and open the other.
  return (
    <ScreenView containerClassName="bg-background">
      <ScrollView contentContainerStyle={tailwind`column grow px-4 py-8`}>
        <Text className="mb-6 text-sm">
          {t("credit.other.description")}{" "}
          <Text className="text-sm underline">{settings.storefrontProduction}</Text>
        </Text>
        <View style={tailwind`flex-row flex-wrap justify-between`}>
          {tiles.map((tile) => (
            <BasicImageTextButton
              key={tile.testId}
              {...tile}
              textStyle={caption}
              buttonStyle={tailwind`mb-[1%] min-h-[98px] w-[49.5%] bg-white`}
            />
          ))}
          <BasicImageTextButton
            icon={Icons.AccentCirclePhone}
            textButton={useWhatsapp ? t("credit.other.btnCall") : callCaption}
            testId="credit-more-call-phone-button"
            onPress={logged("contactanos en linea marvosa", useWhatsapp ? chat : call)}
            textStyle={caption}
            buttonStyle={tailwind`min-h-[98px] w-full bg-white`}
          />
        </View>
        <Text className="m-6 text-center text-base">{t("credit.other.applyOtherMessage")}</Text>
        <Button
          title={t("credit.other.applyOtherAction")}
          variant="tertiary"
          onPress={() => navigation.navigate(Routes.Request)}
        />
      </ScrollView>
    </ScreenView>
  );
}

/**
 * Declared below the component, which is fine as it is read only on rendering, when the module has
 * been evaluated.
 */
const caption = { lineHeight: 18 };
