/*
 * Draws a row with a label and a chevron and tells the caller when it is tapped. It keeps no state
 * and opens nothing itself.
 */
import { tailwind } from "@lib/pure/tailwind";
import { BagScreenIds } from "@lib/testIds";
import { testProperties } from "@lib/testProperties";
import { useTranslation } from "react-i18next";
import { TouchableOpacity } from "react-native";
import type { ClassInput } from "twrnc";
import { Icon } from "../DesignSystem/Icon/Icon";
import { Text } from "../DesignSystem/Text/Text";

type AddPromotionCodeCalloutProps = { onAddPromotionCodePress?: () => void; containerClassName?: ClassInput };

export function AddPromotionCodeCallout({
  onAddPromotionCodePress,
  containerClassName,
}: AddPromotionCodeCalloutProps) {
  const { t } = useTranslation();
  // The press event is not passed on, and without a callback a tap does nothing. The caller's
  // classes stand last, so they win over the row's own where both set the same property.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      onPress={() => onAddPromotionCodePress?.()}
      style={tailwind.style(
        "min-h-14 flex-row items-center justify-between border-b border-border py-4",
        containerClassName,
      )}
      {...testProperties(BagScreenIds.addPromoAction, true)}
    >
      <Text className="shrink text-sm">{t("bag.button.addPromotionCode")}</Text>
      <Icon iconName="ChevronRight" width={24} height={24} />
    </TouchableOpacity>
  );
}
