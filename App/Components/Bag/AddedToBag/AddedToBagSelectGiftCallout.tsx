/*
 * Offers the choice of a gift as one pressable box. AddedProduct shows it while the gift is still
 * "open", and its press goes up to AddedToBagSheet, which closes itself and then navigates to the
 * gifts.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { useTranslation } from "react-i18next";
import { TouchableOpacity, View } from "react-native";
import type { ClassInput } from "twrnc";
import { Icon } from "../../DesignSystem/Icon/Icon";
import { Text } from "../../DesignSystem/Text/Text";

type AddedToBagSelectGiftCalloutProps = { onPress?: () => void; containerClassName?: ClassInput };

/** A product just added has earned a gift: the way to choose it. */
export function AddedToBagSelectGiftCallout({
  onPress,
  containerClassName,
}: AddedToBagSelectGiftCalloutProps) {
  const { t } = useTranslation();
  // The whole box is the button; the underlined words only look like a link and have no press of
  // their own. A tap without onPress does nothing, and the caller's classes come last so that they
  // win.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      onPress={() => onPress?.()}
      style={tailwind.style("bg-goldAlternative p-4", containerClassName)}
      {...testProperties("added-to-bag.select-gift-callout", true)}
    >
      <Text className="mb-3 text-xs text-gray15">{t("addedToBag.selectGiftTitle")}</Text>
      <View style={tailwind`flex-row items-center`}>
        <Icon iconName="BenefitsGift" width={24} height={24} />
        <Text className="ml-3 text-xs underline">{t("addedToBag.selectMyGift")}</Text>
      </View>
    </TouchableOpacity>
  );
}
