/*
 * Lays out a card that is frozen, inactive or blocked. The rows keep the labels of a usable card,
 * but bullets take the place of the amounts. The header gets its word from the card's status, and
 * the masked number stands at the foot.
 */
import { Icon } from "@components/DesignSystem/Icon/Icon";
import { CreditCardStatusTranslation } from "@domain/credit/CreditCardStatusTranslation";
import { tailwind } from "@lib/pure/tailwind";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { BalanceRow } from "./BalanceRow";
import type { CardFaceProps, CardHeaderProps } from "./cardFace.types";
import { FaceText } from "./FaceText";
import { HiddenNumber } from "./HiddenNumber";
import { StatusFace } from "./StatusFace";
import { StatusHeader } from "./StatusHeader";

const ink = "text-gray74";
/**
 * Drawn as plain text before the bullets, so no formatter is involved.
 */
const PESOS = "$";

/** A card that is turned off, inactive or blocked: its balances stay hidden. */
export function CreditCardFrozen({ cardData, onChangeSelectedCard, showShadow, isCovered }: CardFaceProps) {
  const { t } = useTranslation();
  // The two rows are kept from screen readers, which would find labels with no amounts behind
  // them. The masked number stays outside that group and can still be read.
  return (
    <StatusFace
      showShadow={showShadow}
      isCovered={isCovered}
      header={
        <CreditCardFrozenHeader cardData={cardData} onPress={onChangeSelectedCard} isCovered={isCovered} />
      }
    >
      <View style={tailwind`flex-1 justify-between py-6`}>
        <View aria-hidden style={tailwind`gap-2`}>
          <BalanceRow label={t("credit.resume.availableBalance")} ink={ink}>
            <HiddenAmount iconName="BulletStackLarge" className="text-lg" />
          </BalanceRow>
          <BalanceRow label={t("credit.resume.usedBalance")} ink={ink}>
            <HiddenAmount iconName="BulletStack" className="text-xs" />
          </BalanceRow>
        </View>
        <HiddenNumber cardData={cardData} ink={ink} />
      </View>
    </StatusFace>
  );
}

type HiddenAmountProps = { iconName: "BulletStack" | "BulletStackLarge"; className: string };

/**
 * Takes no amount, so the real balance can't reach the screen from here whatever the card holds.
 * The two icon sizes go with the two text sizes: large for the available balance, small for the
 * used one.
 */
const HiddenAmount = ({ iconName, className }: HiddenAmountProps) => (
  <View style={tailwind`flex-row items-center gap-1`}>
    <FaceText className={[className, ink]}>{PESOS}</FaceText>
    <Icon iconName={iconName} className={ink} />
  </View>
);

export function CreditCardFrozenHeader(props: CardHeaderProps) {
  const { t } = useTranslation();
  // The status picks both the word and the tone. BLOCKED turns the pill to the error colours,
  // while FROZEN and INACTIVE keep the plain ones. A null status gives an empty word instead of a
  // lookup with no key.
  const { cardStatus } = props.cardData;
  return (
    <StatusHeader
      {...props}
      status={cardStatus ? t(CreditCardStatusTranslation[cardStatus]) : ""}
      isAlarming={cardStatus === "BLOCKED"}
      testID="resume-frozen-inactive-blocked-card"
    />
  );
}
