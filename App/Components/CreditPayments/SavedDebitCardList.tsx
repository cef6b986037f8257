/*
 * Lists the saved debit cards as one radio group and keeps which of them is selected. The selected
 * row alone has a code form, and submitting it joins the code with the card's data and sends both
 * to the owner. Two sheets, one on the security code and one to confirm a removal, are shared by
 * all rows and opened through refs.
 */
import type { DebitCard, SavedDebitCard } from "@domain/credit/payment.types";
import { tailwind } from "@lib/pure/tailwind";
import type { FormikProps } from "formik";
import { type Ref, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import type { PageSheetHandle } from "../DesignSystem/PageSheet/PageSheet";
import { CVVInfoSheet } from "./CVVInfoSheet";
import {
  DeleteCardConfirmationSheet,
  type DeleteCardConfirmationSheetHandle,
} from "./DeleteCardConfirmationSheet";
import { SavedDebitCardItem, type SecurityCode } from "./SavedDebitCardItem";

type SavedDebitCardListProps = {
  /**
   * Handed to each row, but only the selected one attaches a form to it.
   */
  ref?: Ref<FormikProps<SecurityCode>>;
  debitCards: readonly DebitCard[];
  /** What was chosen before, when the holder comes back. */
  selectedCard?: SavedDebitCard;
  onValidatedForm: (isValid: boolean) => void;
  onSelectDebitCard: (card: SavedDebitCard) => void;
  /**
   * Called after the holder has confirmed; the owner does the actual removal.
   */
  onDeleteDebitCard: (cardToken: string) => void;
};

export function SavedDebitCardList(props: SavedDebitCardListProps) {
  const { ref, debitCards, selectedCard, onValidatedForm, onSelectDebitCard, onDeleteDebitCard } = props;
  const { t } = useTranslation();
  const info = useRef<PageSheetHandle>(null);
  // Opened with the card in question, and gives its token back on confirmation.
  const removal = useRef<DeleteCardConfirmationSheetHandle>(null);
  // Starts with the earlier choice, or else with the first card, so the holder can type a code at
  // once. An empty list gives undefined.
  const [selectedToken, setSelectedToken] = useState(selectedCard?.cardToken ?? debitCards[0]?.token);

  // Tokens serve as keys and as the mark of selection, so they have to be unique. Details that a
  // card lacks are passed on as empty strings.
  return (
    <View role="radiogroup" aria-label={t("credit.paymentsDetail.debitCard")} style={tailwind`gap-px`}>
      {debitCards.map((card) => (
        <SavedDebitCardItem
          key={card.token}
          ref={ref}
          card={card}
          selected={card.token === selectedToken}
          onPress={() => setSelectedToken(card.token)}
          onValidatedForm={onValidatedForm}
          onSubmitForm={({ securityCode }) =>
            onSelectDebitCard({
              cardToken: card.token,
              maskedCardNumber: card.maskedCardNumber ?? "",
              cardBrand: card.brand ?? "",
              expirationMonth: card.expirationMonth ?? "",
              expirationYear: card.expirationYear ?? "",
              securityCode,
            })
          }
          onDeletePress={() => removal.current?.open(card)}
          onInfoPress={() => info.current?.open()}
        />
      ))}
      <CVVInfoSheet ref={info} onClose={() => info.current?.close()} />
      <DeleteCardConfirmationSheet
        ref={removal}
        onConfirm={(cardToken) => {
          // Closes first, so that the sheet is on its way out when the owner starts the removal.
          removal.current?.close();
          onDeleteDebitCard(cardToken);
        }}
        onCancel={() => removal.current?.close()}
      />
    </View>
  );
}
