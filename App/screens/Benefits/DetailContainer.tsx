/*
 * Shows the banners for one benefit's location, under the back label the previous screen chose.
 * All of it comes from the route's params, so they are required here. The screen view is logged
 * under the benefit's translated title.
 */
import { LocationBanners } from "@components/Contents/Banners/LocationBanners";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { useBackLabel } from "@components/Headers/useBackLabel";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import type { ScreenProps } from "@routes/routeParams";
import { useTranslation } from "react-i18next";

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
