/*
 * Draws a full-width banner with a gift icon, two lines of translated text and a chevron, all of
 * it one button. It doesn't decide whether a gift is due: its owner renders it when that is so and
 * handles the press.
 */
import { tailwind } from "@lib/pure/tailwind";
import { BagScreenIds } from "@lib/testIds";
import { testProperties } from "@lib/testProperties";
import { useTranslation } from "react-i18next";
import { TouchableOpacity, View } from "react-native";
import type { ClassInput } from "twrnc";
import { Icon } from "../DesignSystem/Icon/Icon";
import { Text } from "../DesignSystem/Text/Text";

/**
 * The callback is called without the press event, so a function with optional parameters can be
 * passed as it is. Container classes follow the built-in ones and can override them.
 */
type SelectGiftCalloutProps = { onPress?: () => void; disabled?: boolean; containerClassName?: ClassInput };

/** The shopper has earned a gift and may choose it. */
export function SelectGiftCallout({ onPress, disabled, containerClassName }: SelectGiftCalloutProps) {
  const { t } = useTranslation();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      disabled={disabled}
      onPress={() => onPress?.()}
      style={tailwind.style("flex-row items-center bg-goldAlternative p-4", containerClassName)}
      {...testProperties(BagScreenIds.selectGiftAction, true)}
    >
      <Icon iconName="BenefitsGift" width={24} height={24} />
      <View style={tailwind`mx-4 flex-1`}>
        <Text className="text-sm uppercase">{t("bag.gift.selectGift")}</Text>
        <Text className="text-xs">{t("bag.gift.selectGiftCalloutMessage")}</Text>
      </View>
      <Icon iconName="ChevronRight" width={24} height={24} />
    </TouchableOpacity>
  );
}
