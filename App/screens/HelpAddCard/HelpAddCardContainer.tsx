/*
 * Tells the customer to register a phone number and offers the hotline's WhatsApp for it. It is a
 * plain page of translated texts without state or requests of its own; the one action is the
 * handler from useOpenHotlineWhatsapp.
 */
import { HotlineLabel } from "@components/CreditSection/HotlineLabel";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { Text } from "@components/DesignSystem/Text/Text";
import { useOpenHotlineWhatsapp } from "@hooks/useOpenWhatsappByPhoneNumber";
import { tailwind } from "@lib/pure/tailwind";
import { useTranslation } from "react-i18next";
import { ScrollView } from "react-native";

/** A card without a phone can't be linked: no code would reach its holder. */
export function HelpAddCardContainer() {
  const { t } = useTranslation();
  const openHotline = useOpenHotlineWhatsapp();
  // With grow the content fills at least the height of the screen, so short text sits in the
  // middle and long text scrolls. The top is left out of the safe edges.
  return (
    <ScreenView containerClassName="bg-white" safeEdges={["left", "right", "bottom"]}>
      <ScrollView contentContainerStyle={tailwind`grow items-center justify-center gap-4 p-8`}>
        <Text role="heading" className="text-center text-lg uppercase">
          {t("credit.payment.pleaseRegisterYourPhoneTitle")}
        </Text>
        <Text className="mb-4 max-w-[480px] text-center">{t("credit.payment.pleaseRegisterYourPhone")}</Text>
        <HotlineLabel
          title={t("credit.payment.registerYourNumber")}
          onPress={openHotline}
          testId="credit-otp-register-phone-number-button"
        />
      </ScrollView>
    </ScreenView>
  );
}
