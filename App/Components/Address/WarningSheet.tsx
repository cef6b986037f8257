import type { Ref } from "react";
import { useTranslation } from "react-i18next";
import type { PageSheetHandle } from "../DesignSystem/PageSheet/PageSheet";
import { ActionSheet } from "./ActionSheet";

type Props = { ref?: Ref<PageSheetHandle>; onConfirm: () => void };

/** The primary address can't go before another one has taken its place. */
export function WarningSheet({ ref, onConfirm }: Props) {
  const { t } = useTranslation();
  return (
    <ActionSheet
      ref={ref}
      title={t("addressBook.warningSheet.title")}
      content={t("addressBook.warningSheet.content")}
      actionBtnText="ok"
      onAction={onConfirm}
    />
  );
}
