/*
 * Fills the free space with an icon, a heading and a line of text that tell the holder there is no
 * card yet and ask for one to be added; it takes no props and holds no state.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Icons } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";

export function EmptyPaymentCards() {
  const { t } = useTranslation();
  return (
    <View style={tailwind`grow items-center justify-center px-4 py-8`}>
      <Icons.Subtract />
      <Text role="heading" fontWeight="medium" className="mb-2 mt-6 text-center text-base uppercase">
        {t("credit.payments.noCardYet")}
      </Text>
      <Text className="text-center">{t("credit.payments.addYourCardInOrder")}</Text>
    </View>
  );
}
