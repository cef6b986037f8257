/*
 * Draws one card of the list: tier icon, holder, short number and kind, then the actions. Main and
 * secondary cards both use it, and isNested only changes the icon's size and margins. The row
 * holds no state: the switch and the movements button give the whole card back to the caller.
 */
import { getCardHolderName } from "@domain/credit/cardHelpers";
import { tierIconOf } from "@domain/credit/cardTiers";
import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { shortCardNumber } from "@domain/credit/shortCardNumber";
import { tailwind } from "@lib/pure/tailwind";
import { createTestId, TestIds } from "@lib/testIds";
import { testProperties } from "@lib/testProperties";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import { Icon } from "../../DesignSystem/Icon/Icon";
import { Pressable } from "../../DesignSystem/Pressable/Pressable";
import { Text } from "../../DesignSystem/Text/Text";
import { MarvosaCardToggle } from "../MarvosaCardToggle";

type CreditCardListItemContentProps = {
  card: MarvosaCard;
  /** Belongs to the card above it. */
  isNested?: boolean;
  className?: ClassInput;
  testId?: string;
  /**
   * The switch is drawn only when this is given, which is how the list item withholds it from
   * secondary cards.
   */
  onTogglePress?: (card: MarvosaCard) => void;
  onMovementsPress?: (card: MarvosaCard) => void;
};

export function CreditCardListItemContent({
  card,
  isNested = false,
  className,
  testId,
  onTogglePress,
  onMovementsPress,
}: CreditCardListItemContentProps) {
  const { t } = useTranslation();
  // The type becomes the end of a translation key: "ADDITIONAL" looks up
  // "credit.resume.additional". A new card type therefore needs a text under its lower-case name.
  // Without a type there is no lookup.
  const kind = card.cardType && t(`credit.resume.${card.cardType.toLowerCase()}`);
  // Used twice: in the visible line, and as the group's label, which tells screen readers whose
  // buttons these are.
  const number = shortCardNumber(card.maskedCardNumber);
  // A nested icon is 48 wide with a margin of 8 on both sides, 64 in all, so its text lines up
  // with that of the main card. Missing parts are filtered out before joining, so the dash appears
  // only between a number and a kind. The movements button keeps to the right by its own margin,
  // with or without a switch beside it.
  return (
    <View role="group" aria-label={number} style={tailwind.style("gap-4 bg-white p-4", className)}>
      <View style={tailwind`flex-row items-center gap-4`}>
        <Icon
          iconName={tierIconOf(card.cardDescription)}
          width={isNested ? 48 : 64}
          className={isNested && "mx-2"}
        />
        <View style={tailwind`shrink`}>
          <Text>{getCardHolderName(card)}</Text>
          <Text className="text-gray15">{[number, kind].filter(Boolean).join(" - ")}</Text>
        </View>
      </View>
      <View style={tailwind`flex-row flex-wrap items-center gap-4`}>
        {onTogglePress && <MarvosaCardToggle card={card} onPress={onTogglePress} />}
        <Pressable
          {...testProperties(createTestId(testId, TestIds.creditCardListItemMovementsButton))}
          onPress={() => onMovementsPress?.(card)}
          style={tailwind`ml-auto flex-row items-center gap-2`}
        >
          <Icon iconName="CardInfo" />
          <Text>{t("credit.movements")}</Text>
        </Pressable>
      </View>
    </View>
  );
}
