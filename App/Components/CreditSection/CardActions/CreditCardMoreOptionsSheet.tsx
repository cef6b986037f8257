/*
 * Shows a menu with two rarer card actions, downloading the contract and removing the card, and
 * logs its use. The owner opens it through the ref, which also logs a screen view. A choice is
 * logged, closes the menu and is handed to the owner after a short delay, so the next step doesn't
 * start while the menu is just beginning to close.
 */
import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Colors } from "@themes/Colors";
import { type Ref, useImperativeHandle, useRef } from "react";
import { useTranslation } from "react-i18next";
import { TouchableOpacity } from "react-native";
import type { PageSheetHandle } from "../../DesignSystem/PageSheet/PageSheet";
import { TitledSheet } from "../../DesignSystem/PageSheet/TitledSheet";
import { Text } from "../../DesignSystem/Text/Text";

type CreditCardMoreOptionsSheetProps = {
  ref?: Ref<PageSheetHandle>;
  /**
   * Optional: without it the row still appears, and a press logs and closes the menu.
   */
  handleRemoveCard?: () => void;
  handleDownloadContract?: () => void;
};

/** What follows comes once the menu is on its way out. */
const HEAD_START_MS = 280;
/**
 * Shared by the screen view and the choices, so both are logged under one screen.
 */
const screenName = AnalyticsScreenNames.CreditMoreOptions;

/** What is seldom done with a card. */
export function CreditCardMoreOptionsSheet({
  ref,
  handleRemoveCard,
  handleDownloadContract,
}: CreditCardMoreOptionsSheetProps) {
  const { t } = useTranslation();
  const sheet = useRef<PageSheetHandle>(null);
  const close = () => sheet.current?.close();

  // A handle of its own and not the inner sheet's: opening the inner sheet directly would skip the
  // screen view.
  useImperativeHandle(ref, () => ({
    open() {
      analyticsEvents.logScreenView({ screenName });
      sheet.current?.open();
    },
    close,
  }));

  // The label is a fixed text and not a translation, so the logged name stays the same in every
  // language.
  const choose = (label: string, followUp?: () => void) => {
    void analyticsEvents.logInteraction(label, screenName);
    close();
    setTimeout(() => followUp?.(), HEAD_START_MS);
  };

  return (
    <TitledSheet
      ref={sheet}
      title={t("credit.moreOption.moreOptions")}
      onCrossPress={close}
      crossColor={Colors.gray}
      crossTestID="credit-card-details-open-more-options-action"
      className="pb-12"
    >
      <TouchableOpacity
        accessibilityRole="button"
        {...testProperties("credit-card-details-download-contract-action")}
        onPress={() => choose("descargar contrato de tarjeta", handleDownloadContract)}
        style={tailwind`py-2`}
      >
        <Text className="text-sm">{t("credit.moreOption.downloadContract")}</Text>
      </TouchableOpacity>
      <TouchableOpacity
        accessibilityRole="button"
        {...testProperties("credit-card-details-remove-card-action")}
        onPress={() => choose("borrar tarjeta", handleRemoveCard)}
        style={tailwind`py-2`}
      >
        <Text className="text-sm text-service-error">{t("credit.moreOption.removeCard")}</Text>
      </TouchableOpacity>
    </TitledSheet>
  );
}
