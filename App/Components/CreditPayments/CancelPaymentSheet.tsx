/*
 * Puts a question with two answers into a sheet and reports each through its own callback. Nothing
 * here closes the sheet, so the owner has to do it in all three callbacks.
 */
import type { Ref } from "react";
import { useTranslation } from "react-i18next";
import { Button } from "../DesignSystem/Button/Button";
import type { PageSheetHandle } from "../DesignSystem/PageSheet/PageSheet";
import { TitledSheet } from "../DesignSystem/PageSheet/TitledSheet";
import { Text } from "../DesignSystem/Text/Text";

type CancelPaymentSheetProps = {
  ref?: Ref<PageSheetHandle>;
  /** The cross was pressed. The sheet's owner closes it, after every button. */
  onClose: () => void;
  /**
   * The answer is yes: the payment is given up.
   */
  onConfirm: () => void;
  /**
   * Calls off the question, not the payment, which goes on.
   */
  onCancel: () => void;
};

/** Asks before a payment is given up. */
export function CancelPaymentSheet({ ref, onClose, onConfirm, onCancel }: CancelPaymentSheetProps) {
  const { t } = useTranslation();
  const text = (key: string) => t(`credit.paymentsDetail.debitCard.cancelPayment.${key}`);
  return (
    <TitledSheet ref={ref} title={text("title")} onCrossPress={onClose} className="column gap-4 pb-4">
      <Text className="mb-4">{text("message")}</Text>
      <Button title={text("yes")} onPress={onConfirm} />
      <Button variant="tertiary" title={text("cancel")} onPress={onCancel} />
    </TitledSheet>
  );
}
