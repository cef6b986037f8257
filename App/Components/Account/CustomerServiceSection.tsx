/*
 * Offers customer service by WhatsApp, in a block that the content server may replace. The
 * exported component passes its props both to the remote block and to the built-in fallback, so
 * the two can show the same choices. In the fallback a press first logs the interaction under the
 * owner's screen name and then opens the chat; the second hotline appears only on request.
 */
import { analyticsEvents } from "@analytics/analyticsEvents";
import { settings } from "@config/settings";
import {
  useOpenHotlineProtectionWhatsapp,
  useOpenHotlineWhatsapp,
} from "@hooks/useOpenWhatsappByPhoneNumber";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Colors } from "@themes/Colors";
import { Icons } from "@themes/Icons";
import { Metrics } from "@themes/Metrics";
import { COLUMN_WIDTH } from "@themes/tailwind";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { FitImage } from "../DesignSystem/FitImage/FitImage";
import { Text } from "../DesignSystem/Text/Text";
import TouchableLabel from "../DesignSystem/TouchableLabel/TouchableLabel";
import { RemoteComponent } from "../RemoteComponent/RemoteComponent";

type CustomerServiceSectionProps = {
  /** Offers the hotline for the card's protection too. */
  showProtection?: boolean;
  /**
   * Goes with each logged press, to tell on which screen it happened; the fallback logs an empty
   * string when it is left out.
   */
  analyticsScreenName?: string;
};

/** How to reach the shop's people. The content server may put a block of its own here. */
export const CustomerServiceSection = (props: CustomerServiceSectionProps) => (
  <RemoteComponent
    path="Components/Account/CustomerServiceSection"
    {...props}
    fallback={<Hotlines {...props} />}
  />
);

/**
 * The built-in block. Its defaults apply only here: a delivered block gets the props as the owner
 * gave them and has to deal with missing ones itself.
 */
function Hotlines({ showProtection = false, analyticsScreenName = "" }: CustomerServiceSectionProps) {
  const { t } = useTranslation();
  const openHotline = useOpenHotlineWhatsapp();
  const openProtection = useOpenHotlineProtectionWhatsapp();
  // The result of logging is dropped with void, so a press does not wait for it.
  const log = (label: string) => void analyticsEvents.logInteraction(label, analyticsScreenName);

  // The banner fills a narrow screen but grows no wider than the column: were COLUMN_WIDTH 600, a
  // screen of 390 would give 390 and one of 1024 would give 600.
  return (
    <View {...testProperties("customer-service-section", false)} style={tailwind`column`}>
      <FitImage
        width={Math.min(Metrics.screenWidth, COLUMN_WIDTH)}
        source={{ uri: settings.customerServiceBanner }}
        {...testProperties("customer-service-section-image")}
      />
      <View style={tailwind`gap-4 bg-background px-4 py-6`}>
        <Text role="heading" fontWeight="medium" className="text-xl uppercase">
          {t("credit.resume.customerService")}
        </Text>
        <Text>{t("credit.resume.customerServiceText")}</Text>
        <View style={tailwind`flex-row flex-wrap gap-x-8 gap-y-4`}>
          <TouchableLabel
            title={t("credit.resume.hotLine")}
            iconStyle="dark"
            iconAsElement={<Icons.PhoneInBlackCircle width={24} height={24} />}
            textColor={Colors.black}
            testId="resume-customer-service-hot-line"
            onPress={() => {
              // A fixed label and not the translated title, so the event reads the same in each
              // language.
              log("linea marvosa");
              void openHotline();
            }}
          />
          {showProtection && (
            <TouchableLabel
              title={t("credit.resume.protection")}
              iconStyle="dark"
              iconAsElement={<Icons.ShieldInBlackCircle width={24} height={24} />}
              textColor={Colors.black}
              testId="resume-customer-service-protect-line"
              onPress={() => {
                // The web test looks for this very label in the recorded events, also when the
                // delivered block is shown; the wording has to change in all these places
                // together.
                log("contrata proteccion marvosa");
                void openProtection();
              }}
            />
          )}
        </View>
      </View>
    </View>
  );
}
