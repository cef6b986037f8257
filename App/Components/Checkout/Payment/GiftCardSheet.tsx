/*
 * Puts the gift card form into the shared payment sheet: the ref goes to the sheet, formProps are
 * spread onto the form, and without them it gets no props.
 */
import type { Ref } from "react";
import type { PageSheetHandle } from "../../DesignSystem/PageSheet/PageSheet";
import { GiftCardForm, type GiftCardFormProps } from "./GiftCardForm";
import { PaymentFormSheet } from "./PaymentFormSheet";

type GiftCardSheetProps = { ref?: Ref<PageSheetHandle>; formProps?: GiftCardFormProps };

/** Stays open until its owner closes it. */
export const GiftCardSheet = ({ ref, formProps }: GiftCardSheetProps) => (
  <PaymentFormSheet ref={ref} title="Gift Card">
    <GiftCardForm {...formProps} />
  </PaymentFormSheet>
);
