/*
 * Asks for confirmation before a card is removed, showing the card and, in a scrolling area of
 * limited height, the secondary cards handed in with it. The owner opens and closes the sheet
 * through the ref, while the buttons merely report the answer through onRemove and onCancel. The
 * removal itself is left to the owner. Both kinds of card are drawn by the same row component.
 */
import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { shortCardNumber } from "@domain/credit/shortCardNumber";
import { writeDay } from "@domain/credit/writeDay";
import { AppConstants } from "@lib/AppConstants";
import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { type Ref, useImperativeHandle, useRef } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, View } from "react-native";
import { getCreditPaymentCardIconByType } from "../../CreditPayments/cardIcons";
import { Button } from "../../DesignSystem/Button/Button";
import type { PageSheetHandle } from "../../DesignSystem/PageSheet/PageSheet";
import { TitledSheet } from "../../DesignSystem/PageSheet/TitledSheet";
import { Text } from "../../DesignSystem/Text/Text";

type RemoveCreditCardSheetProps = {
  ref?: Ref<PageSheetHandle>;
  card: MarvosaCard;
  /**
   * May be left out: it then counts as an empty list and the scrolling area holds no rows.
   */
  secondaryCards?: readonly MarvosaCard[];
  onRemove: () => void;
  onCancel: () => void;
};

/** Shows what leaves the app with a card, and asks. Its owner closes it. */
export function RemoveCreditCardSheet({
  ref,
  card,
  secondaryCards = [],
  onRemove,
  onCancel,
}: RemoveCreditCardSheetProps) {
  const { t } = useTranslation();
  // The inner sheet's handle, kept apart from the owner's ref so that opening can be wrapped
  // below.
  const sheet = useRef<PageSheetHandle>(null);

  // The owner gets this handle instead of the inner sheet's, so that opening through it also logs
  // a screen view, once per opening and not per mount. The handle is rebuilt on each render, which
  // does no harm because it reads the inner ref at the time of the call.
  useImperativeHandle(ref, () => ({
    open() {
      analyticsEvents.logScreenView({ screenName: AnalyticsScreenNames.CreditRemoveCard });
      sheet.current?.open();
    },
    close: () => sheet.current?.close(),
  }));

  return (
    <TitledSheet
      ref={sheet}
      title={t("credit.removeCard.title")}
      onCrossPress={onCancel}
      crossColor={Colors.gray}
      crossTestID="credit-card-details-remove-card-cancel-action"
      className="pb-12"
    >
      <Text className="mb-5 text-sm">{t("credit.removeCard.message")}</Text>
      <CardRow card={card} name={card.cardDescription} />
      <ScrollView nestedScrollEnabled style={tailwind`my-8 max-h-44`} contentContainerStyle={tailwind`gap-8`}>
        {secondaryCards.map((secondaryCard) => (
          <CardRow
            key={secondaryCard.id}
            card={secondaryCard}
            name={t("credit.removeCard.secondary").trim()}
          />
        ))}
      </ScrollView>
      <Button
        title={t("credit.removeCard.yesDelete")}
        variant="error"
        onPress={onRemove}
        testID="credit-card-details-remove-card-yes-button"
      />
      <Button
        title={t("credit.removeCard.cancel")}
        variant="tertiary"
        onPress={onCancel}
        containerClassName="mt-4"
        testID="credit-card-details-remove-card-cancel-button"
      />
    </TitledSheet>
  );
}

/**
 * The name comes from the caller because a secondary card is shown under a translated label, not
 * its own description. The icon still follows the description of the card itself.
 */
function CardRow({ card, name }: { card: MarvosaCard; name: string | null }) {
  const { t } = useTranslation();
  // An empty result leaves out the whole expiry line instead of showing a label without a date.
  const expires = writeDay(card.expirationDate, AppConstants.DATE_FORMATS.MONTH_YEAR);
  return (
    <View style={tailwind`flex-row items-center gap-3`}>
      {getCreditPaymentCardIconByType(card.cardDescription)}
      <View style={tailwind`shrink`}>
        <Text fontWeight="medium" className="text-sm">
          {name}
        </Text>
        <Text className="text-sm">{shortCardNumber(card.maskedCardNumber)}</Text>
        {!!expires && (
          <Text className="text-sm text-gray74">{t("credit.removeCard.expires", { expires })}</Text>
        )}
      </View>
    </View>
  );
}
