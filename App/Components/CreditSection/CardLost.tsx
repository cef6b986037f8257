/*
 * Offers help to someone without their card, through a block from the content server or, as its
 * fallback, a built-in heading, text and WhatsApp button. Both report to analytics through the
 * same function, so the event has the same name and screen whichever is shown.
 */
import { AnalyticsScreenNames } from "@analytics/AnalyticsScreenNames";
import { analyticsEvents } from "@analytics/analyticsEvents";
import { useOpenHotlineWhatsapp } from "@hooks/useOpenWhatsappByPhoneNumber";
import { tailwind } from "@lib/pure/tailwind";
import { Icons } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";
import { RemoteComponent } from "../RemoteComponent/RemoteComponent";
import { BasicImageTextButton } from "./BasicImageTextButton";

const logCall = () =>
  void analyticsEvents.logInteraction("llamar a linea marvosa", AnalyticsScreenNames.CreditLogin);

/** Whom to turn to without one's card. The content server may put a block of its own here. */
export const CardLost = () => (
  <RemoteComponent
    path="Components/CreditSection/CardLost"
    onTrackAnalytics={logCall}
    fallback={<Hotline />}
  />
);

function Hotline() {
  const { t } = useTranslation();
  const openHotline = useOpenHotlineWhatsapp();

  // Opening WhatsApp isn't awaited, so the press is logged without knowing whether the chat did
  // open.
  const call = () => {
    void openHotline();
    logCall();
  };

  return (
    <View style={tailwind`mb-10 mt-8 items-center`}>
      <Text role="heading" className="mb-4 text-center text-lg uppercase">
        {t("credit.login.cardLost")}
      </Text>
      <Text className="mb-6 text-center text-sm">{t("credit.login.noNeedToWorry")}</Text>
      <BasicImageTextButton
        icon={Icons.AccentCirclePhone}
        textButton={t("credit.login.callToCustomerService")}
        textStyle={caption}
        testId="credit-login-call-to-customer-service-button"
        onPress={call}
      />
    </View>
  );
}

/**
 * Kept outside the component so that each render passes the same object. It may stand below its
 * use because it is read when Hotline renders, after the module has loaded.
 */
const caption = { fontSize: 14, lineHeight: 18 };
