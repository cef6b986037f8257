import { tailwind } from "@lib/tailwind";
import type { Ref } from "react";
import { useTranslation } from "react-i18next";
import { SafeAreaView } from "react-native-safe-area-context";
import { Button } from "../DesignSystem/Button/Button";
import PageSheet, { type PageSheetHandle } from "../DesignSystem/PageSheet/PageSheet";
import { Text } from "../DesignSystem/Text/Text";
import { SheetHeader } from "./SheetHeader";

type CancelPaymentSheetProps = {
  ref?: Ref<PageSheetHandle>;
  /** The cross was pressed. The sheet's owner closes it, after every button. */
  onClose: () => void;
  onConfirm: () => void;
  onCancel: () => void;
};

/** Asks before a payment is given up. */
export function CancelPaymentSheet({ ref, onClose, onConfirm, onCancel }: CancelPaymentSheetProps) {
  const { t } = useTranslation();
  const title = t("credit.paymentsDetail.debitCard.cancelPayment.title");
  return (
    <PageSheet
      ref={ref}
      withHandle={false}
      adjustToContentHeight
      aria-label={title}
      HeaderComponent={<SheetHeader title={title} onClose={onClose} />}
    >
      <SafeAreaView edges={["bottom"]} style={tailwind`w-full max-w-[480px] gap-4 self-center px-4 pb-4`}>
        <Text className="mb-4">{t("credit.paymentsDetail.debitCard.cancelPayment.message")}</Text>
        <Button title={t("credit.paymentsDetail.debitCard.cancelPayment.yes")} onPress={onConfirm} />
        <Button
          variant="tertiary"
          title={t("credit.paymentsDetail.debitCard.cancelPayment.cancel")}
          onPress={onCancel}
        />
      </SafeAreaView>
    </PageSheet>
  );
}
