/*
 * Shows the card being paid and opens a sheet to pick another. The choice isn't kept here: the
 * picked id goes up through onSelectCard, and the new card comes back as a prop, which also marks
 * the selected one in the sheet.
 */
import { cardName } from "@domain/credit/cardName";
import type { PayableCard } from "@domain/credit/payment.types";
import { writeDay } from "@domain/credit/writeDay";
import { useLargeText } from "@hooks/useLargeText";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Icons } from "@themes/Icons";
import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { TouchableOpacity, View } from "react-native";
import type { PageSheetHandle } from "../DesignSystem/PageSheet/PageSheet";
import { Text } from "../DesignSystem/Text/Text";
import { PaymentCardSelectionSheet } from "./PaymentCardSelectionSheet";

type CardToPayProps = {
  cardsData: readonly PayableCard[];
  card: PayableCard;
  onSelectCard: (cardId: string) => void;
};

/** The card that is being paid, when, and the way to another one. */
export function CardToPay({ cardsData, card, onSelectCard }: CardToPayProps) {
  const { t } = useTranslation();
  const sheet = useRef<PageSheetHandle>(null);
  // Mirrors the sheet for the chevron and aria-expanded. It turns true in open and false only
  // through the sheet's onClose; onDone just asks the sheet to close.
  const [isOpen, setIsOpen] = useState(false);
  const Chevron = isOpen ? Icons.ChevronUp : Icons.ChevronDown;
  // With large text the label and the date stand below each other instead of sharing a row.
  const isLarge = useLargeText();
  // An empty result leaves the whole row out. The !! below turns it into false, so no bare string
  // ends up inside a View.
  const paymentDate = writeDay(card.paymentDate, "dd/MM/yyyy");

  const open = () => {
    setIsOpen(true);
    sheet.current?.open();
  };

  return (
    <View style={tailwind`bg-white p-4`}>
      <Text className="text-xs text-gray74">{t("credit.paymentsDetail.marvosaCard")}</Text>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={open}
        {...testProperties("payment-card-picker", true)}
        style={tailwind`min-h-11 flex-row items-center gap-2 border-b border-border`}
      >
        <Text className="flex-1">{cardName(card)}</Text>
        <Chevron />
      </TouchableOpacity>
      {!!paymentDate && (
        <View style={tailwind.style("gap-x-4 pt-4", !isLarge && "flex-row")}>
          <Text className={!isLarge && "flex-1"}>{t("credit.paymentsDetail.paymentDueDate")}</Text>
          <Text>{paymentDate}</Text>
        </View>
      )}
      <PaymentCardSelectionSheet
        ref={sheet}
        cardsData={cardsData}
        selectedId={card.id}
        onSelect={onSelectCard}
        onDone={() => sheet.current?.close()}
        onClose={() => setIsOpen(false)}
      />
    </View>
  );
}
