import { tailwind } from "@lib/tailwind";
import { Icons } from "@themes/Icons";
import type { Ref } from "react";
import { useTranslation } from "react-i18next";
import { SafeAreaView } from "react-native-safe-area-context";
import PageSheet, { type PageSheetHandle } from "../DesignSystem/PageSheet/PageSheet";
import { Text } from "../DesignSystem/Text/Text";
import { RemoteComponent } from "../RemoteComponent/RemoteComponent";
import { SheetHeader } from "./SheetHeader";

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

function LocalCVVInfoSheet({ ref, onClose }: CVVInfoSheetProps) {
  const { t } = useTranslation();
  const title = t("credit.addCard.cvvInfoSheet.title");
  return (
    <PageSheet
      ref={ref}
      adjustToContentHeight
      closeOnOverlayTap={false}
      aria-label={title}
      HeaderComponent={<SheetHeader title={title} onClose={onClose} />}
    >
      <SafeAreaView edges={["bottom"]} style={tailwind`items-center gap-5 px-4 pb-8 pt-2`}>
        <Icons.CreditCardBackSide />
        <Text className="max-w-[480px] text-center">{t("credit.addCard.cvvInfoSheet.description")}</Text>
      </SafeAreaView>
    </PageSheet>
  );
}
