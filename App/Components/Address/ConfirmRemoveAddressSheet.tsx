/*
 * Asks for a yes before an address is removed. Both answers go straight to the caller's callbacks,
 * and the ref is passed on to the ActionSheet, so the caller opens and closes it through that
 * handle.
 */
import type { Ref } from "react";
import { useTranslation } from "react-i18next";
import type { PageSheetHandle } from "../DesignSystem/PageSheet/PageSheet";
import { ActionSheet } from "./ActionSheet";

type Props = { ref?: Ref<PageSheetHandle>; onRemove: () => void; onCancel: () => void };

export function ConfirmRemoveAddressSheet({ ref, onRemove, onCancel }: Props) {
  const { t } = useTranslation();
  return (
    <ActionSheet
      ref={ref}
      title={t("addressBook.confirmSheet.title")}
      content={t("addressBook.confirmSheet.content")}
      actionBtnText={t("addressBook.confirmSheet.btn.remove")}
      onAction={onRemove}
      cancelBtnText={t("addressBook.confirmSheet.btn.cancel")}
      onCancel={onCancel}
    />
  );
}
