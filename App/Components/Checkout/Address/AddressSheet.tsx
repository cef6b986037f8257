import type { ReactNode, Ref } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import PageSheet, { type PageSheetHandle } from "../../DesignSystem/PageSheet/PageSheet";
import { PageSheetHeader } from "../PageSheetHeader";
import type { DeliveryAddressFormProps } from "./DeliveryAddressForm";

export type AddressSheetProps = {
  ref?: Ref<PageSheetHandle>;
  /** Called by the back button. The sheet never closes itself after that, nor after a submit. */
  onClose?: () => void;
  formProps?: DeliveryAddressFormProps;
};

type FrameProps = Omit<AddressSheetProps, "formProps"> & {
  title: string;
  subtitle: string;
  modalTopOffset?: number;
  children: ReactNode;
};

/** What the sheets of both addresses have in common. The form in it scrolls by itself. */
export function AddressSheet({ title, subtitle, onClose, children, ...sheet }: FrameProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <PageSheet
      {...sheet}
      aria-label={title}
      closeOnOverlayTap={false}
      disableScrollIfPossible={false}
      HeaderComponent={<PageSheetHeader title={title} subtitle={subtitle} onBackPress={onClose} />}
      scrollViewProps={{
        showsVerticalScrollIndicator: false,
        contentContainerStyle: { height: "100%", paddingHorizontal: 16, paddingBottom: bottom },
      }}
    >
      {children}
    </PageSheet>
  );
}
