/*
 * Puts a heading, the preview bar and the banners of one location on a screen, and reports the
 * screen to analytics. The banners are given nothing but `credit-promo`, so which of them appear
 * is settled inside `LocationBanners`, not by anything passed from here.
 */
import { AnalyticsScreenNames } from "@analytics";
import { LocationBanners } from "@components/Contents/Banners/LocationBanners";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { Text } from "@components/DesignSystem/Text/Text";
import { PreviewBar } from "@components/Settings/PreviewDatePicker/PreviewBar";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { useTranslation } from "react-i18next";

/** What is on for those who pay with the store card. */
export function CreditPromotionsContainer() {
  const { t } = useTranslation();
  useLogScreenAnalytics(AnalyticsScreenNames.CreditPromotions);

  return (
    <ScreenView containerClassName="bg-white">
      <Text role="heading" numberOfLines={2} className="mx-4 my-6 text-lg uppercase">
        {t("credit.propmotions.title")}
      </Text>
      <PreviewBar />
      <LocationBanners location="credit-promo" />
    </ScreenView>
  );
}
