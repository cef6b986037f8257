/*
 * Lays out an expired card: a pressable header with the status word, and the masked number at the
 * foot. It has no balances, and no buttons to show or copy the number. The header and the frame
 * both get isCovered, the one to tell its state and the other to shut off the body.
 */
import { tailwind } from "@lib/pure/tailwind";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import type { CardFaceProps, CardHeaderProps } from "./cardFace.types";
import { HiddenNumber } from "./HiddenNumber";
import { StatusFace } from "./StatusFace";
import { StatusHeader } from "./StatusHeader";

export const CreditCardExpired = ({
  cardData,
  onChangeSelectedCard,
  showShadow,
  isCovered,
}: CardFaceProps) => (
  <StatusFace
    showShadow={showShadow}
    isCovered={isCovered}
    header={
      <CreditCardExpiredHeader cardData={cardData} onPress={onChangeSelectedCard} isCovered={isCovered} />
    }
  >
    <View style={tailwind`flex-1 justify-end pb-4`}>
      <HiddenNumber cardData={cardData} ink="text-gray74" />
    </View>
  </StatusFace>
);

/**
 * The status word is fixed here, since only expired cards come to this face. Everything else goes
 * on to the band by the spread.
 */
export function CreditCardExpiredHeader(props: CardHeaderProps) {
  const { t } = useTranslation();
  return <StatusHeader {...props} status={t("credit.cardStatus.expired")} testID="resume-expired-card" />;
}
