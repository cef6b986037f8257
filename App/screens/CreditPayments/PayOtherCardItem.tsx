/*
 * Draws the entry for paying a card that isn't the holder's own, and leaves to its parent where a
 * press leads.
 */
import { getCreditPaymentCardIconByType } from "@components/CreditPayments/cardIcons";
import { Text } from "@components/DesignSystem/Text/Text";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { useTranslation } from "react-i18next";
import { TouchableOpacity, View } from "react-native";

/**
 * Holds no state and knows no route: the card list passes a navigation with payOtherCard set,
 * which makes the detail screen ask for a number instead of looking for a card.
 */
export function PayOtherCardItem({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPress}
      {...testProperties("pay-other-card-item", true)}
      style={tailwind`mt-0.5 flex-row items-center gap-3 bg-white p-4`}
    >
      {getCreditPaymentCardIconByType("MARVOSA")}
      <View style={tailwind`flex-1 gap-1`}>
        <Text fontWeight="medium" className="uppercase">
          {t("credit.payments.payOtherCard")}
        </Text>
        <Text className="text-xs text-gray74">{t("credit.payments.payOtherCardText")}</Text>
      </View>
    </TouchableOpacity>
  );
}
