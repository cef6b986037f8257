import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import type { ScreenProps } from "@navigation/routeParams";
import { useTranslation } from "react-i18next";
import { LocationBanners } from "../CreditPromotions/LocationBanners";
import { useBackLabel } from "./useBackLabel";

/** One benefit, told in banners. */
export function DetailContainer({ navigation, route }: ScreenProps<"BenefitsDetail">) {
  const { t } = useTranslation();
  const { data, backTitle } = route.params;
  useBackLabel(navigation, backTitle);
  useLogScreenAnalytics(t(data.title));

  return (
    <ScreenView containerClassName="bg-white">
      <LocationBanners location={data.bannerLocation} />
    </ScreenView>
  );
}
