/*
 * Offers the payable cards in a sheet, as a group of radio rows under a bar with a "done" action.
 * The sheet keeps no choice of its own: a press sends the card's id to the owner, and the mark
 * moves when `selectedId` comes back changed. The owner also opens and closes the sheet, through
 * the ref.
 */
import { cardName } from "@domain/credit/cardName";
import type { PayableCard } from "@domain/credit/payment.types";
import { tailwind } from "@lib/pure/tailwind";
import type { Ref } from "react";
import { useTranslation } from "react-i18next";
import { TouchableOpacity, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { TextAction } from "../DesignSystem/HeaderButton/TextAction";
import PageSheet, { type PageSheetHandle } from "../DesignSystem/PageSheet/PageSheet";
import { Text } from "../DesignSystem/Text/Text";

type PaymentCardSelectionSheetProps = {
  /**
   * The owner's handle on the sheet, passed straight to `PageSheet`.
   */
  ref?: Ref<PageSheetHandle>;
  cardsData: readonly PayableCard[];
  /**
   * Must equal a card's `id`; when absent, no row is marked.
   */
  selectedId?: string;
  /** A choice counts at once; the sheet stays open for another. */
  onSelect: (cardId: string) => void;
  /**
   * Only tells that "done" was pressed. Nothing here closes the sheet in answer, so that is up to
   * the owner.
   */
  onDone: () => void;
  /** The sheet closes, whatever closed it. */
  onClose: () => void;
};

export function PaymentCardSelectionSheet(props: PaymentCardSelectionSheetProps) {
  const { ref, cardsData, selectedId, onSelect, onDone, onClose } = props;
  const { t } = useTranslation();
  // Added below the last row, to keep it clear of the system's area at the screen's bottom edge.
  const { bottom } = useSafeAreaInsets();
  return (
    <PageSheet
      ref={ref}
      withHandle={false}
      adjustToContentHeight
      onClose={onClose}
      aria-label={t("credit.paymentsDetail.cardToPay")}
      HeaderComponent={
        <View style={tailwind`flex-row justify-end border-b border-border p-4`}>
          <TextAction title={t("credit.paymentsDetail.common.done")} onClick={onDone} />
        </View>
      }
      flatListProps={{
        role: "radiogroup",
        "aria-label": t("credit.paymentsDetail.cardToPay"),
        data: cardsData,
        // A card with id "a1" gets the key "pcs_a1". Ids have to be unique within the list.
        keyExtractor: ({ id }) => `pcs_${id}`,
        renderItem: ({ item }) => (
          <CardRow card={item} isSelected={item.id === selectedId} onPress={() => onSelect(item.id)} />
        ),
        contentContainerStyle: { paddingBottom: bottom },
      }}
    />
  );
}

type CardRowProps = { card: PayableCard; isSelected: boolean; onPress: () => void };

/**
 * The choice shows in background, text size and colour, and `aria-checked` tells it to screen
 * readers.
 */
const CardRow = ({ card, isSelected, onPress }: CardRowProps) => (
  <TouchableOpacity
    accessibilityRole="radio"
    aria-checked={isSelected}
    onPress={onPress}
    style={tailwind.style("min-h-12 justify-center px-4 py-2", isSelected ? "bg-background" : "bg-white")}
  >
    <Text className={["text-center", isSelected ? "text-lg" : "text-gray74"]}>{cardName(card)}</Text>
  </TouchableOpacity>
);
