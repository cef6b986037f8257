/*
 * Draws the card in the variant named by its description, and adds a centred notice below it while
 * isCardFrozen holds for that card.
 */
import { CreditCard } from "@components/CreditSection/CreditCard";
import { Text } from "@components/DesignSystem/Text/Text";
import { isCardFrozen } from "@domain/credit/cardHelpers";
import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { tailwind } from "@lib/pure/tailwind";
import { useTranslation } from "react-i18next";
import { View } from "react-native";

export function CreditCardArea({ card }: { card: MarvosaCard }) {
  const { t } = useTranslation();
  return (
    <View style={tailwind`px-4`}>
      <CreditCard cardData={card} variant={card.cardDescription} />
      {isCardFrozen(card) && <Text className="mt-8 text-center">{t("credit.detail.frozenTitle")}</Text>}
    </View>
  );
}
