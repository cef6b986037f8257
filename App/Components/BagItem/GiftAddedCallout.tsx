/*
 * Tells the shopper that a gift is in the bag and offers a link to change it. It holds no state
 * and leaves the change to its parent.
 */
import { tailwind } from "@lib/pure/tailwind";
import { BagScreenIds } from "@lib/testIds";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import { Icon } from "../DesignSystem/Icon/Icon";
import { Text } from "../DesignSystem/Text/Text";
import { TouchableOpacityUnderline } from "../DesignSystem/TouchableOpacityUnderline/TouchableOpacityUnderline";

type GiftAddedCalloutProps = {
  onEditPress?: () => void;
  /**
   * Blocks the link and also greys its text; the rest of the callout looks the same. The parent
   * sets it while another change to the bag is under way.
   */
  disabled?: boolean;
  containerClassName?: ClassInput;
};

export function GiftAddedCallout({ onEditPress, disabled, containerClassName }: GiftAddedCalloutProps) {
  const { t } = useTranslation();
  return (
    <View style={tailwind.style("flex-row items-center bg-goldAlternative p-4", containerClassName)}>
      <Icon iconName="CheckboxCircle" width={24} height={24} />
      <Text className="mx-4 flex-1 text-sm uppercase">{t("bag.gift.giftAdded")}</Text>
      <TouchableOpacityUnderline
        title={t("credit.header.edit")}
        onPress={onEditPress}
        disabled={disabled}
        textClassName={disabled ? "text-disabled-text" : undefined}
        testID={BagScreenIds.giftEditAction}
      />
    </View>
  );
}
