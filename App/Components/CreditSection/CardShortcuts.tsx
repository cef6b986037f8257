/*
 * Lays out three tiles, for benefits, promotions and insurance, and passes each press to the
 * matching handler of the caller. It navigates nowhere itself. The size of the device's text
 * decides whether the tiles share one row or wrap.
 */
import { useLargeText } from "@hooks/useLargeText";
import { tailwind } from "@lib/pure/tailwind";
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
  /**
   * Applied after the row's own classes, for instance to add outer margins.
   */
  className?: ClassInput;
};

/** Leads to what a card brings its holder. */
export function CardShortcuts({ testIdPrefix, className, ...press }: CardShortcutsProps) {
  const { t } = useTranslation();
  const isLarge = useLargeText();
  // With large text two tiles of 45% fill a line and the third, which would make 135%, wraps to
  // the next, where grow stretches it over the full width. Otherwise flex-1 gives the three equal
  // shares of one row. The minimum height holds in both layouts.
  const tile = tailwind.style("min-h-[98px] bg-background", isLarge ? "w-[45%] grow" : "flex-1");
  return (
    <View style={tailwind.style("flex-row flex-wrap gap-1", className)}>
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
