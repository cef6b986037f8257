import { SheetHeader } from "@components/CreditPayments/SheetHeader";
import { HotlineLabel } from "@components/CreditSection/HotlineLabel";
import PageSheet, { type PageSheetHandle } from "@components/DesignSystem/PageSheet/PageSheet";
import { Text } from "@components/DesignSystem/Text/Text";
import { tailwind } from "@lib/tailwind";
import type { Ref } from "react";
import { Trans, useTranslation } from "react-i18next";
import { SafeAreaView } from "react-native-safe-area-context";

type ResentCodeSheetProps = {
  ref?: Ref<PageSheetHandle>;
  /** The cross was pressed: the sheet's owner closes it. */
  onClose: () => void;
  handleHotline: () => void;
};

/** Text messages take their time. */
export function ResentCodeSheet({ ref, onClose, handleHotline }: ResentCodeSheetProps) {
  const { t } = useTranslation();
  const title = t("credit.payment.resentCode");
  return (
    <PageSheet
      ref={ref}
      withHandle={false}
      adjustToContentHeight
      closeOnOverlayTap={false}
      panGestureComponentEnabled={false}
      aria-label={title}
      HeaderComponent={
        <SheetHeader
          title={title}
          onClose={onClose}
          closeTestId="credit-otp-resent-code-sheet-close-action"
        />
      }
    >
      <SafeAreaView edges={["bottom"]} style={tailwind`w-full max-w-[480px] gap-6 self-center px-4 pb-8`}>
        <Text>
          <Trans i18nKey="credit.payment.bePatient" components={{ bold: <Text fontWeight="medium" /> }} />
        </Text>
        <HotlineLabel
          title={t("credit.payment.callCustomerService")}
          onPress={handleHotline}
          testId="credit-otp-resent-code-sheet-call-customer-service-action"
        />
      </SafeAreaView>
    </PageSheet>
  );
}
