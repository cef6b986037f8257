/*
 * A notice without a press: AddedProduct shows it once the gift is "chosen", and
 * AddedToBagSelectGiftCallout in its place before that.
 */
import { tailwind } from "@lib/pure/tailwind";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import { Icon } from "../../DesignSystem/Icon/Icon";
import { Text } from "../../DesignSystem/Text/Text";

/** The gift that a product has earned is in the bag already. */
export function AddedToBagGiftAddedCallout({ containerClassName }: { containerClassName?: ClassInput }) {
  const { t } = useTranslation();
  // The text has flex-1 so that a long message wraps beside the icon and does not push past the
  // edge.
  return (
    <View style={tailwind.style("flex-row items-center bg-goldAlternative p-4", containerClassName)}>
      <Icon iconName="BenefitsGift" width={24} height={24} />
      <Text className="ml-3 flex-1 text-xs text-gray15">{t("addedToBag.giftAddedMessage")}</Text>
    </View>
  );
}
