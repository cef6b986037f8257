import { RemoteComponent } from "@components/RemoteComponent/RemoteComponent";
import { tailwind } from "@lib/tailwind";
import { Icons } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { BasicImageTextButton } from "../BasicImageTextButton";

type DashboardsContentSlotProps = Record<
  "onPressBenefits" | "onPressPromotions" | "onPressInsurance",
  () => void
>;

/** Shortcuts to what a card brings. The content server may put others here. */
export const DashboardsContentSlot = (props: DashboardsContentSlotProps) => (
  <RemoteComponent
    path="Components/Account/DashboardsContentSlot"
    {...props}
    fallback={<Shortcuts {...props} />}
  />
);

function Shortcuts({ onPressBenefits, onPressPromotions, onPressInsurance }: DashboardsContentSlotProps) {
  const { t } = useTranslation();
  const tile = tailwind`min-h-[98px] flex-1 bg-background`;
  return (
    <View style={tailwind`mb-8 mt-6 flex-row gap-1 px-4`}>
      <BasicImageTextButton
        icon={Icons.BenefitsGift}
        textButton={t("credit.login.benefits")}
        onPress={onPressBenefits}
        buttonStyle={tile}
        testId="resume-benefits-button"
      />
      <BasicImageTextButton
        icon={Icons.Promo}
        textButton={t("credit.login.promotions")}
        onPress={onPressPromotions}
        buttonStyle={tile}
        testId="resume-promotions-button"
      />
      <BasicImageTextButton
        icon={Icons.Insurance}
        textButton={t("credit.login.insurances")}
        onPress={onPressInsurance}
        buttonStyle={tile}
        testId="resume-insurances-button"
      />
    </View>
  );
}
