import type { DebitCard } from "@domain/storeCard/payment.types";
import { tailwind } from "@lib/tailwind";
import { type Ref, useImperativeHandle, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { Button } from "../DesignSystem/Button/Button";
import PageSheet, { type PageSheetHandle } from "../DesignSystem/PageSheet/PageSheet";
import { Text } from "../DesignSystem/Text/Text";
import { getCreditPaymentCardIconByBrand } from "./cardIcons";
import { SheetHeader } from "./SheetHeader";

export type DeleteCardConfirmationSheetHandle = { open: (card: DebitCard) => void; close: () => void };

type DeleteCardConfirmationSheetProps = {
  ref?: Ref<DeleteCardConfirmationSheetHandle>;
  onConfirm: (cardToken: string) => void;
  onCancel: () => void;
};

/** Asks before a saved debit card is deleted. Its owner closes it after a button. */
export function DeleteCardConfirmationSheet(props: DeleteCardConfirmationSheetProps) {
  const { ref, onConfirm, onCancel } = props;
  const { t } = useTranslation();
  const sheet = useRef<PageSheetHandle>(null);
  const [card, setCard] = useState<DebitCard>();
  const title = t("credit.paymentsDetail.debitCard.remove.title");
  const close = () => sheet.current?.close();

  useImperativeHandle(ref, () => ({
    open: (shown) => {
      setCard(shown);
      sheet.current?.open();
    },
    close,
  }));

  return (
    <PageSheet
      ref={sheet}
      withHandle={false}
      adjustToContentHeight
      aria-label={title}
      HeaderComponent={<SheetHeader title={title} onClose={close} />}
    >
      {card && (
        <SafeAreaView edges={["bottom"]} style={tailwind`w-full max-w-[480px] gap-4 self-center px-4 pb-4`}>
          <Text>{t("credit.paymentsDetail.debitCard.remove.message")}</Text>
          <View style={tailwind`my-2 flex-row items-center gap-4`}>
            {getCreditPaymentCardIconByBrand(card.brand, { width: 51, height: 32 })}
            <View style={tailwind`flex-1 gap-1`}>
              <Text fontWeight="medium">{`•••• ${card.maskedCardNumber?.slice(-4) ?? ""}`}</Text>
              <Text className="text-xs text-gray74">
                {t("credit.paymentsDetail.debitCard.remove.expiresDate", {
                  expirationMonth: card.expirationMonth,
                  expirationYear: card.expirationYear,
                })}
              </Text>
            </View>
          </View>
          <Button
            variant="error"
            title={t("credit.paymentsDetail.debitCard.remove.yes")}
            onPress={() => onConfirm(card.token)}
            containerClassName="border-error"
          />
          <Button
            variant="tertiary"
            title={t("credit.paymentsDetail.debitCard.remove.cancel")}
            onPress={onCancel}
          />
        </SafeAreaView>
      )}
    </PageSheet>
  );
}
