import { tailwind } from "@lib/tailwind";
import type { Ref } from "react";
import { SafeAreaView } from "react-native-safe-area-context";
import { SheetHeader } from "../CreditPayments/SheetHeader";
import PageSheet, { type PageSheetHandle } from "../DesignSystem/PageSheet/PageSheet";
import { Text } from "../DesignSystem/Text/Text";

type InfoSheetProps = {
  ref?: Ref<PageSheetHandle>;
  title: string;
  description: string;
  /** The cross was pressed: the sheet's owner closes it. */
  onClose: () => void;
};

export const InfoSheet = ({ ref, title, description, onClose }: InfoSheetProps) => (
  <PageSheet
    ref={ref}
    withHandle={false}
    adjustToContentHeight
    closeOnOverlayTap={false}
    aria-label={title}
    HeaderComponent={<SheetHeader title={title} titleClassName="text-lg" onClose={onClose} />}
  >
    <SafeAreaView edges={["bottom"]} style={tailwind`px-4 pb-10`}>
      <Text>{description.trim()}</Text>
    </SafeAreaView>
  </PageSheet>
);
