/*
 * Shows a saved debit card and asks whether to delete it. The owner opens the sheet through its
 * ref with the card in question; the card is kept in state and its token goes back through
 * onConfirm. The sheet deletes nothing itself, and neither button closes it: the owner does that
 * through the same ref.
 */
import type { DebitCard } from "@domain/credit/payment.types";
import { shortCardNumber } from "@domain/credit/shortCardNumber";
import { tailwind } from "@lib/pure/tailwind";
import { type Ref, useImperativeHandle, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { Button } from "../DesignSystem/Button/Button";
import type { PageSheetHandle } from "../DesignSystem/PageSheet/PageSheet";
import { TitledSheet } from "../DesignSystem/PageSheet/TitledSheet";
import { Text } from "../DesignSystem/Text/Text";
import { getCreditPaymentCardIconByBrand } from "./cardIcons";

/**
 * Unlike a plain sheet's handle, open needs a card, so the sheet can't be opened without something
 * to ask about.
 */
export type DeleteCardConfirmationSheetHandle = { open: (card: DebitCard) => void; close: () => void };

type DeleteCardConfirmationSheetProps = {
  ref?: Ref<DeleteCardConfirmationSheetHandle>;
  onConfirm: (cardToken: string) => void;
  /**
   * Called by the cancel button alone. The cross closes the sheet directly and doesn't report it.
   */
  onCancel: () => void;
};

/** Asks before a saved debit card is deleted. Its owner closes it after a button. */
export function DeleteCardConfirmationSheet(props: DeleteCardConfirmationSheetProps) {
  const { ref, onConfirm, onCancel } = props;
  const { t } = useTranslation();
  const sheet = useRef<PageSheetHandle>(null);
  // Undefined until the first open, when the sheet has no content. It isn't cleared on closing, so
  // the text stays in place while the sheet goes away, and the next open replaces it.
  const [card, setCard] = useState<DebitCard>();
  const text = (key: string, values?: object) =>
    t(`credit.paymentsDetail.debitCard.remove.${key}`, { ...values });
  const close = () => sheet.current?.close();

  // With no dependency list the handle is rebuilt on each render. That does no harm, because its
  // functions use only the state setter and the sheet's ref, which stay the same.
  useImperativeHandle(ref, () => ({
    open: (shown) => {
      setCard(shown);
      sheet.current?.open();
    },
    close,
  }));

  return (
    <TitledSheet ref={sheet} title={text("title")} onCrossPress={close} className="column gap-4 pb-4">
      {card && (
        <>
          <Text>{text("message")}</Text>
          <View style={tailwind`my-2 flex-row items-center gap-4`}>
            {getCreditPaymentCardIconByBrand(card.brand, { width: 51, height: 32 })}
            <View style={tailwind`flex-1 gap-1`}>
              <Text fontWeight="medium">{shortCardNumber(card.maskedCardNumber)}</Text>
              <Text className="text-xs text-gray74">
                {text("expiresDate", {
                  expirationMonth: card.expirationMonth,
                  expirationYear: card.expirationYear,
                })}
              </Text>
            </View>
          </View>
          <Button
            variant="error"
            title={text("yes")}
            onPress={() => onConfirm(card.token)}
            containerClassName="border-error"
          />
          <Button variant="tertiary" title={text("cancel")} onPress={onCancel} />
        </>
      )}
    </TitledSheet>
  );
}
