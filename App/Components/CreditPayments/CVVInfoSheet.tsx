/*
 * Hands the sheet's props to RemoteComponent and also to the local sheet that serves as its
 * fallback, so both get the owner's ref and onClose. A change to the props concerns both.
 */
import { Icons } from "@themes/Icons";
import type { Ref } from "react";
import { useTranslation } from "react-i18next";
import type { PageSheetHandle } from "../DesignSystem/PageSheet/PageSheet";
import { TitledSheet } from "../DesignSystem/PageSheet/TitledSheet";
import { Text } from "../DesignSystem/Text/Text";
import { RemoteComponent } from "../RemoteComponent/RemoteComponent";

type CVVInfoSheetProps = {
  ref?: Ref<PageSheetHandle>;
  /** The cross was pressed: the sheet's owner closes it. */
  onClose: () => void;
};

/** Tells where a card has its security code. */
export const CVVInfoSheet = (props: CVVInfoSheetProps) => (
  <RemoteComponent
    {...props}
    path="Components/CreditPayments/CVVInfoSheet"
    fallback={<LocalCVVInfoSheet {...props} />}
  />
);

/**
 * A tap beside the sheet is set not to close it. The cross only calls onClose, so the owner has to
 * close the sheet through the ref.
 */
function LocalCVVInfoSheet({ ref, onClose }: CVVInfoSheetProps) {
  const { t } = useTranslation();
  return (
    <TitledSheet
      ref={ref}
      withHandle
      closeOnOverlayTap={false}
      title={t("credit.addCard.cvvInfoSheet.title")}
      onCrossPress={onClose}
      className="items-center gap-5 pb-8 pt-2"
    >
      <Icons.CreditCardBackSide />
      <Text className="max-w-[480px] text-center">{t("credit.addCard.cvvInfoSheet.description")}</Text>
    </TitledSheet>
  );
}
