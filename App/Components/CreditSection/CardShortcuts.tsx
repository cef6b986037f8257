import { tailwind } from "@lib/tailwind";
import { Icons } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import { BasicImageTextButton } from "./BasicImageTextButton";

type CardShortcutsProps = {
  onPressBenefits: () => void;
  onPressPromotions: () => void;
  onPressInsurance: () => void;
  /** What the test ids begin with. */
  testIdPrefix: string;
  className?: ClassInput;
};

/** Leads to what a card brings its holder. */
export function CardShortcuts({ testIdPrefix, className, ...press }: CardShortcutsProps) {
  const { t } = useTranslation();
  const tile = tailwind`min-h-[98px] flex-1 bg-background`;
  return (
    <View style={tailwind.style("flex-row gap-1", className)}>
      <BasicImageTextButton
        icon={Icons.BenefitsGift}
        textButton={t("credit.login.benefits")}
        onPress={press.onPressBenefits}
        buttonStyle={tile}
        testId={`${testIdPrefix}-benefits-button`}
      />
      <BasicImageTextButton
        icon={Icons.Promo}
        textButton={t("credit.login.promotions")}
        onPress={press.onPressPromotions}
        buttonStyle={tile}
        testId={`${testIdPrefix}-promotions-button`}
      />
      <BasicImageTextButton
        icon={Icons.Insurance}
        textButton={t("credit.login.insurances")}
        onPress={press.onPressInsurance}
        buttonStyle={tile}
        testId={`${testIdPrefix}-insurances-button`}
      />
    </View>
  );
}
