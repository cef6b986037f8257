import { tailwind } from "@lib/pure/tailwind";
import type { PropsWithChildren, Ref } from "react";
import PageSheet, { type PageSheetHandle } from "../../DesignSystem/PageSheet/PageSheet";
import { PageSheetHeader } from "../PageSheetHeader";

type PaymentFormSheetProps = PropsWithChildren<{
  ref?: Ref<PageSheetHandle>;
  title: string;
  closeOnOverlayTap?: boolean;
}>;

/** Of a form's sheet: it keeps clear of the keyboard, and the form can put its button at the foot. */
export const formArea = {
  showsVerticalScrollIndicator: false,
  contentContainerStyle: tailwind`column grow px-4 pb-10 pt-2`,
};

/** The sheet of a payment form, under its title. */
export function PaymentFormSheet({ ref, title, closeOnOverlayTap = false, children }: PaymentFormSheetProps) {
  return (
    <PageSheet
      ref={ref}
      rounded={false}
      closeOnOverlayTap={closeOnOverlayTap}
      aria-label={title}
      HeaderComponent={
        <PageSheetHeader title={title} titleStyle={tailwind`font-gotham-book font-normal text-black`} />
      }
      scrollViewProps={formArea}
    >
      {children}
    </PageSheet>
  );
}
