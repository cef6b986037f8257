/*
 * Shows a main card and, if it has any, its secondary cards in a section that folds. Pressing the
 * section's heading folds the view, turns the arrow and updates what screen readers are told.
 * Movements can be opened from all the cards, while switches on the secondary ones also depend on
 * a remote setting.
 */
import { useRemoteConfigValue } from "@config/remoteConfig";
import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { useCollapsableView } from "@hooks/useCollapsableView";
import { tailwind } from "@lib/pure/tailwind";
import { createTestId, TestIds } from "@lib/testIds";
import { testProperties } from "@lib/testProperties";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Pressable, View } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { CollapsableView } from "../../DesignSystem/CollapsableView/CollapsableView";
import { Icon } from "../../DesignSystem/Icon/Icon";
import { Text } from "../../DesignSystem/Text/Text";
import { CreditCardListItemContent } from "./CreditCardListItemContent";

export type CreditCardListItemProps = {
  card: MarvosaCard;
  /**
   * Missing and empty are the same: no heading and no section.
   */
  secondaryCards?: readonly MarvosaCard[];
  /** Without it there are no switches. */
  onTogglePress?: (card: MarvosaCard) => void;
  onMovementsPress?: (card: MarvosaCard) => void;
  /**
   * Goes into the test id of the section's heading.
   */
  testId?: string;
};

/** A card, and under it the cards that other people have on the same account. */
export function CreditCardListItem({
  card,
  secondaryCards = [],
  onTogglePress,
  onMovementsPress,
  testId,
}: CreditCardListItemProps) {
  const { t } = useTranslation();
  // Starts unfolded, so isOpen below has to start as true. The hook drives the animation and
  // isOpen feeds aria-expanded; they are two states that agree only because they start together
  // and flip together.
  const { collapsed, progress, toggle } = useCollapsableView(false);
  const [isOpen, setIsOpen] = useState(true);
  // Follows the same progress as the fold: 0 is 0 degrees, 0.5 is 90 and 1 is 180. It is worked
  // out in the animated style, so turning the arrow needs no render.
  const turn = useAnimatedStyle(() => ({ transform: [{ rotate: `${180 * progress.get()}deg` }] }));
  // Concerns the secondary cards only. The main card has its switch whenever onTogglePress is
  // given, and without that handler this setting adds none.
  const canToggleSecondary = Boolean(useRemoteConfigValue("SHOW_TOGGLE_SECONDARY_CARD"));

  return (
    <View style={tailwind`border border-gray16`}>
      <CreditCardListItemContent
        card={card}
        onTogglePress={onTogglePress}
        onMovementsPress={onMovementsPress}
      />
      {secondaryCards.length > 0 && (
        <>
          <Pressable
            role="button"
            aria-expanded={isOpen}
            {...testProperties(createTestId(testId, TestIds.creditCardListItemSecondaryCardsToggle))}
            onPress={() => {
              // Both calls belong to one press. Leaving one out would make the spoken state and
              // the visible one drift apart.
              toggle();
              setIsOpen(!isOpen);
            }}
            style={tailwind`flex-row items-center justify-between border-t border-gray16 bg-white p-4`}
          >
            <Text className="shrink text-xs uppercase">{t("credit.resume.secondaryCards")}</Text>
            <Animated.View style={turn}>
              <Icon iconName="ChevronUp" />
            </Animated.View>
          </Pressable>
          <CollapsableView collapsed={collapsed}>
            {secondaryCards.map((secondary) => (
              <CreditCardListItemContent
                key={secondary.id}
                card={secondary}
                isNested
                onTogglePress={canToggleSecondary ? onTogglePress : undefined}
                onMovementsPress={onMovementsPress}
              />
            ))}
          </CollapsableView>
        </>
      )}
    </View>
  );
}
