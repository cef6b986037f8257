/*
 * Tells a shopper who asked for another code to be patient, and offers the hotline meanwhile.
 * Neither a tap beside the sheet nor a drag closes it; the cross merely calls back, and the owner
 * does the closing.
 */
import { HotlineLabel } from "@components/CreditSection/HotlineLabel";
import type { PageSheetHandle } from "@components/DesignSystem/PageSheet/PageSheet";
import { TitledSheet } from "@components/DesignSystem/PageSheet/TitledSheet";
import { Text } from "@components/DesignSystem/Text/Text";
import type { Ref } from "react";
import { Trans, useTranslation } from "react-i18next";

type ResentCodeSheetProps = {
  /**
   * Handed straight on to TitledSheet, so the owner's open() and close() act on that sheet.
   */
  ref?: Ref<PageSheetHandle>;
  /** The cross was pressed: the sheet's owner closes it. */
  onClose: () => void;
  /**
   * Comes from the owner, which uses the same handler for its own hotline label.
   */
  handleHotline: () => void;
};

/** Text messages take their time. */
export function ResentCodeSheet({ ref, onClose, handleHotline }: ResentCodeSheetProps) {
  const { t } = useTranslation();
  return (
    <TitledSheet
      ref={ref}
      closeOnOverlayTap={false}
      panGestureComponentEnabled={false}
      title={t("credit.payment.resentCode")}
      onCrossPress={onClose}
      crossTestID="credit-otp-resent-code-sheet-close-action"
      className="column gap-6 pb-8"
    >
      <Text>
        <Trans i18nKey="credit.payment.bePatient" components={{ bold: <Text fontWeight="medium" /> }} />
      </Text>
      <HotlineLabel
        title={t("credit.payment.callCustomerService")}
        onPress={handleHotline}
        testId="credit-otp-resent-code-sheet-call-customer-service-action"
      />
    </TitledSheet>
  );
}
